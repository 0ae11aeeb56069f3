import { create, merge } from '@bufbuild/protobuf';
import { Code, ConnectError, type ConnectRouter } from '@connectrpc/connect';
import {
  type Configuration,
  ConfigurationSchema,
  RhythmAnalysisService,
} from '#services/generated/rhythm_analysis_pb';
import { StreamingService } from './streamingService';

const FRAME_PERIOD = 20;

/** Returns a level from 0 to 1 for each band: three tones that move across the bands, with two beats a second. */
function tones(seconds: number, bands: number, gain: number): number[] {
  const beat = 0.55 + 0.45 * Math.exp(-5 * ((2 * seconds) % 1));
  const places = [0.7, 1.1, 1.9].map((speed, tone) => 0.5 + 0.45 * Math.sin(speed * seconds + 2 * tone));
  return Array.from({ length: bands }, (_, band) => {
    const loudest = Math.max(...places.map((place) => Math.exp(-(((band / bands - place) / 0.1) ** 2))));
    return Math.min(1, (gain / 10) * beat * (0.15 + 0.8 * loudest));
  });
}

/** Stands in for the service that analyses the computer's sound. */
export class RhythmStandIn extends StreamingService<{ spectrumData: number[] }> {
  /** Undefined until a client calls `configure`. */
  configuration: Configuration | undefined;
  /** Level of all bands, from 0 (silence) to 1, instead of the test tones. */
  steadyLevel: number | undefined;

  protected override routes(router: ConnectRouter): void {
    router.service(RhythmAnalysisService, {
      listAudioDevices: () => ({ devices: [{ id: 'speakers', name: 'Speakers' }] }),
      getConfiguration: () => {
        if (!this.configuration) throw new ConnectError('Not configured yet', Code.NotFound);
        return this.configuration;
      },
      configure: (fields) => {
        this.configuration ??= create(ConfigurationSchema);
        merge(ConfigurationSchema, this.configuration, fields);
        return { success: true };
      },
      streamData: (_, { signal }) =>
        this.stream(signal, FRAME_PERIOD, (seconds) => {
          const { numBands = 32, gain = 10 } = this.configuration ?? {};
          return { spectrumData: tones(seconds, numBands, gain).map((level) => this.steadyLevel ?? level) };
        }),
    });
  }
}
