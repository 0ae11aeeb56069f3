import { Code, ConnectError, type ConnectRouter } from '@connectrpc/connect';
import { grpcWebServer } from './grpcWebServer';
import type { LocalServer } from './localServer';
import { Mailbox } from './mailbox';
import { StandIn } from './standIn';

/** A simulated service whose streams send data at a fixed interval while they are open. */
export abstract class StreamingService<Frame> extends StandIn {
  readonly #streams = new Set<Mailbox<Frame>>();
  #lateStart: NodeJS.Timeout | undefined;

  protected abstract routes(router: ConnectRouter): void;

  get openStreams(): number {
    return this.#streams.size;
  }

  protected listen(): Promise<LocalServer> {
    return grpcWebServer(this.port, (router) => this.routes(router));
  }

  override async stop(): Promise<void> {
    clearTimeout(this.#lateStart);
    await super.stop();
  }

  /** Stops the service and starts it again after this time, like a program that takes long to start. */
  async startLate(milliseconds: number): Promise<void> {
    await this.stop();
    this.#lateStart = setTimeout(() => this.start(), milliseconds);
  }

  /** Ends all streams with an error. The service itself keeps running. */
  killStreams(): void {
    for (const stream of this.#streams)
      stream.end(new ConnectError('The stream broke off', Code.Unavailable));
  }

  protected stream(signal: AbortSignal, period: number, frameAt: (seconds: number) => Frame): Mailbox<Frame> {
    const stream = new Mailbox<Frame>(signal);
    if (signal.aborted) return stream;
    const timer = setInterval(() => stream.push(frameAt(performance.now() / 1000)), period);
    this.#streams.add(stream);
    // The signal is aborted at the end of every call, whether it succeeded or failed.
    signal.addEventListener('abort', () => {
      clearInterval(timer);
      this.#streams.delete(stream);
    });
    return stream;
  }
}
