import { defineConfig } from 'vitest/config';

const inChromium = {
  // A busy machine may draw a frame too late for a pointer that doesn't wait like a person.
  retry: 1,
  globalSetup: ['tests/browser/globalSetup.ts'],
  testTimeout: 60_000,
  hookTimeout: 60_000,
  expect: { poll: { timeout: 10_000 } },
};

export default defineConfig({
  test: {
    projects: [
      {
        test: {
          name: 'unit',
          include: ['src/**/*.test.ts', 'simulator/**/*.test.ts', 'scripts/**/*.test.ts'],
          setupFiles: ['tests/memoryStorage.ts'],
        },
      },
      {
        test: {
          ...inChromium,
          name: 'browser',
          include: ['tests/browser/**/*.test.ts'],
          maxWorkers: '50%',
          sequence: { groupOrder: 1 },
        },
      },
      {
        test: {
          ...inChromium,
          name: 'live',
          include: ['tests/live/**/*.test.ts'],
          // The local services listen on fixed ports, so one file at a time owns them.
          fileParallelism: false,
          sequence: { groupOrder: 2 },
        },
      },
    ],
  },
});
