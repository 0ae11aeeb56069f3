import type { FrameKeyColor } from '#devices/types';
import { DarkPalette, LightPalette, type ThemeColourName } from '#keys/theme';
import { createMouseRemapState, type MouseRemapState } from './mouseRemap';

export interface LightEditFields {
  currentIndex: number;
  totalFrame: FrameKeyColor[][];
  penColor: number;
  isRandomColor: boolean;
  /** Custom layers count from 0 here. */
  selectedCustomizationLayerToRead: number;
  selectedCustomizationLayerToWrite: number;
  list_需撤回的数据: FrameKeyColor[][];
  list_需恢复的数据: FrameKeyColor[][];
}

export interface LightEditOperations {
  updateKeyboardColorsFromDJ(): void;
  readSeletedCustomizationLayer(): void;
  writeSelectedCustomizationLayer(): void;
  add需撤回的数据(frame: FrameKeyColor[]): void;
  撤回自定义灯效(): void;
  恢复自定义灯效(): void;
}

export type LightEditState = LightEditFields & Partial<LightEditOperations>;

export interface UiSessionFields {
  debug: boolean;
  CustomBackgroundImage: string | null;
  CustomBackgroundColor: string | null;
  CustomBackgroundBlur: number;
  LanguageCode: string;
  主题: 'light' | 'dark';
  pageIndex: number;
  /** Language of the session's own texts. */
  languageCode: string;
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
}

export interface UiSessionOperations {
  同步CurrentDeviceLayout(): void;
  getNewMacroIndex(): number;
  createMacro(): void;
}

/** Theme, window background and language texts of the page. */
export interface UiSession extends UiSessionFields, Partial<UiSessionOperations> {}

const LANGUAGE_KEY = 'velmorLanguageCode';

export function createUiSession(): UiSession {
  const session: UiSession = {
    debug: true,
    CustomBackgroundImage: null,
    CustomBackgroundColor: null,
    CustomBackgroundBlur: 0,
    LanguageCode: 'cn',
    主题: 'light',
    pageIndex: 0,
    languageCode: 'cn',
    state_灯效编辑: {
      currentIndex: 0,
      totalFrame: [],
      penColor: 0x7184f1,
      isRandomColor: false,
      selectedCustomizationLayerToRead: 0,
      selectedCustomizationLayerToWrite: 0,
      list_需撤回的数据: [],
      list_需恢复的数据: [],
    },
    state_鼠标改键: createMouseRemapState(),

    getThemeColor: (name) => (session.主题 === 'light' ? LightPalette : DarkPalette)[name],
    切换主题() {
      session.主题 = session.主题 === 'light' ? 'dark' : 'light';
    },
    getCustomBackgroundImage() {
      session.CustomBackgroundImage =
        localStorage.getItem('CustomBackgroundImage') || session.CustomBackgroundImage;
      return session.CustomBackgroundImage;
    },
    getCustomBackgroundColor() {
      session.CustomBackgroundColor =
        localStorage.getItem('CustomBackgroundColor') || session.CustomBackgroundColor;
      return session.CustomBackgroundColor;
    },
    getCustomBackgroundBlur() {
      const stored = Number.parseInt(localStorage.getItem('CustomBackgroundBlur') ?? '', 10);
      if (!Number.isNaN(stored)) session.CustomBackgroundBlur = stored;
      return session.CustomBackgroundBlur;
    },
    SelectCustomBackgroundImage(image) {
      session.CustomBackgroundImage = image;
      localStorage.setItem('CustomBackgroundImage', image);
    },
    SelectCustomBackgroundColor(color) {
      session.CustomBackgroundColor = color;
      localStorage.setItem('CustomBackgroundColor', color);
    },
    SelectCustomBackgroundBlur(blur) {
      session.CustomBackgroundBlur = blur;
      localStorage.setItem('CustomBackgroundBlur', String(blur));
    },
    ResetCustomBackground() {
      for (const key of ['CustomBackgroundImage', 'CustomBackgroundColor', 'CustomBackgroundBlur']) {
        localStorage.removeItem(key);
      }
      session.CustomBackgroundImage = null;
      session.CustomBackgroundColor = null;
      session.CustomBackgroundBlur = 0;
    },
    SelectLanguage(code) {
      session.LanguageCode = code;
      localStorage.setItem(LANGUAGE_KEY, code);
    },
    getLanguage() {
      session.LanguageCode = localStorage.getItem(LANGUAGE_KEY) || session.LanguageCode;
      return session.LanguageCode;
    },
  };
  return session;
}

export const uiSession: UiSession = createUiSession();
