/*
 * Sets the language twice on the real store, with the desktop shell mocked, and expects one tray
 * update: German sends its labels, "auto" sends nothing.
 */
import { expect, it, vi } from 'vitest';

/**
 * Hoisted because `vi.mock` is moved above ordinary declarations, which its factory couldn't use
 * yet.
 */
const setTrayLabels = vi.hoisted(() => vi.fn());
vi.mock('#services/platform/desktop', () => ({
  isDesktopBuild: false,
  shellBridge: { info: { companyConfig: '{}', versionRecord: '{}' }, setTrayLabels },
}));

it('renames the tray menu with the language, but not for the automatic entry', async () => {
  const { appStore } = await import('./index');
  appStore.languageCode = 'de';
  appStore.languageCode = 'auto';
  expect([appStore.languageCode, setTrayLabels.mock.calls]).toEqual([
    'auto',
    [[['anzeigen', 'verbergen', 'beenden']]],
  ]);
});
