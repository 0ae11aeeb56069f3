import { anySignal } from '#base/anySignal';
import { type Progress, readBody } from '#base/download';
import { isRecord, parseJson, textOr } from '#base/unknownData';
import { isDesktopBuild } from '../build/buildCompany';
import { cloudBases, relayBases } from '../platform/cloudServices';
import { httpStatusBus } from '../streams';
import { type ApiResult, cloudErrors, failure, type HttpReply, isInRange } from './apiResult';
import { hasOwnCommunity } from './company';
import { MAX_WORK_BYTES } from './shareKinds';

const bases = isDesktopBuild ? relayBases : cloudBases(hasOwnCommunity);
/** @public */
export const { communityFiles: communityFileBase, version: versionApiBase } = bases;
export const { community: communityApiBase, download: downloadBase, account: accountApiBase } = bases;

const TIME_OUT = 8000;

export interface PostOptions extends Pick<RequestInit, 'credentials'> {
  /** Milliseconds for the request and its complete reply. */
  timeout: number;
  headers?: Record<string, string>;
}

/** A reply with any HTTP status, or no reply. */
type Exchange = { response: HttpReply; text: string } | { response?: undefined };

/** Logs only the code and the path: requests and error texts may contain passwords or sessions. */
function logFailure(code: string | number, url: string) {
  console.warn(`[Cloud] ${code} ${url.replace(/^\w+:\/\/[^/]+/, '')}`);
}

async function readReply(reply: Response, url: string) {
  if (!reply.ok) logFailure(reply.status, url);
  const text = await reply.text();
  return { response: { status: reply.status, data: parseJson(text) ?? text }, text };
}

/** Posts a `FormData` as is, and any other body as JSON. Cookies are sent only if the options set `credentials`. */
export async function exchange(url: string, body: object, options: PostOptions): Promise<Exchange> {
  const { timeout, headers, credentials = 'omit' } = options;
  const signal = AbortSignal.timeout(timeout);
  const content =
    body instanceof FormData
      ? { body, headers }
      : { body: JSON.stringify(body), headers: { ...headers, 'content-type': 'application/json' } };
  try {
    return await readReply(await fetch(url, { method: 'POST', credentials, signal, ...content }), url);
  } catch {
    logFailure(signal.aborted ? 'ERR_TIMED_OUT' : 'ERR_NETWORK', url);
    return {};
  }
}

export function reportFailure(errorMessage: string, response?: HttpReply): ApiResult<never> {
  httpStatusBus.next({ status: 'error', errorMessage });
  return failure(errorMessage, response);
}

/** Unwraps the service's reply, an object with `code`, `data` and `err_message`. Any other body counts as a failure. */
function openEnvelope(response: HttpReply): ApiResult & { code?: number; err_message?: string } {
  const envelope = isRecord(response.data) ? response.data : {};
  if (envelope.code !== 0) return reportFailure(textOr(envelope.err_message, cloudErrors.server), response);
  httpStatusBus.next({ status: 'settled' });
  const err_message = textOr(envelope.err_message, undefined);
  return { errCode: 0, code: 0, data: envelope.data, err_message, response };
}

/** Returns the service's error text, or a general one: a proxy's error page would mean nothing to the user. */
const reasonOf = ({ data }: HttpReply): string =>
  isRecord(data) ? textOr(data.err_message, cloudErrors.server) : cloudErrors.server;

/** Whether an error text is about the session. Ignores HTML, since a proxy's error page may contain the word too. */
const isSessionError = (text: string) => text.includes('session') && !/^\s*</.test(text);

function resultOf(outcome: Exchange): ApiResult {
  if (!outcome.response) return reportFailure(cloudErrors.network);
  const { response, text } = outcome;
  if (isInRange(response)) return openEnvelope(response);
  if (isSessionError(text)) return reportFailure(cloudErrors.sessionExpired);
  if (response.status !== 500) return reportFailure(reasonOf(response), response);
  // The event's text has an ASCII comma, unlike `cloudErrors.server`. The language pack has both.
  httpStatusBus.next({ status: 'error', errorMessage: '服务器内部错误, 请稍后重试' });
  return failure(cloudErrors.server);
}

export async function postJson(url: string, body: object, options: PostOptions): Promise<ApiResult> {
  httpStatusBus.next({ status: 'pending' });
  const result = resultOf(await exchange(url, body, options));
  httpStatusBus.next({ status: 'settled' });
  return result;
}

export const postCommunity = (path: string, body: object) =>
  postJson(communityApiBase + path, body, { timeout: TIME_OUT });

export const postVersionApi = (path: string, body: object) =>
  postJson(versionApiBase + path, body, { timeout: TIME_OUT });

/** Slowest connection on which an upload should succeed, in bytes per millisecond. */
const UPLOAD_PACE = 50;

/** Doesn't publish "pending", so the page shows no loading state during an upload. */
export async function postCommunityForm(path: string, form: FormData): Promise<ApiResult> {
  const sizes = [...form.values()].map((value) => (value instanceof Blob ? value.size : 0));
  const timeout = sizes.reduce((time, size) => time + Math.ceil(size / UPLOAD_PACE), TIME_OUT);
  const outcome = await exchange(communityApiBase + path, form, { timeout });
  const { response } = outcome;
  if (!response || !isInRange(response)) {
    const errorMessage = response ? `HTTP ${response.status}` : cloudErrors.network;
    httpStatusBus.next({ status: 'error', errorMessage });
  }
  return resultOf(outcome);
}

/** Timeout of a download that receives no more data, in milliseconds. */
const SILENCE = 30_000;

/**
 * Downloads a file. It publishes no events, and has no overall timeout, since a large file may take long. By default,
 * the browser checks whether its cached copy is current: new firmware may replace a file of the same path.
 */
export async function downloadBytes(
  url: string,
  onProgress?: Progress,
  signal?: AbortSignal,
  most = Number.POSITIVE_INFINITY,
  cache: RequestCache = 'no-cache',
): Promise<ApiResult<Uint8Array>> {
  const silence = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const onBytes = (received: number) => {
    // Count the received bytes: the reply may lack a content length.
    if (received > most) throw new Error('The file is too long');
    clearTimeout(timer);
    timer = setTimeout(() => silence.abort(), SILENCE);
  };
  try {
    onBytes(0);
    return await anySignal([signal, silence.signal], async (either) => {
      const reply = await fetch(url, { credentials: 'omit', cache, signal: either });
      if (Number(reply.headers.get('content-length')) > most) {
        await reply.body?.cancel();
        return failure(cloudErrors.server);
      }
      if (reply.ok) {
        const data = await readBody(reply, onProgress, onBytes);
        return { errCode: 0, data, response: { status: reply.status, data } };
      }
      const { response, text } = await readReply(reply, url);
      return isSessionError(text)
        ? failure(cloudErrors.sessionExpired)
        : failure(reasonOf(response), response);
    });
  } catch {
    if (!signal?.aborted) logFailure('ERR_NETWORK', url);
    return failure(cloudErrors.network);
  } finally {
    clearTimeout(timer);
  }
}

export const downloadCommunityFile = (path: string, signal?: AbortSignal) =>
  downloadBytes(communityFileBase + path, undefined, signal, MAX_WORK_BYTES, 'default');
