import type { MessageInitShape } from '@bufbuild/protobuf';
import { type Client, createClient } from '@connectrpc/connect';
import { errorText } from '#base/errors';
import { type Screen, ScreenService, type StreamScreenThumbnailsRequestSchema } from '../generated/screen_pb';
import { loopbackTransport, replyOf } from '../loopback';
import { servicePorts } from '../platform/ports';
import { colourGridOf } from './colourGrid';

type ThumbnailRequest = MessageInitShape<typeof StreamScreenThumbnailsRequestSchema>;

/** The service that captures the screens, with at most one stream open. Nothing here rejects. */
export class ScreenCaptureClient {
  static #instance: ScreenCaptureClient | undefined;

  static getInstance(): ScreenCaptureClient {
    ScreenCaptureClient.#instance ??= new ScreenCaptureClient();
    return ScreenCaptureClient.#instance;
  }

  /** The colours of the latest thumbnail. Empty before the first; it outlasts its stream. */
  outputs: readonly number[] = [];
  readonly #client: Client<typeof ScreenService>;
  #stream: AbortController | undefined;

  constructor(transport = loopbackTransport(servicePorts.screenCapture)) {
    this.#client = createClient(ScreenService, transport);
  }

  async getListScreens(): Promise<Screen[]> {
    return (await replyOf('ListScreens', this.#client.listScreens({})))?.screens ?? [];
  }

  /** Does nothing while a stream is open. */
  startStreamScreenThumbnails(request: ThumbnailRequest): void {
    if (this.#stream) return;
    this.#stream = new AbortController();
    void this.#read(request, this.#stream.signal);
  }

  stopStreamScreenThumbnails(): void {
    this.#stream?.abort();
    this.#stream = undefined;
  }

  async #read(request: ThumbnailRequest, signal: AbortSignal): Promise<void> {
    try {
      for await (const { pixels } of this.#client.streamScreenThumbnails(request, { signal })) {
        if (!signal.aborted) this.outputs = colourGridOf(pixels).map(Math.round);
      }
    } catch (failure) {
      if (!signal.aborted) console.warn(`[Services] StreamScreenThumbnails: ${errorText(failure)}`);
    }
    // An aborted stream ends late, when its successor may be open already.
    if (!signal.aborted) this.stopStreamScreenThumbnails();
  }
}
