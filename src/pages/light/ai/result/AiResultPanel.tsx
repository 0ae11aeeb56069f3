/*
 * Chooses what the result area shows from the session's state: a hint, the streamed reply, the
 * game or the finished effect. For the effect, `useShownFrame` picks the frame that is due, which
 * becomes a colour map for the preview keyboard. The buttons pass the user's wishes to the caller
 * through callbacks; the panel itself changes nothing in the session.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { getString } from '#i18n/text';
import { hideAiRawResponse } from '#services/build/buildCompany';
import { BrushAndSparkles } from '#ui/artwork/Illustrations';
import { Pictogram, type PictogramProps } from '#ui/artwork/Pictogram';
import { Pressable, type PressableProps } from '#ui/kit/Pressable';
import { frameToColorMap } from '../aiFrames';
import type { EffectState } from '../modal/effectSession';
import { AiPreviewKeyboard, pictureIn } from './AiPreviewKeyboard';
import styles from './result.module.css';
import { WaitingGame } from './WaitingGame';

interface AiResultPanelProps {
  readonly state: EffectState;
  readonly onPreview: () => void;
  /** `picture` is the keyboard's picture, from which the thumbnail is drawn. */
  readonly onSave: (picture: Element | null) => void;
  readonly onViewGeneratedEffect: () => void;
}

const CENTISECOND = 10;

function useShownFrame({ frames, still, isPlaying }: EffectState) {
  const [step, setStep] = useState(0);
  // `step` only counts up, and the remainder makes the animation loop: step 7 of 3 frames shows
  // `frames[1]`. Without frames the index is NaN, which gives undefined, so the hook falls back to
  // `still`.
  const played = isPlaying ? frames[step % frames.length] : undefined;
  useEffect(() => {
    if (!played || frames.length < 2) return;
    // Each timer covers one frame, so delays may differ: a delay of 5 centiseconds waits 50 ms.
    // The next step renders again and sets the next timer.
    const timer = setTimeout(() => setStep(step + 1), Math.max(1, Math.round(played.delay * CENTISECOND)));
    return () => clearTimeout(timer);
  }, [played, step]);
  return played ?? still;
}

const RoundButton = ({ icon, ...button }: PressableProps & { readonly icon: PictogramProps['name'] }) => (
  <Pressable {...button} title={button.label} className={styles.round}>
    <Pictogram name={icon} size={20} />
  </Pressable>
);

function Preview({ state, onPreview, onSave }: AiResultPanelProps) {
  // The picture is looked up in here at the click, so `onSave` gets null if it hasn't loaded yet.
  const stage = useRef<HTMLDivElement>(null);
  const frame = useShownFrame(state);
  // The same frame keeps the same map, so a change such as `isSaving` doesn't repaint the keys.
  const colorMap = useMemo(() => frame && frameToColorMap(frame), [frame]);
  return (
    <div ref={stage} className={styles.stage}>
      <AiPreviewKeyboard colorMap={colorMap} />
      <div className={styles.toolbar}>
        <RoundButton icon="eye" label={getString('预览')} onClick={onPreview} />
        <RoundButton
          icon="save"
          label={getString('保存')}
          disabled={state.isSaving}
          onClick={() => onSave(pictureIn(stage.current))}
        />
      </div>
    </div>
  );
}

/**
 * `onViewResult` is undefined until the result is there. The status element is present from the
 * start, because screen readers announce changes within an existing live region more reliably than
 * a new one.
 */
const Game = ({ onViewResult }: { readonly onViewResult: (() => void) | undefined }) => (
  <div className={styles.game}>
    <p>{!onViewResult && getString('生成中，先玩一局小恐龙吧（空格键开始）')}</p>
    <WaitingGame />
    <div role="status">
      {onViewResult && (
        <Pressable className={styles.viewResult} onClick={onViewResult}>
          {getString('查看生成灯效')}
        </Pressable>
      )}
    </div>
  </div>
);

function StreamLog({ text }: { readonly text: string }) {
  const log = useRef<HTMLPreElement>(null);
  useEffect(() => void log.current?.scrollTo({ top: log.current.scrollHeight }), [text]);
  return (
    <pre ref={log} className={styles.log}>
      {text}
    </pre>
  );
}

const Waiting = () => (
  <div className={styles.waiting}>
    <BrushAndSparkles />
    <strong>{getString('等待灵感降临')}</strong>
    {getString('在左侧输入你的想法，AI将为你渲染灯效')}
  </div>
);

/** Shows a hint at first, a game or the AI's reply during the generation, and then the effect. */
export function AiResultPanel(props: AiResultPanelProps) {
  const { status, streamedText } = props.state;
  const [isGameShown, setGameShown] = useState(false);
  // Don't close the game when the result arrives: the user may be in the middle of a run.
  const isGameDue = status === 'success' ? isGameShown : status === 'loading' && hideAiRawResponse;
  // Setting state while rendering makes React render again at once, and the condition ends that
  // after one round. The stored value is what keeps the game open on success, until `viewResult`
  // clears it; a failed generation returns to idle and closes the game.
  if (isGameDue !== isGameShown) setGameShown(isGameDue);

  const viewResult = () => {
    setGameShown(false);
    props.onViewGeneratedEffect();
  };

  const content = () => {
    if (isGameDue) return <Game onViewResult={status === 'success' ? viewResult : undefined} />;
    if (status === 'success') return <Preview {...props} />;
    return status === 'loading' && streamedText ? <StreamLog text={streamedText} /> : <Waiting />;
  };
  return <div className={styles.frame}>{content()}</div>;
}
