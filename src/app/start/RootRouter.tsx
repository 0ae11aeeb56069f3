import { useEffect, useSyncExternalStore } from 'react';
import { toDateLocale } from '#i18n/codes';
import { appStore } from '#store';
import { useFrameRateRerender } from '#store/redraw';
import { useLanguageStrings } from '#ui/kit/language';
import { KeyboardTesting } from '../lazyViews';
import { AppRoot } from '../root/AppRoot';
import { PageErrorBoundary } from '../widgets/PageErrorBoundary';
import { DeviceOwner } from './DeviceOwner';
import { ToastHost } from './toasts';

function followHash(changed: () => void) {
  window.addEventListener('hashchange', changed);
  return () => window.removeEventListener('hashchange', changed);
}

function ApplicationRoot() {
  useFrameRateRerender();
  const { getString } = useLanguageStrings();
  const { languageCode } = appStore;
  // Browsers choose fonts and offer translations by it.
  useEffect(() => {
    document.documentElement.lang = toDateLocale(languageCode);
  }, [languageCode]);
  return (
    <PageErrorBoundary t={getString}>
      <DeviceOwner>
        <AppRoot />
      </DeviceOwner>
    </PageErrorBoundary>
  );
}

/** The keyboard tester on its own route, the application on every other. */
export function RootRouter() {
  const route = useSyncExternalStore(followHash, () => location.hash.slice(1));
  return (
    <>
      {route === '/keyboard-testing' ? <KeyboardTesting /> : <ApplicationRoot />}
      <ToastHost />
    </>
  );
}
