import { type Client, ConnectError, createClient } from '@connectrpc/connect';
import { createGrpcWebTransport } from '@connectrpc/connect-web';
import { buildHosts } from '../build/buildCompany';
import { AiService } from '../generated/aimsg_pb';
import { withoutLibraryName } from '../libraryHeader';

export type AiServiceClient = Client<typeof AiService>;

/** The builds of `npm start` and of the tests name the stand-in. */
const endpoint: string = import.meta.env?.VITE_AI_STAND_IN ?? `https://${buildHosts.ai}`;

/** Calls have no time limit, since a model may think for minutes: callers end them with their `signal`. */
export const createAiServiceClient = (baseUrl = endpoint): AiServiceClient =>
  createClient(AiService, createGrpcWebTransport({ baseUrl, interceptors: [withoutLibraryName] }));

let shared: AiServiceClient | undefined;

export const getAiServiceClient = (): AiServiceClient => (shared ??= createAiServiceClient());

/** The service refused the call by itself. Else something on the way did, and its words are for developers. */
export const isServiceError = (error: unknown): boolean =>
  ConnectError.from(error).metadata.has('grpc-status');

const MOST_DECODINGS = 2;

/** The service's own words for a failed call. Gateways on the way may have percent-encoded them again. */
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
