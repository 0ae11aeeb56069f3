/*
 * Makes sample content for the simulated community: light effects, screen pictures, shared
 * settings and macros. Colour patterns are functions of position and time, painted once onto the
 * keys of a board and once onto the pixels of its screen. The results are packed with the
 * application's own encoders. `sampleWorks` gathers what suits a model, and `addSampleWorks` gives
 * these works owners, ages, downloads and scores that depend on their index alone.
 */
import { deflateSync } from 'node:zlib';
import { toBase64 } from '#base/base64';
import { crc32 } from '#base/zip';
import { SupportedDevices } from '#devices/catalogue';
import { numToRgb, rgbToNum } from '#keys/colour';
import type { UiMacro, UiMacroEvent } from '#keys/macro';
import type { MagnetismMode } from '#keys/magnetism';
import { type KeyboardUiInfo, loadKeyboardUiInfo } from '#profiles/layouts/index';
import { idToWidthAndHeight } from '#services/cloud/shareKinds';
import type { Account } from '#simulator/cloud/accounts';
import type { NewWork } from '#simulator/cloud/community';
import type { CloudStandIn } from '#simulator/cloud/index';
import { gifOf, type Painter, pixelsOf } from '#tests/support/screens';
import { deflate } from '#works/compression';
import { encodeBuffer } from '#works/jsonPayload';
import { packLightWorkPayload } from '#works/lightPayload';
import { newSharedConfig, type SharedConfig } from '#works/sharedConfig';

/** Returns the colour (0xRRGGBB) at a position and time; all arguments run from 0 to 1. */
type Pattern = (x: number, y: number, time: number) => number;

/** Returns a colour of the rainbow, which repeats with each whole `turn`. Its 48 steps fit into a GIF's palette. */
function hue(turn: number): number {
  // Rounds down to one of 48 steps, also below zero: a turn of -0.25 gives the same colour as
  // 0.75. The three channels are cosines a third of a turn apart, so `hue(0)` has red 255 and
  // green and blue 64.
  const angle = (Math.floor(turn * 48) / 48) * 2 * Math.PI;
  const channel = (third: number) => Math.round(127.5 * (1 + Math.cos(angle - (third * 2 * Math.PI) / 3)));
  return rgbToNum(channel(0), channel(1), channel(2));
}

/**
 * Doubling the horizontal part makes rings round on an area twice as wide as high. The result runs
 * from 0 in the middle to about 1.12 in the corners.
 */
const fromMiddle = (x: number, y: number) => Math.hypot(2 * (x - 0.5), y - 0.5);

/**
 * The number of frames decides the format: 1 gives a still picture, more give an animation.
 */
const patterns: readonly [title: string, description: string, frames: number, Pattern][] = [
  ['Rainbow', 'All colours from left to right', 1, (x) => hue(x)],
  ['Sunset', 'Violet above, orange below', 1, (_, y) => hue(0.75 + 0.35 * y)],
  [
    'Mint stripes',
    'Calm, for the office',
    1,
    (x, y) => (Math.floor(8 * x + 2 * y) % 2 ? 0x74ebd5 : 0x1e3b36),
  ],
  ['Rolling wave', 'A rainbow that travels', 12, (x, _, time) => hue(x - time)],
  ['Ripples', 'Rings from the middle', 12, (x, y, time) => hue(fromMiddle(x, y) - time)],
  ['Scanner', 'A red bar on patrol', 12, (x, _, time) => (Math.abs(x - time) < 0.1 ? 0xff2020 : 0x101030)],
];

/** Milliseconds. */
const FRAME_DELAY = 100;

function pngOf(width: number, height: number, paint: Painter): Buffer {
  // Big-endian, as PNG demands. `Buffer.from` keeps the low eight bits of each value, so 800
  // becomes 0, 0, 3, 32.
  const uint32 = (value: number) => Buffer.from([value >>> 24, value >>> 16, value >>> 8, value]);
  // The length counts only the data, whereas the checksum covers the type as well. The type is
  // therefore part of `body` and subtracted again for the length.
  const chunk = (type: string, ...parts: Buffer[]) => {
    const body = Buffer.concat([Buffer.from(type), ...parts]);
    return Buffer.concat([uint32(body.length - type.length), body, uint32(crc32(body))]);
  };
  // Each row of a PNG starts with its filter type; 0 is none.
  const rows = pixelsOf(width, height, paint).flatMap((colour, at) => [
    ...(at % width === 0 ? [0] : []),
    ...Object.values(numToRgb(colour)),
  ]);
  // Eight bits per channel and colour type 2, which is RGB without alpha; the zeros stand for the
  // standard compression and filter methods and no interlacing.
  const eightBitRgb = Buffer.from([8, 2, 0, 0, 0]);
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', uint32(width), uint32(height), eightBitRgb),
    chunk('IDAT', deflateSync(Buffer.from(rows))),
    chunk('IEND'),
  ]);
}

