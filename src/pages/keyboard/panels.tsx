import { lazyView } from '#ui/kit/runtime/lazyView';

// Loaded the first time they are drawn.

export const MagneticPanel = lazyView(async () => (await import('./magnetic/MagneticPanel')).MagneticPanel);

export const AdvancedPanel = lazyView(async () => (await import('./advanced/AdvancedPanel')).AdvancedPanel);

export const TravelCalibrationPage = lazyView(
  async () => (await import('./calibration/TravelCalibrationPage')).TravelCalibrationPage,
);
