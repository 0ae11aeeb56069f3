/*
 * Packs works with the program's own packers, or builds them byte by byte, and checks what the
 * readers make of them. Payloads come first, because the other groups wrap their input with the
 * same compression. A refused input has to come back as undefined, not as an exception.
 * Configurations lose single bad entries and keep the rest, while one bad event or frame refuses a
 * whole macro or light work. The picture cases are mostly tiny files that declare large sizes,
 * since the limits apply to the declared numbers, before anything is decoded.
 */
import { deflateSync, gzipSync, strToU8, zlibSync } from 'fflate';
import { describe, expect, test, vi } from 'vitest';
import { toBase64 } from '#base/base64';
import type { LightFrame } from '#devices/types';
import { MouseKey } from '#keys/actionCodes';
import { type KeyConfig, noAction } from '#keys/keyConfigs';
import type { UiMacro } from '#keys/macro';
import { gifOf } from '#tests/support/screens';
import { png, pngBase64 } from '#tests/support/works';
import { deflate, inflateAny, inflateAsync } from '../compression';
import { decodeBuffer, encodeBuffer } from '../jsonPayload';
import { packLightWorkPayload } from '../lightPayload';
import { readConfig, readLightPreview, readMacro, readPicture } from './index';
import { readLightWork } from './light';
import { pictureUrl } from './picture';

/** The pixel data is a dummy: nothing decodes it in these tests. */
function gif(canvas: number[], frames: number[][], end = [0x3b]): Uint8Array<ArrayBuffer> {
  // GIF stores these numbers in two bytes, the low one first: 320 becomes 64, 1.
  const words = (values: number[]) => values.flatMap((value) => [value & 255, value >> 8]);
  // Per frame: a graphic control extension with one byte of data, then an image descriptor with
  // left, top, width and height, then one byte of pixel data. The zero after each piece of data
  // ends its block.
  const blocks = frames.flatMap((place) => [0x21, 0xf9, 1, 0, 0, 0x2c, ...words(place), 0, 2, 1, 0x44, 0]);
  // The three zeros after the canvas size mean that no global colour table follows, so the first
  // block comes next. `end` replaces the closing 0x3b, which lets a test add blocks behind the
  // last frame or leave the file open.
  return Uint8Array.from([...Buffer.from('GIF89a'), ...words(canvas), 0, 0, 0, ...blocks, ...end]);
}

describe('payloads', () => {
  // Random bytes can't be compressed, so the packed content takes several slices.
  const content = Uint8Array.from({ length: 200_000 }, () => Math.random() * 256);
  // The limit is exactly the size of the content, so a single byte more has to be refused.
  const inflate = (bytes: Uint8Array) => inflateAny(bytes, content.length);
  // Flips the lowest bit of one byte in a copy. A negative position counts from the end.
  const damaged = (bytes: Uint8Array, at: number) => bytes.with(at, (bytes.at(at) ?? 0) ^ 1);

  // The 20 missing bytes are more than the trailer of zlib (4) or gzip (8), so the compressed data
  // itself is cut. Raw deflate has no checksum, so there only the missing end of the stream can
  // give the damage away.
  test.each([deflateSync, zlibSync, gzipSync])('come back from packer %#, but not when cut short', (pack) => {
    expect(Buffer.from(inflate(pack(content)) ?? []).equals(content)).toBe(true);
    expect(inflate(pack(content).subarray(0, -20))).toBeUndefined();
  });

  // A zlib stream ends with its checksum, so -1 hits it. Gzip puts four bytes of length behind its
  // checksum, so -5 hits the checksum's last byte. The false block is a stored one: its length of
  // 1 must be followed by the complement 0xfffe, but zeros follow.
  test.each([
    ['no bytes', () => new Uint8Array()],
    ['a wrong zlib checksum', () => damaged(zlibSync(content), -1)],
    ['a wrong gzip checksum', () => damaged(gzipSync(content), -5)],
    ['zlib with another header', () => zlibSync(content, { level: 9 })],
    [
      'a block that tells its length falsely',
      () => Buffer.concat([Uint8Array.of(0, 1, 0, 0, 0, 65), deflate('{}')]),
    ],
    ['more than is wanted', () => deflate(new Uint8Array(content.length + 1))],
    ['endless junk behind the stream', () => Buffer.concat([deflate('{}'), content])],
  ])('%s inflates to nothing', (_, bytes) => expect(inflate(bytes())).toBeUndefined());

  // The race shows whether the event loop gets a turn: if inflating ran in one go, or paused only
  // for promises, it would finish before even a timer of 0 ms.
  test('a large one lets other work run while it inflates gently', async () => {
    let clock = 0;
    // Each look at the clock seems to come 1 ms later, so the pauses don't depend on the speed of
    // the machine.
    const watch = vi.spyOn(performance, 'now').mockImplementation(() => clock++);
    const inflating = inflateAsync(deflate(content), content.length);
    const first = await Promise.race([inflating, new Promise((resolve) => setTimeout(resolve, 0, 'timer'))]);
    expect([first, await inflating]).toEqual(['timer', content]);
    // Later tests need the real clock again.
    watch.mockRestore();
  });

  // Payloads may also be stored uncompressed. Two bytes such as `{}` must not be taken for a
  // damaged stream.
  test('plain JSON is read, however short', () => {
    for (const value of [{}, { id: 1 }, { name: '删除' }]) {
      expect(decodeBuffer(strToU8(JSON.stringify(value)))).toEqual(value);
    }
    expect(encodeBuffer(undefined)).toHaveLength(0);
  });
});

