// All visits to the light sync page share the objects of this file.

import { ScreenCaptureClient } from '#services/capture/captureClient';
import { RhythmServiceClient } from '#services/rhythm/rhythmClient';
import { RhythmController } from './rhythmController';
import { ScreenSyncController } from './screenSyncController';
import { SpectrumVisualizer } from './spectrumVisualizer';

export const visualizer = new SpectrumVisualizer();
export const rhythmController = new RhythmController(RhythmServiceClient.getInstance(), visualizer);
export const captureClient = ScreenCaptureClient.getInstance();
export const screenController = new ScreenSyncController(captureClient);
