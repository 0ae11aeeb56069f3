import { type ConnectRouter, cors } from '@connectrpc/connect';
import { connectNodeAdapter } from '@connectrpc/connect-node';
import { type LocalServer, localServer } from './localServer';

const corsHeaders = {
  'access-control-allow-methods': cors.allowedMethods.join(','),
  // Only the headers that gRPC-Web needs: a real service may reject requests with any others.
  'access-control-allow-headers': 'content-type,x-grpc-web',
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
    // Return the request's own origin instead of "*", as a service with a list of permitted origins does.
    response.setHeader('access-control-allow-origin', request.headers.origin ?? '*');
    if (request.method === 'OPTIONS') response.writeHead(204).end();
    else answer(request, response);
  });
}
