import { create } from '@bufbuild/protobuf';
import { beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { sleep } from '#base/waiting';
import { ScreenCaptureClient } from '#services/capture/captureClient';
import { StreamDataResponseSchema } from '#services/generated/rhythm_analysis_pb';
import { loopbackTransport } from '#services/loopback';
import { RhythmServiceClient } from '#services/rhythm/rhythmClient';
import { testSimulator } from '#tests/support/application';
import { RhythmController } from './rhythmController';
import { ScreenSyncController } from './screenSyncController';
import { analysisOf, defaultSliders, slidersOf } from './sliders';
import { SERVICE_PAUSE, START_LIMIT } from './sourceController';

vi.setConfig({ testTimeout: 20_000 });
const until = <Value>(read: () => Value) => expect.poll(read, { timeout: 10_000 });
const alert = vi.fn();

beforeEach(() => {
  vi.stubGlobal('alert', alert.mockClear());
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

async function sources(startProgram = async () => true) {
  const { services, controls, ports } = await testSimulator({ devices: [] });
  const painter = {
    drawSpectrum: vi.fn(),
    drawCircle: vi.fn(),
    drawTripleCircle: vi.fn(),
    drawMatrix: vi.fn(),
    drawTriangle: vi.fn(),
  };
  const rhythmClient = new RhythmServiceClient(loopbackTransport(ports.musicRhythm));
  const rhythm = new RhythmController(rhythmClient, painter, startProgram);
  const capture = new ScreenCaptureClient(loopbackTransport(ports.screenCapture));
  const screen = new ScreenSyncController(capture, startProgram);
  const visit = new AbortController();
  onTestFinished(() => {
    rhythm.stop();
    screen.stop();
  });
  const startBoth = () =>
    Promise.all([rhythm, screen].map((one) => one.startPluginIfNotStarted(visit.signal)));
  return { services, controls, painter, rhythmClient, rhythm, capture, screen, visit, startBoth };
}

describe('starting', () => {
  test('services that listen late are called again', async () => {
    const { controls, painter, capture, startBoth } = await sources();
    await controls.startServiceLate('rhythm', 400);
    await controls.startServiceLate('capture', 400);
    expect(await startBoth()).toEqual([true, true]);
    await until(() => painter.drawSpectrum.mock.lastCall?.[0]).toHaveLength(32);
    await until(() => capture.outputs).toHaveLength(378);
    expect(await startBoth()).toEqual([false, false]);
  });

  test('a missing program gives an alert, and a visit that ends during the start opens no stream', async () => {
    expect(await (await sources(async () => false)).startBoth()).toEqual([false, false]);
    expect(alert.mock.calls).toEqual([
      ['Failed to start rhythm plugin'],
      ['Failed to start screen capture plugin'],
    ]);

    const { rhythm, screen, visit, startBoth } = await sources();
    const started = startBoth();
    visit.abort();
    expect([await started, rhythm.playStatus, screen.playStatus]).toEqual([
      [false, false],
      'stopped',
      'stopped',
    ]);
  });

  test('the watchdog ends a stream that brings no frame, or none any more, but not for silence', async () => {
    const [silent, dead, stuck] = [await sources(), await sources(), await sources()];
    silent.controls.holdSound(0);
    vi.spyOn(stuck.rhythmClient, 'getStream').mockImplementation(async function* () {
      yield create(StreamDataResponseSchema);
      await new Promise(() => {});
    });
    await dead.controls.stopService('rhythm');
    for (const { rhythm } of [silent, dead, stuck]) rhythm.start();
    const start = performance.now();
    await until(() => dead.rhythm.playStatus).toBe('stopped');
    expect(performance.now() - start).toBeGreaterThan(START_LIMIT - 100);
    await until(() => stuck.rhythm.playStatus).toBe('stopped');
    expect(silent.rhythm.playStatus).toBe('started');
  });
});

test("an aborted stream's late end spares its successor; a stream that breaks off stays off", async () => {
  const { controls, painter, rhythm, capture, screen, startBoth } = await sources();
  await startBoth();
  await until(controls.openStreams).toEqual({ rhythm: 1, capture: 1 });
  for (const source of [rhythm, screen]) {
    source.stop();
    source.start();
  }
  rhythm.playMode = 'tri-cicle';
  capture.outputs = [];
  await until(() => [painter.drawTripleCircle.mock.calls.length > 3, capture.outputs.length]).toEqual([
    true,
    378,
  ]);
  await until(controls.openStreams).toEqual({ rhythm: 1, capture: 1 });

  controls.killStreams('rhythm');
  controls.killStreams('capture');
  await until(() => [rhythm.playStatus, controls.openStreams()]).toEqual([
    'stopped',
    { rhythm: 0, capture: 0 },
  ]);
  expect(capture.outputs).toHaveLength(378);
});

test('the later of two quick choices restarts the capture, unless it was stopped meanwhile', async () => {
  const { services, screen, startBoth } = await sources();
  const { requests } = services.capture;
  await startBoth();
  await until(() => requests).toMatchObject([{ screenId: 1, x: 0, y: 132, width: 1920, height: 817 }]);
  screen.setSelectedScreen(2);
  screen.setSelectedScreenRatio('4:3');
  screen.setSelectedScreenRatio('16:9');
  await until(() => requests.slice(1)).toMatchObject([
    { screenId: 2, x: 0, y: 152, width: 1280, height: 720 },
  ]);

  // The chosen screen is unplugged.
  services.capture.screens = services.capture.screens.slice(0, 1);
  await screen.getScreens();
  await until(() => requests.slice(2)).toMatchObject([{ screenId: 1 }]);

  screen.setSelectedScreenRatio('1:1');
  screen.stop();
  await sleep(SERVICE_PAUSE + 1);
  expect(screen.playStatus).toBe('stopped');
});

test('a configuration changes the fields that it names, zeros too', async () => {
  const { rhythm, controls } = await sources();
  expect(await rhythm.getConfiguration()).toBeUndefined();
  await rhythm.setConfiguration({ numBands: 40, maxDb: 7 });
  expect(await rhythm.setConfiguration(analysisOf(defaultSliders))).toBe(true);
  const held = (await rhythm.getConfiguration())!;
  expect([held.numBands, held.maxDb, held.fftSize]).toEqual([40, 0, undefined]);
  expect(defaultSliders).toMatchObject(slidersOf(held));

  await controls.stopService('rhythm');
  expect([await rhythm.setConfiguration({}), await rhythm.getAudioDevices()]).toEqual([false, []]);
});