function fileOf(width: number, height: number, frames: readonly Painter[]): Buffer {
  const [still] = frames;
  return still && frames.length === 1
    ? pngOf(width, height, still)
    : gifOf(width, height, frames, [FRAME_DELAY]);
}

/**
 * Twelve frames give 0, 1/12 … 11/12. Time 1 is left out: for patterns that travel a whole turn it
 * would repeat the first frame and make the loop stutter.
 */
const timesOf = (frames: number) => Array.from({ length: frames }, (_, frame) => frame / frames);

const pictures = (width: number, height: number): NewWork[] =>
  patterns.map(([title, description, frames, pattern]) => {
    // Painters get pixel positions, patterns want fractions. Dividing by the size keeps these
    // below 1.
    const painters = timesOf(frames).map(
      (time): Painter =>
        (x, y) =>
          pattern(x / width, y / height, time),
    );
    const data = deflate(fileOf(width, height, painters));
    return { title, description, screen_type: frames > 1 ? 'GIF' : 'PNG', width, height, data };
  });

function lights(board: KeyboardUiInfo): NewWork[] {
  // The position in this list identifies a key below: `keyOfPixel` stores it, and `allKey` of each
  // frame has the same order.
  const keys = Object.entries(board.layout).filter(([, { type }]) => type === 'key');
  // Board units for each pixel of a preview 120 pixels wide. A board of 1200 × 400 units gives 10,
  // thus 40 rows.
  const scale = board.width / 120;
  // The left and top edges belong to a key, the right and bottom ones don't, so touching keys
  // don't share a point. Gaps give -1.
  const keyAt = (left: number, top: number) =>
    keys.findIndex(
      ([, { x, y, width, height }]) => left >= x && left < x + width && top >= y && top < y + height,
    );
  const previewHeight = Math.ceil(board.height / scale);
  // Looked up once for each pixel, row by row, and reused for every frame of every pattern.
  const keyOfPixel = pixelsOf(120, previewHeight, (x, y) => keyAt(x * scale, y * scale));

  return patterns.map(([title, description, count, pattern]) => {
    // A key has a single colour, taken at its top left corner.
    const frames = timesOf(count).map((time) => ({
      delay: FRAME_DELAY,
      allKey: keys.map(([key, { x, y }]) => ({ key, rgb: pattern(x / board.width, y / board.height, time) })),
    }));
    // The preview shows the keys as the frame lights them. Pixels in a gap have index -1, find no
    // key and turn grey.
    const painters = frames.map(
      ({ allKey }): Painter =>
        (x, y) =>
          allKey[keyOfPixel[y * 120 + x] ?? -1]?.rgb ?? 0x3e3e3e,
    );
    const imageBase64 = toBase64(fileOf(120, previewHeight, painters));
    const data = deflate(packLightWorkPayload({ framesJson: JSON.stringify(frames), imageBase64 }));
    return { title, description, screen_type: count > 1 ? 'keyboard_light_gif' : 'keyboard_light_png', data };
  });
}

/**
 * Usage numbers of the USB HID standard for keyboards, by which the settings below name their
 * keys.
 */
const usages = { A: 4, D: 7, S: 22, W: 26, Escape: 41, CapsLock: 57, MetaLeft: 227 };

/**
 * Used directly in `map`: the index that `map` also passes is ignored, so the keys differ only in
 * `original`.
 */
const rapidTrigger = (original: number): MagnetismMode => ({
  original,
  index: 0,
  mode: 'normal',
  option: 'normal',
  travel: 1,
  liftTravel: 1,
  fire: true,
  firePressTravel: 0.2,
  fireLiftTravel: 0.2,
});

/**
 * `fields` is spread last and thus replaces the empty `value`; a configuration without key
 * changes, such as the mouse's, keeps it empty.
 */
