import type { Controls, RemoteControls } from '../controls';
import { type LocalServer, localServer } from './localServer';

export const CONTROL_PORT = 3899;

/**
 * Offers the controls to other processes: POST /<operation> with a JSON list of arguments, answered by
 * `{"result": …}` or `{"error": "…"}`.
 */
export function serveControls(controls: Controls, port: number): Promise<LocalServer> {
  return localServer(port, async (request, response) => {
    response.setHeader('access-control-allow-origin', '*');
    response.setHeader('content-type', 'application/json');
    try {
      let body = '';
      for await (const chunk of request) body += chunk;
      const name = request.url?.slice(1) ?? '';
      if (!Object.hasOwn(controls, name)) throw new Error(`No control is called ${name}`);
      const control = controls[name as keyof Controls] as (...args: unknown[]) => unknown;
      const result = await control(...(JSON.parse(body || '[]') as unknown[]));
      response.end(JSON.stringify({ result }));
    } catch (error) {
      response
        .writeHead(400)
        .end(JSON.stringify({ error: error instanceof Error ? error.message : String(error) }));
    }
  });
}

/** The controls of a simulator that runs in another process. */
export function remoteControls(port = CONTROL_PORT): RemoteControls {
  return new Proxy({} as RemoteControls, {
    get:
      (_, name) =>
      async (...args: unknown[]) => {
        const response = await fetch(`http://127.0.0.1:${port}/${String(name)}`, {
          method: 'POST',
          // Plain text, so that browsers send no CORS preflight request first.
          headers: { 'content-type': 'text/plain' },
          body: JSON.stringify(args),
        });
        const { result, error } = (await response.json()) as { result?: unknown; error?: string };
        if (error !== undefined) throw new Error(error);
        return result;
      },
  });
}
