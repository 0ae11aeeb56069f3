import { sleep, tryAwait } from '#base/waiting';
import { shellBridge } from '#services/platform/desktop';

export type PlayStatus = 'stopped' | 'starting' | 'started';

/** Milliseconds that a service gets before it is called, after its start and after a failure. */
export const SERVICE_PAUSE = 100;
/** Milliseconds within which a service that was just started has to answer. */
export const START_LIMIT = 3000;

/** Starts a program of the `iot_manager` folder by its file name; true once it runs. */
export type StartProgram = (file: string) => Promise<boolean>;

const startDeliveredProgram: StartProgram = async (file) => {
  if (!shellBridge) return false;
  const { applicationPath, pathSeparator } = shellBridge.info;
  const path = [applicationPath, 'iot_manager', file].join(pathSeparator);
  return shellBridge.tools.openExe(path, { detached: false });
};

/** Repeats a first call until it works, since a service may take a while to listen. */
export async function repeatFirstCall(
  signal: AbortSignal,
  call: () => Promise<boolean>,
  pause = SERVICE_PAUSE,
): Promise<void> {
  const end = performance.now() + START_LIMIT;
  while (!signal.aborted && performance.now() < end && !(await call())) await sleep(pause);
}

/** A source of colours: a local service with its one stream. */
export abstract class SourceController {
  playStatus: PlayStatus = 'stopped';
  protected abstract readonly program: { file: string; failure: string };

  constructor(private readonly startProgram = startDeliveredProgram) {}

  /** Does nothing while the stream is open. The pause is the one between calls that fail. */
  abstract start(pause?: number): void;
  abstract stop(): void;

  /** What has to be asked of the service before its stream can be opened. */
  protected async prepare(_visit: AbortSignal): Promise<void> {}

  control(): void {
    if (this.playStatus === 'started') this.stop();
    else this.start();
  }

  /** Starts the service and its stream. Once `visit` is aborted it goes no further: nobody would stop the stream. */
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
