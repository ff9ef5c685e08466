import { expect, test } from 'vitest';
import { TestFarm } from '../test-farm.ts';
import { HOUR } from '../time-display.ts';

/** Returns a farm with so many bird houses, built for a video each. */
function built(houses: number) {
  const farm = new TestFarm({ ad: true }).start().plant(0, 'eggplant');
  farm.game.ui.uiIndicators.addSeeds({ long: '100', short: '' });
  farm.game.farm.nests.actionTap();
  for (let house = 0; house < houses; house++) {
    farm.game.bird.birdHouses.actionTap();
    farm.endVideo(true);
  }
  return farm.tick(1);
}

const offers = (farm: TestFarm) => farm.callsTo('bird.birdHouses.showButton').length;

test('five houses are built, and after fifteen hours all five presents are there', () => {
  const farm = built(5);
  // A video is offered before each house, and none after the last.
  expect([offers(farm), farm.game.bird.birdHouses.state.timer]).toEqual([5, 15 * HOUR - 1000]);
  farm.game.bird.birdHouses.actionTapGet();
  expect(farm.game.ui.uiIndicators.state.diamonds).toBe(0);

  const back = farm.return(15 * HOUR, { ad: true });
  const { bird, chest, farm: field, ui, unit } = back.game;
  const kind = bird.birdHouses.state.unitIndex as number;
  field.nests.actionTap();
  expect(offers(back)).toBe(0);
  bird.birdHouses.actionTapGet();
  bird.birdHouses.actionTapGet();
  expect([ui.uiIndicators.state.diamonds, ui.uiIndicators.state.seeds.long]).toEqual([10, '110']);
  expect(chest.chestDesks.state.keys).toBe(3);
  expect(field.plots.plotWidgets.state.widgets[0]).toMatchObject({ coins: { long: String(9 * 4 * 3600) } });
  expect(unit.unitLists.state.progress[8]![kind]).toBe(kind ? 1 : 2);
  expect(back.tick(3).game.bird.birdHouses.state).toMatchObject({ rewards: [], timer: 0, unitIndex: 1 });
  expect(offers(back)).toBe(1);
});

test('fewer houses bring fewer presents, which are taken before new houses are built', () => {
  const back = built(1).return(3 * HOUR, { ad: true });
  const { bird, chest, farm: field, ui } = back.game;
  field.nests.actionTap();
  expect(offers(back)).toBe(0);
  bird.birdHouses.actionTapGet();
  expect([
    ui.uiIndicators.state.diamonds,
    ui.uiIndicators.state.seeds.long,
    chest.chestDesks.state.keys,
  ]).toEqual([10, '100', 0]);
});