describe('a configuration', () => {
  // `appliedLayer` fills in a key's own action where one of four sub-layers lists none. A skipped
  // entry would look just like that, so the reader has to leave an explicit "no action" in its
  // place.
  test('lists an advanced key whose action is unknown here as one without, or it would play its own', () => {
    const key = { original: 4, index: 0 };
    const config = readConfig(
      encodeBuffer({
        value: [],
        configValuesForAllSonProfiles: [[{ ...key, type: 'ConfigFunction', key: 'later' }], [], [], []],
        magnetismModes: [{ ...key, option: 'tgl_dots' }],
      }),
    );
    expect(config?.configValuesForAllSonProfiles).toEqual([[noAction(key)], [], [], []]);
  });

  // Being an object isn't enough: `value` must be a list, and a list whose only entry is unknown
  // leaves no configuration.
  test.each([5, [], null, 'text', { value: 'all' }, { value: [{ type: 'later' }] }])(
    'is not %j',
    (payload) => {
      expect(readConfig(encodeBuffer(payload))).toBeUndefined();
    },
  );

  test('keeps every kind of key action', () => {
    const actions = [
      { type: 'combo', skey: 224, key: 0x03_00_cd_00, key2: 0 },
      { type: 'forbidden' },
      { type: 'ConfigFunction', key: '倒计时' },
      { type: 'ConfigFunction', key: '火力', value: [11, 4, 50, 3] },
      {
        type: 'ConfigMacro',
        macroType: 'on_off',
        repeatCount: 2,
        macro: [
          { type: 'mouse_move', dx: 1, dy: 2 },
          { type: 'delay', value: 9 },
        ],
      },
      { type: 'ConfigMouse', key: MouseKey.Back },
      { type: 'ConfigSnap', number: 1, keyCode: 4 },
      { type: 'ConfigMT', keyCode: 4, keyCode2: 5, time: 200 },
      { type: 'ConfigControlRecoil', method: 'normal', gunIndex: 2, bulletCount: 0, bulletValue: [] },
      { type: 'ConfigUnknown', value: [99, 1, 2, 3] },
    ];
    // Each action gets a key of its own, because a later entry for the same key replaces an
    // earlier one.
    const value = actions.map((action, at) => ({ ...action, original: MouseKey.Left + at, index: 0 }));
    expect(readConfig(encodeBuffer({ value }))?.value).toEqual(value);
  });

  test('loses what a device could not take, and the address of its author', () => {
    // Names such as "constructor" and "toString" exist on every object, so a lookup that includes
    // inherited properties would accept them. The other entries fail by a fraction, a number as
    // text, a value of 256 where bytes are expected, or a macro whose only event is unknown.
    const config = readConfig(
      encodeBuffer({
        name: 7,
        user: { id: 1, name: 'Ada', email: 'ada@example.com' },
        value: [
          null,
          { type: 'constructor', original: 4 },
          { type: 'combo', original: 4.5, key: 5 },
          { type: 'combo', original: 5, key: '5' },
          { type: 'ConfigFunction', original: 6, key: 'toString' },
          { type: 'ConfigUnknown', original: 7, value: [1, 2, 3, 256] },
          { type: 'ConfigMacro', original: 8, macro: [{ type: 'format' }] },
          { type: 'combo', original: 9, key: 4 },
          { type: 'forbidden', original: 9 },
        ],
        magnetismModes: [
          { option: 'turbo', original: 4 },
          { option: 'normal' },
          { option: 'mt', original: 5, mt_time: '9' },
        ],
      }),
    );
    // Key 9 is listed twice, and the last entry wins. Its missing index is read as 0.
    expect(config?.value).toEqual<KeyConfig[]>([{ type: 'forbidden', original: 9, index: 0 }]);
    // A bad hold time costs only that field, but an unknown option or a missing key costs the
    // entry.
    expect(config?.magnetismModes).toEqual([
      { mode: 'normal', option: 'mt', original: 5, index: 0, fire: false },
    ]);
    expect([config?.name, config?.user]).toEqual(['', { id: 1, name: 'Ada' }]);
  });
});

