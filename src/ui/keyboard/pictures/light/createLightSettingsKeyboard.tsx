/*
 * Turns a template that contains one drawing for each key state into a light picture component.
 * `onInit` builds the drawings and connects the brush, and its result is handed to `onRefresh` and
 * `onCleanup`. A refresh reads each key's cell from the store, shows the drawing that matches its
 * look and hides the others.
 */
import { memo, useContext } from 'react';
import { appStore } from '#store';
import { useFrameRateRerender } from '#store/redraw';
import { FlexBox } from '#ui/kit/FlexBox';
import type { BoundTemplate } from '#ui/kit/runtime/templateComponent';
import { useTemplateComponent, useWidgetRef } from '#ui/kit/runtime/widgetHooks';
import { writeAttribute, writeStyle } from '#ui/kit/runtime/write';
import { colorIntToHex } from '../../colours';
import { addColorBrushEffects, type ColorBrushOptions } from '../../interaction/brush';
import { updateKeyboard } from '../../interaction/hitAreas';
import { IsolatedKeyboardPreviewContext } from '../viewKind';
import { keyLook, showsKeyColours } from './keyLook';
import { useRegisteredPicture } from './registeredPicture';

interface LightPictureOptions {
  /** Called once, when the picture is mounted. */
  readonly getColorBrushOptions?: () => ColorBrushOptions;
}

interface ModelLightKeyboardProps {
  readonly build: BoundTemplate;
  readonly options: LightPictureOptions;
}

function ModelLightKeyboard({ build, options }: ModelLightKeyboardProps) {
  useFrameRateRerender();
  const isIsolated = useContext(IsolatedKeyboardPreviewContext);
  const ref = useWidgetRef();

  useTemplateComponent({
    ref,
    onInit(container) {
      const picture = build(container);
      const { keysToExclude, excludeConditions } = options.getColorBrushOptions?.() ?? {};
      // Each state's drawing contains the knob, and the drawings lie on top of each other: show only one knob.
      for (const [state, { root: layer }] of Object.entries(picture.status)) {
        const knob = layer?.querySelector<SVGElement>('[id="Knob"]');
        if (knob && state !== 'default') writeStyle(knob, { display: 'none' });
      }
      picture.root?.classList.add('lightSettingsKeyboardSvg');
      // Isolated previews get no brush, so there is nothing to end at cleanup.
      const end = isIsolated ? undefined : addColorBrushEffects(picture, keysToExclude, excludeConditions);
      // `hasColours` is read here once and kept with the picture; refreshes don't ask again which
      // page is open.
      return { picture, end, hasColours: !isIsolated && showsKeyColours() };
    },
    onRefresh({ picture, hasColours }) {
      updateKeyboard(picture, (key) => {
        const cell = appStore.keyboardState.keys[key];
        if (!cell) return;
        const look = keyLook(cell, isIsolated);
        for (const [state, { id }] of Object.entries(picture.status)) {
          // A state's drawing may lack a key; the other states are still updated.
          const element = id[key];
          if (!element) continue;
          writeStyle(element, { display: state === look ? undefined : 'none' });
          // Only the visible drawing is coloured, and only its first rectangle. A hidden one gets
          // the current colour when its look is shown.
          const face = state === look && hasColours ? element.querySelector('rect') : null;
          if (face) writeAttribute(face, 'fill', colorIntToHex(cell.keyColor));
        }
      });
    },
    onCleanup: ({ end }) => end?.(),
  });
  useRegisteredPicture(() => ref.current?.firstElementChild as SVGSVGElement | null, isIsolated);

  return <FlexBox divRef={ref} />;
}

/**
 * Call this outside of rendering: each call creates a new component type, and React would mount
 * the picture again for each new type.
 */
export const createLightSettingsKeyboard = (build: BoundTemplate, options: LightPictureOptions = {}) =>
  memo(() => <ModelLightKeyboard build={build} options={options} />);
