import { errorText } from '#base/errors';
import { SerialQueue } from '#base/serialQueue';
import { Subject } from '#base/subject';
import { sleep, tryAwait } from '#base/waiting';
import { messageBus } from '#services/streams';
import { appStore } from '#store';
import { connectLightSync } from '#sync/lightSync';
import { deviceTaskMap } from '#sync/taskLoop';
import { type KeyboardFacts, LightSyncDeviceEntry } from './deviceEntry';
import { RegionSampler } from './regionSampler';
import type { RhythmPlayMode } from './rhythmController';
import { analysisOf, defaultSliders, type LightSyncSliders, type SliderName, slidersOf } from './sliders';
import { callUntilTrue, SERVICE_PAUSE, type SourceController, START_LIMIT } from './sourceController';
import { captureClient, rhythmController, screenController, visualizer } from './sources';
import {
  type LightSyncMode,
  type LightSyncSource,
  Win11GuideDismissedSetting,
  Win11LightingSetting,
} from './storedSettings';

const WATCH_PERIOD = 300;
/** Interval in which closed streams are reopened, in milliseconds. */
const REOPEN_PERIOD = 1000;

type RightTab = 'lightEffect' | 'layout';
/** 炫彩: colour cycle; 单色: only `backgroundColor`. */
type BackgroundColorType = '炫彩' | '单色';

const defaultEffect = {
  rhythmEffect: 'spectrum',
  backgroundColorType: '炫彩',
  backgroundColor: '#74ebd5',
} as const;

const defaultView = { rightTab: 'lightEffect', selectedMode: 'rhythm' } as const;

/** Settings that the rhythm service needs besides the sliders if it has no configuration yet. */
const firstRun = { audioDeviceId: '', numBands: 32, fftSize: 512 };

/** Leaves out keyboards that are still being initialised: the colours would slow down the reading of their settings. */
function keyboardsWithLightSync(): KeyboardFacts[] {
  return [...appStore.deviceDic]
    .filter(([key, { isOnline }]) => isOnline && !appStore.初始化设备列表.includes(key))
    .filter(([, { deviceType }]) => deviceType.type === 'keyboard' && deviceType.supportsLightSync)
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .map(([key, { deviceType }]) => {
      const dev = deviceTaskMap.get(key)?.dev;
      const { id, displayName, devAddr = '' } = deviceType;
      return {
        key,
        id: `${id}`,
        name: displayName || key,
        devicePath: devAddr,
        dev: dev?.type === 'keyboard' ? dev : undefined,
      };
    });
}

const isSame = (a: KeyboardFacts, b?: KeyboardFacts) =>
  a.key === b?.key && a.name === b.name && a.dev === b.dev;

/** One visit to the light sync page. Colours are sent only between `open` and `close`. */
export class LightSyncSession {
  rightTab: RightTab = defaultView.rightTab;
  /** Source of colours that the page shows. Each keyboard has a `mode` of its own. */
  selectedMode: LightSyncSource = defaultView.selectedMode;
  rhythmEffect: RhythmPlayMode = defaultEffect.rhythmEffect;
  backgroundColorType: BackgroundColorType = defaultEffect.backgroundColorType;
  backgroundColor: string = defaultEffect.backgroundColor;
  win11DynamicLightingEnabled = Win11LightingSetting.get() ?? false;
  sliders = defaultSliders;
  devices: readonly LightSyncDeviceEntry[] = [];
  selectedDeviceId: string | undefined;
  /** Emits when one of the fields above or an entry of `devices` has changed. */
  readonly changes = new Subject<void>();
  #visit = new AbortController();
  #watch: ReturnType<typeof setInterval> | undefined;
  /** Whether the user has changed the analysis sliders. If so, they replace the configuration that the service had. */
  #isAnalysisChosen = false;
  #isAnalysisWaiting = false;
  readonly #configuring = new SerialQueue();

  open(): void {
    this.#visit = new AbortController();
    const { light } = appStore.getCurrentDevice();
    // Replace effects that follow music or the screen themselves: they would interfere with light sync.
    if (light.lightType === 'LightMusicFollow2' || light.lightType === 'LightScreenColor') {
      light.lightType = 'LightAlwaysOn';
    }
    connectLightSync((devAddr) => this.devices.find(({ devicePath }) => devicePath === devAddr)?.sending);
    this.#set({});
    this.#followStore();
    this.#watch = setInterval(() => this.#followStore(), WATCH_PERIOD);
    void this.#startSources(this.#visit.signal);
  }

