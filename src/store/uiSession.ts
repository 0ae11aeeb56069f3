/*
 * Builds a session object around a given store, with its own theme, window background, language
 * setting and editor states. Background and language choices are written to local storage as they
 * are made, and the `get…` methods read them back into the session's fields. Macros and the
 * current device belong to the store, so `createMacro` changes the store's list and not a copy.
 * The methods refer to `session` rather than `this`, so they also work when passed on as plain
 * functions.
 */
import { safeLocalStorage } from '#base/localStore';
import { DeviceCatalogue } from '#devices/catalogue/index';
import { sessionLanguageStrings } from '#i18n/sessionStrings';
import { getDeviceLayout, type LayoutKey, layout104 } from '#profiles/layouts/genericLayouts';
import { replaceStoredMacros } from '#works/storedMacros';
import { freeNumber } from '#works/titles';
import { type AppStore, appStore } from './index';
import { blankMacro } from './macros';
import { createMouseRemapState, type MouseRemapState } from './mouse/remap';
import { createState_灯效编辑, type LightEditState } from './sessionLightEdit';
import { DarkPalette, LightPalette, type ThemeColourName } from './theme';

/**
 * Public API, unused here: the application's state is `appStore`. Has a theme, window background and language of
 * its own, and variants of some store operations.
 */
export interface UiSession {
  debug: boolean;
  CustomBackgroundImage: string | null;
  /**
   * Null until a colour is chosen or `getCustomBackgroundColor` finds a stored one; creating a
   * session reads no storage.
   */
  CustomBackgroundColor: string | null;
  CustomBackgroundBlur: number;
  LanguageCode: string;
  /**
   * Kept in memory only, so a new session starts with the light theme again.
   */
  主题: 'light' | 'dark';
  pageIndex: number;
  /**
   * Changes only when `同步CurrentDeviceLayout` is called, so call that after switching devices.
   */
  currentDeviceLayout: readonly LayoutKey[];
  /** The store's language, used to name new macros. `LanguageCode` is the session's own setting. */
  readonly languageCode: string;
  state_灯效编辑: LightEditState;
  state_鼠标改键: MouseRemapState;

  getThemeColor(name: ThemeColourName): string;
  切换主题(): void;
  getCustomBackgroundImage(): string | null;
  getCustomBackgroundColor(): string | null;
  getCustomBackgroundBlur(): number;
  SelectCustomBackgroundImage(image: string): void;
  SelectCustomBackgroundColor(color: string): void;
  SelectCustomBackgroundBlur(blur: number): void;
  ResetCustomBackground(): void;
  SelectLanguage(code: string): void;
  getLanguage(): string;
  同步CurrentDeviceLayout(): void;
  getNewMacroIndex(): number;
  /** Unlike the store's `createMacro`, makes no copy in the library and keeps the current macro open. */
  createMacro(): void;
}

const LANGUAGE_KEY = 'velmorLanguageCode';

/**
 * Takes the store as a parameter, so that several sessions can exist, each with a different store.
 */
