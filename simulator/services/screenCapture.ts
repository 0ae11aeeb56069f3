import { Code, ConnectError, type ConnectRouter } from '@connectrpc/connect';
import { ScreenService, type StreamScreenThumbnailsRequest } from '#services/generated/screen_pb';
import { StreamingService } from './streamingService';

const FRAME_PERIOD = 33;

const screens = [
  { id: 1, name: 'Display 1', width: 1920, height: 1080, isPrimary: true },
  { id: 2, name: 'Display 2', width: 1280, height: 1024, isPrimary: false },
];

/** Returns red, green and blue of a moving rainbow, whose direction differs between the two displays. */
function driftingColour(screenId: number, x: number, y: number, seconds: number): number[] {
  const phase = x / 300 + y / 500 + (screenId % 2 ? seconds : -seconds);
  return [0, 1, 2].map((third) => Math.round(127.5 * (1 + Math.cos(phase + (third * 2 * Math.PI) / 3))));
}

/** Stands in for the local service that captures the computer's displays. */
export class ScreenCaptureStandIn extends StreamingService<{ pixels: Uint8Array }> {
  /** Requests of all streams that were opened so far. */
  readonly requests: StreamScreenThumbnailsRequest[] = [];
  /** Returns red, green and blue of a pixel. Tests replace this function to show a picture of their own. */
  colourAt = driftingColour;
  /** Displays of the simulated computer; tests can remove some. */
  screens = screens;

  protected override routes(router: ConnectRouter): void {
    router.service(ScreenService, {
      listScreens: () => ({ screens: this.screens }),
      streamScreenThumbnails: (request, { signal }) => {
        if (!this.screens.some(({ id }) => id === request.screenId)) {
          throw new ConnectError('No such screen', Code.NotFound);
        }
        this.requests.push(request);
        return this.stream(signal, FRAME_PERIOD, (seconds) => ({
          pixels: this.#thumbnail(request, seconds),
        }));
      },
    });
  }

  #thumbnail(request: StreamScreenThumbnailsRequest, seconds: number): Uint8Array {
    const { screenId, x, y, width, height, thumbnailWidth: columns, thumbnailHeight: rows } = request;
    const pixels = new Uint8Array(4 * columns * rows).fill(255);
    for (let cell = 0; cell < columns * rows; cell++) {
      const left = x + (((cell % columns) + 0.5) * width) / columns;
      const top = y + ((Math.floor(cell / columns) + 0.5) * height) / rows;
      pixels.set(this.colourAt(screenId, left, top, seconds), 4 * cell);
    }
    return pixels;
  }
}
