// Plays every puzzle of the brain-teaser: first wrongly, then rightly; some are also solved by the farmer for coins.
// Two test files run them side by side.
import { expect, test } from 'vitest';
import { levelOrder } from '../app/fbi/rules/level-order.ts';
import { en } from '../app/fbi/texts/en.ts';
import { player, visit } from './play.ts';
import type { Spot } from './player.ts';

/** The puzzle of each level, in the order that players get. */
const LEVELS = levelOrder(2);

interface Ways {
  /** Missing where nothing that the player does is wrong. */
  wrong?: () => Promise<void>;
  right: () => Promise<void>;
  /** The beginning of the right way, if the farmer goes on differently after it. */
  half?: () => Promise<void>;
}

const tapAll = async (...names: string[]) => {
  for (const name of names) await player.tap(name);
};
const times = (count: number, name: string) => Array<string>(count).fill(name);

/** Shakes the phone, after the first second: the game ignores shakes before that. */
async function shakeInTime(): Promise<void> {
  await player.later(3000);
  await player.page.waitForTimeout(1100);
  await player.shake();
}

async function tiltInTime(...pull: [x: number, y: number, z?: number]): Promise<void> {
  await player.later(3000);
  await player.tilt(...pull);
  await player.later(1000);
}

/** Sets the device's clock forward: the game stands still meanwhile, as on a phone that sleeps. */
const passTime = (seconds: number) =>
  player.page.evaluate(`{ const { now } = Date; Date.now = () => now() + ${seconds * 1000}; }`);

/** Shakes the phone while a finger rests on the thing. */
async function shakeHolding(name: string): Promise<void> {
  await player.later(3000);
  await player.page.waitForTimeout(1100);
  await player.touch('touchStart', await player.find(name));
  await player.shake();
  await player.later(700);
  await player.touch('touchEnd');
}

