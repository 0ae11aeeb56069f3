import { lazyView } from '#ui/kit/runtime/lazyView';

// Loaded on demand: the page opens without these panels.

export const MagneticPanel = lazyView(async () => (await import('./magnetic/MagneticPanel')).MagneticPanel);

export const AdvancedPanel = lazyView(async () => (await import('./advanced/AdvancedPanel')).AdvancedPanel);

export const TravelCalibrationPage = lazyView(
  async () => (await import('./calibration/TravelCalibrationPage')).TravelCalibrationPage,
);
