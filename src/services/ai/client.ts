import { type Client, ConnectError, createClient } from '@connectrpc/connect';
import { createGrpcWebTransport } from '@connectrpc/connect-web';
import { buildHosts } from '../build/buildCompany';
import { AiService } from '../generated/aimsg_pb';
import { withoutLibraryName } from '../libraryHeader';

export type AiServiceClient = Client<typeof AiService>;

/** `npm start` and the tests build the page with the address of a simulated AI service. */
const endpoint: string = import.meta.env?.VITE_AI_STAND_IN ?? `https://${buildHosts.ai}`;

/** Calls have no timeout, since the AI model may need minutes: callers cancel them with their `signal`. */
export const createAiServiceClient = (baseUrl = endpoint): AiServiceClient =>
  createClient(AiService, createGrpcWebTransport({ baseUrl, interceptors: [withoutLibraryName] }));

let shared: AiServiceClient | undefined;

export const getAiServiceClient = (): AiServiceClient => (shared ??= createAiServiceClient());

/** Whether the AI service itself reported the error. Network and proxy errors have texts for developers only. */
export const isServiceError = (error: unknown): boolean =>
  ConnectError.from(error).metadata.has('grpc-status');

const MOST_DECODINGS = 2;

/** Returns the error text of a failed call, decoded: gateways may have percent-encoded it again. */
export function decodeServerError(error: unknown): string {
  let text = ConnectError.from(error).rawMessage;
  for (let count = 0; count < MOST_DECODINGS; count++) {
    try {
      text = decodeURIComponent(text);
    } catch {
      break;
    }
  }
  return text;
}
