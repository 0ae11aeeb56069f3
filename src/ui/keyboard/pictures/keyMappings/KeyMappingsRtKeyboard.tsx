import { useEffect, useMemo } from 'react';
import { defaultSwitchType } from '#devices/switches';
import { htmlCodeMapHIDCode } from '#keys/keyTable';
import type { MagnetKeySetting } from '#keys/magnetism';
import type { KeyboardUiInfoKey } from '#profiles/layouts';
import { appStore } from '#store';
import { KeyboardPageSubpage } from '#store/navigation';
import { useFrameRateRerender } from '#store/redraw';
import type { KeyboardViewState } from '#store/selection';
import { colorIntToHex } from '../../colours';
import type { KeyboardPictureProps } from '../viewKind';
import { KeyMappingsKeyBox, type KeyMappingsKeyBoxProps } from './KeyMappingsKeyBox';

export interface KeyMappingsRtKeyboardProps extends KeyboardPictureProps {
  /** Only "keyMappingsRt" tells which switch is under a key. */
  readonly type: 'keyMappingsRt' | 'firmwareUpgrade';
}

/** Gives the store a fresh state for the keys of the current layout, and answers the one in force. */
export function useKeyboardStateLoader(): KeyboardViewState {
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

const size = (value: number) => (Number.isFinite(value) ? value : 0);

/** What of a key never changes while its keyboard is shown. */
function fixedPart([key, { x, y, width, height, type, displayText }]: [string, KeyboardUiInfoKey]) {
  const { knobKeyCodes } = appStore;
  const { nonModifiableKnobKeyCodes, forceSystemKeyCodes } =
    appStore.getCurrentDevice().deviceType.other ?? {};
  const zone = knobKeyCodes.includes(key) ? knobKeyCodes.indexOf(key) % 3 : undefined;
  return {
    keyCode: key,
    keyCodeDisplayText: legendOf(key, displayText),
    x: size(x),
    y: size(y),
    w: size(width),
    h: size(height),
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

function switchBadge(setting: MagnetKeySetting | undefined) {
  const name = setting?.轴体 ?? defaultSwitchType;
  return {
    switchNumber: appStore.supportedSwitchTypes.indexOf(name) + 1,
    switchColor: colorIntToHex(appStore.轴体颜色字典[name] ?? UNKNOWN_SWITCH_COLOUR),
  };
}

function travels(setting: MagnetKeySetting | undefined, isShown: boolean) {
  const { 行程设置: travel, RT: isRapid = false, rt按下: rtPress = 0, rt抬起: rtLift = 0 } = setting ?? {};
  const isPlain = travel?.type === '行程设置';
  return {
    travelPress: isPlain ? travel.行程按下 : 0,
    travelLift: isPlain ? travel.行程抬起 : 0,
    rtPress,
    rtLift,
    showTravelPressValue: isShown,
    showTravelLiftValue: isShown && !isRapid,
    showRTPressValue: isShown && isRapid,
    showRTLiftValue: isShown && isRapid,
  };
}

/** The keyboard as the pages about keys show it: what each key is, whether it was changed, its switch and travel. */
export function KeyMappingsRtKeyboard({ layout, width, height, type }: KeyMappingsRtKeyboardProps) {
  useFrameRateRerender();
  const { keys } = useKeyboardStateLoader();
  const fixed = useMemo(() => Object.entries(layout).map(fixedPart), [layout]);

  const settings = new Map(
    appStore.getCurrentDevice().磁轴.所有按键.map((setting) => [setting.按键, setting]),
  );
  const isAboutKeys = type === 'keyMappingsRt';
  const hasBadges = isAboutKeys && appStore.shouldSwitchBeDisplayed;
  const hasTravels = isAboutKeys && appStore.current键盘设置页SubpageIndex === KeyboardPageSubpage.磁轴设置;
  const isFnLayer = !!appStore.isFnLayer;
  const { travelPrecision } = appStore;

  const changingPart = (key: string): Omit<KeyMappingsKeyBoxProps, keyof ReturnType<typeof fixedPart>> => {
    const setting = settings.get(key);
    return {
      isFnLayer,
      isDisabled: appStore.shouldShowDisabledStatus(key),
      isChanged: appStore.shouldShowChangedStatus(key),
      isSystemKey: appStore.checkIsSystemKey(key),
      isSelected: !!keys[key]?.isSelected,
      isHovered: !!keys[key]?.isHover,
      travelPrecision,
      ...(hasBadges && switchBadge(setting)),
      ...travels(setting, hasTravels && !appStore.getIs高级键改键(key)),
    };
  };

  return (
    <div style={{ position: 'relative', flexShrink: 0, width, height }}>
      {fixed.map((key) => (
        // The size of the values follows their decimals, which a keyboard only tells once it is read.
        <KeyMappingsKeyBox
          key={`${key.keyCode} ${travelPrecision}`}
          {...key}
          {...changingPart(key.keyCode)}
        />
      ))}
    </div>
  );
}
