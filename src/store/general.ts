/*
 * Supplies the part of the application store that pages and the frame share: mostly plain values
 * with their starting state, plus accessors where a read or write has to do more. The language and
 * the page's lock live in closure variables, so they can only be reached through their accessors,
 * while other accessors forward to fields of `store`. The object has to be merged into the store
 * with its accessors intact: spreading it would copy their current values, and setting the
 * language would no longer reach the tray menu.
 */
import { isLanguageCode, type LanguageCode } from '#i18n/codes';
import { buildHosts } from '#services/build/buildCompany';
import { Platform } from '#services/build/platform';
import {
  type CompanyConfig,
  companyConfig,
  getAppDirectoryIotManagerVersion,
  getWebIotManagerVersion,
} from '#services/build/versions';
import { iotManager } from '#services/iot/iotManager';
import type { UserRecord } from '#services/kv/sessionStore';
import { shellBridge } from '#services/platform/desktop';
import type { ToastOptions } from '#services/streams';
import { mustWaitForDevice } from './busyLock';
import type { AppStore } from './index';

export interface LanguageOption {
  configLanguageValue: string;
  languageCode: string;
  displayText: string;
  enabled: boolean;
  default: boolean;
}

type IotPromptType = '无iot' | '版本低';

/** State shared by the application frame and all pages: language, navigation, prompts, locks and user. */
export interface General {
  /** Setting this also translates the tray menu and redraws the watermark. */
  languageCode: string;
  languageOptions: LanguageOption[];
  autoLanguage: boolean;
  toastOptions: ToastOptions;

  currentHomePageIndex: number;
  current键盘设置页SubpageIndex: number;
  current磁轴设置SubpageIndex: number;
  current灯光设置页SubpageIndex: number;
  current社区分享SubpageIndex: number;
  currentScreenSettingPageIndex: number;
  debugPage: number;
  showMorePage: boolean;
  isShowUserCenterPage: boolean;

  isShowWelcomePage: boolean;
  skipWelcomePage: boolean;
  /**
   * `finishFirmwareUpgrade` turns this on after a successful upgrade, unless the record is that of
   * a boot loader.
   */
  isAutoConnectWhenDeviceIsConnected: boolean;
  isShowDeviceRecoveryPage: boolean;
  _isShowDeviceRecoveryPage: boolean;
  /**
   * Assigned by `findRecoveryFirmware` before the typed text is checked, so input such as "12a"
   * leaves NaN here.
   */
  deviceIdToRecovery: number;
  /**
   * Changes together with `firmwareUpgradeDevice`: the search for firmware sets the device before
   * this flag, and closing the panel clears both.
   */
  isShowFirmwareUpgradePage: boolean;
  isShowFirmwareUpgradeSuccessDialogBeforeWelcomePage: boolean;
  isUsingFirmwareUpgradeTestDeviceId: boolean;
  firmwareUpgradeTestDeviceId: number | undefined;

  isUseIotSDK: boolean;
  /**
   * There is no value for "not tried yet": the initial state is 'failed' as well.
   */
  isOpenedIot: 'failed' | 'ing' | 'success';
  iotPromptType: IotPromptType | undefined;
  _iotPromptType: IotPromptType | undefined;
  showDownloadIotPrompt: boolean;
  showInstallIotGuide: boolean;
  /** Set when the user has tried something that only works with the local services. */
  showIotRequiredPrompt: boolean;
  readonly iotDownloadUrl: string;
  readonly vcredistx86DownloadUrl: string;
  readonly vcredistx64DownloadUrl: string;
  readonly oldDriverUrl: string;
  getAppDirectoryIotManagerVersion(): string;
  /** Public API, unused here. */
  getWebIotManagerVersion(): string;
  /** Version of the installed local services, or undefined if they don't reply. */
  getClientWebIotManagerVersion(): Promise<string | undefined>;
  webClientIotVersionFromIotConnector: string;
  setWebClientIotVersionFromIotConnector(): Promise<void>;
  readonly webClientIotVersionDisplayString: string;
  showJumpToOldDriverModal: boolean;
  isDeviceSupportedInNewDriver: boolean;
  isConnectingWirelessDevicesInWebHidMode: boolean;
  isCompatibilityPromptDisabled: boolean;

