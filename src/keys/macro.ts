import { findKeyByValue } from '#base/equality';
import { clamp } from '#base/numbers';
import { MouseKey, MouseKeyCodes } from './actionCodes';
import { capturedKeyCode, hidCodeMapHtmlCode, htmlCodeMapHIDCode } from './keyTable';

export type MacroType = 'repeat_times' | 'on_off' | 'touch_repeat';

export type UiMacroType = '循环次数' | '使用指派按键切换开/关播放' | '按下播放';

export type MacroMouseButton = 'mouse_left' | 'mouse_middle' | 'mouse_right' | 'mouse_back' | 'mouse_forward';

type MacroActionEvent =
  | { type: 'keyboard'; action: 'down' | 'up'; value: number }
  | { type: 'mouse_button'; action: 'down' | 'up'; value: MouseKey }
  | { type: 'mouse_move'; dx: number; dy: number };

export interface MacroDelayEvent {
  type: 'delay';
  value: number;
}

/** A step in the format for devices. There, each action is followed by a delay. */
export type MacroEvent = MacroActionEvent | MacroDelayEvent;

/** A step of the macro editor. */
export type UiMacroEvent =
  | { type: 'keyboard'; keyCode: string; isDown: boolean }
  | { type: 'mouse'; keyCode: MacroMouseButton; isDown: boolean }
  | { type: 'delay'; delay: number }
  | { type: 'position'; x: number; y: number }
  | { type: 'editing'; action: 'keyboard' | 'mouse' };

export interface UiMacro {
  id: string;
  name: string;
  /** Always 1. Unused, but part of the format of stored and shared macros. */
  delay: number;
  loopTime: number;
  type: UiMacroType;
  event: UiMacroEvent[];
}

export interface RecordedMacroEvent {
  type: 'keyboard' | 'mouse';
  /** Milliseconds since the previous event; undefined for the first one. */
  delay: number | undefined;
  isDown: boolean;
  code: string | undefined;
}

export const MacroPlayModeNames: Readonly<Record<MacroType, UiMacroType>> = {
  repeat_times: '循环次数',
  on_off: '使用指派按键切换开/关播放',
  touch_repeat: '按下播放',
};

/** Untranslated text of each mouse button. The macro editor also selects the button's icon by this text. */
export const MacroMouseKeyNames: Readonly<Record<MacroMouseButton, string>> = {
  mouse_left: '鼠标左键',
  mouse_right: '鼠标右键',
  mouse_middle: '鼠标滚轮点击',
  mouse_forward: '鼠标前进',
  mouse_back: '鼠标后退',
};

const mouseKeys: Readonly<Record<MacroMouseButton, MouseKey>> = {
  mouse_left: MouseKey.Left,
  mouse_right: MouseKey.Right,
  mouse_middle: MouseKey.Middle,
  mouse_forward: MouseKey.Forward,
  mouse_back: MouseKey.Back,
};

export const uiMacroTypeToMacroType = (type: string): MacroType | undefined =>
  findKeyByValue<MacroType, string>(MacroPlayModeNames, type);

const buttons: readonly MacroMouseButton[] = [
  'mouse_left',
  'mouse_middle',
  'mouse_right',
  'mouse_back',
  'mouse_forward',
];

export const mouseEventButtonToMouseKey = (button: number): MacroMouseButton | undefined => buttons[button];

type PageInput = { timeStamp: number } & ({ code: string } | { button: number });

/** Converts a keyboard or mouse event. `previous` is the time stamp of the event before it; 0 if there is none. */
export const getEvent = (
  event: PageInput,
  direction: 'down' | 'up',
  previous: number,
): RecordedMacroEvent => {
  const delay = previous === 0 ? undefined : Math.min(Math.round(event.timeStamp) - previous, MAX_DELAY);
  const isDown = direction === 'down';
  return 'code' in event
    ? { type: 'keyboard', delay, isDown, code: capturedKeyCode(event.code) }
    : { type: 'mouse', delay, isDown, code: mouseEventButtonToMouseKey(event.button) };
};

export const MAX_DELAY = 0xffff;
export const MAX_LOOPS = 0xffff;
const LONGEST_SHORT_DELAY = 127;

/** Number of bytes that the events take on a device. */
const sizeOf = (events: readonly MacroEvent[]): number =>
  events.reduce((size, event) => {
    const isLong = event.type === 'delay' ? event.value > LONGEST_SHORT_DELAY : event.type === 'mouse_move';
    return size + (isLong ? 3 : 1);
  }, 0);

