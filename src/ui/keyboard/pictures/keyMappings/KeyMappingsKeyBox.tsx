/*
 * Draws one key or knob zone from an SVG template and connects it to the pointer handling of
 * `createKeyBox`. `onInit` chooses the template, sizes it and creates the key box; `onRefresh`
 * shows the state that matches the flags and, for keys, writes the badge, the travels and the
 * ring. Size, legend and font size are written only in `onInit`, so changing them needs a newly
 * built box, which the keyboard gets by putting `travelPrecision` in the React key.
 */
import { appStore } from '#store';
import { keyBoxTemplates } from '#ui/kit/keycaps/keyBoxes';
import { bindTemplates } from '#ui/kit/runtime/templateComponent';
import { useTemplateComponent, useWidgetRef } from '#ui/kit/runtime/widgetHooks';
import { createKeyBox } from '../../interaction/keyBox';
import { fitKeyBox, fitKnobZone, writeKeyBox, writeRing } from './drawing';

export interface KeyMappingsKeyBoxProps {
  readonly keyCode: string;
  /** Legend of the key. Line breaks start a new line. */
  readonly keyCodeDisplayText: string;
  readonly x: number;
  readonly y: number;
  readonly w: number;
  readonly h: number;
  readonly type: 'key' | 'knob';
  readonly isFnLayer: boolean;
  readonly isKnobRectLeftKey: boolean;
  readonly isKnobRectMiddleKey: boolean;
  readonly isKnobRectRightKey: boolean;
  readonly isNonModifiableKnobKey: boolean;
  readonly isForceSystemKey: boolean;
  readonly isInvalidKey: boolean;
  readonly isDisabled: boolean;
  readonly isChanged: boolean;
  readonly isSystemKey: boolean;
  readonly isSelected: boolean;
  readonly isHovered: boolean;
  /**
   * Undefined, as when badges are off, empties the number; without `switchColor` the badge has no
   * fill.
   */
  readonly switchNumber?: number;
  readonly switchColor?: string;
  /** Travels in millimetres, here and in the next three properties. */
  readonly travelPress: number;
  readonly travelLift: number;
  readonly rtPress: number;
  readonly rtLift: number;
  /** Number of decimals of the travels. */
  readonly travelPrecision: number;
  readonly showTravelPressValue: boolean;
  readonly showTravelLiftValue: boolean;
  readonly showRTPressValue: boolean;
  readonly showRTLiftValue: boolean;
}

type KeyFlags = Pick<
  KeyMappingsKeyBoxProps,
  | 'isFnLayer'
  | 'isForceSystemKey'
  | 'isInvalidKey'
  | 'isDisabled'
  | 'isChanged'
  | 'isSystemKey'
  | 'isSelected'
  | 'isHovered'
>;

/**
 * The first match wins, so the order is the priority: a changed key that is also selected gives
 * "changed", and only its ring shows the selection. A forced system key is "invalid" on the base
 * layer, but on the Fn layer it goes through the other checks.
 */
function resolveKeyBoxState(key: KeyFlags): keyof typeof keyBoxTemplates.KeyBox_KeyMappings_RT.id {
  if ((key.isForceSystemKey && !key.isFnLayer) || key.isInvalidKey) return 'invalid';
  if (key.isDisabled) return 'disabled';
  if (key.isChanged) return 'changed';
  if (key.isSystemKey) return 'systemKey';
  if (key.isSelected) return key.isHovered ? 'selected_hovered' : 'selected';
  return key.isHovered ? 'hovered' : 'default';
}

const templates = bindTemplates(keyBoxTemplates);

/**
 * Returns undefined for a knob key without a zone flag. Nothing is drawn then, and the refresh and
 * the cleanup have to cope with that.
 */
function templateOf(props: KeyMappingsKeyBoxProps) {
  if (props.type === 'key') return templates.KeyBox_KeyMappings_RT;
  if (props.isKnobRectLeftKey) return templates.KnobRectLeft_KeyMappings_RT;
  if (props.isKnobRectMiddleKey) return templates.KnobRectMiddle_KeyMappings_RT;
  return props.isKnobRectRightKey ? templates.KnobRectRight_KeyMappings_RT : undefined;
}

/** Draws a key, or one zone of a knob: left turn, press or right turn. */
export function KeyMappingsKeyBox(props: KeyMappingsKeyBoxProps) {
  const { keyCode, x, y, w, h, type, isFnLayer, isForceSystemKey, isNonModifiableKnobKey } = props;
  const ref = useWidgetRef();
  const isKnobZone = type === 'knob';

  useTemplateComponent({
    ref,
    onInit(container) {
      const component = templateOf(props)?.(container);
      if (!component) return undefined;
      // Size the template before the key box is created. A knob zone has only rectangles to fit,
      // while a key also has its legend, ring and travels.
      if (isKnobZone) fitKnobZone(component, props);
      else fitKeyBox(component, props);
      const release = createKeyBox({
        ui: component,
        keyCode,
        isKnobRect: isKnobZone,
        keysToExclude: new Set(isKnobZone ? [keyCode] : []),
        // Ask the store, not the properties: this function is created once in `onInit` and would
        // keep the `isFnLayer` of that moment.
        excludeConditions: () => !!appStore.isFnLayer,
      });
      // `release` has to be kept with the component, because `onCleanup` gets only this result to
      // undo `createKeyBox`.
      return { component, release };
    },
    onRefresh(drawn) {
      // Don't switch a hovered key to its hovered state: only its ring differs, which `writeRing` draws, and switching
      // would cost a layout.
      const state = resolveKeyBoxState({ ...props, isHovered: isKnobZone && props.isHovered });
      const group = drawn?.component.show((states) => states[state]);
      // A knob zone is finished once its state is shown: it has no badge, travels or ring to
      // write.
      if (!group || isKnobZone) return;
      writeKeyBox(group, props);
      writeRing(group, props);
    },
    onCleanup: (drawn) => drawn?.release(),
  });

  // Knob zones are inert on the Fn layer, forced system keys on every other layer. The outer box
  // keeps receiving the pointer and shows the "not-allowed" cursor; only the drawing inside
  // ignores it. With `pointer-events: none` on the outer box, its cursor wouldn't appear.
  const isInert = (isKnobZone && (isFnLayer || isNonModifiableKnobKey)) || (isForceSystemKey && !isFnLayer);
  return (
    <div
      data-key={keyCode}
      style={{
        position: 'absolute',
        isolation: 'isolate',
        display: 'flow-root',
        left: x,
        top: y,
        width: w,
        height: h,
        cursor: isInert ? 'not-allowed' : undefined,
      }}
    >
      <div ref={ref} style={{ pointerEvents: isInert ? 'none' : undefined }} />
    </div>
  );
}
