// Two kinds of tests: rules play in Node within milliseconds, pages in a real browser on the built app.
import { defineConfig } from 'vitest/config';
import { BaseSequencer, type TestSpecification } from 'vitest/node';

/** The brain-teaser's puzzles take longest: whoever begins with them isn't kept waiting by them in the end. */
class PuzzlesFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    const isPuzzles = ({ moduleId }: TestSpecification) => Number(moduleId.includes('fbi-puzzles'));
    return (await super.sort(files)).sort((one, other) => isPuzzles(other) - isPuzzles(one));
  }
}

export default defineConfig({
  test: {
    sequence: { sequencer: PuzzlesFirst },
    projects: [
      {
        test: {
          name: 'rules',
          include: ['{app,art,sound,content,phone}/**/*.test.ts'],
          // Simulated players farm for days, sometimes on a busy machine.
          testTimeout: 30_000,
        },
      },
      {
        test: {
          name: 'pages',
          include: ['test/**/*.test.ts'],
          globalSetup: 'test/site.ts',
          testTimeout: 60_000,
          hookTimeout: 60_000,
          maxWorkers: 6,
          // A browser on a busy machine may keep a finger waiting; what fails twice is broken.
          retry: 1,
          // After the rules, which take seconds.
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
});