export function createUiSession(store: AppStore): UiSession {
  // Looked up at each call, so new macros follow a later change of the store's language.
  const macroBaseName = () => sessionLanguageStrings(session.languageCode).新的宏;
  const session: UiSession = {
    debug: true,
    CustomBackgroundImage: null,
    CustomBackgroundColor: null,
    CustomBackgroundBlur: 0,
    LanguageCode: 'cn',
    主题: 'light',
    pageIndex: 0,
    currentDeviceLayout: layout104,
    // A getter, because a plain property would keep the language from the time of creation.
    get languageCode() {
      return store.languageCode;
    },
    state_灯效编辑: createState_灯效编辑(store.getCurrentDevice),
    state_鼠标改键: createMouseRemapState(store, 'unguarded'),

    getThemeColor: (name) => (session.主题 === 'light' ? LightPalette : DarkPalette)[name],
    切换主题() {
      session.主题 = session.主题 === 'light' ? 'dark' : 'light';
    },
    // A stored value wins over the field and replaces it. If storage has none or an empty string,
    // the field keeps its value, so a choice still holds for this session when it could not be
    // stored.
    getCustomBackgroundImage() {
      session.CustomBackgroundImage =
        safeLocalStorage.getItem('CustomBackgroundImage') || session.CustomBackgroundImage;
      return session.CustomBackgroundImage;
    },
    getCustomBackgroundColor() {
      session.CustomBackgroundColor =
        safeLocalStorage.getItem('CustomBackgroundColor') || session.CustomBackgroundColor;
      return session.CustomBackgroundColor;
    },
    getCustomBackgroundBlur() {
      const stored = Number.parseInt(safeLocalStorage.getItem('CustomBackgroundBlur') ?? '', 10);
      // Test for NaN rather than for a falsy value, since a stored "0" is a valid blur. Missing or
      // non-numeric text leaves the field as it is.
      if (!Number.isNaN(stored)) session.CustomBackgroundBlur = stored;
      return session.CustomBackgroundBlur;
    },
    SelectCustomBackgroundImage(image) {
      session.CustomBackgroundImage = image;
      safeLocalStorage.setItem('CustomBackgroundImage', image);
    },
    SelectCustomBackgroundColor(color) {
      session.CustomBackgroundColor = color;
      safeLocalStorage.setItem('CustomBackgroundColor', color);
    },
    SelectCustomBackgroundBlur(blur) {
      session.CustomBackgroundBlur = blur;
      safeLocalStorage.setItem('CustomBackgroundBlur', String(blur));
    },
    ResetCustomBackground() {
      for (const key of ['CustomBackgroundImage', 'CustomBackgroundColor', 'CustomBackgroundBlur']) {
        safeLocalStorage.removeItem(key);
      }
      // Clear the fields as well as the storage: the getters fall back to the fields and would
      // otherwise return the old background.
      session.CustomBackgroundImage = null;
      session.CustomBackgroundColor = null;
      session.CustomBackgroundBlur = 0;
    },
    SelectLanguage(code) {
      session.LanguageCode = code;
      safeLocalStorage.setItem(LANGUAGE_KEY, code);
    },
    getLanguage() {
      // Without a stored choice this stays at the current code, at first "cn".
      session.LanguageCode = safeLocalStorage.getItem(LANGUAGE_KEY) || session.LanguageCode;
      return session.LanguageCode;
    },
    同步CurrentDeviceLayout() {
      const model = DeviceCatalogue.getSupportDevById(store.getCurrentDeviceId() ?? 0);
      // Anything but a keyboard, including an id that the catalogue doesn't know, gets the full
      // `layout104`.
      session.currentDeviceLayout = model?.type === 'keyboard' ? getDeviceLayout(model.keyLayout) : layout104;
    },
    // Returns the lowest number not yet used with the base name in the store's macro names: with 1
    // and 3 taken, it is 2. It reserves nothing, so calls without a new macro in between return
    // the same number.
    getNewMacroIndex: () =>
      freeNumber(
        macroBaseName(),
        store.宏列表.map(({ name }) => name),
      ),
    createMacro() {
      const macro = {
        ...blankMacro(),
        id: crypto.randomUUID(),
        name: macroBaseName() + session.getNewMacroIndex(),
      };
      // Add the macro before saving, as the whole list is what replaces the stored macros.
      store.宏列表 = [...store.宏列表, macro];
      replaceStoredMacros(store.宏列表);
      // The open macro is compared by id. If it is in the list, it stays open; otherwise the first
      // one opens, which is the new macro only if the list was empty before.
      const isOpenOneListed = store.宏列表.some(({ id }) => id === store.currentSelectMacro.id);
      if (!isOpenOneListed) store.currentSelectMacro = store.宏列表[0] ?? macro;
    },
  };
  return session;
}

/**
 * Created when this module is first imported, and shared by all importers.
 */
export const uiSession: UiSession = createUiSession(appStore);
