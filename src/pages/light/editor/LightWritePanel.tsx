/*
 * Offers the requests that exchange painted frames with the keyboard, and the saving of frames as
 * works. The buttons call methods of the store's editor object, which holds the frames and the
 * chosen layers, so this panel passes on no frame data itself. All buttons built on `Action` are
 * disabled while `eventStarted` is set. Saving takes two steps: a button picks the kind of work,
 * which opens a dialog for the name.
 */
import { useEffect, useState } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { useAsyncAction } from '#pages/shared/useAsyncAction';
import { SaveToMyWorksDialog } from '#pages/shared/works/SaveToMyWorksDialog';
import { appStore } from '#store';
import { isSavingPower } from '#store/light/powerSaving';
import { takesAnimations } from '#store/light/requests';
import type { LightWorkKind } from '#store/light/types';
import { loadPictures } from '#store/works/storedWorks';
import { SecondaryButton } from '#ui/kit/buttons/DialogButtons';
import { TypographyText } from '#ui/kit/text/TypographyText';
import { PowerSavingNotice } from '../controls/PowerSavingNotice';
import { LayerNumberDropDown } from './LayerNumberDropDown';
import { NewFrameDelayField } from './NewFrameDelayField';
import styles from './writePanel.module.css';

/**
 * Each row holds the button's text, the editor method that it calls and the editor field with its
 * layer number. Writing and reading have separate fields, so choosing a layer for one leaves the
 * other alone.
 */
const layerRows = [
  ['写入自定义层', 'writeSelectedCustomizationLayer', 'selectedCustomizationLayerToWrite'],
  ['读取自定义层', 'readSeletedCustomizationLayer', 'selectedCustomizationLayerToRead'],
] as const;

interface ActionProps {
  readonly text: TextKey;
  readonly w?: number;
  readonly disabled?: boolean;
  readonly onClick: () => void;
}

/** A button that is disabled while the keyboard is still processing the last request. */
const Action = ({ text, w = 216, disabled, onClick }: ActionProps) => (
  <SecondaryButton
    text={getString(text)}
    w={w}
    h={44}
    // Nearly every text fits at this size, so the buttons of the column look alike.
    textSize={14}
    disabled={disabled || appStore.eventStarted}
    onClick={onClick}
  />
);

function SaveActions({ hasAnimation }: { readonly hasAnimation: boolean }) {
  // Doubles as the open state of the dialog: undefined means closed.
  const [kind, setKind] = useState<LightWorkKind>();
  // `void` keeps the effect from returning the call's result, which React would take for a cleanup
  // function.
  useEffect(() => void loadPictures(appStore, 'light'), []);

  // The dialog stays open while the thumbnail is drawn: ignore further clicks, which would save more works.
  const [save] = useAsyncAction(async (name: string) => {
    // Without a kind the dialog is closed and there is nothing to save.
    if (!kind) return;
    await appStore.state_lightCustomizationPage.handleSaveLightEffect(name, kind);
    // Closes the dialog only after saving has succeeded. If saving throws, this line isn't reached
    // and the dialog stays open.
    setKind(undefined);
  });

  return (
    <>
      <hr />
      <Action text="保存静态灯效" onClick={() => setKind('static')} />
      {appStore.supportDynamicLightEffects && (
        <Action text="保存动态灯效" disabled={!hasAnimation} onClick={() => setKind('dynamic')} />
      )}
      <SaveToMyWorksDialog
        type={kind === 'dynamic' ? 'dynamicLightEffect' : 'staticLightEffect'}
        visible={kind !== undefined}
        onClose={() => setKind(undefined)}
        onSave={save}
      />
    </>
  );
}

/** Writes the painted frames to the keyboard, saves them as works, and reads custom layers back. */
export function LightWritePanel() {
  const editor = appStore.state_lightCustomizationPage;
  const record = appStore.getCurrentDevice();
  // An animation needs at least two frames. With a single frame, writing and saving animations are
  // disabled, while saving a static effect isn't.
  const hasAnimation = editor.totalFrames.length >= 2;

  // The editor's methods are passed as plain functions, detached from `editor`, so they must not
  // depend on being called on it.
  return (
    <section aria-label={getString('写入设备')} className={styles.panel}>
      <TypographyText type="一级标题栏_current" text={getString('写入设备')} />
      {appStore.supportDynamicLightEffects && (
        <>
          <NewFrameDelayField />
          <Action
            text="写入动态灯效"
            disabled={!hasAnimation || !takesAnimations(appStore)}
            onClick={editor.writeDynamicLightEffects}
          />
          <hr />
        </>
      )}
      {layerRows.map(([text, request, layer]) => (
        <PowerSavingNotice key={text} className={styles.layerRow}>
          <Action
            text={text}
            w={166}
            disabled={isSavingPower(record) || !appStore.supportStaticLightEffects}
            onClick={editor[request]}
          />
          <LayerNumberDropDown
            label={getString(text)}
            layer={editor[layer]}
            onChange={(chosen) => {
              // Kept in the store rather than in this panel: `LightEditingPanel` also reads the
              // layer to write when it mounts.
              editor[layer] = chosen;
            }}
          />
        </PowerSavingNotice>
      ))}
      {appStore.isUseIotSDK && <SaveActions hasAnimation={hasAnimation} />}
    </section>
  );
}
