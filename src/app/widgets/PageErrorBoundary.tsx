/*
 * Replaces its children with an error message once rendering one of them throws. Nothing here sets
 * hasError back to false, so the message stays until its button reloads the page or the boundary
 * is mounted anew.
 */
import { Component, type ReactNode } from 'react';
import type { TextKey } from '#i18n/text';
import { Layer } from '#ui/kit/layers/Layer';
import styles from './pageErrorBoundary.module.css';

interface PageErrorBoundaryProps {
  /** Returns the text in the current language. */
  readonly t: (key: TextKey) => string;
  readonly children?: ReactNode;
}

interface PageErrorState {
  readonly hasError: boolean;
  readonly error?: unknown;
}

export class PageErrorBoundary extends Component<PageErrorBoundaryProps, PageErrorState> {
  override state: PageErrorState = { hasError: false };

  /**
   * React calls this while rendering, so it must stay free of side effects. Errors in event
   * handlers or asynchronous code don't reach it.
   */
  static getDerivedStateFromError(error: unknown): PageErrorState {
    return { hasError: true, error };
  }

  override render() {
    const { t, children } = this.props;
    if (!this.state.hasError) return children;
    return (
      <Layer name="alert">
        <div className={styles.error} role="alert">
          <h1>{t('页面运行出错')}</h1>
          <p>{t('为避免继续影响使用，请尝试重新加载页面或重启应用。')}</p>
          <button type="button" onClick={() => location.reload()}>
            {t('重新加载')}
          </button>
        </div>
      </Layer>
    );
  }
}
