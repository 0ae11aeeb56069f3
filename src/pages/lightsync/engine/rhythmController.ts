import { errorText } from '#base/errors';
import type { PartialConfiguration, RhythmServiceClient } from '#services/rhythm/rhythmClient';
import { callUntilTrue, SourceController, START_LIMIT, type StartProgram } from './sourceController';
import type { SpectrumVisualizer } from './spectrumVisualizer';

const operations = {
  spectrum: 'drawSpectrum',
  circle: 'drawCircle',
  'tri-cicle': 'drawTripleCircle',
  matrix: 'drawMatrix',
  triangle: 'drawTriangle',
} as const;

export type RhythmPlayMode = keyof typeof operations;

type Painter = Pick<SpectrumVisualizer, (typeof operations)[RhythmPlayMode]>;

/** Paints the spectrum frames of the rhythm service as they arrive. */
export class RhythmController extends SourceController {
  playMode: RhythmPlayMode = 'spectrum';
  protected readonly program = { file: 'rhythm_service.exe', failure: 'Failed to start rhythm plugin' };
  #stream: AbortController | undefined;
  #watchdog: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly client: RhythmServiceClient,
    private readonly painter: Painter,
    startProgram?: StartProgram,
  ) {
    super(startProgram);
  }

  start(pause?: number): void {
    if (this.playStatus !== 'stopped') return;
    this.playStatus = 'starting';
    this.#expectFrame();
    this.#stream = new AbortController();
    const { signal } = this.#stream;
    void callUntilTrue(signal, () => this.#play(signal), pause);
  }

  stop(): void {
    clearTimeout(this.#watchdog);
    this.#stream?.abort();
    this.#stream = undefined;
    this.playStatus = 'stopped';
  }

  getConfiguration() {
    return this.client.getConfiguration();
  }

  setConfiguration(fields: PartialConfiguration) {
    return this.client.setConfiguration(fields);
  }

  /** Public API, unused here. */
  getAudioDevices() {
    return this.client.getListAudioDevices();
  }

  /** Stops the stream if the next frame is late: a change of speakers may block it. The session then reopens it. */
  #expectFrame(): void {
    clearTimeout(this.#watchdog);
    this.#watchdog = setTimeout(() => this.stop(), START_LIMIT);
  }

  /** Resolves when the stream ends. Returns false if it ended before its first frame. */
  async #play(signal: AbortSignal): Promise<boolean> {
    try {
      for await (const { spectrumData } of this.client.getStream({ signal })) {
        if (signal.aborted) break;
        this.#expectFrame();
        this.playStatus = 'started';
        this.painter[operations[this.playMode]](spectrumData);
      }
    } catch (failure) {
      if (!signal.aborted) console.warn(`[Services] StreamData: ${errorText(failure)}`);
    }
    // Don't change the status for an aborted stream: it ends late, when the next one may already be open.
    if (signal.aborted) return true;
    if (this.playStatus === 'starting') return false;
    this.stop();
    return true;
  }
}
