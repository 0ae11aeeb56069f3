import type { DeviceCatalogueEntry } from '../types';
import { MouseLightCapability3, MouseLightCapability5 } from './lightCapabilities';

const maker = { vid: 0x3151, type: 'mouse', company: 'vandry' } as const;

/** Mice of internet cafés, which go back to their defaults by themselves. */
export const WangBaResetMice: readonly DeviceCatalogueEntry[] = [
  {
    ...maker,
    id: 3053,
    pid: 0x4026,
    name: 'commonMsPan1080',
    displayName: 'Wren',
    sensor: 'PAW3395',
    layer: 8,
    dpi: { count: 6, max: 3200, min: 50, delt: 50 },
    mouseLayout: 'VandryMouselayout7',
    other: { defaultDPI: [400, 800, 1200, 1600, 2400, 3200], defaultCurrentDPI: 1 },
  },
];

export const MouseDevices: readonly DeviceCatalogueEntry[] = [
  {
    ...maker,
    id: 1227,
    pid: 0x4026,
    name: 'commonMsPan1080',
    displayName: 'Finch',
    sensor: 'PAW3104',
    layer: 8,
    dpi: { count: 6, max: 8000, min: 50, delt: 50 },
    mouseLayout: 'VandryMouselayout7',
    lightLayout: MouseLightCapability5,
    other: { defaultDPI: [800, 1200, 1600, 3200, 5600, 8000], defaultCurrentDPI: 2, deBounce: 10 },
  },
  {
    ...maker,
    id: 1228,
    pid: 0x402a,
    name: 'commonMsPan10808k',
    displayName: 'Swift8K',
    sensor: 'PAW3395',
    layer: 8,
    dpi: { count: 6, max: 26000, min: 50, delt: 50 },
    mouseLayout: 'VandryMouselayout7',
    other: { defaultDPI: [800, 1200, 1600, 3200, 5600, 26000], defaultCurrentDPI: 2 },
  },
];

/** Mice whose pages offer the advanced sensor panel. */
export const AdvancedSensorMice: readonly DeviceCatalogueEntry[] = [
  {
    ...maker,
    id: 3921,
    pid: 0x503a,
    name: 'commonMsCh585',
    displayName: 'Kestrel8K',
    sensor: 'PAW3950',
    layer: 4,
    dpi: { count: 6, max: 40000, min: 50, delt: 50 },
    mouseLayout: 'VandryMouselayout8',
    other: { defaultDPI: [800, 1200, 1600, 3200, 5600, 40000], defaultCurrentDPI: 1 },
  },
  {
    ...maker,
    id: 3922,
    pid: 0x5058,
    name: 'msNRF54L_merlin',
    displayName: 'Merlin8K',
    sensor: 'PAW3399',
    layer: 4,
    dpi: { count: 6, max: 20000, min: 50, delt: 50 },
    mouseLayout: 'VandryMouselayout8',
    lightLayout: MouseLightCapability3,
    other: { defaultDPI: [800, 1200, 1600, 3200, 5600, 20000], defaultCurrentDPI: 1, supportTrue8K: true },
  },
];
