import { type Client, createClient } from '@connectrpc/connect';
import { errorText } from '#base/errors';
import { tryAwait } from '#base/waiting';
import { CommonHid } from '../generated/hid_pb';
import { loopbackTransport, replyOf } from '../loopback';

export type FeatureReport = Parameters<Client<typeof CommonHid>['sendFeatureReport']>[0];

/** The service's port comes first, and reports only after `ready`. */
export type ReportOrder = { port: number } | { id: number; report: FeatureReport };
export type ReportOutcome = 'ready' | { id: number; failure: string | undefined };

const answer = (outcome: ReportOutcome) => postMessage(outcome);

let client: Client<typeof CommonHid>;

addEventListener('message', async ({ data }: MessageEvent<ReportOrder>) => {
  if ('port' in data) {
    client = createClient(CommonHid, loopbackTransport(data.port));
    if (await replyOf('GetVersion', client.getVersion({}))) answer('ready');
    return;
  }
  const [, failure] = await tryAwait(client.sendFeatureReport(data.report));
  answer({ id: data.id, failure: failure && errorText(failure) });
});
