import { onTestFinished, vi } from 'vitest';

/** Makes every write to local storage fail until the test ends. */
export function fillStorage(): void {
  const refusal = vi.spyOn(localStorage, 'setItem').mockImplementation(() => {
    throw new Error('The quota has been exceeded');
  });
  const quiet = vi.spyOn(console, 'warn').mockImplementation(() => {});
  onTestFinished(() => {
    refusal.mockRestore();
    quiet.mockRestore();
  });
}
