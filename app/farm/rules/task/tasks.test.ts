import { describe, expect, test } from 'vitest';
import { amountOf } from '../amount.ts';
import { LevelRewardTable } from '../tables/levels.ts';
import { TASK_KINDS, type TaskKind, TaskKindTable } from '../tables/tasks.ts';
import { TestFarm } from '../test-farm.ts';
import { HOUR } from '../time-display.ts';
import { type Aim, advance, newTask, type TaskTarget } from './aim.ts';

const task = (kind: TaskKind, slot: number, { profit = 0n, random = 0 } = {}) =>
  newTask(slot, {
    random: () => random,
    barred: TASK_KINDS.filter((other) => other !== kind),
    profitPerSec: amountOf(profit),
    kinds: ['eggplant', 'carrot'],
  });

describe('a task asks', () => {
  test.each<[TaskKind, readonly number[]]>([
    ['earnSeeds', TaskKindTable.earnSeeds],
    ['upgradeUnit', [10, 20, 30]],
  ])('%s: %j, from easy to hard', (kind, targets) => {
    expect([0, 1, 2].map((slot) => task(kind, slot).value)).toEqual(targets);
  });

  test('for the coins that the farm makes in so many hours', () => {
    const coins = (profit: bigint) => [0, 1, 2].map((slot) => task('earnCoins', slot, { profit }).value);
    expect(coins(0n)).toEqual(coins(1n));
    expect(coins(10n ** 20n)).toEqual(
      TaskKindTable.earnCoins.map((time) => amountOf(10n ** 20n * BigInt(time / 1000))),
    );
  });

  test('for up to twice as many levels of a kind that there are cards of', () => {
    expect(task('upgradeUnit', 2, { random: 0.999 })).toMatchObject({ value: 60, unit: 'carrot' });
  });
});

test('progress stops at the target', () => {
  const earn = Object.assign(task('earnCoins', 0), { value: amountOf(28800n) });
  const spend = Object.assign(task('spendDiamonds', 0), { value: 5 });
  const steps = [1, 2, 3].map(() => {
    advance(earn, amountOf(10000n));
    advance(spend, 2);
    return [earn.progressPercent, spend.progressPercent];
  });
  expect(steps).toEqual([
    [34, 40],
    [69, 80],
    [100, 100],
  ]);
  expect([earn.progress, spend.progress]).toEqual([earn.value, 5]);
});

function farmed(random = () => 0.25) {
  const farm = new TestFarm({ random }).start();
  farm.game.tutorial.tutorialSteps.state.complete = true;
  return farm;
}

function give(farm: TestFarm, slot: number, given: TaskTarget, status: Aim['status'] = 'active') {
  farm.game.task.taskAims.state.aims[slot] = { status, task: given, timeout: 0, timeoutString: '' };
}

const kinds = (farm: TestFarm) => farm.game.task.taskAims.state.aims.map((aim) => aim.task.type);

test('the second task leads on from the tutorial; half a day after it was claimed another follows', () => {
  const farm = farmed();
  const { task: tasks, ui } = farm.game;
  expect(kinds(farm)[1]).toBe('tutorial');
  farm.plant(6, 'cow');
  expect([tasks.taskAims.state.aims[1]!.status, ui.uiTasks.state.notification]).toEqual(['complete', true]);

  ui.uiTasks.actionIconTap();
  expect([tasks.taskLands.state.active, tasks.taskAims.state.active]).toEqual([true, false]);
  tasks.taskLands.actionCloseTaskLandsPopup();
  expect([tasks.taskLands.state.active, tasks.taskAims.state.active]).toEqual([false, true]);
  give(farm, 0, task('earnDiamonds', 0));
  give(farm, 2, task('getDayReward', 2));
  tasks.taskAims.actionTapClaim(1);
  tasks.taskAims.actionTapClaim(1);
  expect([ui.uiIndicators.state.diamonds, ui.uiLevels.state.points]).toEqual([10, 100]);
  expect(tasks.taskAims.state.aims).toMatchObject([
    { status: 'complete' },
    { status: 'wait', timeoutString: '12h 0m 0s' },
    { status: 'active' },
  ]);
  // The task's points have reached a level, which is celebrated when the tasks are closed.
  expect(farm.game.popup.popupLevels.state.active).toBe(false);
  ui.uiCloses.actionClose();
  farm.wait(300);
  expect([farm.game.popup.popupLevels.state.active, tasks.taskAims.state.active]).toEqual([true, false]);

  const back = farm.tick(1).return(12 * HOUR);
  expect(new Set(kinds(back)).size).toBe(3);
  expect(kinds(back)).not.toContain('tutorial');
  expect(back.game.task.taskAims.state.aims[1]!.status).toBe('active');
});

test('half a day after a task was given up another follows; the dog must be there to be petted', () => {
  let luck = 0;
  const farm = farmed(() => luck);
  const { taskAims } = farm.game.task;
  const drawn = () => {
    const seen = new Set<TaskKind | undefined>();
    for (luck = 0; luck < 1; luck += 1 / 14) {
      taskAims.actionTapRefresh(0);
      taskAims.state.aims[0]!.timeout -= 12 * HOUR - 1000;
      seen.add(kinds(farm.tick(1))[0]);
    }
    return ['petTheCat', 'petTheDog'].filter((kind) => seen.has(kind as TaskKind));
  };
  expect(drawn()).toEqual(['petTheCat']);
  farm.game.farm.decors.applyDecor('decorDog');
  expect(drawn()).toEqual(['petTheCat', 'petTheDog']);
});

test('nine claimed tasks bring a rainbow for half a day, in which plots earn three times as much', () => {
  const farm = farmed().plant(0, 'eggplant');
  const { task: tasks, ui } = farm.game;
  tasks.taskMegas.actionRainbowButtonTap();
  for (let claim = 0; claim < 10; claim++) {
    give(farm, 0, task('levelUp', 0), 'complete');
    tasks.taskAims.actionTapClaim(0);
  }
  expect(tasks.taskMegas.state).toMatchObject({ buttonEnable: true, isRainbow: false, time: 0 });
  const again = farm.tick(1).return(HOUR);
  again.game.task.taskMegas.actionRainbowButtonTap();
  again.tick(1);
  expect(again.game.ui.uiIndicators.state.profitPerSec.long).toBe('9');
  expect(again.game.task.taskMegas.state.tasksList).not.toContain(1);
  // Five gems for each task, and the rewards of the four levels that were passed.
  const rewards = LevelRewardTable.slice(1, 5).reduce((sum, { reward }) => sum + reward, 0);
  expect(ui.uiIndicators.state.diamonds).toBe(10 * 5 + rewards);
  const shining = (away: number) => again.return(away).game.task.taskMegas.state.isRainbow;
  expect([shining(11 * HOUR), shining(12 * HOUR)]).toEqual([true, false]);
});
