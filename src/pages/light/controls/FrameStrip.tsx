import { useEffect, useRef } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import { useWheel } from '#ui/kit/runtime/useWheel';
import { LightFrameTile, PictureFrameTile } from './FrameTiles';
import styles from './frameStrip.module.css';

interface FrameStripProps {
  /** "lightCustomization" shows the light editor's frames, anything else the pictures of the drawing board. */
  readonly frameObjectType?: string;
  readonly maxWidth?: string | number;
}

/** Scrolls the tile into view. `scrollIntoView` would also scroll the page. */
function reveal(strip: HTMLElement, index: number): void {
  const tile = strip.children[index];
  if (!(tile instanceof HTMLElement)) return;
  const end = tile.offsetLeft + tile.offsetWidth;
  if (tile.offsetLeft < strip.scrollLeft) strip.scrollLeft = tile.offsetLeft;
  else if (end > strip.scrollLeft + strip.clientWidth) strip.scrollLeft = end - strip.clientWidth;
}

interface LightTilesProps {
  /** Delay of each frame; undefined if delays are hidden. */
  readonly delays: readonly (number | undefined)[];
  readonly currentIndex: number;
}

const LightTiles = memoWidget(({ delays, currentIndex }: LightTilesProps) => {
  const delayLabel = getString('延迟');
  return delays.map((delay, index) => (
    <LightFrameTile
      // biome-ignore lint/suspicious/noArrayIndexKey: a tile stands for a place in the row
      key={index}
      index={index}
      isCurrent={index === currentIndex}
      delay={delay}
      delayLabel={delayLabel}
    />
  ));
});

function lightTiles() {
  const { totalFrames, currentIndex, hideFrameDelay } = appStore.state_lightCustomizationPage;
  const delays = totalFrames.map(({ delay }) => (hideFrameDelay ? undefined : delay));
  return <LightTiles delays={delays} currentIndex={currentIndex} />;
}

function pictureTiles() {
  const { totalFrames, currentIndex } = appStore.drawingBoard;
  return totalFrames.map((picture, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a tile stands for a place in the row
    <PictureFrameTile key={index} index={index} isCurrent={index === currentIndex} picture={picture} />
  ));
}

export function FrameStrip({ frameObjectType, maxWidth = '100%' }: FrameStripProps) {
  const strip = useRef<HTMLDivElement>(null);
  const isLight = frameObjectType === 'lightCustomization';
  const { currentIndex, totalFrames } = isLight
    ? appStore.state_lightCustomizationPage
    : appStore.drawingBoard;

  useEffect(() => {
    if (strip.current) reveal(strip.current, currentIndex);
  }, [currentIndex, totalFrames.length]);

  useWheel(
    strip,
    ({ deltaY }) => deltaY !== 0 && strip.current?.scrollBy({ left: deltaY, behavior: 'smooth' }),
  );

  return (
    <div
      ref={strip}
      role="radiogroup"
      aria-label={getString('帧').trim()}
      className={styles.strip}
      style={{ maxWidth }}
    >
      {isLight ? lightTiles() : pictureTiles()}
    </div>
  );
}