const NAILS: Record<string, number> = { 10: 1, 11: 2, 2: 3, 20: 4, 43: 5, 45: 6 };
async function nailsInOrder(): Promise<string[]> {
  const texts = await player.texts();
  const order = texts
    .join(' ')
    .match(/(\d+, ){5}\d+/)![0]
    .split(', ');
  return order.map((number) => `lvl7Nail${NAILS[number]}`);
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
  4: { wrong: () => player.tap('lvl4Boy'), right: shakeInTime },
  5: { wrong: () => player.tap('lvlBtn'), right: () => tapAll(...times(12, 'lvl5Down'), 'lvlBtn') },
  6: {
    wrong: () => player.drag('lvl6RamL', { dx: -80, dy: 0 }),
    right: () => player.dragTogether(['lvl6RamL', { dx: -80, dy: 0 }], ['lvl6RamR', { dx: 80, dy: 0 }]),
  },
  7: {
    wrong: async () => player.tap((await nailsInOrder())[3]!),
    right: async () => tapAll(...(await nailsInOrder())),
  },
  8: { wrong: () => player.tap('lvlBtnSmall4'), right: () => player.tap('lvlBtnSmall3') },
  9: {
    wrong: () => player.drag('lvl9Sheep', { dx: 20, dy: 0 }),
    async right() {
      await player.drag('lvl9Sheep', { dx: 90, dy: 0 });
      await tapAll('lvlBtnRound1', 'lvlBtnRound2', 'lvlBtnRound3');
    },
  },
  10: {
    wrong: () => player.tap('lvlBtn'),
    async right() {
      await shakeInTime();
      await tapAll(...times(6, 'lvl10Up'), 'lvlBtn');
    },
  },
  11: { wrong: () => player.tap('lvlBtnSmall1'), right: () => player.tap('lvlBtnSmall2') },
  12: {
    wrong: () => player.tap('lvl12Pear1'),
    right: async () => player.drag('lvlQDeskTxt2', await onBoard(250, 340)),
  },
  13: { wrong: () => player.tap('lvlBtn'), right: () => tapAll(...times(10, 'lvl13Up'), 'lvlBtn') },
  14: { wrong: () => player.tap('lvlBtn'), right: () => tapAll(...times(9, 'lvl14Down'), 'lvlBtn') },
  15: { wrong: () => player.tap('lvl15Beetle'), right: () => tiltInTime(0, 0, -9.8) },
  16: { wrong: shakeInTime, right: () => shakeHolding('lvl16Apple2') },
  17: { right: callForHelp },
  18: { right: async () => player.drag('lvlQDeskTxt2', await onBoard(255, 300)) },
  19: {
    wrong: () => player.tap('lvl19Bulbs'),
    async right() {
      await shakeHolding('lvl19Top');
      await player.tap('lvl19Bulbs');
    },
  },
  20: {
    wrong: () => player.tap('lvl20Numb26'),
    async right() {
      await player.hammer('lvl20Numb17921');
      // The player has 9999 coins, which is the largest number.
      await tapAll('gameUiMoneyTxt', ...['3471', '148', '26', '5'].map((n) => `lvl20Numb${n}`));
    },
  },
  21: {
    wrong: () => player.tap('lvl21Ambar'),
    async right() {
      await player.drag('lvl21Supp', { dx: 120, dy: 30 });
      await tiltInTime(-8, 0);
    },
  },
  22: {
    wrong: () => player.tap('lvl22Mat'),
    async right() {
      await player.drag('lvl22Flow', { dx: 0, dy: -90 });
      await player.drag('lvl22Key', 'lvl22Door');
    },
  },
  23: {
    wrong: () => player.tap('lvl23Match1'),
    // Beside the match: a finger needn't hit it exactly.
    right: () => player.drag({ on: 'lvl23Match4', x: 120, y: -8 }, { dx: 40, dy: 0 }),
  },
  24: {
    wrong: () => player.tap('lvl24Matches'),
    right: () => player.drag({ on: 'lvl24Match', x: 16, y: 24 }, { dx: 255, dy: -17 }),
  },
  25: {
    async right() {
      await tiltInTime(-8, 0);
      await player.drag('lvl25Rock', { dx: 60, dy: 90 });
    },
  },
  26: { wrong: () => player.tap('lvl26Table'), right: () => player.tap('lvlQDeskTxt2') },
  27: { wrong: () => player.tap('lvl27Glass'), right: () => tiltInTime(0, 0, -9.8) },
  28: {
    async right() {
      await player.tap('lvl28JackDown');
      await player.later(1500);
      await player.drag('gameUiBackTwin', await onBoard(300, 420));
    },
  },
  29: {
    async wrong() {
      await player.later(2000);
      await player.tap('lvl29Dog');
    },
    half: feedDog,
    async right() {
      await feedDog();
      await player.tap('lvl29BoneMask');
    },
  },
  30: {
    wrong: () => player.drag('lvl30FloatDragleft', { dx: 0, dy: -60 }),
    async right() {
      await bothBite();
      await player.dragTogether(
        ['lvl30FloatDragleft', { dx: 0, dy: -60 }],
        ['lvl30FloatDragright', { dx: 0, dy: -60 }],
      );
    },
  },
  31: { right: () => tapAll(...times(50, 'lvl31Pig')) },
  32: {
    wrong: () => player.tap('lvl32Cake'),
    async right() {
      await player.drag('lvl32Match', 'lvl32Cake');
      await player.later(600);
      await player.tilt(-8, 0);
      await player.later(600);
      await player.tilt(8, 0);
    },
  },
  33: { right: catchBeaver },
  34: {
    async wrong() {
      await player.later(6000);
      await player.tap('lvl34Cow');
    },
    async right() {
      await player.tap('lvl34Cat');
      await player.later(3500);
      await player.tap('lvl34Pig');
    },
  },
  35: { wrong: () => player.tap('lvlBtn'), right: () => tapAll(...times(8, 'lvl35Down'), 'lvlBtn') },
  36: {
    wrong: () => player.tap('lvl36Box'),
    async right() {
      await player.drag('lvl36Screw', await onBoard(260, 440));
      await player.later(1200);
      for (let turn = 0; turn < 10; turn++) await player.drag('lvl36Drag', { dx: 120, dy: 0 });
    },
  },
  37: { wrong: () => player.tap('lvl37Grass'), right: sowUnderGuard },
  38: {
    async wrong() {
      await player.later(4000);
      await player.tap('lvlDesk');
    },
    async right() {
      // The phone trembles on a table, falls asleep, and is picked up in the morning.
      await player.tilt(0, 0.03);
      await player.later(6000);
      await passTime(20);
      await player.tilt(0, -0.03);
      await player.later(6000);
      await passTime(10);
      await player.tilt(0, 9);
    },
  },
  39: {
    // The tractor drives away.
    wrong: () => player.later(21_000),
    async right() {
      const tractor = await read('lvl39Track', 'x');
      await player.drag('lvl39ForkMask', await onBoard(tractor + 44, 400), await onBoard(tractor + 148, 410));
    },
  },
  40: { wrong: () => player.tap('lvlBtn'), right: () => tapAll(...times(10, 'lvl40Down'), 'lvlBtn') },
};

/** Keeps the daily present and the request for a rating away from the map. */
const QUIET = { ed: '{"lastTime":9999999999}', settings: '{"alreadyRate":1}' };
/** Puzzles that are played on one page. */
const TOGETHER = 4;
/** Time limit for them, in milliseconds. */
const TIMEOUT = 240_000;

export function playPuzzles({ from, to = Infinity }: { from: number; to?: number }): void {
  const ids = LEVELS.filter((id) => id >= from && id <= to).sort((a, b) => a - b);
  const groups = Array.from({ length: Math.ceil(ids.length / TOGETHER) }, (_, i) =>
    ids.slice(i * TOGETHER, (i + 1) * TOGETHER),
  );

  test.each(groups.map((group) => [group]))(
    'puzzles %j: wrong, right, and the first one solved by the farmer',
    async (group) => {
      await comeToTheMap();
      for (const puzzle of group) {
        const ways = PUZZLES[puzzle];
        if (!ways) throw new Error(`Add a wrong and a right way to play puzzle ${puzzle} to PUZZLES`);
        const { wrong, right, half } = ways;
        await open(puzzle);
        if (wrong) {
          const worth = await score();
          await wrong();
          await player.later(2000);
          expect(await score(), `puzzle ${puzzle}, wrong`).toBeLessThan(worth - 49);
        }
        await right();
        await isSolved(puzzle);
        // The farmer can solve every puzzle: it is enough that he shows it once in each group.
        if (puzzle !== group[0] && !half) continue;

        await open(puzzle);
        await half?.();
        await buySkip();
        await isSolved(puzzle);
      }
    },
    TIMEOUT,
  );
}

