import { createServer, type RequestListener, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';

export interface LocalServer {
  readonly port: number;
  /** Stops the server, and closes its open connections. */
  close(): Promise<void>;
}

const heldPorts = new Map<number, Server>();

async function listen(server: Server, port: number): Promise<LocalServer> {
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', resolve);
  });
  return {
    port: (server.address() as AddressInfo).port,
    close: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}

/**
 * Reserves a free port for a service that tests stop and start again. While the service is stopped, the port closes
 * every connection, and no other process can take it.
 */
export async function holdFreePort(): Promise<LocalServer> {
  const server = createServer();
  server.on('connection', (socket) => server.listenerCount('request') === 0 && socket.destroy());
  const { port, close } = await listen(server, 0);
  heldPorts.set(port, server);
  return {
    port,
    close() {
      heldPorts.delete(port);
      return close();
    },
  };
}

/** Serves on the loopback interface; port 0 takes a free one. */
export async function localServer(port: number, listener: RequestListener): Promise<LocalServer> {
  const held = heldPorts.get(port);
  if (!held) return listen(createServer(listener), port);
  held.on('request', listener);
  return {
    port,
    async close() {
      held.off('request', listener);
      held.closeAllConnections();
    },
  };
}
