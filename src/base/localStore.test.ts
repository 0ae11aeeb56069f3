/*
 * Runs `LocalStore` against the global `localStorage`, covering its change events, a full storage
 * and unreadable text. The storage and the stubbed globals are reset after each test.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { fillStorage } from '#tests/support/fullStorage';
import { LocalStore } from './localStore';

afterEach(() => {
  vi.unstubAllGlobals();
  localStorage.clear();
});

it('stores JSON values and announces every change at once', () => {
  const page = new EventTarget();
  // `LocalStore` looks up `dispatchEvent` at each call, so the stub diverts its events to `page`.
  // Unbound, the method would lack its target.
  vi.stubGlobal('dispatchEvent', page.dispatchEvent.bind(page));
  const changes: unknown[] = [];
  page.addEventListener('local-storage-update', (event) => changes.push((event as CustomEvent).detail));
  const key = LocalStore.WebLoaclKey.DISABLE_COMPATIBILITY_PROMOPT;

  LocalStore.removeLocalStorage(key);
  LocalStore.setLocalStorage(key, false);
  expect(LocalStore.getLocalStorage(key)).toBe(false);
  LocalStore.removeLocalStorage(key);
  expect(LocalStore.getLocalStorage(key)).toBeNull();

  expect(changes).toEqual([
    { key, value: null },
    { key, value: false },
    { key, value: null },
  ]);
});

it('tells that the storage is full, and keeps the old value', () => {
  LocalStore.setLocalStorage('kept', 1);
  fillStorage();
  // The list is evaluated from left to right, so the read follows the failed write.
  expect([LocalStore.setLocalStorage('kept', 2), LocalStore.getLocalStorage('kept')]).toEqual([false, 1]);
});

it('reads a text that is not JSON as nothing', () => {
  localStorage.setItem('currentLanguage', '{"half');
  // `parseJson` gives undefined for the cut-off text, which becomes null.
  expect(LocalStore.getLocalStorage('currentLanguage')).toBeNull();
});
