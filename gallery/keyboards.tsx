/*
 * Draws keyboards from the catalogue and the profiles, with the shared store set up as if a device
 * were connected. Without a `model` in the address, `showFamily` loads all boards of one family
 * and draws them through the `draw` table. With one, `showModel` prepares the store and `Page`
 * picks the picture as the feature pages do. The store must be filled before the first render,
 * because the pictures read their keys' state from it. Tests reach the store and the extra
 * pictures through `gallery`.
 */
import '#ui/kit/theme/theme.css';
import './keyboards.css';
import type { ReactElement } from 'react';
import { createRoot } from 'react-dom/client';
import { SupportedDevices } from '#devices/catalogue';
import type { DeviceCatalogueEntry, DeviceRecord } from '#devices/types';
import { loadLanguagePack } from '#i18n/loader';
import type { KeyboardLanguage } from '#keys/legends';
import { allProfileIds, loadProfile } from '#profiles/families';
import { genericKeyboardUiInfo, loadKeyboardUiInfo } from '#profiles/layouts';
import { generateLayout } from '#profiles/layouts/generateLayout';
import { keyNamesOf } from '#profiles/layouts/keyNames';
import { appStore } from '#store';
import { plainKey } from '#store/keyData/travel';
import { HomePageIndex, KeyboardPageSubpage, LightPageSubpage } from '#store/navigation';
import { useFrameRateRerender } from '#store/redraw';
import { addDevice } from '#tests/support/testStore';
import { KeyboardSvgInteraction } from '#ui/keyboard/interaction';
import { CalibrationKeyboard } from '#ui/keyboard/pictures/CalibrationKeyboard';
import { CalibrationKeyboardView } from '#ui/keyboard/pictures/CalibrationKeyboardView';
import { KeyMappingsRtKeyboard } from '#ui/keyboard/pictures/keyMappings/KeyMappingsRtKeyboard';
import { LightSettingsKeyboard } from '#ui/keyboard/pictures/light/LightSettingsKeyboard';
import { Keyboard_83_tovenQX518_LightSettings } from '#ui/keyboard/pictures/light/modelPictures';
import { useFeatureKeyboardView } from '#ui/keyboard/pictures/useFeatureKeyboardView';
import {
  IsolatedKeyboardPreviewContext,
  type KeyboardPictureProps,
  KeyboardViewKind,
} from '#ui/keyboard/pictures/viewKind';
import { loadFonts } from '#ui/kit/theme/fonts';
import { smallBoard } from './smallBoard';

/**
 * Shows keyboards in each kind of picture. `?family=S65&kind=LightEffects` draws a family side by side, `?model=S65_A`
 * one keyboard as its pages show it, `&caps=french` changes the legends.
 */
const query = new URLSearchParams(location.search);
/**
 * Has to be one of the `KeyboardViewKind` names, because it serves as the index into `draw`.
 */
const kind = (query.get('kind') ?? 'KeyboardSettings') as KeyboardViewKind;
const caps = query.get('caps') as KeyboardLanguage | null;
const model = query.get('model');
appStore.languageCode = query.get('language') ?? 'cn';

/**
 * The parameter may be repeated: `?model=S65_A&extra=keys&extra=calibration` adds two pictures.
 * Only `Page` reads this set, so without a `model` parameter the extras don't appear.
 */
const shownExtras = new Set(query.getAll('extra'));

/**
 * Cuts the ID at its last underscore: S65_A belongs to the family S65. Expects at least one
 * underscore.
 */
const familyOf = (id: string) => id.slice(0, id.lastIndexOf('_'));
/**
 * Accepts a display name or the end of a layout's name, so S65_A also finds an entry whose layout
 * ends in `_S65_A`. The first match in the catalogue wins.
 */
const entryOf = (name: string) =>
  SupportedDevices.find(
    ({ displayName, keyLayout }) => displayName === name || keyLayout?.endsWith(`_${name}`),
  );

