import { sleep, tryAwait } from '#base/waiting';
import { shellBridge } from '#services/platform/desktop';

export type PlayStatus = 'stopped' | 'starting' | 'started';

/** Pause after a service was started, a call has failed or a stream was stopped, in milliseconds. */
export const SERVICE_PAUSE = 100;
/** Maximum wait for the first reply of a started service, and for each frame of the rhythm stream, in milliseconds. */
export const START_LIMIT = 3000;

/** Starts a program of the `iot_manager` folder by its file name. Returns whether it is running. */
export type StartProgram = (file: string) => Promise<boolean>;

const startDeliveredProgram: StartProgram = async (file) => {
  if (!shellBridge) return false;
  const { applicationPath, pathSeparator } = shellBridge.info;
  const path = [applicationPath, 'iot_manager', file].join(pathSeparator);
  return shellBridge.tools.openExe(path, { detached: false });
};

/** Repeats a call for up to `START_LIMIT`, until it returns true: a newly started service may not listen yet. */
export async function callUntilTrue(
  signal: AbortSignal,
  call: () => Promise<boolean>,
  pause = SERVICE_PAUSE,
): Promise<void> {
  const end = performance.now() + START_LIMIT;
  while (!signal.aborted && performance.now() < end && !(await call())) await sleep(pause);
}

/** Controls a local service whose stream provides the colours: sound analysis or screen capture. */
export abstract class SourceController {
  playStatus: PlayStatus = 'stopped';
  protected abstract readonly program: { file: string; failure: string };

  constructor(private readonly startProgram = startDeliveredProgram) {}

  /** Does nothing while the stream is open. `pause`: milliseconds between calls that fail. */
  abstract start(pause?: number): void;
  abstract stop(): void;

  /** Called before the stream is opened, to request what it needs, such as the list of screens. */
  protected async prepare(_visit: AbortSignal): Promise<void> {}

  control(): void {
    if (this.playStatus === 'started') this.stop();
    else this.start();
  }

  /** Starts the service, then its stream. Opens no stream once `visit` is aborted, as nothing would close it. */
  async startPluginIfNotStarted(visit: AbortSignal): Promise<boolean> {
    if (visit.aborted || this.playStatus !== 'stopped') return false;
    const [isRunning] = await tryAwait(this.startProgram(this.program.file));
    if (isRunning === false && !visit.aborted) alert(this.program.failure);
    if (!isRunning) return false;
    await sleep(SERVICE_PAUSE);
    await this.prepare(visit);
    if (visit.aborted) return false;
    this.start();
    return true;
  }
}