describe('a macro', () => {
  const macro: UiMacro = {
    id: '7',
    name: 'Jump',
    delay: 1,
    loopTime: 1,
    type: '按下播放',
    event: [
      { type: 'keyboard', keyCode: 'KeyA', isDown: true },
      { type: 'delay', delay: 30 },
      { type: 'mouse', keyCode: 'mouse_right', isDown: false },
      { type: 'position', x: -3, y: 127 },
    ],
  };
  // The same events as in `macro`, in the older notation: key 4 is "KeyA", and the move of 500 has
  // to be cut to 127.
  const events = [
    { type: 'keyboard', action: 'down', value: 4 },
    { type: 'delay', value: 30 },
    { type: 'mouse_button', action: 'up', value: MouseKey.Right },
    { type: 'mouse_move', dx: -3, dy: 500 },
  ];
  // `localId` wins over `id` and becomes text. A `repeatCount` of 0 has to be read as one loop.
  const older = {
    id: 'x',
    localId: 7,
    name: 'Jump',
    value: { macro: events, repeatCount: 0, macroType: 'touch_repeat' },
  };

  // Too large a loop count is reduced, but an unknown event refuses the macro: without one of its
  // events, it would play something else.
  test.each([
    ['the current form', macro, macro],
    ['the older form', older, macro],
    ['too many loops', { ...macro, loopTime: 1e9 }, { ...macro, loopTime: 65_535 }],
    ['an empty record', {}, undefined],
    ['an unknown event', { ...macro, event: [...macro.event, { type: 'shell' }] }, undefined],
    ['an endless list', { ...macro, event: Array(10_000).fill(macro.event[1]) }, undefined],
    ['the older form without events', { localId: 7 }, undefined],
  ])('from %s', (_, stored, read) => expect(readMacro(encodeBuffer(stored))).toEqual(read));
});