/** Adds a keyboard to the store as the current device, without a simulated device behind it. */
function plugIn(entry: DeviceCatalogueEntry) {
  const record = addDevice(appStore, { ...entry, devAddr: 'gallery' } as Partial<DeviceRecord>);
  // Joins the entry's ID with the same address that the record got above, so the two have to
  // change together.
  appStore.currentDeviceIdAddr = `${entry.id}_gallery`;
  return record;
}

/**
 * The `Record` type makes the compiler demand an entry for each kind, so a new kind can't be
 * forgotten here.
 */
const draw: Readonly<Record<KeyboardViewKind, (info: KeyboardPictureProps) => ReactElement>> = {
  KeyboardSettings: (info) => <KeyMappingsRtKeyboard {...info} type="keyMappingsRt" />,
  FnSettings: (info) => <KeyMappingsRtKeyboard {...info} type="keyMappingsRt" />,
  FirmwareUpgrade: (info) => <KeyMappingsRtKeyboard {...info} type="firmwareUpgrade" />,
  LightEffects: (info) => <LightSettingsKeyboard {...info} />,
  LightCustomization: (info) => <LightSettingsKeyboard {...info} />,
  Calibration: (info) => <CalibrationKeyboard {...info} />,
};

interface ControlsProps {
  readonly families: readonly string[];
  readonly family: string;
}

function Controls({ families, family }: ControlsProps) {
  // Assigning `location.search` reloads the page, which is how the constants above get their new
  // values. The other parameters stay as they are.
  const go = (name: string) => (event: React.ChangeEvent<HTMLSelectElement>) => {
    query.set(name, event.target.value);
    location.search = `${query}`;
  };
  return (
    <header>
      <select value={family} onChange={go('family')}>
        {families.map((name) => (
          <option key={name}>{name}</option>
        ))}
      </select>
      <select value={kind} onChange={go('kind')}>
        {Object.keys(KeyboardViewKind).map((name) => (
          <option key={name}>{name}</option>
        ))}
      </select>
    </header>
  );
}

interface Board {
  readonly id: string;
  readonly info: KeyboardPictureProps;
}

/**
 * With `caps`, the layout is generated from the profile's key names, with the legends of that
 * language. Without it, or if there is no profile, the layout named in the catalogue is loaded. A
 * board that has neither comes back as undefined, and `showFamily` drops it.
 */
async function loadBoard(id: string): Promise<Board | undefined> {
  const entry = entryOf(id);
  const profile = caps && (await loadProfile(id));
  const info = profile
    ? generateLayout(keyNamesOf(profile.base), { ...entry?.other, keyboardLanguageType: caps })
    : await loadKeyboardUiInfo(entry?.keyLayout);
  return info ? { id, info } : undefined;
}

/**
 * The number after the ID in the heading is the count of keys in the layout.
 */
function Family({ boards, ...controls }: ControlsProps & { readonly boards: readonly Board[] }) {
  return (
    <main className="keyboards">
      <Controls {...controls} />
      {boards.map(({ id, info }) => (
        <section key={id}>
          <h2>{`${id}, ${Object.keys(info.layout).length}`}</h2>
          {draw[kind](info)}
        </section>
      ))}
    </main>
  );
}

async function showFamily() {
  const ids = await allProfileIds();
  const families = [...new Set(ids.map(familyOf))];
  // Without a parameter, the family of the first profile is shown.
  const family = query.get('family') ?? families[0]!;
  const members = ids.filter((id) => familyOf(id) === family);
  const boards = (await Promise.all(members.map(loadBoard))).filter((board) => board !== undefined);
  const zones = members.map((id) => entryOf(id)?.other?.knobKeyCodes ?? []);
  // One device serves all boards: the entry of the first member, with the knob keys of all members
  // joined. `other` is replaced as a whole, so none of the first member's other options remain.
  plugIn({ ...entryOf(members[0]!)!, other: { knobKeyCodes: zones.flat() } });
  // All pictures read the same store, so its keyboard state needs the keys of all boards.
  const keys = boards.flatMap(({ info }) => Object.keys(info.layout));
  // The store's own method is replaced, not just the state, so a later call of it gives the keys
  // of all boards again. A key that occurs on several boards has a single entry, so its state
  // shows on all of them.
  appStore.createKeyboardState = () => ({
    keys: Object.fromEntries(keys.map((key) => [key, { isSelected: false, isHover: false, keyColor: 0 }])),
  });
  appStore.keyboardState = appStore.createKeyboardState();
  return <Family boards={boards} families={families} family={family} />;
}

