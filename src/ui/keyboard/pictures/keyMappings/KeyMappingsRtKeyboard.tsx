import { type ReactElement, useEffect, useMemo, useRef } from 'react';
import { shallowEqual } from '#base/equality';
import { numberOr } from '#base/unknownData';
import { defaultSwitchType } from '#devices/switches';
import { htmlCodeMapHIDCode } from '#keys/keyTable';
import type { MagnetKeySetting } from '#keys/magnetism';
import type { KeyboardUiInfoKey } from '#profiles/layouts';
import { appStore } from '#store';
import { KeyboardPageSubpage } from '#store/navigation';
import { useFrameRateRerender } from '#store/redraw';
import { type KeyboardViewState, markableKeys } from '#store/selection';
import { colorIntToHex } from '../../colours';
import { fixedTravels } from '../../interaction/fixedMode';
import { followFinger } from '../../interaction/followFinger';
import type { KeyboardPictureProps } from '../viewKind';
import { KeyMappingsKeyBox, type KeyMappingsKeyBoxProps } from './KeyMappingsKeyBox';

export interface KeyMappingsRtKeyboardProps extends KeyboardPictureProps {
  /** Only "keyMappingsRt" shows the switch types and travels of the keys. */
  readonly type: 'keyMappingsRt' | 'firmwareUpgrade';
}

/**
 * Creates the keys' state in the store again when the layout changes, and keeps the selection. Returns the current
 * state.
 */
function useKeyboardStateLoader(): KeyboardViewState {
  const { keyLayout } = appStore;
  useEffect(() => {
    let isShown = true;
    void appStore.createKeyboardStateAsync().then((state) => {
      if (!isShown) return;
      for (const key of [appStore.当前选中按键_单键, ...appStore.当前选中按键_多键]) {
        const cell = key === null ? undefined : state.keys[key];
        if (cell) cell.isSelected = true;
      }
      appStore.keyboardState = state;
    });
    return () => {
      isShown = false;
    };
  }, [keyLayout]);
  return appStore.keyboardState;
}

const LONGEST_NUMPAD_LEGEND = 8;

function legendOf(key: string, displayText: readonly string[] = []): string {
  if (displayText.length > 1) return displayText.join('\n');
  const legend = displayText[0] || key;
  if (legend.length <= LONGEST_NUMPAD_LEGEND || !/^Num(pad|Lock)/.test(key)) return legend;
  const half = Math.ceil(legend.length / 2);
  return `${legend.slice(0, half)}\n${legend.slice(half)}`;
}

/** Returns the properties of a key that don't change while its keyboard is shown. */
function fixedPart([key, { x, y, width, height, type, displayText }]: [string, KeyboardUiInfoKey]) {
  const { knobKeyCodes } = appStore;
  const { nonModifiableKnobKeyCodes, forceSystemKeyCodes } =
    appStore.getCurrentDevice().deviceType.other ?? {};
  const zone = knobKeyCodes.includes(key) ? knobKeyCodes.indexOf(key) % 3 : undefined;
  return {
    keyCode: key,
    keyCodeDisplayText: legendOf(key, displayText),
    x: numberOr(x, 0),
    y: numberOr(y, 0),
    w: numberOr(width, 0),
    h: numberOr(height, 0),
    type,
    isKnobRectLeftKey: zone === 0,
    isKnobRectMiddleKey: zone === 1,
    isKnobRectRightKey: zone === 2,
    isNonModifiableKnobKey: !!nonModifiableKnobKeyCodes?.includes(key),
    isForceSystemKey: !!forceSystemKeyCodes?.includes(key),
    isInvalidKey: htmlCodeMapHIDCode(key) === undefined,
  };
}

const UNKNOWN_SWITCH_COLOUR = 0xffea29;

type FixedPart = ReturnType<typeof fixedPart>;
type ChangingPart = Omit<KeyMappingsKeyBoxProps, keyof FixedPart>;

