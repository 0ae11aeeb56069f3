import type { MessageInitShape } from '@bufbuild/protobuf';
import { type CallOptions, type Client, createClient } from '@connectrpc/connect';
import {
  type AudioDevice,
  type Configuration,
  type ConfigurationSchema,
  RhythmAnalysisService,
} from '../generated/rhythm_analysis_pb';
import { loopbackTransport, replyOf } from '../loopback';
import { servicePorts } from '../platform/ports';

/** Fields to change. The service keeps the current values of missing fields. */
export type PartialConfiguration = MessageInitShape<typeof ConfigurationSchema>;

/** Client of the local service that analyses sound. Failed calls return an empty result instead of rejecting. */
export class RhythmServiceClient {
  static #instance: RhythmServiceClient | undefined;

  static getInstance(): RhythmServiceClient {
    RhythmServiceClient.#instance ??= new RhythmServiceClient();
    return RhythmServiceClient.#instance;
  }

  readonly #client: Client<typeof RhythmAnalysisService>;

  constructor(transport = loopbackTransport(servicePorts.musicRhythm)) {
    this.#client = createClient(RhythmAnalysisService, transport);
  }

  async getListAudioDevices(): Promise<AudioDevice[]> {
    return (await replyOf('ListAudioDevices', this.#client.listAudioDevices({})))?.devices ?? [];
  }

  getConfiguration(): Promise<Configuration | undefined> {
    return replyOf('GetConfiguration', this.#client.getConfiguration({}));
  }

  async setConfiguration(fields: PartialConfiguration): Promise<boolean> {
    return (await replyOf('Configure', this.#client.configure(fields)))?.success ?? false;
  }

  /** Reading the stream throws if it fails. */
  getStream(options: CallOptions) {
    return this.#client.streamData({}, options);
  }
}
