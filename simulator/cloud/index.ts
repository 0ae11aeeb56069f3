import { EventEmitter, once } from 'node:events';
import { setTimeout as sleep } from 'node:timers/promises';
import { aiOrigin } from '../ai/index';
import { fetchListener } from '../services/fetchListener';
import { type LocalServer, localServer } from '../services/localServer';
import { StandIn } from '../services/standIn';
import { Accounts } from './accounts';
import { Community } from './community';
import { Releases } from './releases';
import type { CloudRequest, Fields } from './routes';

export const CLOUD_PORT = 3898;

/** 127.0.0.1 like the page, not "localhost": browsers don't send the session cookie to another site. */
export const cloudOrigin = (port = CLOUD_PORT) => `http://127.0.0.1:${port}`;

/** Vite's `define` option for builds that use the simulated cloud and AI service. */
export const standInBuildSetting = {
  'import.meta.env.VITE_CLOUD_STAND_IN': JSON.stringify(cloudOrigin()),
  'import.meta.env.VITE_AI_STAND_IN': JSON.stringify(aiOrigin()),
};

export interface CloudFault {
  /** Affects only requests whose path contains this text; by default, all requests. */
  path?: string;
  /** Number of requests to affect; by default, all until `mend` is called. */
  times?: number;
  /** Milliseconds before the answer. */
  delay?: number;
  /** The connection breaks without a reply. */
  dead?: boolean;
  /** Replaces the real reply. A body that isn't a string is sent as JSON. */
  reply?: { status?: number; body?: unknown; headers?: Record<string, string> };
}

async function readFields(request: Request): Promise<Fields> {
  if (!request.body) return {};
  if (request.headers.get('content-type') === 'application/json') return request.json();
  const fields: Fields = {};
  for (const [name, value] of await request.formData()) {
    fields[name] = typeof value === 'string' ? value : new Uint8Array(await value.arrayBuffer());
  }
  return fields;
}

function fileReply(file: Uint8Array | undefined): Response {
  if (!file) return new Response('Not found', { status: 404 });
  // With such an old date, browsers may reuse a cached file without asking the server for a newer one.
  const headers = { 'content-length': `${file.length}`, 'last-modified': new Date(0).toUTCString() };
  return new Response(new Uint8Array(file), { headers });
}

/** Stands in for all cloud services on one port, over plain HTTP. It keeps everything in memory. */
export class CloudStandIn extends StandIn {
  readonly accounts = new Accounts();
  readonly community = new Community(this.accounts);
  readonly releases = new Releases();
  readonly requests: CloudRequest[] = [];
  readonly #routes = { ...this.accounts.routes, ...this.community.routes, ...this.releases.routes };
  readonly #holds = new Map<string, EventEmitter>();
  #faults: CloudFault[] = [];

  constructor(port = CLOUD_PORT) {
    super(port);
  }

  get origin(): string {
    return cloudOrigin(this.port);
  }

  protected listen(): Promise<LocalServer> {
    return localServer(
      this.port,
      fetchListener((request) => this.#answerAnyOrigin(request)),
    );
  }

  /** Adds a fault. If several faults match a request, the latest one applies. */
  hinder(fault: CloudFault): void {
    this.#faults.unshift({ ...fault });
  }

  mend(): void {
    this.#faults = [];
  }

  /** Delays replies to requests whose path contains `path` until `release`, so that a test can act in between. */
  hold(path: string): { reached: Promise<unknown>; release(): void } {
    const gate = new EventEmitter();
    this.#holds.set(path, gate);
    return {
      reached: once(gate, 'reached'),
      release: () => {
        this.#holds.delete(path);
        gate.emit('released');
      },
    };
  }

  async #answerAnyOrigin(request: Request): Promise<Response> {
    const reply = request.method === 'OPTIONS' ? new Response() : await this.#answer(request);
    const origin = request.headers.get('origin');
    if (origin && reply.type !== 'error') {
      reply.headers.set('access-control-allow-origin', origin);
      reply.headers.set('access-control-allow-credentials', 'true');
      reply.headers.set('access-control-allow-headers', 'content-type');
    }
    return reply;
  }

  async #answer(incoming: Request): Promise<Response> {
    const path = new URL(incoming.url).pathname;
    const request = {
      path,
      body: await readFields(incoming),
      cookie: incoming.headers.get('cookie') ?? undefined,
    };
    this.requests.push(request);
    for (const [part, gate] of this.#holds) {
      if (!path.includes(part)) continue;
      gate.emit('reached');
      await once(gate, 'released');
    }
    const fault = this.#faults.find((one) => one.times !== 0 && path.includes(one.path ?? ''));
    if (fault?.times) fault.times--;
    if (fault?.delay) await sleep(fault.delay, undefined, { signal: incoming.signal });
    if (fault?.dead) return Response.error();
    if (!fault?.reply) return this.#route(request);
    const { body = '', ...head } = fault.reply;
    return typeof body === 'string' ? new Response(body, head) : Response.json(body, head);
  }

  #route(request: CloudRequest): Response {
    const reply = this.#routes[request.path]?.(request);
    if (reply) return reply instanceof Response ? reply : Response.json(reply);
    const [, isWork, name = ''] =
      /^\/download\/(bit_image_file\/)?(.*)/.exec(decodeURIComponent(request.path)) ?? [];
    return fileReply(isWork ? this.community.file(name) : this.releases.files.get(name));
  }
}
