import type { LocalServer } from './localServer';

/** A service that can be stopped and started, and comes back on the same port. */
export abstract class StandIn {
  #server: LocalServer | undefined;
  #port: number;

  /** 0 takes a free port. */
  constructor(port: number) {
    this.#port = port;
  }

  protected abstract listen(): Promise<LocalServer>;

  get port(): number {
    return this.#port;
  }

  async start(): Promise<void> {
    this.#server ??= await this.listen();
    this.#port = this.#server.port;
  }

  async stop(): Promise<void> {
    const server = this.#server;
    this.#server = undefined;
    await server?.close();
  }
}
