import { memo, useEffect, useRef, useState } from 'react';
import { appStore } from '#store';
import { useFocusAfterEdit } from '#ui/kit/focus/useFocusAfterEdit';
import { Pressable } from '#ui/kit/Pressable';
import { digitsOnly } from '#ui/kit/typing/numbers';
import { useDraftInput } from '#ui/kit/typing/useDraftInput';
import { delayText } from './frameDelay';
import styles from './frameStrip.module.css';

interface TileProps {
  readonly index: number;
  readonly isCurrent: boolean;
}

/** The Tab key stops only at the current frame; the arrow keys move between frames. */
const tabStop = (isCurrent: boolean) => (isCurrent ? 0 : -1);

const selectLightFrame = (index: number) => appStore.state_lightCustomizationPage.selectFrame(index);

interface DelayFieldProps {
  readonly label: string;
  readonly delay: number;
  readonly onChange: (delay: number) => void;
  readonly onClose: (isByKey: boolean) => void;
}

function DelayField({ label, delay, onChange, onClose }: DelayFieldProps) {
  const { input } = useDraftInput({
    value: delay,
    accept(typed) {
      const digits = digitsOnly(typed);
      return digits && delayText(digits);
    },
    onCommit(text) {
      if (text) onChange(Number(text));
      return text;
    },
    onClose,
  });
  return (
    <input
      {...input}
      aria-label={label}
      inputMode="numeric"
      // Block letters here: once typed, they would deselect the number, and the next digit would be added to it.
      onBeforeInput={(event) => digitsOnly(event.data) || event.preventDefault()}
    />
  );
}

function DelayTile({ index, isCurrent, delay, label }: TileProps & { delay: number; label: string }) {
  const [isEditing, setIsEditing] = useState(false);
  const { button, hasClosed } = useFocusAfterEdit(isEditing);

  const edit = () => {
    selectLightFrame(index);
    setIsEditing(true);
  };
  const change = (typed: number) => {
    const editor = appStore.state_lightCustomizationPage;
    const frame = editor.totalFrames[index];
    if (!frame || frame.delay === typed) return;
    // Record an undo step for the delay: otherwise undo would revert it together with the last stroke.
    editor.addUndoList();
    frame.delay = typed;
  };
  const close = (isByKey: boolean) => {
    hasClosed(isByKey);
    setIsEditing(false);
  };

  const unit = <span className={styles.unit}>cs</span>;
  return isEditing ? (
    // biome-ignore lint/a11y/noStaticElementInteractions: only keeps the input open if a double click ends beside it
    <div
      className={styles.delay}
      onMouseDown={(press) => press.target instanceof HTMLInputElement || press.preventDefault()}
    >
      <DelayField label={label} delay={delay} onChange={change} onClose={close} />
      {unit}
    </div>
  ) : (
    <Pressable
      ref={button}
      label={label}
      tabIndex={tabStop(isCurrent)}
      className={styles.delay}
      onClick={edit}
    >
      <span>{delay}</span>
      {unit}
    </Pressable>
  );
}

interface LightFrameTileProps extends TileProps {
  /** Undefined hides the delay. */
  readonly delay: number | undefined;
  readonly delayLabel: string;
}

/** Memoised: a strip has up to 255 tiles, and selecting another frame changes only two of them. */
export const LightFrameTile = memo(({ index, isCurrent, delay, delayLabel }: LightFrameTileProps) => (
  <div className={styles.lightFrame}>
    <Pressable
      role="radio"
      isOn={isCurrent}
      tabIndex={tabStop(isCurrent)}
      className={styles.number}
      onClick={() => selectLightFrame(index)}
    >
      {index + 1}
    </Pressable>
    {delay !== undefined && (
      <DelayTile index={index} isCurrent={isCurrent} delay={delay} label={`${delayLabel} ${index + 1}`} />
    )}
  </div>
));

/** Loads the picture only once it is in view. `loading="lazy"` would still parse all data URLs at once. */
function FramePicture({ picture }: { picture: string }) {
  const image = useRef<HTMLImageElement>(null);
  const [wasInView, setWasInView] = useState(false);
  useEffect(() => {
    const watch = new IntersectionObserver((changes) => {
      if (changes.some(({ isIntersecting }) => isIntersecting)) setWasInView(true);
    });
    if (image.current) watch.observe(image.current);
    return () => watch.disconnect();
  }, []);
  return <img ref={image} src={wasInView ? picture : undefined} alt="" draggable={false} />;
}

export const PictureFrameTile = memo(({ index, isCurrent, picture }: TileProps & { picture: string }) => (
  <Pressable
    role="radio"
    label={`${index + 1}`}
    isOn={isCurrent}
    tabIndex={tabStop(isCurrent)}
    className={styles.picture}
    onClick={() => appStore.drawingBoard.selectFrame(index)}
  >
    <FramePicture picture={picture} />
  </Pressable>
));
