import type { MessageInitShape } from '@bufbuild/protobuf';
import { type Client, createClient } from '@connectrpc/connect';
import { errorText } from '#base/errors';
import { type Screen, ScreenService, type StreamScreenThumbnailsRequestSchema } from '../generated/screen_pb';
import { loopbackTransport, replyOf } from '../loopback';
import { servicePorts } from '../platform/ports';
import { colourGridOf } from './colourGrid';

type ThumbnailRequest = MessageInitShape<typeof StreamScreenThumbnailsRequestSchema>;

/** Client of the local service that captures screens. Its methods never reject, and it opens one stream at most. */
export class ScreenCaptureClient {
  static #instance: ScreenCaptureClient | undefined;

  static getInstance(): ScreenCaptureClient {
    ScreenCaptureClient.#instance ??= new ScreenCaptureClient();
    return ScreenCaptureClient.#instance;
  }

  /** Colours of the latest thumbnail, see `colourGridOf`. Kept after the stream has ended. */
  outputs: readonly number[] = [];
  readonly #client: Client<typeof ScreenService>;
  #stream: AbortController | undefined;

  constructor(transport = loopbackTransport(servicePorts.screenCapture)) {
    this.#client = createClient(ScreenService, transport);
  }

  async getListScreens(): Promise<Screen[]> {
    return (await replyOf('ListScreens', this.#client.listScreens({})))?.screens ?? [];
  }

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
    // Skip this for a stream that was stopped: a new one may already be open.
    if (!signal.aborted) this.stopStreamScreenThumbnails();
  }
}
