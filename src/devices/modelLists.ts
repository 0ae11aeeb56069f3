// Set to the delivered models: which of them, and of which companies, get what the catalogue doesn't tell.

/** Models with the quick exchange of WASD and the arrow keys. */
export const quickKeybindingDeviceIds: ReadonlySet<number> = new Set([
  3901, 3902, 3903, 4015, 4016, 4017, 4018, 4019, 4020, 4021, 4022, 4023, 4024,
]);

/** Models whose screen's `memorySize` counts bytes, and so limits the frames of an animation. */
export const memoryBoundScreenIds: ReadonlySet<number> = new Set([4072]);

/** Models with this in their class key have several layers for animations. */
export const animationLayersTag = 'S75X_B';

/** Companies whose models keep no local configurations. */
export const companiesWithoutLocalConfigs: ReadonlySet<string> = new Set(['tovenQX518']);

/** Keyboards whose report rate can be set, or can't, whatever their firmware version; "*" for all of a company. */
export const reportRateModels: Readonly<Record<string, Readonly<Record<string, boolean>>>> = {
  vandry: { 3195: true, 2342: true },
  velmor: { '*': true },
  Fennic402S: { 3677: false },
};

/** Mice that go up to 2000 Hz behind their receiver, where others end at 1000. */
export const fastReceiverMouseIds: ReadonlySet<number> = new Set([3092]);

/** The model that starts every light effect at its highest speed. */
export const fullSpeedModelId = 3103;

/** The company whose keyboards come in editions, and are asked for theirs. */
export const companyWithEditions = 'QUORREL';

/** Companies whose keyboards show their power-save mode without offering it. */
export const powerSaveCompanies: ReadonlySet<string> = new Set(['velmor', 'Fennic402S']);

/** Companies for which the page of key pairs stays filled once a pair is saved. */
export const companiesKeepingPairs: ReadonlySet<string> = new Set(['velmor']);

/** Full travel in millimetres, for companies whose keyboards all have the same whatever their switches. */
export const companyTravels: Readonly<Record<string, number>> = { velmor: 3.5 };

type SwitchNames = Readonly<Record<string, string>>;

/** Switch types that the models with the quick exchange of keys call by another name, a key of the language packs. */
export const quickKeybindingSwitchNames: SwitchNames = {
  天王: '天王电竞',
  万磁王: '万磁Gaming',
  万磁王pro: '万磁PRO',
};

/** Switch types that a company's keyboards call by another name. */
export const companySwitchNames: Readonly<Record<string, SwitchNames>> = { ZEPL: { 磁玉: '翠玉' } };