/** Reads once what is the same for all keys. Returns a function that reads how a single key looks now. */
function readKeys({ keys }: KeyboardViewState, isAboutKeys: boolean): (key: string) => ChangingPart {
  const settings = new Map<string, MagnetKeySetting>();
  for (const setting of appStore.getCurrentDevice().磁轴.所有按键) settings.set(setting.按键, setting);
  const hasBadges = isAboutKeys && appStore.shouldSwitchBeDisplayed;
  const hasTravels = isAboutKeys && appStore.current键盘设置页SubpageIndex === KeyboardPageSubpage.磁轴设置;
  const fixed = hasTravels ? fixedTravels() : undefined;
  const isFnLayer = !!appStore.isFnLayer;
  const { travelPrecision, supportedSwitchTypes, 轴体颜色字典: colours } = appStore;
  const markable = markableKeys(appStore);
  // Keep the last badge: most keyboards have the same switch type under all keys.
  let badge: { readonly type: string; readonly number: number; readonly colour: string } | undefined;

  return (key) => {
    const setting = settings.get(key);
    const plain = setting?.行程设置.type === '行程设置' ? setting.行程设置 : undefined;
    const type = setting?.轴体 ?? defaultSwitchType;
    if (hasBadges && badge?.type !== type) {
      const colour = colorIntToHex(colours[type] ?? UNKNOWN_SWITCH_COLOUR);
      badge = { type, number: supportedSwitchTypes.indexOf(type) + 1, colour };
    }
    const isMarkable = markable.has(key);
    const isShown = hasTravels && !(isMarkable && appStore.getIs高级键改键(key));
    const isRapid = fixed?.isRapid ?? !!setting?.RT;
    return {
      isFnLayer,
      isDisabled: isMarkable && appStore.shouldShowDisabledStatus(key),
      isChanged: isMarkable && appStore.shouldShowChangedStatus(key),
      isSystemKey: isMarkable && appStore.checkIsSystemKey(key),
      isSelected: !!keys[key]?.isSelected,
      isHovered: !!keys[key]?.isHover,
      switchNumber: badge?.number,
      switchColor: badge?.colour,
      travelPrecision,
      travelPress: fixed?.press ?? plain?.行程按下 ?? 0,
      travelLift: fixed?.lift ?? plain?.行程抬起 ?? 0,
      rtPress: fixed?.rapidPress ?? setting?.rt按下 ?? 0,
      rtLift: fixed?.rapidLift ?? setting?.rt抬起 ?? 0,
      showTravelPressValue: isShown,
      showTravelLiftValue: isShown && !isRapid,
      showRTPressValue: isShown && isRapid,
      showRTLiftValue: isShown && isRapid,
    };
  };
}

/**
 * Returns a function that draws the key. While the key's look stays the same, it returns the same element, so that
 * React skips the key.
 */
function keyDrawer(fixed: FixedPart) {
  let drawn: { readonly look: ChangingPart; readonly element: ReactElement } | undefined;
  return (lookOf: (key: string) => ChangingPart): ReactElement => {
    const look = lookOf(fixed.keyCode);
    if (!drawn || !shallowEqual(drawn.look, look)) {
      // Build the key again when the number of decimals changes: it decides the font size of the travels, and is known
      // only after the keyboard has been read.
      const key = `${fixed.keyCode} ${look.travelPrecision}`;
      drawn = { look, element: <KeyMappingsKeyBox key={key} {...fixed} {...look} /> };
    }
    return drawn.element;
  };
}

/** Keyboard picture of the key settings: shows which keys are remapped, and each key's switch type and travels. */
export function KeyMappingsRtKeyboard({ layout, width, height, type }: KeyMappingsRtKeyboardProps) {
  useFrameRateRerender();
  const lookOf = readKeys(useKeyboardStateLoader(), type === 'keyMappingsRt');
  const drawers = useMemo(() => Object.entries(layout).map(fixedPart).map(keyDrawer), [layout]);
  const boxes = drawers.map((draw) => draw(lookOf));
  // While no key changes, return the same picture, so that React skips all keys at once.
  const last = useRef<{ readonly boxes: readonly ReactElement[]; readonly picture: ReactElement }>(undefined);
  if (!last.current || boxes.some((box, at) => box !== last.current?.boxes[at])) {
    last.current = {
      boxes,
      picture: (
        <div ref={followFinger} style={{ position: 'relative', flexShrink: 0, width, height }}>
          {boxes}
        </div>
      ),
    };
  }
  return last.current.picture;
}
