// Every puzzle of the brain-teaser: by its wrong way, by the right one, and by the tip that solves it.
import { expect, test } from 'vitest';
import { levelOrder } from '../app/fbi/rules/level-order.ts';
import { en } from '../app/fbi/texts/en.ts';
import { player, visit } from './play.ts';

interface Ways {
  /** None where nothing is wrong. */
  wrong?: () => Promise<void>;
  right: () => Promise<void>;
}

const PUZZLES: Record<number, Ways> = {
  1: { wrong: () => player.tap('lvlBtn2'), right: () => player.tap('lvlBtn1') },
  2: {
    wrong: () => player.tap('lvlBtn1'),
    async right() {
      await player.drag('lvl2Wheels9', { dx: 60, dy: 40 });
      await player.tap('lvlBtn2');
    },
  },
  3: {
    wrong: () => player.tap('lvl3Hole'),
    async right() {
      await player.drag('lvlQDeskTxt2', { dx: -120, dy: 180 });
      await player.drag('lvlQDeskTxt2', 'lvl3Hole');
    },
  },
  4: {
    wrong: () => player.tap('lvl4Boy'),
    async right() {
      await player.later(3000);
      // Nobody shakes within a second, as the watch sees it.
      await player.page.waitForTimeout(1100);
      await player.shake();
    },
  },
  5: {
    wrong: () => player.tap('lvlBtn'),
    async right() {
      for (let number = 99; number > 87; number--) await player.tap('lvl5Down');
      await player.tap('lvlBtn');
    },
  },
  6: {
    wrong: () => player.drag('lvl6RamL', { dx: -80, dy: 0 }),
    right: () => player.dragTogether(['lvl6RamL', { dx: -80, dy: 0 }], ['lvl6RamR', { dx: 80, dy: 0 }]),
  },
};

/** Neither a present nor the farmer's farewell waits on the map. */
const QUIET = { ed: '{"lastTime":9999999999}', settings: '{"alreadyRate":1}' };
/** So many are played on one page, and may take their time. */
const TOGETHER = 4;
const PATIENCE = 240_000;
const ids = Object.keys(PUZZLES).map(Number);
const groups = Array.from({ length: Math.ceil(ids.length / TOGETHER) }, (_, i) =>
  ids.slice(i * TOGETHER, (i + 1) * TOGETHER),
);

test.each(groups.map((group) => [group]))(
  'puzzles %j: wrong, right, and solved by the farmer',
  async (group) => {
    // Neither a piggy bank nor a fresh heart comes between.
    const game = { level: 41, coins: 9999, bonusCount: 1, bonusTime: 9_999_999_999 };
    const before = "history.replaceState(null, '', '?platform=android')";
    await visit(
      'fbi',
      { language: 'en-US', store: { game: JSON.stringify(game), ...QUIET }, before },
      'Menu',
    );
    for (const puzzle of group) {
      const { wrong, right } = PUZZLES[puzzle]!;
      await open(puzzle);
      if (wrong) {
        const worth = await score();
        await wrong();
        await player.later(2000);
        expect(await score(), `puzzle ${puzzle}, wrong`).toBeLessThan(worth - 49);
      }
      await right();
      await isSolved(puzzle);

      await open(puzzle);
      await player.tap('tsnTip3');
      await player.later(4000);
      await player.tap('tsFade');
      await player.misses('tsFade');
      await player.later(3000);
      await isSolved(puzzle);
    }
  },
  PATIENCE,
);

async function open(puzzle: number): Promise<void> {
  const level = levelOrder(2).indexOf(puzzle);
  await player.page.evaluate(`gc.page.go('Menu')`);
  await player.sees('Menu');
  await player.page.waitForFunction('!gc.page.deaf');
  await player.page.evaluate(`gc.startLevel(${level})`);
  await player.sees('Game');
  await player.later(2500);
}

const score = () => player.page.evaluate('gc.score.score') as Promise<number>;

/** The applause is over, and the board tells the solution. */
async function isSolved(puzzle: number): Promise<void> {
  await player.later(4000);
  const solution = en[`lvl${puzzle}S` as keyof typeof en] as string;
  const told = (await player.texts()).map((text) => text.replace(/\s+/g, ' '));
  expect(told, `puzzle ${puzzle}`).toContain(solution.replace(/\s+/g, ' '));
}
