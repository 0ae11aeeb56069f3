/*
 * Follows one warning through shrinking, dismissal, further shrinking and recovery, feeding each
 * result into the next check.
 */
import { expect, it } from 'vitest';
import { checkWindow, dismissWarning, noWarning } from './windowWarning';

it('warns at once, then only while the window is smaller than the user accepted', () => {
  const size = (width: number, height: number) => ({ width, height });
  let warning = checkWindow(noWarning, size(1280, 720));
  expect(warning.shown).toBe(false);

  // One short side is enough: 800 is high enough, but 1100 is below 1280.
  warning = checkWindow(warning, size(1100, 800));
  expect(warning).toMatchObject({ shown: true, firstWarning: true });
  warning = dismissWarning(warning, size(1100, 700));
  // Still below the minimum width, but no side is smaller than the accepted 1100 x 700.
  expect(checkWindow(warning, size(1200, 700)).shown).toBe(false);

  warning = checkWindow(warning, size(1000, 700));
  expect(warning).toMatchObject({ shown: true, firstWarning: false });
  expect(checkWindow(warning, size(1100, 690)).shown).toBe(true);
  warning = checkWindow(warning, size(1100, 700));
  expect(warning.shown).toBe(false);
  expect(checkWindow(warning, size(1100, 600))).toMatchObject({ shown: true, firstWarning: false });

  warning = checkWindow(warning, size(1280, 720));
  expect(warning).toEqual(noWarning);
  // Reaching the minimum has cleared the accepted size, so the same 1100 x 700 warns as if for the
  // first time.
  expect(checkWindow(warning, size(1100, 700))).toMatchObject({ shown: true, firstWarning: true });
});