/**
 * Made once, outside of any render: a component created while rendering would be a new type each
 * time, and React would mount it afresh at every redraw.
 */
const SmallCalibration = CalibrationKeyboardView(smallBoard);

/** More pictures, which browser tests add with `gallery.show` or `?extra=preview`. */
const extras: Readonly<Record<string, () => ReactElement>> = {
  preview: () => (
    <IsolatedKeyboardPreviewContext value={true}>
      <LightSettingsKeyboard {...genericKeyboardUiInfo('Common67')} />
    </IsolatedKeyboardPreviewContext>
  ),
  keys: () => <KeyMappingsRtKeyboard {...genericKeyboardUiInfo('Common104')} type="keyMappingsRt" />,
  calibration: () => <SmallCalibration />,
  model: () => <Keyboard_83_tovenQX518_LightSettings />,
};

/**
 * A name without an entry in `extras` gives an empty section.
 */
function Page() {
  useFrameRateRerender();
  const view = useFeatureKeyboardView(kind, appStore.getCurrentDeviceId());
  return (
    <main className="keyboards">
      <section data-name="page">{view}</section>
      {[...shownExtras].map((name) => (
        <section key={name} data-name={name}>
          {extras[name]?.()}
        </section>
      ))}
    </main>
  );
}

/**
 * The state is created after the device and the legends are set, and before the travel settings,
 * which take their list of keys from it.
 */
function showModel(entry: DeviceCatalogueEntry) {
  const record = plugIn(entry);
  // The address wins over the catalogue's language, and English is the last resort.
  appStore.keyboardLanguage = caps ?? entry.other?.keyboardLanguageType ?? 'english';
  appStore.keyboardState = appStore.createKeyboardState();
  if (kind === KeyboardViewKind.LightCustomization) {
    appStore.currentHomePageIndex = HomePageIndex.灯光设置页;
    appStore.current灯光设置页SubpageIndex = LightPageSubpage.灯光编辑;
  }
  if (query.has('travel')) {
    appStore.current键盘设置页SubpageIndex = KeyboardPageSubpage.磁轴设置;
    // Gives each key of the keyboard a plain record, so the travel picture has values for all of
    // them.
    record.磁轴.所有按键 = Object.keys(appStore.keyboardState.keys).map((key) => plainKey(record, key));
  }
  return <Page />;
}

await Promise.all([loadFonts(appStore.languageCode), loadLanguagePack(appStore.languageCode)]);
/** Lets `?model=Common87` show a layout by its ID, even if no model in the catalogue uses it. */
const layoutEntry = (keyLayout: string | null) =>
  keyLayout?.startsWith('Common') ? ({ ...entryOf('S75X_A'), keyLayout } as DeviceCatalogueEntry) : undefined;
/**
 * The catalogue is asked first. Only a name that it doesn't know, and that starts with Common,
 * borrows the S75X_A entry with its layout exchanged.
 */
const entry = model === null ? undefined : (entryOf(model) ?? layoutEntry(model));
/**
 * There are three cases: a model that was found, no `model` parameter, which shows a family, and
 * an unknown name. The last one plugs in no device and is enough for showing extras.
 */
const view = entry ? showModel(entry) : model === null ? await showFamily() : <Page />;
createRoot(document.getElementById('root')!).render(view);

/** Browser tests use this object to operate the page. */
const gallery = {
  appStore,
  smallBoard,
  interaction: KeyboardSvgInteraction,
  // The set is not React state, so the call itself renders nothing; `Page` reads the set at its
  // next redraw.
  show(name: string, isShown: boolean) {
    if (isShown) shownExtras.add(name);
    else shownExtras.delete(name);
  },
};
export type KeyboardGallery = typeof gallery;
Object.assign(window, { gallery });
