import { firstKeyName } from '#keys/keyTable';
import { getKeyLegendTable, type KeyboardLanguage } from '#keys/legends';
import type { Board, Cap } from './board';
import type { KeyboardUiInfo, KeyboardUiInfoKey } from './types';

const PITCH = 46;
const CAP = 40;
const SPACE = PITCH - CAP;
const KNOB = 52;
const zoneWidths = [17, 18, 17];

const left = (x: number) => 1 + Math.round(x * PITCH);

/** Returns the top edge of each row in pixels, from the function row down. */
function rowTops({ topRow, knobs }: Board): readonly number[] {
  if (topRow === 0) return [6, 61, 107, 153, 199, 245];
  // Leave some room above the top row, because a knob is taller than a key.
  const first = knobs.length > 0 ? KNOB + 1 - PITCH : 1;
  return [0, 1, 2, 3, 4, 5].map((row) => first + (row - 1) * PITCH);
}

/** Short texts for keys whose legend is missing or too long for the cap. */
const capTexts: Readonly<Record<string, string>> = {
  CapsLock: 'Caps',
  NumLock: 'Num',
  LED_Mode: 'LED',
  LEDONOFF: 'LED',
  LEDBIRINC: 'Lum+',
  LEDBIRDEC: 'Lum-',
  Powersave: 'Eco',
  profile_loop: 'Prof',
  Open_website: 'Web',
  OpenWebsiteDriver: 'Web',
  Search: 'Find',
  r_Fn: 'Fn',
  ledMode1: 'LED1',
  ledMode2: 'LED2',
  Volume_Brightness: 'V/L',
  SelectAll: 'All',
  OLED_FontColor: 'Font',
  OLED_BackColor: 'Bkg',
  OLED_Confirm: 'OK',
  Win_l: 'Lock',
  WIN_L: 'Lock',
  WIN_D: 'Desk',
  WIN_E: 'Files',
  Ctrl_SHIFT_ESC: 'Task',
  Ctrl_C: 'Copy',
  Ctrl_V: 'Paste',
};

const LONGEST = 5;

function capText({ name, width }: Cap, language: KeyboardLanguage | undefined): string {
  const key = firstKeyName(name);
  const english = getKeyLegendTable()[key];
  const own = getKeyLegendTable(language)[key];
  // The Japanese Ro key and F24 have the same usage. If the language has no legend of its own for Ro, the key is F24.
  if (key === 'R_IntlBackslash' && own === english) return 'F24';
  const text = capTexts[key] ?? own?.replace(/^([LR]-|Num)/, '') ?? key;
  if (width > 1 || text.length <= LONGEST) return text;
  return key === 'Backspace' ? 'Back' : (english ?? text);
}

export function drawBoard(board: Board, language?: KeyboardLanguage): KeyboardUiInfo {
  const tops = rowTops(board);
  const layout: Record<string, KeyboardUiInfoKey> = {};
  for (const cap of board.caps) {
    const x = left(cap.x);
    layout[cap.name] = {
      x,
      y: tops[cap.row]!,
      width: left(cap.x + cap.width) - x - SPACE,
      height: CAP + (cap.height - 1) * PITCH,
      type: 'key',
      displayText: [capText(cap, language)],
    };
  }
  for (const { zones, x } of board.knobs) {
    let zoneX = left(x) + (CAP - KNOB) / 2;
    for (const [i, name] of zones.entries()) {
      const width = zoneWidths[i]!;
      layout[name] = { x: zoneX, y: 0, width, height: KNOB, type: 'knob' };
      zoneX += width;
    }
  }
  const drawn = Object.values(layout);
  return {
    width: Math.max(...drawn.map(({ x, width, type }) => x + width + (type === 'key' ? 1 : 0))),
    height: Math.max(...drawn.map(({ y, height }) => y + height)) + 1,
    layout,
  };
}
