import { createGrpcWebTransport } from '@connectrpc/connect-web';

/** Base address of a local device service. */
export function loopbackAddress(port: number): string {
  return `http://127.0.0.1:${port}`;
}

export function loopbackTransport(port: number) {
  return createGrpcWebTransport({ baseUrl: loopbackAddress(port) });
}