async function comeToTheMap(): Promise<void> {
  // These values keep the piggy bank and the gift of hearts away.
  const game = { level: 41, coins: 9999, bonusCount: 1, bonusTime: 9_999_999_999 };
  const before = "history.replaceState(null, '', '?platform=android')";
  const store = { game: JSON.stringify(game), ...QUIET };
  await visit('fbi', { language: 'en-US', store, before }, 'Menu');
}

async function buySkip(): Promise<void> {
  await player.tap('tsnTip3');
  await player.later(4000);
  await dismissFarmer();
  await player.later(3000);
}

/** Sends the farmer away with a tap, once he has finished speaking. */
export async function dismissFarmer(): Promise<void> {
  await player.tap('tsFade');
  await player.misses('tsFade');
}

async function open(puzzle: number): Promise<void> {
  await player.page.evaluate(`gc.page.go('Menu')`);
  await player.sees('Menu');
  await player.page.waitForFunction('!gc.page.ignoresTaps');
  await player.page.evaluate(`gc.startLevel(${LEVELS.indexOf(puzzle)})`);
  await player.sees('Game');
  await player.later(2600);
  // Any reading will do: without one the game would take the phone for one without a motion sensor.
  await player.tilt(1, 6);
}

const score = () => player.page.evaluate('gc.score.score') as Promise<number>;

/** Waits until the board shows the puzzle's solution, after the animation and the applause. */
export async function isSolved(puzzle: number): Promise<void> {
  const solution = en[`lvl${puzzle}S` as keyof typeof en] as string;
  const inOneLine = (text: string) => text.replace(/\s+/g, ' ');
  const told = async () => (await player.texts()).map(inOneLine).join('|');
  for (let waits = 0; waits < 12 && !(await told()).includes(inOneLine(solution)); waits++)
    await player.later(1000);
  expect(await told(), `puzzle ${puzzle}`).toContain(inOneLine(solution));
}

/** Taps SOS: one tap each half second, for the three long signs one each second. Time stands still between taps. */
async function callForHelp(): Promise<void> {
  // Find the key before time stops: `find` needs a drawn frame.
  await player.find('lvl17Sos');
  await player.page.evaluate('game.loop.sleep()');
  for (const pause of [500, 500, 500, 500, 1000, 1000, 1000, 500, 500]) {
    await player.tap('lvl17Sos');
    await player.later(pause);
  }
  await player.page.evaluate('game.loop.wake()');
}

async function feedDog(): Promise<void> {
  await player.drag('gameUiHeart1Twin', 'lvl29Dog');
  await player.later(1500);
}

/** Waits until both floats are under water at once. */
async function bothBite(): Promise<void> {
  const heights = () => Promise.all(['L', 'R'].map((side) => read(`lvl30Float${side}`, 'y')));
  const atRest = await heights();
  while ((await heights()).some((y, i) => y <= atRest[i]!)) await player.later(100);
}

/** Closes the holes with three taps each. Taps on the beaver only chase him away, until all other holes are closed. */
async function catchBeaver(): Promise<void> {
  const holes = Array.from({ length: 9 }, (_, i) => `lvl33Hole${i + 1}`);
  while (!(await player.page.evaluate('gc.isSolved'))) {
    for (const hole of holes) if (await read(hole, 'input.enabled')) await player.tap(hole);
    await player.later(500);
  }
}

/** Loses the other hearts, and asks the scarecrow for new ones: from then on he keeps birds away from the seeds. */
async function sowUnderGuard(): Promise<void> {
  for (let heart = 0; heart < 4; heart++) {
    await player.tap('lvl37Grass');
    await player.later(2000);
  }
  await player.ready('livesScare');
  await player.tap('livesScare');
  await player.later(5000);
  const holes = [
    [156, 357],
    [326, 357],
    [240, 403],
    [156, 451],
    [326, 451],
  ] as const;
  for (const [x, y] of holes) await player.drag('lvlQDeskTxt2', await onBoard(x, y));
}

/** Turns a spot of the board into a spot of the window. */
const onBoard = (x: number, y: number): Promise<Spot> =>
  read('lvlDesk', `getWorldTransformMatrix().transformPoint(${x}, ${y})`);

/** Reads a property of a thing on the board. */
const read = <Answer = number>(name: string, what: string): Promise<Answer> =>
  player.page.evaluate(`(() => {
    const find = (list) => {
      for (const thing of list) {
        const found = thing.name === '${name}' ? thing : find(thing.list ?? []);
        if (found) return found;
      }
    };
    return find(gc.children.list).${what};
  })()`);