/** Whether a recording would get too long. Up to this limit, a recording fits the device's slot. */
export const checkUiMacroListIsFull = (events: readonly UiMacroEvent[]) =>
  sizeOf(uiMacroEventListToMacroList(events)) > 248;

/** Public API, unused here. A macro that is short enough to share may still be too long for a device. */
export const checkIsSharedMacroLengthFull = (events: readonly MacroEvent[]) => sizeOf(events) > 256;

/** Size of a macro slot on a device: two bytes for the repeat count, then the events. */
export const MACRO_BYTES = 256;

export const fitsMacroSlot = (events: readonly MacroEvent[]) => 2 + sizeOf(events) <= MACRO_BYTES;

export const uiMacroEventListToMacroList = (events: readonly UiMacroEvent[]): MacroEvent[] =>
  events.flatMap((event): MacroEvent[] => {
    switch (event.type) {
      case 'keyboard':
        return [
          {
            type: 'keyboard',
            action: event.isDown ? 'down' : 'up',
            value: htmlCodeMapHIDCode(event.keyCode) ?? 0,
          },
        ];
      case 'mouse':
        return [
          {
            type: 'mouse_button',
            action: event.isDown ? 'down' : 'up',
            value: mouseKeys[event.keyCode] ?? MouseKey.Left,
          },
        ];
      case 'delay':
        return [{ type: 'delay', value: event.delay }];
      case 'position':
        return [{ type: 'mouse_move', dx: event.x, dy: event.y }];
      default:
        return [];
    }
  });

/** Puts exactly one delay after each action, as the device's format demands. Shared macros may have none or several. */
export function inPairs(events: readonly MacroEvent[]): MacroEvent[] {
  const pairs: { action: MacroActionEvent; delay: number }[] = [];
  for (const event of events) {
    const last = pairs.at(-1);
    if (event.type !== 'delay') pairs.push({ action: event, delay: 0 });
    else if (last) last.delay += event.value;
  }
  return pairs.flatMap(({ action, delay }) => [action, { type: 'delay', value: clamp(delay, 1, MAX_DELAY) }]);
}

export const macroListToUiEvents = (events: readonly MacroEvent[] | null | undefined): UiMacroEvent[] =>
  (events ?? []).map((event): UiMacroEvent => {
    switch (event.type) {
      case 'keyboard':
        return {
          type: 'keyboard',
          keyCode: hidCodeMapHtmlCode(event.value) ?? '',
          isDown: event.action === 'down',
        };
      case 'mouse_button':
        return {
          type: 'mouse',
          keyCode: findKeyByValue(mouseKeys, event.value) ?? 'mouse_left',
          isDown: event.action === 'down',
        };
      case 'mouse_move':
        return { type: 'position', x: event.dx, y: event.dy };
      case 'delay':
        return { type: 'delay', delay: event.value };
      default:
        throw new Error(`Unknown macro event type: ${(event as { type: unknown }).type}`);
    }
  });

export const POINTER_MOVE = 249;
const PRESSED = 128;

/** Returns the byte for a key or button in a macro. A key with a longer code becomes 0, which devices skip. */
const codeByte = (event: Extract<MacroEvent, { action: unknown }>): number => {
  if (event.type === 'mouse_button') return MouseKeyCodes[event.value]?.[2] ?? 0;
  return event.value >= 0 && event.value <= 255 ? event.value : 0;
};

/** Whether macros can contain the key. The volume keys can't be used, for example: their codes are too long. */
export const isMacroKey = (keyCode: string): boolean =>
  codeByte({ type: 'keyboard', action: 'down', value: htmlCodeMapHIDCode(keyCode) ?? 0 }) !== 0;

/** Encodes an action and the delay after it. The delay takes one byte, or two more at the end if it is over 127 ms. */
export const macroEventToByte = (action: MacroEvent, delay: MacroDelayEvent): number[] => {
  // A delay byte of 0 means that a two-byte delay follows, so the shortest delay is 1 ms.
  const ms = clamp(Math.round(delay.value), 1, MAX_DELAY);
  const short = ms <= LONGEST_SHORT_DELAY ? ms : 0;
  const long = short ? [] : [ms & 255, ms >> 8];
  switch (action.type) {
    case 'keyboard':
    case 'mouse_button':
      return [codeByte(action), short + (action.action === 'down' ? PRESSED : 0), ...long];
    case 'mouse_move':
      return [POINTER_MOVE, short, action.dx & 255, action.dy & 255, ...long];
    default:
      return [];
  }
};
