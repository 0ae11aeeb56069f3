import { type KeyboardEvent, memo, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { appStore } from '#store';
import { Pressable } from '#ui/kit/Pressable';
import { delayText } from './frameDelay';
import styles from './frameStrip.module.css';

interface TileProps {
  readonly index: number;
  readonly isCurrent: boolean;
}

/** Tab stops at the current frame alone; the arrow keys lead to the others. */
const tabStop = (isCurrent: boolean) => (isCurrent ? 0 : -1);

const selectLightFrame = (index: number) => appStore.state_lightCustomizationPage.selectFrame(index);

interface DelayFieldProps {
  readonly label: string;
  readonly delay: number;
  /** Called once; without a delay when the old one stays. */
  readonly onEnd: (delay: number | undefined, isByKey: boolean) => void;
}

function DelayField({ label, delay, onEnd }: DelayFieldProps) {
  const [text, setText] = useState(`${delay}`);
  const field = useRef<HTMLInputElement>(null);
  useLayoutEffect(() => field.current?.focus(), []);
  // The field loses the focus when it goes after Escape, which must not store the text.
  const hasEnded = useRef(false);
  const end = (typed: string, isByKey: boolean) => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    onEnd(typed === '' ? undefined : Number(typed), isByKey);
  };
  const pressKey = (event: KeyboardEvent) => {
    if (event.key !== 'Enter' && event.key !== 'Escape') return;
    // Else Enter would go on to press what gets the focus next.
    event.preventDefault();
    end(event.key === 'Enter' ? text : '', true);
  };
  return (
    <input
      ref={field}
      aria-label={label}
      inputMode="numeric"
      value={text}
      onFocus={({ target }) => target.select()}
      onChange={({ target: { value } }) => /^\d*$/.test(value) && setText(delayText(value))}
      onKeyDown={pressKey}
      onBlur={() => end(text, false)}
    />
  );
}

function DelayTile({ index, isCurrent, delay, label }: TileProps & { delay: number; label: string }) {
  const [isEditing, setIsEditing] = useState(false);
  const button = useRef<HTMLButtonElement>(null);
  const takesFocus = useRef(false);
  useEffect(() => {
    if (takesFocus.current) button.current?.focus();
    takesFocus.current = false;
  }, [isEditing]);

  const edit = () => {
    selectLightFrame(index);
    setIsEditing(true);
  };
  const end = (typed: number | undefined, isByKey: boolean) => {
    const frame = appStore.state_lightCustomizationPage.totalFrames[index];
    if (frame && typed !== undefined) frame.delay = typed;
    takesFocus.current = isByKey;
    setIsEditing(false);
  };

  const unit = <span className={styles.unit}>cs</span>;
  return isEditing ? (
    <div className={styles.delay}>
      <DelayField label={label} delay={delay} onEnd={end} />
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
  /** Undefined hides it. */
  readonly delay: number | undefined;
  readonly delayLabel: string;
}

/** Memoised like the pictures: a strip has up to 255 tiles, of which a redraw changes two. */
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

/** Gets its picture once it is in view. `loading="lazy"` would still have every data URL parsed at once. */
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
