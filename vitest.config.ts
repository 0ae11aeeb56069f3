import { defineConfig } from 'vitest/config';
import { BaseSequencer, type TestSpecification } from 'vitest/node';

/** On a fresh clone the runner takes the largest files for the slowest. These are small, and run longest. */
const slowFiles = /\/tests\/browser\/(together|languages|app\/firmware)|campaign\.test|\/profiles\.test/i;

class SlowestFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    const sorted = await super.sort(files);
    const isSlow = ({ moduleId }: TestSpecification) => slowFiles.test(moduleId);
    return [...sorted.filter(isSlow), ...sorted.filter((file) => !isSlow(file))];
  }
}

export default defineConfig({
  test: {
    sequence: { sequencer: SlowestFirst },
    projects: [
      {
        test: {
          name: 'unit',
          include: ['src/**/*.test.ts', 'simulator/**/*.test.ts', 'scripts/**/*.test.ts'],
          setupFiles: ['tests/support/memoryStorage.ts'],
          // Some drive whole devices, which takes a busy machine a while.
          testTimeout: 30_000,
          // Many wait for a device's pauses, and leave the processor to others.
          pool: 'threads',
          maxWorkers: '125%',
        },
      },
      {
        test: {
          name: 'browser',
          include: ['tests/browser/**/*.test.ts'],
          globalSetup: ['tests/support/builtSite.ts'],
          testTimeout: 120_000,
          hookTimeout: 60_000,
          expect: { poll: { timeout: 20_000 } },
          // Each file has a Chromium of several processes beside it.
          maxWorkers: '75%',
          // Nothing in these modules remembers the last file, and to load the simulator takes each one two seconds.
          isolate: false,
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
});