  driverDisplayName: string;
  companyConfig: CompanyConfig;
  /** "mac", "win", "linux" or "other". */
  getPlatform(): string;

  currentUser: UserRecord | undefined;
  isShowLogInOrRegisterPopUp: boolean;
  logInOrRegisterPopUpInitialPage: 'login' | 'register';
  /** Whether the user has a new password since the last sign-in: the browser may still have the old one saved. */
  hasNewPassword: boolean;
  isShowLoginAndRegisterButtons: boolean;
  isWaitingServerResponse: boolean;

  /** Whether the window is locked, by a page or by the current device. Setting this only changes the page's lock. */
  isLoading: boolean;
  isMouseMoving: boolean;
  /** Whole seconds since the last activity, including key presses and reports of devices and servers. */
  mouseIdleDuration: number;
  /** Whether to also show pages and light effects that the device doesn't support. */
  debug: boolean;
  shouldAutoFocusPositionMacro: boolean;
}

/**
 * The order within each entry matters, because the shell receives the array as it stands, without
 * names. The `Record` type makes the compiler demand an entry for each `LanguageCode`, so a new
 * language needs its labels here.
 */
const trayLabels: Readonly<Record<LanguageCode, [show: string, hide: string, quit: string]>> = {
  cn: ['显示', '隐藏', '退出'],
  tw: ['顯示', '隱藏', '退出'],
  jp: ['表示', '非表示', '終了'],
  en: ['show', 'hide', 'exit'],
  kr: ['보이기', '숨김', '종료'],
  ru: ['показать', 'скрыть', 'выйти'],
  vn: ['hiển thị', 'ẩn', 'thoát'],
  ua: ['показати', 'приховати', 'вийти'],
  fa: ['نمایش', 'پنهان', 'خروج'],
  ar: ['ظهور', 'إخفاء', 'خروج'],
  fr: ['afficher', 'masquer', 'quitter'],
  de: ['anzeigen', 'verbergen', 'beenden'],
  es: ['mostrar', 'ocultar', 'salir'],
  nl: ['tonen', 'verbergen', 'afsluiten'],
  tr: ['görünüm', 'gizle', 'çıkış'],
  pl: ['Pokaż', 'Ukryj', 'Wyjdź'],
  it: ['Mostra', 'Nascondi', 'Esci'],
  pt: ['Mostrar', 'Ocultar', 'Sair'],
  bm: ['Tampil', 'Sembunyikan', 'Keluar'],
};

/**
 * Has no slash at the end, as the addresses built from it add their own.
 */
const downloads = `https://${buildHosts.web}/download`;

/**
 * `store` is only used inside accessors and methods, not while the object is being built, so the
 * other parts of the store may still be missing during this call. They have to be there before the
 * first use of those members.
 */
