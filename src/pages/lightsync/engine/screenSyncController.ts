import { Subject } from '#base/subject';
import type { ScreenCaptureClient } from '#services/capture/captureClient';
import { COLUMNS, ROWS } from '#services/capture/colourGrid';
import type { Screen } from '#services/generated/screen_pb';
import { cropToAspectRatio, DEFAULT_RATIO, type ScreenRatioKey, screenRatioOptions } from './screenRatios';
import { callUntilTrue, SERVICE_PAUSE, SourceController, type StartProgram } from './sourceController';

/** Streams the selected part of the selected screen into the capture client's `outputs`. */
export class ScreenSyncController extends SourceController {
  screens: readonly Screen[] = [];
  /** 0 if no screen is selected. */
  selectedScreenId = 0;
  selectedScreenRatioKey = DEFAULT_RATIO;
  /** Emits when the list of screens, the selected screen or its ratio has changed. */
  readonly changes = new Subject<void>();
  protected readonly program = {
    file: 'screen_capture_service.exe',
    failure: 'Failed to start screen capture plugin',
  };
  #restart: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly client: ScreenCaptureClient,
    startProgram?: StartProgram,
  ) {
    super(startProgram);
  }

  /** Returns an empty list if the service doesn't reply. `screens` then keeps the previous list. */
  async getScreens(): Promise<readonly Screen[]> {
    const screens = await this.client.getListScreens();
    const [first] = screens;
    if (!first) return [];
    this.screens = screens;
    // Select the first screen if none is selected or the selected one was unplugged. This restarts a running stream.
    if (!this.#screen) this.setSelectedScreen(first.id);
    this.changes.next();
    return screens;
  }

  start(): void {
    const screen = this.#screen;
    const ratio = screenRatioOptions.find(({ key }) => key === this.selectedScreenRatioKey);
    if (!screen || !ratio) return;
    this.client.startStreamScreenThumbnails({
      screenId: screen.id,
      ...cropToAspectRatio(screen.width, screen.height, ratio.value),
      thumbnailWidth: COLUMNS,
      thumbnailHeight: ROWS,
    });
    this.playStatus = 'started';
  }

  stop(): void {
    clearTimeout(this.#restart);
    this.client.stopStreamScreenThumbnails();
    this.playStatus = 'stopped';
  }

  setSelectedScreen(id: number): void {
    if (id === this.selectedScreenId) return;
    this.selectedScreenId = id;
    this.#followChoice();
  }

  setSelectedScreenRatio(key: ScreenRatioKey): void {
    if (key === this.selectedScreenRatioKey) return;
    this.selectedScreenRatioKey = key;
    this.#followChoice();
  }

  /** A running stream keeps the old screen and ratio until its next start. */
  reset(): void {
    this.selectedScreenRatioKey = DEFAULT_RATIO;
    this.selectedScreenId = this.screens[0]?.id ?? this.selectedScreenId;
    this.changes.next();
  }

  protected override prepare(visit: AbortSignal): Promise<void> {
    return callUntilTrue(visit, async () => (await this.getScreens()).length > 0);
  }

  get #screen(): Screen | undefined {
    return this.screens.find(({ id }) => id === this.selectedScreenId);
  }

  /** Restarts a running stream after a pause. Further choices during the pause cause no restart of their own. */
  #followChoice(): void {
    this.changes.next();
    if (this.playStatus !== 'started') return;
    this.stop();
    this.#restart = setTimeout(() => this.start(), SERVICE_PAUSE);
  }
}
