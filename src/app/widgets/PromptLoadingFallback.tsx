/*
 * Placeholder for prompts that are still loading; it omits its spinner while appStore.isLoading is
 * set and renders nothing in debug mode.
 */
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { LoadingSpinner } from '#ui/kit/status/LoadingSpinner';
import styles from './promptLoadingFallback.module.css';

export function PromptLoadingFallback() {
  if (appStore.debug) return null;
  return (
    <div className={styles.fallback}>
      {!appStore.isLoading && <LoadingSpinner text={getString('加载中', '加载中...')} />}
    </div>
  );
}
