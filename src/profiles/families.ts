/*
 * Finds the factory data of a keyboard model and keeps it parsed for later calls. An ID gives its
 * family, the family's data module is imported on demand, and readFamily turns its text into an
 * object that looks up single profiles. A class key takes the same path, after its chip is split
 * off and before that chip is compared with the profile's. Unknown names give undefined, while
 * data that can't be loaded or parsed rejects the promise.
 */
import { errorText } from '#base/errors';
import { chipOf } from '#devices/catalogue/chips';
import { type KeyboardProfile, type ProfileFamily, readFamily } from './loader';

/** Factory data by the start of the profile ID: `S60` has `S60_A`. */
const families: Readonly<Record<string, () => Promise<{ profiles: string }>>> = {
  S60: () => import('./data/vd5088/s60'),
  S65: () => import('./data/vd5088/s65'),
  S65X: () => import('./data/vd5088/s65X'),
  S75: () => import('./data/vd5088/s75'),
  S75X: () => import('./data/vd5088/s75X'),
  S87: () => import('./data/vd5088/s87'),
  S104: () => import('./data/vd5088/s104'),
  S73: () => import('./data/vd5088/s73'),
  SPad: () => import('./data/vd5088/sPad'),
  Kb60: () => import('./data/vd5088/kb60'),
  Kb65H: () => import('./data/vd5088/kb65H'),
  Kb65: () => import('./data/vd5088/kb65'),
  Kb65X: () => import('./data/vd5088/kb65X'),
  Kb75: () => import('./data/vd5088/kb75'),
  Kb87C: () => import('./data/vd5088/kb87C'),
  Kb87T: () => import('./data/vd5088/kb87T'),
  Kb94: () => import('./data/vd5088/kb94'),
  KbFull: () => import('./data/vd5088/kbFull'),
  Tri60: () => import('./data/vd5088/tri60'),
  Tri65: () => import('./data/vd5088/tri65'),
  Tri65X: () => import('./data/vd5088/tri65X'),
  Tri75: () => import('./data/vd5088/tri75'),
  Tri75C: () => import('./data/vd5088/tri75C'),
  Tri75K: () => import('./data/vd5088/tri75K'),
  Tri75V: () => import('./data/vd5088/tri75V'),
  Tri80: () => import('./data/vd5088/tri80'),
  Tri87: () => import('./data/vd5088/tri87'),
  TriFull: () => import('./data/vd5088/triFull'),
  Classic: () => import('./data/vd5088/classic'),
  Precision: () => import('./data/vd5088/precision'),
  Cafe: () => import('./data/vd5088/cafe'),
  Pan65: () => import('./data/pan1086/pan65'),
  Pan87: () => import('./data/pan1086/pan87'),
  PanFull: () => import('./data/pan1086/panFull'),
  Yc65: () => import('./data/yc3123/yc65'),
  Yc87: () => import('./data/yc3123/yc87'),
  YcFull: () => import('./data/yc3123/ycFull'),
  Yc60: () => import('./data/yc3123/yc60'),
  Yc75: () => import('./data/yc3123/yc75'),
  Yc86: () => import('./data/yc3123/yc86'),
  Yc96: () => import('./data/yc3123/yc96'),
  Yc108: () => import('./data/yc3123/yc108'),
  Lite65: () => import('./data/yc500/lite65'),
  Lite87: () => import('./data/yc500/lite87'),
  LiteFull: () => import('./data/yc500/liteFull'),
  Flex75: () => import('./data/yc500/flex75'),
  FlexFull: () => import('./data/yc500/flexFull'),
  Slim: () => import('./data/vd5088/slim'),
  SlimX: () => import('./data/vd5088/slimX'),
  Air87: () => import('./data/vd6609/air87'),
  AirFull: () => import('./data/vd6609/airFull'),
  Link75: () => import('./data/vd6602/link75'),
  LinkFull: () => import('./data/vd6602/linkFull'),
};

/** Downloads all factory data ahead, without parsing it. */
export const fetchFamilies = () => Promise.all(Object.values(families).map((load) => load()));

/**
 * Cuts at the last underscore, so `S65X_A` belongs to S65X and not to S65. The name must match a
 * key of families exactly, including its capitals.
 */
const familyName = (id: string) => id.slice(0, id.lastIndexOf('_'));

const known = new Map<string, ProfileFamily>();

async function loadFamily(name: string): Promise<ProfileFamily | undefined> {
  // A plain lookup would also find inherited members such as `constructor`, which are no loaders.
  const load = Object.hasOwn(families, name) ? families[name] : undefined;
  if (!load) return undefined;
  const { profiles } = await load();
  // The cache is read after the await, and nothing waits between reading and storing. If two
  // callers ask for a new family at once, the second one finds the object of the first, so the
  // text is parsed once. If parsing throws, nothing is stored and the next call tries again.
  const family = known.get(name) ?? readFamily(profiles);
  known.set(name, family);
  return family;
}

/** Returns the factory data for a profile ID such as `S60_A`; undefined if the ID is unknown. */
export async function loadProfile(id: string): Promise<KeyboardProfile | undefined> {
  const family = await loadFamily(familyName(id));
  return family?.profile(id);
}

/** Loads and parses all factory data. Only for tools and tests. */
export async function allProfiles(): Promise<KeyboardProfile[]> {
  const all = await Promise.all(
    Object.keys(families).map(async (name) => {
      const family = await loadFamily(name);
      // Lookups go by the ID alone: a profile `S65X_A` in the data of S65 would be searched for
      // under S65X and missed.
      const stray = family?.ids.find((id) => familyName(id) !== name);
      if (stray !== undefined) throw new Error(`${stray} wouldn't be found: its file holds ${name}_…`);
      return family?.ids.flatMap((id) => readNamed(family, id) ?? []) ?? [];
    }),
  );
  return all.flat();
}

/**
 * Puts the ID before the message, because a parsing error among all the profiles wouldn't
 * otherwise have to say which one failed.
 */
function readNamed(family: ProfileFamily, id: string): KeyboardProfile | undefined {
  try {
    return family.profile(id);
  } catch (failure) {
    throw new Error(`${id}: ${errorText(failure)}`);
  }
}

export const allProfileIds = async (): Promise<string[]> => (await allProfiles()).map(({ id }) => id);

/** Returns the factory data for a class key, which is a chip and a profile ID: `vd5088S60_A`. */
export async function loadProfileOfModel(classKey: string): Promise<KeyboardProfile | undefined> {
  // Splits at the first capital after the digits: `vd5088S60_A` gives vd5088 and S60_A. A key of
  // another form, such as `commonKbYc500`, leaves the ID empty, which belongs to no family.
  const [, chip, id = ''] = /^([a-z]+\d+)([A-Z].*)$/.exec(classKey) ?? [];
  const profile = await loadProfile(id);
  // Stops a key with the wrong chip, such as `yc500S60_A`, from getting the data of a vd5088
  // keyboard.
  return profile && chipOf(profile.deviceClass) === chip ? profile : undefined;
}
