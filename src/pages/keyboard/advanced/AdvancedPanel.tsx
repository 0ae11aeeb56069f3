/*
 * Chooses which editors for advanced keys a keyboard gets. Magnetic keyboards get four tabs,
 * others with `isVD6602` set get three, and the rest get a single editor with no tab bar. The tab
 * list is rebuilt on each render, and only the index of the open tab is kept as state.
 */
import { useState } from 'react';
import { switchFirmware } from '#devices/firmware';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { SlidingTabs, type SubTab } from '../frames/SlidingTabs';
import { DksEditor } from './dks/DksEditor';
import { MtEditor } from './MtEditor';
import { MdsEditor, NonMagneticSnapKeyEditor, SnapKeyEditor } from './PairEditor';
import { TglEditor } from './TglEditor';

const SNAP_KEY_FIRMWARE = 0x200;

function magneticTabs(): SubTab[] {
  // Version 0 leaves the SnapKey tab enabled. Other versions have to reach the minimum: 0x1FF
  // disables the tab, 0x200 enables it.
  const version = switchFirmware(appStore.getCurrentDevice().deviceType.version);
  return [
    { text: getString('动态键程'), abbreviation: 'DKS', panel: <DksEditor /> },
    { text: getString('按住_单击'), abbreviation: 'MT', panel: <MtEditor /> },
    { text: getString('切换开关'), abbreviation: 'TGL', panel: <TglEditor /> },
    {
      text: getString('SnapKey'),
      abbreviation: 'Snap Key',
      panel: <SnapKeyEditor />,
      disabled: version !== 0 && version < SNAP_KEY_FIRMWARE,
    },
  ];
}

const otherTabs = (): SubTab[] => [
  { text: getString('SnapKey'), abbreviation: 'Snap Key', panel: <NonMagneticSnapKeyEditor /> },
  { text: getString('按住_单击'), abbreviation: 'MT', panel: <MtEditor /> },
  { text: 'MDS', abbreviation: 'MDS', panel: <MdsEditor /> },
];

interface AdvancedPanelProps {
  readonly isMagnetic: boolean;
}

/** Editors for advanced keys (高级键): keys with several functions, and pairs of keys. */
export function AdvancedPanel({ isMagnetic }: AdvancedPanelProps) {
  // Has to stay above the early return below, since React needs the same hooks in the same order
  // on each render.
  const [current, setCurrent] = useState(0);
  if (!isMagnetic && !appStore.getCurrentDevice().deviceType.other?.isVD6602) {
    return <NonMagneticSnapKeyEditor />;
  }
  const tabs = isMagnetic ? magneticTabs() : otherTabs();
  return <SlidingTabs tabs={tabs} current={current} onSelect={setCurrent} />;
}
