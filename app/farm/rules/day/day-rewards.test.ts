import { expect, test } from 'vitest';
import { exact, timesTenths } from '../amount.ts';
import { aim } from '../save-validation.ts';
import { type DayReward, DayRewardTable } from '../tables/day-rewards.ts';
import { TestFarm } from '../test-farm.ts';
import { DAY } from '../time-display.ts';

/** What the first two days bring. */
const [GEMS, TIME] = DayRewardTable.map(({ value }) => value) as [number, number];
const FIRST_OF_MAY = new Date(2027, 4, 1, 12).getTime();

/** Opens the page `days` later and looks at the rewards. */
function visit(farm: TestFarm, days = 1) {
  const next = farm.tick(1).return(days * DAY);
  next.game.ui.uiEverydays.actionOpenEverydayPopup();
  next.tick(3);
  return next;
}

/** A thousand seeds make one plot earn 21 times as much. */
function firstVisit() {
  const farm = new TestFarm({ now: FIRST_OF_MAY }).start().plant(0, 'eggplant').give(9n);
  farm.game.ui.uiIndicators.addSeeds({ long: '1000', short: '' });
  return visit(farm, 0);
}

test('a month of days brings 25 rewards, in their order, and nothing after the last', () => {
  const gains: unknown[] = [];
  let farm = firstVisit();
  for (let day = 1; day <= 31; day++) {
    const { ui } = farm.game;
    const { type, unit, value } = farm.game.day.dayRibbons.state;
    gains.push(type && `${value} ${unit || type}`);
    expect([ui.uiEverydays.state.notification, farm.game.block.state.active]).toEqual([false, false]);
    const asked = aim({ status: 'active', task: { type: 'getDayReward' } });
    if (day === 30) farm.game.task.taskAims.state.aims[0] = asked;
    if (day < 31) farm = visit(farm);
  }
  expect(farm.game.task.taskAims.state.aims[0]!.status).toBe('complete');
  const { rewardsReceived, units } = farm.game.day.dayRewards.state;
  expect(gains).toEqual([
    ...DayRewardTable.map(({ id, type, value }) => `${value} ${units![id + 1] ?? type}`),
    ...Array(6).fill(''),
  ]);
  expect(rewardsReceived).toEqual(Array(31).fill(1));
  const { diamonds, seeds, coins } = farm.game.ui.uiIndicators.state;
  const valuesOf = (type: DayReward['type']) =>
    DayRewardTable.flatMap((reward) => (reward.type === type ? reward.value : []));
  const sum = (all: number, value: number) => all + value;
  expect([diamonds, exact(seeds), exact(coins)]).toEqual([
    valuesOf('diamond').reduce(sum),
    valuesOf('seed').reduce(timesTenths, 1000n),
    valuesOf('coin').reduce(timesTenths, 9n),
  ]);
  expect(farm.game.unit.unitLists.state.progress[8]!.reduce(sum)).toBe(1 + valuesOf('unit').at(-1)!);

  // June begins anew.
  expect(visit(farm).game.day.dayRewards.state.rewardsReceived.filter(Boolean)).toHaveLength(1);
});

test('leaving before the reward has come loses nothing; looking twice brings it once', () => {
  const open = ({ game }: TestFarm) => game.ui.uiEverydays.actionOpenEverydayPopup();
  const farm = new TestFarm({ now: FIRST_OF_MAY }).start();
  open(farm);
  const back = farm.wait(999).return(0);
  for (const _ of [1, 2]) open(back);
  expect(back.tick(3).game.ui.uiIndicators.state.diamonds).toBe(GEMS);
});

test('each day counts once, whatever days were left out', () => {
  const farm = firstVisit();
  const { day, ui } = farm.game;
  ui.uiCloses.actionClose();
  ui.uiEverydays.actionOpenEverydayPopup();
  farm.tick(3);
  expect([ui.uiIndicators.state.diamonds, day.dayRewards.state.active]).toEqual([GEMS, true]);
  const later = visit(farm, 9).game;
  expect(later.day.dayRibbons.state).toMatchObject({ type: 'time' });
  expect(later.farm.plots.plotWidgets.state.widgets[0]).toMatchObject({
    coins: { long: String((21 * 3 * TIME) / 1000) },
  });
});
