// Special features of models and companies that the catalogue doesn't contain. Check these lists before a release.

/** Models whose key settings offer to swap WASD with the arrow keys. */
export const quickKeybindingDeviceIds: ReadonlySet<number> = new Set([
  3901, 3902, 3903, 4015, 4016, 4017, 4018, 4019, 4020, 4021, 4022, 4023, 4024,
]);

/** Models whose screen memory (`memorySize`) is given in bytes and limits the number of animation frames. */
export const memoryBoundScreenIds: ReadonlySet<number> = new Set([4072]);

/** Models whose class key (`name`) contains this text have several screen layers for animations. */
export const animationLayersTag = 'S75X_B';

/** Companies whose devices' configurations can't be saved or shared. */
export const companiesWithoutLocalConfigs: ReadonlySet<string> = new Set(['tovenQX518']);

/** Whether a keyboard's report rate can be set, by company and device ID ("*": all). Overrides the firmware check. */
export const reportRateModels: Readonly<Record<string, Readonly<Record<string, boolean>>>> = {
  vandry: { 3195: true, 2342: true },
  velmor: { '*': true },
  Fennic402S: { 3677: false },
};

/** Mice that offer up to 2000 Hz behind a receiver, whatever the receiver's own maximum is. */
export const fastReceiverMouseIds: ReadonlySet<number> = new Set([3092]);

/** The model whose light effects are set to maximum speed when the user selects them. */
export const fullSpeedModelId = 3103;

/** The company whose keyboards store the number of their edition, such as a colourway. */
export const companyWithEditions = 'QUORREL';

/** Companies whose keyboards report a power-saving mode that pages show, but can't change. */
export const powerSaveCompanies: ReadonlySet<string> = new Set(['velmor', 'Fennic402S']);

/** For these companies, the page for key pairs keeps the selected keys after a pair was saved. */
export const companiesKeepingPairs: ReadonlySet<string> = new Set(['velmor']);

/** Full travel in millimetres of all keyboards of a company, whatever their switches. */
export const companyTravels: Readonly<Record<string, number>> = { velmor: 3.5 };

type SwitchNames = Readonly<Record<string, string>>;

/** Special display names of switch types for the models in `quickKeybindingDeviceIds`, as translation keys. */
export const quickKeybindingSwitchNames: SwitchNames = {
  天王: '天王电竞',
  万磁王: '万磁Gaming',
  万磁王pro: '万磁PRO',
};

/** Special display names of switch types by company, as translation keys. */
export const companySwitchNames: Readonly<Record<string, SwitchNames>> = { ZEPL: { 磁玉: '翠玉' } };
