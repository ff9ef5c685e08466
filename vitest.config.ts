// Three kinds of tests: `rules` run in Node within milliseconds, `pages` play the built app in Chromium, and `webkit`
// plays each page's first minute in the engine of iPhones.
import { defineConfig } from 'vitest/config';
import { BaseSequencer, type TestSpecification } from 'vitest/node';

/** Runs the brain-teaser's puzzles first: they take longest, and would hold everything up at the end. */
class PuzzlesFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    const isPuzzles = ({ moduleId }: TestSpecification) => Number(moduleId.includes('fbi-puzzles'));
    return (await super.sort(files)).sort((one, other) => isPuzzles(other) - isPuzzles(one));
  }
}

const pages = {
  globalSetup: 'test/site.ts',
  testTimeout: 60_000,
  hookTimeout: 60_000,
  maxWorkers: 6,
  // On a busy machine the browser may answer a tap too late. A test that fails twice is broken.
  retry: 1,
  // Pages come after the rules, which take only seconds.
  sequence: { groupOrder: 1 },
};

export default defineConfig({
  test: {
    sequence: { sequencer: PuzzlesFirst },
    projects: [
      {
        test: {
          name: 'rules',
          include: ['{app,art,sound,content,make,phone}/**/*.test.ts'],
          // Simulated players spend days on the farm, which takes a while on a busy machine.
          testTimeout: 30_000,
        },
      },
      { test: { ...pages, name: 'pages', include: ['test/**/*.test.ts'] } },
      { test: { ...pages, name: 'webkit', include: ['test/first-taps.test.ts'] } },
    ],
  },
});