function config(name: string, description: string, fields: Partial<SharedConfig>, screen_type = 'config') {
  const data = encodeBuffer(newSharedConfig({ name, isShared: true, value: [], ...fields }));
  return { title: name, description, screen_type, data };
}

const configs = (): NewWork[] => [
  config('Typist', 'Caps Lock is Escape', {
    value: [{ type: 'combo', original: usages.CapsLock, index: 0, skey: 0, key: usages.Escape, key2: 0 }],
  }),
  config('Full screen', 'The Windows key is off', {
    value: [{ type: 'forbidden', original: usages.MetaLeft, index: 0 }],
  }),
  config('Quick feet', 'Rapid trigger on W, A, S and D', {
    magnetismModes: [usages.W, usages.A, usages.S, usages.D].map(rapidTrigger),
  }),
  config('Long battery life', 'Factory buttons at 500 Hz', { reportRate: 500 }, 'config_mouse'),
];

const pause: UiMacroEvent = { type: 'delay', delay: 30 };

/** Each chord is pressed and let go before the next. */
function macro(name: string, description: string, chords: string[][]): NewWork {
  // A pause follows every press and every release, also the last one.
  const move = (keys: string[], isDown: boolean) =>
    keys.flatMap((keyCode): UiMacroEvent[] => [{ type: 'keyboard', keyCode, isDown }, pause]);
  // Keys are released in reverse, so a modifier is held until the end: Ctrl and A give Ctrl down,
  // A down, A up, Ctrl up, which makes eight events with the pauses.
  const event = chords.flatMap((keys) => [...move(keys, true), ...move(keys.toReversed(), false)]);
  // The Chinese `type` means “number of loops” and belongs to `loopTime`. It is data, not a label
  // to translate.
  const macro: UiMacro = { id: name, name, delay: 1, loopTime: 1, type: '循环次数', event };
  return { title: name, description, screen_type: 'macro', data: encodeBuffer(macro) };
}

const macros = (): NewWork[] => [
  macro('Good game', 'Says gg in the chat', [['Enter'], ['KeyG'], ['KeyG'], ['Enter']]),
  macro('Copy all', 'Selects everything and copies it', [
    ['ControlLeft', 'KeyA'],
    ['ControlLeft', 'KeyC'],
  ]),
  macro('Crouch jump', 'Space and Ctrl in one press', [['Space', 'ControlLeft']]),
];

/** A few works of each kind. Lights and pictures are made to fit the model. */
export async function sampleWorks(deviceId: number): Promise<NewWork[]> {
  const model = SupportedDevices.find(({ id }) => id === deviceId);
  const board = await loadKeyboardUiInfo(model?.keyLayout);
  const screen = model?.other?.screen?.size;
  // Without a board there are no lights, and without a screen no pictures, but settings and macros
  // are always included. Pictures stay out of this list because they carry the size of the screen,
  // which the fields derived from the device id could overwrite.
  const forModel = [...(board ? lights(board) : []), ...configs(), ...macros()];
  return [
    ...forModel.map((work) => ({ ...work, ...idToWidthAndHeight(deviceId) })),
    ...(screen ? pictures(screen.w, screen.h) : []),
  ];
}

/** Fills the community as if the user and two others had shared, liked and downloaded for a while. */
export async function addSampleWorks({ accounts, community }: CloudStandIn, user: Account, deviceId: number) {
  const others = ['Robin', 'Kim'].map((name) =>
    accounts.add({ name, email: `${name.toLowerCase()}@example.com` }),
  );
  // The order matters: the user comes first and so owns works 0, 3, 6 and so on.
  const people = [user, ...others];
  const works = await sampleWorks(deviceId);
  for (const [index, work] of works.entries()) {
    // Squaring spreads the ages: of 13 works the first is 169 hours old, the second 144 and the
    // last 1. Scores go to the first `index % 4` people, so work 0 has none and work 3 has one
    // from all three.
    const hoursAgo = (works.length - index) ** 2;
    community.add({
      ...work,
      owner: people[index % people.length],
      download_times: (index * 37) % 120,
      create_at: { secs_since_epoch: Math.floor(Date.now() / 1000) - 3600 * hoursAgo },
      scores: new Map(people.slice(0, index % 4).map(({ id }) => [id, 1])),
    });
  }
}
