/*
 * Chooses by the location hash between the keyboard test and the application. The application is
 * wrapped in an error boundary and in `DeviceOwner`, so the keyboard test appears without waiting
 * for ownership of the devices. Language upkeep and toasts sit beside that choice and thus serve
 * both.
 */
import { useLayoutEffect, useSyncExternalStore } from 'react';
import { toLanguageTag } from '#i18n/codes';
import { appStore } from '#store';
import { useFrameRateRerender } from '#store/redraw';
import { useLanguageStrings } from '#ui/kit/language';
import { chooseFonts } from '#ui/kit/theme/fonts';
import { useMouseIdleCounter } from '../hooks/useMouseIdleCounter';
import { KeyboardTesting } from '../lazyViews';
import { AppRoot } from '../root/AppRoot';
import { PageErrorBoundary } from '../widgets/PageErrorBoundary';
import { DeviceOwner } from './DeviceOwner';
import { ToastHost } from './toasts';

/**
 * Kept outside the component: React subscribes again whenever this function's identity changes.
 */
function followHash(changed: () => void) {
  window.addEventListener('hashchange', changed);
  return () => window.removeEventListener('hashchange', changed);
}

/** Updates the fonts, and the `lang` attribute for hyphenation, screen readers and the text direction (`theme.css`). */
function PageLanguage() {
  useFrameRateRerender();
  const { languageCode } = appStore;
  // A layout effect runs before the browser paints, so new texts aren't first painted with the old
  // `lang`.
  useLayoutEffect(() => {
    document.documentElement.lang = toLanguageTag(languageCode);
    chooseFonts(languageCode);
  }, [languageCode]);
  return null;
}

function ApplicationRoot() {
  useFrameRateRerender();
  const { getString } = useLanguageStrings();
  return (
    <PageErrorBoundary t={getString}>
      <DeviceOwner>
        <AppRoot />
      </DeviceOwner>
    </PageErrorBoundary>
  );
}

export function RootRouter() {
  useMouseIdleCounter();
  // `#/keyboard-testing` becomes `/keyboard-testing`; without a hash, the route is empty and leads
  // to the application.
  const route = useSyncExternalStore(followHash, () => location.hash.slice(1));
  return (
    <>
      <PageLanguage />
      {route === '/keyboard-testing' ? <KeyboardTesting /> : <ApplicationRoot />}
      <ToastHost />
    </>
  );
}
