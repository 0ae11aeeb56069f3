import { lazy } from 'react';

// Loaded the first time they are drawn.

export const MagneticPanel = lazy(async () => ({
  default: (await import('./magnetic/MagneticPanel')).MagneticPanel,
}));

export const AdvancedPanel = lazy(async () => ({
  default: (await import('./advanced/AdvancedPanel')).AdvancedPanel,
}));

export const TravelCalibrationPage = lazy(async () => ({
  default: (await import('./calibration/TravelCalibrationPage')).TravelCalibrationPage,
}));
