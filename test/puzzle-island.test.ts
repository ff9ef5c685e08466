import { expect, test } from 'vitest';
import { TasksTable } from '../app/puzzle/rules/story/tasks-table.ts';
import { player, visit } from './play.ts';
import { comeBack, drawToWin, playOn, record, runOutOfMoves } from './puzzle-strokes.ts';

const enterLevel = async () => {
  await player.tap('startGame');
  await player.tap('levelPlay');
  await player.sees('Level');
};

async function leaveLevel(): Promise<void> {
  while (!(await player.page.evaluate('gc.isMatchingPossible'))) await player.later(500);
  await player.tap('settings');
  await player.tap('exit');
  await player.sees('Island');
}

/** Lists the things that stand on the island. */
const things = () =>
  player.page.evaluate(() => {
    type Thing = { texture?: { key: string }; list?: Thing[]; alpha: number };
    const keys = ({ texture, list = [], alpha }: Thing): string[] =>
      alpha < 1 ? [] : [...(texture ? [texture.key] : []), ...list.flatMap(keys)];
    return (window as unknown as { gc: { children: { list: Thing[] } } }).gc.children.list.flatMap(keys);
  });

const ROAD_TAKES = 240_000;

test(
  'the first star clears the glade; a lost level goes on for coins, and once more, and is begun anew',
  async () => {
    const { stars, sketch } = TasksTable[0]![0]!;
    await comeBack({ level: 35, resources: { money: 1500, stars: stars[0] } });
    expect(await things()).toContain('zarosly.png');
    await player.tap('notebook');
    await player.tap('task1');
    await player.find('sketchBeside');
    await player.later(6000);
    expect((await player.texts()).join(' ')).toContain(sketch![1]);
    await player.tap('sketchBeside');
    await player.find('startGame');
    await player.later(1000);
    expect(await things()).not.toContain('zarosly.png');
    expect(await record()).toMatchObject({
      resources: { stars: 0 },
      tasksData: { progress: { complete: '1' } },
    });

    await enterLevel();
    await runOutOfMoves();
    await player.tap('steps5');
    expect((await record()).resources.money).toBe(900);
    await runOutOfMoves();
    await player.tap('steps10');
    expect((await record()).resources.money).toBe(0);
    await runOutOfMoves();
    // There are no coins left to buy moves with.
    await player.tap('steps5');
    await player.tap('outOfMovesClose');
    await player.sees('Island');
    await player.tap('levelRepeat');
    await player.tap('levelPlay');
    await player.sees('Level');
    expect((await record()).level).toBe(35);
  },
  ROAD_TAKES,
);

test(
  'levels begun and left use up all lives, and coins bring them back',
  async () => {
    const soon = Math.floor(Date.now() / 1000) + 1500;
    await comeBack({
      level: 17,
      lives: { waitTime: soon },
      resources: { money: 900 },
      tasksData: { day: 2 },
    });
    for (let lives = 4; lives >= 0; lives--) {
      await enterLevel();
      while ((await record()).lives.now !== lives) await playOn();
      await leaveLevel();
    }
    await player.tap('startGame');
    await player.tap('levelPlay');
    await player.tap('lives5');
    await player.tap('continue');
    expect(await record()).toMatchObject({ lives: { now: 5 }, resources: { money: 0 } });
    await enterLevel();
  },
  ROAD_TAKES,
);

test('a level won without a connection is kept with its last stroke, and leads on to the next', async () => {
  // The levels from 101 on lie in another file.
  await comeBack({ level: 100, tasksData: { day: 2 } });
  await enterLevel();
  await player.page.waitForFunction('gc.page.pictures.missing(["levelWon", "starRays"]) === 0');
  await player.online(false);
  await drawToWin();
  expect(await record()).toMatchObject({ level: 101, resources: { stars: 1 } });
  await player.ready('levelWonBeside');
  await player.tap('levelWonBeside');
  await enterLevel();
  expect(await record()).toMatchObject({ level: 101, resources: { stars: 1 } });
});

test('news of a booster lies over a won level, whose cross waits below', async () => {
  const store = { dataBD_02: JSON.stringify({ level: 12, tasksData: { day: 2 } }) };
  await visit('puzzle', { width: 844, height: 390, store }, 'Preloader');
  await player.find('btnPlayGame');
  await player.page.evaluate("gc.page.go('Island', { result: 'won', level: 11, money: 63 })");
  await player.reads('63');
  await player.misses('levelWonClose');
  await player.tap('boosterTake');
  await player.tap('levelWonClose');
  await player.misses('levelWonClose');
  await player.tap('startGame');
});

test('after the last level and the last day a notice says so, and closes again', async () => {
  await comeBack({ level: 820, tasksData: { day: 7 } }, { language: 'en-US' });
  for (const button of ['startGame', 'notebook']) {
    await player.tap(button);
    await player.reads('Ooops!');
    await player.tap('noMoreTasksClose');
    await player.misses('noMoreTasksClose');
  }
});

test('without a back key the settings lead to the hub, also while the parrot covers the island', async () => {
  await comeBack({ level: 2, resources: { stars: 1 } });
  await player.reads('Теперь откройте блокнот,\nчтобы выполнить задание!');
  await player.tap('settings');
  await player.tap('exit');
  await player.sees('MainMenu');
  await player.close();

  const android = 'window.Capacitor = { isNativePlatform: () => true, isPluginAvailable: () => false }';
  await comeBack({ level: 35, tasksData: { day: 2 } }, { before: android });
  await player.tap('settings');
  await player.find('music');
  await player.misses('exit');
});
