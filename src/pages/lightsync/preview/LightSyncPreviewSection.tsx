/*
 * Shows the preview for the current mode with the device table below it. Rhythm mode gets the
 * canvas on which regions are laid out, and other modes get the grid of screen colours.
 */
import { getString } from '#i18n/text';
import { useLightSync } from '../LightSyncProvider';
import { RhythmLayoutCanvas } from '../layout/RhythmLayoutCanvas';
import { usePageScale } from '../usePageScale';
import { LightSyncDeviceTable } from './LightSyncDeviceTable';
import styles from './preview.module.css';
import { ScreenPreviewGrid } from './ScreenPreviewGrid';

/** Undoes the page's zoom, so that pointer positions and regions are in the same pixels. */
function LightSyncPreviewArea() {
  // With a viewport scale of 1.25 the page scale is 0.95 × 1.25 = 1.1875, and the area gets a zoom
  // of about 0.842. The two multiply to 1.
  const scale = usePageScale();
  const { selectedMode } = useLightSync();
  return (
    <div className={styles.area} style={{ zoom: 1 / scale }}>
      {selectedMode === 'rhythm' ? <RhythmLayoutCanvas /> : <ScreenPreviewGrid />}
    </div>
  );
}

export function LightSyncPreviewSection() {
  const { selectedMode } = useLightSync();
  const modeName = getString(`lightSync_mode_${selectedMode}`);
  return (
    <section className={styles.section}>
      <h2>
        {getString('lightSync_preview_title')}
        <span>{getString('lightSync_preview_modeSuffix', '({mode})').replace('{mode}', modeName)}</span>
      </h2>
      <LightSyncPreviewArea />
      <LightSyncDeviceTable />
    </section>
  );
}