describe('a light work', () => {
  const frame: LightFrame = { allKey: [{ key: 'KeyA', rgb: 0xffffff }], delay: 2550 };
  // `frames` is unknown on purpose, so that the tests can also pack invalid ones.
  const work = (frames: unknown, imageBase64 = pngBase64, aiGenerated = false) =>
    deflate(packLightWorkPayload({ framesJson: JSON.stringify(frames), imageBase64, aiGenerated }));
  const previewUrl = `data:image/png;base64,${pngBase64}`;

  test('comes back with its frames, its preview and its mark', async () => {
    expect(readLightWork(work([frame], pngBase64, true))).toEqual({
      frames: [frame],
      previewUrl,
      aiGenerated: true,
    });
    // 255 frames are the most that are accepted: the next test refuses 256.
    expect(readLightWork(work(Array(255).fill(frame)))?.aiGenerated).toBe(false);
    // A preview may also be packed alone, without frames. `readLightWork` refuses such a payload.
    expect(await readLightPreview(deflate(pngBase64))).toEqual({ kind: 'PNG', bytes: png });
  });

  // The last preview has only 2001 pixels in all, but one frame more than `MAX_FRAMES` allows.
  test.each([
    ['no frames', work([])],
    ['256 frames', work(Array(256).fill(frame))],
    ['a colour out of range', work([{ ...frame, allKey: [{ key: 'KeyA', rgb: 0x1000000 }] }])],
    ['a broken delay', work([{ ...frame, delay: 0.5 }])],
    ['markup behind its picture', work([frame], `${pngBase64}"><script>`)],
    ['a picture alone', deflate(pngBase64)],
    ['a preview that goes on for megabytes', work([frame], pngBase64 + 'A'.repeat(2 ** 22))],
    ['a preview that freezes the page', work([frame], toBase64(gif([1, 1], Array(2001).fill([0, 0, 1, 1]))))],
  ])('is refused with %s', (_, payload) => expect(readLightWork(payload)).toBeUndefined());
});

describe('a picture', () => {
  const dot = [0, 0, 1, 1];
  // An empty chunk of 12 bytes: length, name and a checksum of zero, which `pngExtent` skips
  // without checking.
  const chunk = (name: string) => [0, 0, 0, 0, ...Buffer.from(name), 0, 0, 0, 0];

  // The longest animation has 320 × 240 × 255 = 19,584,000 pixels, about half of the maximum,
  // while three frames of 4000 × 4000 have 48,000,000. A frame counts up to its far edge, even
  // beyond the canvas: 4090 + 9 = 4099 is over the 4096 of `MAX_SIDE`. In the animated PNG, "acTL"
  // goes in at byte 33, right behind the signature (8) and the header chunk (25), because the
  // search stops at the pixel data.
  test.each<[string, 'PNG' | 'GIF' | undefined, Uint8Array]>([
    ['a PNG', 'PNG', png],
    [
      'a GIF of our own',
      'GIF',
      gifOf(
        4,
        4,
        Array(3).fill((x: number) => x),
        [50],
      ),
    ],
    ['the longest animation', 'GIF', gif([320, 240], Array(255).fill([0, 0, 320, 240]))],
    ['frames behind the end, which nobody shows', 'GIF', gif([1, 1], [dot], [0x3b, ...gif([1, 1], [])])],
    ['a block that never ends', 'GIF', gif([1, 1], [dot], [0x21, 0xff, 255])],
    [
      'an animated PNG',
      undefined,
      Uint8Array.from([...png.subarray(0, 33), ...chunk('acTL'), ...png.subarray(33)]),
    ],
    ['no frame', undefined, gif([9, 9], [])],
    ['a frame of 12000 × 12000', undefined, gif([1, 1], [[0, 0, 12_000, 12_000]])],
    ['a frame that reaches too far', undefined, gif([9, 9], [[4090, 0, 9, 9]])],
    ['a frame that reaches too far down', undefined, gif([9, 9], [[0, 4090, 9, 9]])],
    ['a frame as wide as the canvas, beside it', undefined, gif([4000, 9], [[1000, 0, 0, 9]])],
    ['millions of tiny pieces', undefined, gif([1, 1], [dot], [0x21, 0xfe, ...Array(2 ** 22).fill(1)])],
    [
      'frames that only some browsers show',
      undefined,
      gif([1, 1], [dot], [0x21, 0xff, 11, ...Buffer.from('NETSCAPE2.0'), 0, 0x3b]),
    ],
    ['too many frames', undefined, gif([1, 1], Array(2001).fill(dot))],
    ['too many pixels in all', undefined, gif([4000, 4000], [dot, dot, dot])],
    ['markup', undefined, Buffer.from('<svg onload="alert(1)"></svg>')],
  ])('from %s: %s', async (_, kind, file) => {
    expect((await readPicture(deflate(file)))?.kind).toBe(kind);
  });

  test('comes as the address of an image', async () => {
    const picture = await readPicture(deflate(png));
    expect(picture && pictureUrl(picture)).toBe(`data:image/png;base64,${pngBase64}`);
  });
});
