import { defineConfig } from 'vitest/config';
import { BaseSequencer, type TestSpecification } from 'vitest/node';

/** The slowest test files, which start first. Without earlier timings, Vitest would start the largest files first. */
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
          // Some tests drive whole simulated devices, which is slow on a busy machine.
          testTimeout: 30_000,
          // Use all processors: by default, Vitest leaves one idle. It counts percentages above 100 as 100.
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
          // Fewer workers than processors: each one also runs a Chromium with several processes.
          maxWorkers: '75%',
          // Keep modules loaded for the next file: loading the simulator takes 2 s, and no test needs fresh modules.
          isolate: false,
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
});
