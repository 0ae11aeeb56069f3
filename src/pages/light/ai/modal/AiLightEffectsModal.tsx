/*
 * Connects the effect session, the list of saved works and the dialog that shows both. The session
 * holds the effect being made and outlives the dialog, so an effect can finish while nothing is
 * drawn. Changes in the session or the list lead to a new render, which passes their current
 * values to the card; the card's callbacks act on the session and the list directly. Effects tie
 * opening, loading and background reports to `isOpen`.
 */
import { useEffect, useState } from 'react';
import { getString } from '#i18n/text';
import { useSubscription } from '#pages/shared/useSubscription';
import { iotManager } from '#services/iot/iotManager';
import { appStore } from '#store';
import { takesAnimations } from '#store/light/requests';
import { Pictogram } from '#ui/artwork/Pictogram';
import { Dialog } from '#ui/kit/layers/Dialog';
import { Pressable } from '#ui/kit/Pressable';
import { keyCaptureBypassAttribute } from '#ui/kit/page/keyCapture';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import { LoadingSpinner } from '#ui/kit/status/LoadingSpinner';
import { AiWorksLibrary } from '../library/AiWorksLibrary';
import { AiResultPanel } from '../result/AiResultPanel';
import { saveAiLightEffect } from '../works/saveEffect';
import { type ListedWork, WorksList } from '../works/worksList';
import { AiLightEffectForm } from './AiLightEffectForm';
import { EffectSession, type EffectState } from './effectSession';
import styles from './modal.module.css';

/**
 * Created once for the module, so its state survives unmounting and is shared by each use of the
 * modal.
 */
const session = new EffectSession();

interface CardProps {
  readonly state: EffectState;
  readonly list: WorksList;
  readonly works: readonly ListedWork[];
  readonly deviceKey: string;
  readonly isStaticOnly: boolean;
  readonly onClose: () => void;
}

const Card = memoWidget(({ state, list, works, deviceKey, isStaticOnly, onClose }: CardProps) => {
  const save = async (picture: Element | null) => {
    // Read from the session rather than from the `state` prop, which may be a render behind: a
    // quick second call then already sees `isSaving`.
    const { isSaving, effectName, frames } = session.state;
    if (isSaving || frames.length === 0) return;
    session.update({ isSaving: true });
    const isKept = await list.add(saveAiLightEffect(effectName, frames, picture));
    // A new effect may have replaced the frames during the wait. Comparing the arrays by identity
    // keeps that unsaved effect from being marked as kept. If the save didn't succeed, `isKept` is
    // left as it was.
    session.update({ isSaving: false, ...(isKept && session.state.frames === frames && { isKept }) });
  };

  // The close button works even for an unsaved effect, unlike Escape. The device key on the result
  // panel makes React build a fresh panel when the device changes, dropping the panel's local
  // state.
  return (
    <Dialog
      aria-label={getString('AI灯效')}
      className={styles.card}
      // Ignore Escape while the effect is unsaved: closing would discard it, and Escape is easily pressed by mistake.
      onEscape={state.isKept ? onClose : undefined}
      {...{ [keyCaptureBypassAttribute]: 'true' }}
    >
      <header>
        <h2>{getString('AI灯效')}</h2>
        <Pressable label={getString('关闭')} className={styles.close} onClick={onClose}>
          <Pictogram name="cross" size={18} />
        </Pressable>
      </header>
      <div className={styles.body}>
        <AiLightEffectForm
          state={state}
          isStaticOnly={isStaticOnly}
          onChange={(changes) => session.update(changes)}
          onGenerate={() => session.generate()}
        />
        <div className={styles.results}>
          <AiResultPanel
            key={deviceKey}
            state={state}
            onPreview={() => session.apply(state.frames)}
            onSave={save}
            onViewGeneratedEffect={() => session.update({ isPlaying: true })}
          />
          <AiWorksLibrary
            works={works}
            onEnable={(id) => session.apply(list.framesOf(id))}
            onDelete={(id) => list.delete(id)}
          />
        </div>
      </div>
      {state.isSaving && <LoadingSpinner text={getString('保存中')} shouldLockScreen />}
    </Dialog>
  );
});

interface AiLightEffectsModalProps {
  readonly isOpen: boolean;
  readonly onClose: () => void;
  /** Called when there is an unsaved result while the modal is closed. */
  readonly onBackgroundResultReady: () => void;
}

/** Keep this mounted while it is closed: it then draws nothing, but still reports finished effects. */
export function AiLightEffectsModal({ isOpen, onClose, onBackgroundResultReady }: AiLightEffectsModalProps) {
  // The initialiser runs once per mounted modal, so the list lasts through closing and reopening.
  const [list] = useState(() => new WorksList());
  useSubscription(session.changes);
  useSubscription(list.changes);
  const { isKept } = session.state;
  const deviceKey = appStore.getCurrentDeviceIdAddr();

  // There is no dependency list, so this runs after each render, also while the modal is closed.
  useEffect(() => session.followStore());
  useEffect(() => {
    if (!isOpen) return;
    session.open();
    // Runs when `isOpen` turns false and on unmounting. The card's own close button calls
    // `session.discard` before that; a parent that just sets `isOpen` to false doesn't.
    return () => session.close();
  }, [isOpen]);
  // Reports both when the modal closes on an unsaved effect and when one turns up while it is
  // closed. The callback isn't a dependency, so a new function from the parent causes no second
  // report.
  useEffect(() => {
    if (!isOpen && !isKept) onBackgroundResultReady();
  }, [isOpen, isKept]);
  useEffect(() => {
    if (!isOpen) return;
    void list.load();
    // On a change of device or connection session, React runs this before the next load starts.
    return () => list.stopLoading();
  }, [isOpen, deviceKey, iotManager.sessionId]);

  return (
    isOpen && (
      <Card
        state={session.state}
        list={list}
        works={list.works}
        deviceKey={deviceKey}
        isStaticOnly={!takesAnimations(appStore)}
        onClose={() => {
          session.discard();
          onClose();
        }}
      />
    )
  );
}
