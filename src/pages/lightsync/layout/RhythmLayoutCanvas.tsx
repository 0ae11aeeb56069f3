import { useLayoutEffect, useState } from 'react';
import { useWidgetRef } from '#ui/kit/runtime/widgetHooks';
import { isMeasured } from '../engine/region';
import type { RegionSampler } from '../engine/regionSampler';
import { visualizer } from '../engine/sources';
import { useLightSync } from '../LightSyncProvider';
import { DeviceMenu } from './DeviceMenu';
import { DeviceRegionBox } from './DeviceRegionBox';
import styles from './layout.module.css';

/** Regions that were already centred. Global, so that the layout is kept while the page shows the screen preview. */
const placed = new WeakSet<RegionSampler>();

/** The visualiser's picture, with a box over it for each keyboard that isn't hidden. */
export function RhythmLayoutCanvas() {
  const sync = useLightSync();
  const container = useWidgetRef();
  const [menuKey, setMenuKey] = useState<string>();

  useLayoutEffect(() => {
    const { canvas } = visualizer;
    container.current?.prepend(canvas);
    const watcher = new ResizeObserver(([entry]) => {
      if (!entry || !isMeasured(entry.contentRect)) return;
      visualizer.init();
      for (const { painter } of sync.devices) {
        // Setting the same size again moves the region back into a canvas that has shrunk.
        painter.setSize(painter.sw, painter.sh);
        if (!placed.has(painter)) painter.moveToCenter();
        placed.add(painter);
      }
    });
    watcher.observe(canvas);
    return () => {
      watcher.disconnect();
      canvas.remove();
    };
    // Run again for new keyboards: a new observer reports the size at once, which centres their regions.
  }, [sync.devices]);

  const shown = sync.devices.filter(({ visible }) => visible);
  const menuDevice = shown.find(({ key }) => key === menuKey);
  if (menuKey !== undefined && !menuDevice) setMenuKey(undefined);
  return (
    <div ref={container} className={styles.container}>
      {shown.map(({ key, name, painter }) => (
        <DeviceRegionBox
          key={key}
          painter={painter}
          name={name}
          isselected={key === sync.selectedDeviceId}
          onSelect={() => sync.setSelectedDeviceId(key)}
          onOpenMenu={() => {
            sync.setSelectedDeviceId(key);
            setMenuKey(key);
          }}
        />
      ))}
      {menuDevice && <DeviceMenu device={menuDevice} onClose={() => setMenuKey(undefined)} />}
    </div>
  );
}
