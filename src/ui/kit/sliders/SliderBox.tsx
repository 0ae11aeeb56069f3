import { FlexBox } from '../FlexBox';
import type { TemplateElement } from '../runtime/templateComponent';
import type { WidgetRef } from '../runtime/widgetHooks';
import { writeStyle } from '../runtime/write';
import './slider.css';

interface SliderBoxProps {
  readonly divRef: WidgetRef;
  /** Size of the template in pixels. */
  readonly width: number;
  readonly height: number;
  readonly scale?: number;
  /** Takes the height that its owner gives, the template's own at least. */
  readonly fillsHeight?: boolean;
  readonly disabled?: boolean;
}

/**
 * The box that a slider's pointer is measured in. It covers exactly the scaled picture, so the thumb stays under
 * the pointer.
 */
export function SliderBox({ divRef, width, height, scale = 1, fillsHeight, disabled }: SliderBoxProps) {
  return (
    <FlexBox
      divRef={divRef}
      className="slider"
      type="左右___主轴居中"
      w={`${width * scale}px`}
      h={fillsHeight ? 'full' : `${height * scale}px`}
      style={{ flexShrink: 0, cursor: disabled ? 'not-allowed' : 'pointer' }}
    >
      {fillsHeight && <div style={{ height: height * scale }} />}
    </FlexBox>
  );
}

/** The picture is larger than its box and scaled about its centre, which brings its edges onto those of the box. */
export const scalePicture = (root: TemplateElement | null, scale: number) =>
  root && writeStyle(root, { flex: 'none', transform: scale === 1 ? undefined : `scale(${scale})` });
