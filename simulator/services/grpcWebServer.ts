import { createServer, type RequestListener } from 'node:http';
import type { AddressInfo } from 'node:net';
import { type ConnectRouter, cors } from '@connectrpc/connect';
import { connectNodeAdapter } from '@connectrpc/connect-node';

export interface LocalServer {
  readonly port: number;
  /** Ends the open calls too. */
  close(): Promise<void>;
}

const corsHeaders = {
  'access-control-allow-origin': '*',
  'access-control-allow-methods': cors.allowedMethods.join(','),
  'access-control-allow-headers': [...cors.allowedHeaders, 'x-grpc-web', 'x-user-agent'].join(','),
  'access-control-expose-headers': cors.exposedHeaders.join(','),
  'access-control-max-age': '7200',
};

/** Serves gRPC-Web on the loopback interface to pages of any origin; port 0 takes a free one. */
export async function grpcWebServer(
  port: number,
  routes: (router: ConnectRouter) => void,
): Promise<LocalServer> {
  const answer = connectNodeAdapter({ routes });
  return localServer(port, (request, response) => {
    for (const [name, value] of Object.entries(corsHeaders)) response.setHeader(name, value);
    if (request.method === 'OPTIONS') response.writeHead(204).end();
    else answer(request, response);
  });
}

export async function localServer(port: number, listener: RequestListener): Promise<LocalServer> {
  const server = createServer(listener);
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