  close(): void {
    this.#visit.abort();
    clearInterval(this.#watch);
    connectLightSync();
    for (const { painter } of this.devices) painter.destroy();
    this.devices = [];
    rhythmController.stop();
    screenController.stop();
  }

  setRightTab(rightTab: RightTab): void {
    this.#set({ rightTab });
  }

  setSelectedMode(selectedMode: LightSyncSource): void {
    this.#set({ selectedMode });
  }

  setRhythmEffect(rhythmEffect: RhythmPlayMode): void {
    this.#set({ rhythmEffect });
  }

  setBackgroundColorType(backgroundColorType: BackgroundColorType): void {
    this.#set({ backgroundColorType });
  }

  setBackgroundColor(backgroundColor: string): void {
    this.#set({ backgroundColor });
  }

  setWin11DynamicLightingEnabled(isOn: boolean): void {
    Win11LightingSetting.save(isOn);
    this.#set({ win11DynamicLightingEnabled: isOn });
  }

  setSlider(name: SliderName, value: number): void {
    this.#setSliders({ [name]: value });
    if (name !== 'backgroundScale') this.#sendAnalysis();
  }

  resetEffect(): void {
    this.#set(defaultEffect);
    this.#setSliders({ backgroundScale: defaultSliders.backgroundScale });
  }

  resetParams(): void {
    this.#setSliders(slidersOf({}));
    this.#sendAnalysis();
  }

  get selectedDevice(): LightSyncDeviceEntry | undefined {
    return this.#entry(this.selectedDeviceId);
  }

  /** Selects the first keyboard if `key` isn't listed. */
  setSelectedDeviceId(key: string | undefined): void {
    this.selectedDeviceId = (this.#entry(key) ?? this.devices[0])?.key;
    this.changes.next();
  }

  setDeviceMode(key: string, mode: LightSyncMode): void {
    this.#entry(key)?.setMode(mode);
    this.changes.next();
  }

  setDeviceVisible(key: string, visible: boolean): void {
    this.#entry(key)?.setVisible(visible);
    this.changes.next();
  }

  toggleDeviceVisible(key: string): void {
    this.setDeviceVisible(key, !this.#entry(key)?.visible);
  }

  setOtherDevicesVisible(key: string, visible: boolean): void {
    for (const other of this.devices) if (other.key !== key) this.setDeviceVisible(other.key, visible);
  }

  #entry(key: string | undefined): LightSyncDeviceEntry | undefined {
    return this.devices.find((entry) => entry.key === key);
  }

  /** Applies changed settings. Call this with `{}` to apply the current ones. */
  #set(changed: Partial<LightSyncSession>): void {
    Object.assign(this, changed);
    // In screen mode there is no layout to edit: all keyboards show the same picture.
    if (this.selectedMode === 'screen') this.rightTab = 'lightEffect';
    rhythmController.playMode = this.rhythmEffect;
    visualizer.colorMode =
      this.backgroundColorType === '单色'
        ? { type: 'custom', color: this.backgroundColor }
        : { type: 'default' };
    visualizer.setScale(this.sliders.backgroundScale / 100);
    this.changes.next();
  }

  #setSliders(changed: Partial<LightSyncSliders>): void {
    this.#set({ sliders: { ...this.sliders, ...changed } });
  }

  #followStore(): void {
    const keyboards = keyboardsWithLightSync();
    const isUnchanged =
      keyboards.length === this.devices.length &&
      this.devices.every(({ facts }, at) => isSame(facts, keyboards[at]));
    if (!isUnchanged) this.#list(keyboards);
    if (appStore.shouldResetLightSyncContext) this.#reset();
  }

  #list(keyboards: readonly KeyboardFacts[]): void {
    const devices = keyboards.map((facts) => {
      const known = this.#entry(facts.key);
      if (known && !isSame(known.facts, facts)) known.follow(facts);
      return known ?? new LightSyncDeviceEntry(facts, new RegionSampler(visualizer.canvas, captureClient));
    });
    for (const entry of this.devices) if (!devices.includes(entry)) entry.painter.destroy();
    this.devices = devices;
    this.setSelectedDeviceId(this.selectedDeviceId);
  }

  #reset(): void {
    appStore.shouldResetLightSyncContext = false;
    Win11GuideDismissedSetting.remove();
    for (const entry of this.devices) {
      entry.setMode('not-selected');
      entry.painter.resetLayout();
    }
    this.setWin11DynamicLightingEnabled(false);
    this.#set({ ...defaultView, ...defaultEffect, sliders: defaultSliders });
    this.#sendAnalysis();
    screenController.reset();
  }

  async #startSources(visit: AbortSignal): Promise<void> {
    const start = async (source: SourceController, failureText: string) => {
      const [hasStarted, failure] = await tryAwait(source.startPluginIfNotStarted(visit));
      if (hasStarted) void this.#keepOpen(source, visit);
      if (failure) messageBus.next({ type: 'error', message: [failureText, errorText(failure)] });
      return !failure;
    };
    await sleep(SERVICE_PAUSE);
    if (!(await start(rhythmController, '启动律动插件失败: '))) return;
    void callUntilTrue(visit, () => this.#configuring.run(() => this.#agreeOnAnalysis(visit)));
    await start(screenController, '启动光影插件失败: ');
  }

  /** Reopens the stream whenever it has ended, such as after 3 s without a frame, or when the computer was locked. */
  async #keepOpen(source: SourceController, visit: AbortSignal): Promise<void> {
    await sleep(REOPEN_PERIOD);
    while (!visit.aborted) {
      // Pass a long pause: otherwise `start` would call a stopped service every 100 ms.
      source.start(START_LIMIT);
      await sleep(REOPEN_PERIOD);
    }
  }

  /** Makes the sliders and the service's configuration agree. Returns false if the service didn't reply. */
  async #agreeOnAnalysis(visit: AbortSignal): Promise<boolean> {
    const held = await rhythmController.getConfiguration();
    if (visit.aborted) return true;
    if (held && !this.#isAnalysisChosen) this.#setSliders(slidersOf(held));
    return rhythmController.setConfiguration({
      ...(!held && firstRun),
      ...analysisOf(this.sliders),
    });
  }

  /** Queues the call: parallel calls could overtake each other. One pending call is enough for all changes. */
  #sendAnalysis(): void {
    this.#isAnalysisChosen = true;
    if (this.#isAnalysisWaiting) return;
    this.#isAnalysisWaiting = true;
    void this.#configuring.run(() => {
      this.#isAnalysisWaiting = false;
      return rhythmController.setConfiguration(analysisOf(this.sliders));
    });
  }
}
