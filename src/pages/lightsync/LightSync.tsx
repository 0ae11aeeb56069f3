import { useState } from 'react';
import { useSubscription } from '#pages/shared/useSubscription';
import { useFrameRateRerender } from '#store/redraw';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import { Win11GuideDismissedSetting } from './engine/storedSettings';
import { LightSyncProvider, useLightSync } from './LightSyncProvider';
import styles from './lightSync.module.css';
import { LightSyncSettingsPanel } from './panel/LightSyncSettingsPanel';
import { LightSyncPreviewSection } from './preview/LightSyncPreviewSection';
import { usePageScale } from './usePageScale';
import { Win11GuideDialog } from './Win11GuideDialog';

/** Redraws only when the session changes: redrawing on every frame, like other pages, would delay the colours. */
const LightSyncPageBody = memoWidget(() => {
  const { changes, win11DynamicLightingEnabled } = useLightSync();
  useSubscription(changes);
  const scale = usePageScale();
  const [isGuideClosed, setGuideClosed] = useState(false);
  if (isGuideClosed && !win11DynamicLightingEnabled) setGuideClosed(false);
  const doNotRemind = Win11GuideDismissedSetting.get() ?? false;
  const isGuideOpen = win11DynamicLightingEnabled && !isGuideClosed && !doNotRemind;

  return (
    <div className={styles.page}>
      <div className={styles.columns} style={{ zoom: scale }} inert={isGuideOpen}>
        <LightSyncPreviewSection />
        <LightSyncSettingsPanel />
      </div>
      <Win11GuideDialog
        open={isGuideOpen}
        zoom={scale}
        doNotRemind={doNotRemind}
        onClose={() => setGuideClosed(true)}
        onDoNotRemindChange={(isTicked) => {
          Win11GuideDismissedSetting.save(isTicked);
          setGuideClosed(isTicked);
        }}
      />
    </div>
  );
});

export function LightSync() {
  useFrameRateRerender();
  return (
    <LightSyncProvider>
      <LightSyncPageBody />
    </LightSyncProvider>
  );
}
