import { expect, it } from 'vitest';
import { SupportedDevices } from '#devices/catalogue';
import { createDeviceRecord } from '#devices/records';
import { MouseKey } from '#keys/actionCodes';
import { mouseFilters } from '#services/hid/filters';
import { createSimulator } from '#simulator';
import { ch585Profiles, pan1080Profiles } from './mice';
import { resolveDeviceHandler } from './resolveDeviceHandler';

const device = (await createSimulator({ devices: ['mouse'] }).webHid.getDevices())[0]!;

const mice = await Promise.all(
  SupportedDevices.filter(({ type }) => type === 'mouse').map(async (entry) => {
    const filter = mouseFilters.find(
      ({ vendorId, productId }) => vendorId === entry.vid && productId === entry.pid,
    );
    const record = createDeviceRecord(
      entry.id,
      'usb',
      { ...filter!, devicePath: 'here' },
      { type: 'web', device },
    );
    const dev = await resolveDeviceHandler(record!);
    const slotOf = (button: MouseKey, index = 0) =>
      dev?.type === 'mouse' || dev?.type === 'mousePan1080'
        ? dev.findIndexInDefaultMatrix(button, index)
        : undefined;
    return { ...entry, record, dev, slotOf };
  }),
);

const model = (name: string) => mice.find(({ displayName }) => displayName === name)!;

it.each([
  ['mouse', ch585Profiles, 65, 61, 4],
  ['mousePan1080', pan1080Profiles, 62, 58, 13],
])(
  'every model of type %s has one row, which leads to its class',
  (type, profiles, names, models, layouts) => {
    const all = [...profiles.values()];
    expect([all.length, new Set(all).size, new Set(all.map(({ matrix }) => matrix.join())).size]).toEqual([
      names,
      models,
      layouts,
    ]);
    for (const [name, { matrix }] of profiles) {
      const rows = mice.filter((mouse) => mouse.name === name);
      expect(rows, name).toMatchObject([{ dev: { type, defaultMatrix: matrix } }]);
      expect(
        SupportedDevices.filter(({ id }) => id === rows[0]?.id),
        name,
      ).toHaveLength(1);
    }
  },
);

it('every row has a class, and factory stages that its sliders reach', () => {
  for (const { displayName, dev, dpi, other } of mice) {
    const stages = other?.defaultDPI ?? [];
    expect(dev, displayName).toBeDefined();
    expect(stages[other?.defaultCurrentDPI ?? 0], displayName).toBeGreaterThan(0);
    expect(
      stages.filter((value) => value > dpi!.max || value % dpi!.delt !== 0),
      displayName,
    ).toEqual([]);
  }
});

it("a mouse's record has the highest rate of its interface", () => {
  expect(['MP02', 'MP10'].map((name) => model(name).record?.reportRate)).toEqual([1000, 8000]);
});

it.each([
  ['MC01', 'PAIR', 0, 6],
  ['MC60', 'Dpi', 0, 9],
  ['MC61', 'F5', 0, 6],
  ['MC61', 'Forward', 0, undefined],
  ['MP45', 'Back', 0, 3],
  ['MP50', 'Dpi', 0, 6],
  ['MP52', 'Dpi', 1, 6],
  ['MP53', 'Right', 0, 6],
  ['MP53', 'Right', 2, 11],
] as const)('%s has %s, occurrence %i, in slot %s', (name, button, index, slot) => {
  expect(model(name).slotOf(MouseKey[button], index)).toBe(slot);
});

const five = 'Left Right Middle Forward Back';
const seven = `${five} SCROLLUP SCROLLDOWN`;

/** The buttons on each picture. */
const spots: Readonly<Record<string, string>> = {
  VandryMouselayout5: five,
  VandryMouselayout5_right: five,
  VandryMouselayout5_GamingMouse: five,
  VandryMouselayout7: seven,
  VandryMouselayout8: `${seven} Dpi`,
  VandryMouselayout9: `${seven} DPI_INC DPI_DEC`,
  VandryMouselayout10: `${seven} AI PRINT_SCREEN WIN_D`,
  VandryMouselayout11: `${seven} AI PRINT_SCREEN WIN_D Dpi`,
  ModelMouselayout8_twoSided: `${seven} Dpi`,
  ModelMouselayout8_compact: `${seven} Dpi`,
  ModelMouselayout7_compact: seven,
  ModelMouselayout11_clipboard: `${seven} CTRL_C CTRL_V CTRL_X PAIR`,
  ModelMouselayout11_sideView: `${seven} WIN_D Computer LEDMODELOOP Dpi`,
  ModelMouselayout8_pageKeys: 'Left Right Forward Back PageUp PageDown DPI_DEC DPI_INC',
  ModelMouselayout12: 'Left Right Middle SCROLLUP SCROLLDOWN Dpi F5 F6 F7 F8 F9 profile_loop',
};

it('every picture is used, and its buttons have slots but for the page keys, which no firmware has', () => {
  const pictureOf = ({ mouseLayout = 'VandryMouselayout5' }: { mouseLayout?: string }) => mouseLayout;
  expect(new Set(mice.map(pictureOf))).toEqual(new Set(Object.keys(spots)));
  const slotless = mice.flatMap((mouse) =>
    Object.entries(MouseKey)
      .filter(
        ([name, button]) =>
          spots[pictureOf(mouse)]?.split(' ').includes(name) && mouse.slotOf(button) === undefined,
      )
      .map(([name]) => `${mouse.displayName} ${name}`),
  );
  expect(slotless).toEqual(['MP58 PageUp', 'MP58 PageDown']);
});
