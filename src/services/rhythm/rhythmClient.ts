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

/** The fields to change; the others stay as the service has them. */
export type PartialConfiguration = MessageInitShape<typeof ConfigurationSchema>;

/** The service that analyses the sound. No single call rejects. */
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

  /** Failures are thrown at whoever reads the stream. */
  getStream(options: CallOptions) {
    return this.#client.streamData({}, options);
  }
}