export const general = (store: AppStore): General => {
  // This initial value bypasses the setter, so the tray menu gets no labels from here until a
  // language is assigned.
  let language = 'cn';
  // Kept apart from the device's state, so that a page that releases its lock can't unlock the
  // window while the device is still busy.
  let isLockedByPage = false;
  return {
    // Returns the code exactly as it was set, so callers have to expect "auto" as well as real
    // languages.
    get languageCode() {
      return language;
    },
    // The code is stored first, so `initWaterMark` already finds the new language if it reads it.
    // The check keeps codes without labels from sending undefined to the shell: after "de" and
    // then "auto", the tray menu keeps the German labels. Setting the same code again repeats both
    // steps.
    set languageCode(code) {
      language = code;
      store.initWaterMark();
      if (isLanguageCode(code)) shellBridge?.setTrayLabels(trayLabels[code]);
    },
    languageOptions: [],
    autoLanguage: false,
    toastOptions: { position: 'top-center', autoClose: 3000 },

    currentHomePageIndex: 0,
    current键盘设置页SubpageIndex: 0,
    current磁轴设置SubpageIndex: 0,
    current灯光设置页SubpageIndex: 0,
    current社区分享SubpageIndex: 0,
    currentScreenSettingPageIndex: 0,
    debugPage: 0,
    showMorePage: true,
    isShowUserCenterPage: true,

    isShowWelcomePage: true,
    skipWelcomePage: false,
    isAutoConnectWhenDeviceIsConnected: false,
    // Reads the underscored field through `store`, so a write under either name is visible under
    // both.
    get isShowDeviceRecoveryPage() {
      return store._isShowDeviceRecoveryPage;
    },
    set isShowDeviceRecoveryPage(shown) {
      store._isShowDeviceRecoveryPage = shown;
    },
    _isShowDeviceRecoveryPage: false,
    deviceIdToRecovery: 0,
    isShowFirmwareUpgradePage: false,
    isShowFirmwareUpgradeSuccessDialogBeforeWelcomePage: false,
    isUsingFirmwareUpgradeTestDeviceId: false,
    firmwareUpgradeTestDeviceId: undefined,

    isUseIotSDK: false,
    isOpenedIot: 'failed',
    // Shares its value with `_iotPromptType` in the same way; undefined means that there is no
    // prompt type.
    get iotPromptType() {
      return store._iotPromptType;
    },
    set iotPromptType(type) {
      store._iotPromptType = type;
    },
    _iotPromptType: undefined,
    showDownloadIotPrompt: false,
    showInstallIotGuide: false,
    showIotRequiredPrompt: false,
    iotDownloadUrl: `${downloads}/iot_manager`,
    vcredistx86DownloadUrl: `${downloads}/vc_redist.x86.exe`,
    vcredistx64DownloadUrl: `${downloads}/vc_redist.x64.exe`,
    oldDriverUrl: `https://${buildHosts.web}/classic`,
    getAppDirectoryIotManagerVersion,
    getWebIotManagerVersion,
    // Uses `||` rather than `??` so that an empty version text also counts as no version.
    getClientWebIotManagerVersion: async () => (await iotManager.getVersion())?.baseVersion || undefined,
    webClientIotVersionFromIotConnector: '',
    // Keeps the answer in the store, where views can read it without waiting. If the query
    // rejects, the error goes to the caller and the previous version stays.
    async setWebClientIotVersionFromIotConnector() {
      store.webClientIotVersionFromIotConnector = (await store.getClientWebIotManagerVersion()) ?? '';
    },
    // Has no setter, so the displayed text can only change through the field that it reads.
    get webClientIotVersionDisplayString() {
      return store.webClientIotVersionFromIotConnector;
    },
    showJumpToOldDriverModal: false,
    isDeviceSupportedInNewDriver: true,
    isConnectingWirelessDevicesInWebHidMode: false,
    isCompatibilityPromptDisabled: false,

    driverDisplayName: '',
    companyConfig,
    // Shortens names that start with a lower-case "win", so "win32" would become "win", and passes
    // others on unchanged. The query for the newest local services uses this result as the
    // system's name.
    getPlatform: () => (Platform.platform.startsWith('win') ? 'win' : Platform.platform),

    currentUser: undefined,
    isShowLogInOrRegisterPopUp: false,
    logInOrRegisterPopUpInitialPage: 'login',
    hasNewPassword: false,
    isShowLoginAndRegisterButtons: true,
    isWaitingServerResponse: false,

    // Evaluated at each read, so it can still be true right after a page has set it to false,
    // namely while `mustWaitForDevice` holds.
    get isLoading() {
      return isLockedByPage || mustWaitForDevice(store);
    },
    // A single flag, not a counter: if two operations set it to true, the first one to set false
    // releases the lock for both.
    set isLoading(isLocked) {
      isLockedByPage = isLocked;
    },
    isMouseMoving: false,
    mouseIdleDuration: 0,
    debug: false,
    shouldAutoFocusPositionMacro: false,
  };
};
