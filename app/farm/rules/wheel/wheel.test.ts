import { expect, test } from 'vitest';
import { SPIN_PRICE } from '../tables/wheel.ts';
import { TestFarm } from '../test-farm.ts';
import { HOUR } from '../time-display.ts';

let luck = 0;

function atTheWheel() {
  const farm = new TestFarm({ ad: true, random: () => luck }).start().plant(0, 'eggplant').give(10n);
  farm.game.ui.uiWheels.actionTap();
  return farm;
}

/** Random numbers that draw each prize. From 0.5 on, a video also brings a key. */
const LUCK = { time: 0, key: 0.2, diamond: 0.4, coin: 0.6, moretime: 0.8 };

function spin(farm: TestFarm, prize: keyof typeof LUCK) {
  const { wheelRolls } = farm.game.wheel;
  wheelRolls.actionTapAds();
  luck = LUCK[prize];
  farm.endVideo(true);
  expect(wheelRolls.state.currentPrize).toBe(prize);
  wheelRolls.actionSpinIsOver();
  farm.wait(1000);
}

test('each prize, and spins for gems when the attempts are used up', () => {
  const farm = atTheWheel();
  const { chest, farm: field, ui, wheel } = farm.game;
  // The third prize brings the other five gems of a spin.
  ui.uiIndicators.state.diamonds = SPIN_PRICE - 5;
  spin(farm, 'time');
  expect(wheel.wheelRolls.state).toMatchObject({ attempts: 2, timer: 8 * HOUR - 1000, jackpot: 102 });
  spin(farm, 'key');
  spin(farm, 'diamond');
  expect([wheel.wheelRolls.state.attempts, chest.chestDesks.state.keys]).toEqual([0, 1]);
  expect(farm.callsTo('wheel.wheelRolls.showButtonD')).toEqual(['wheel.wheelRolls.showButtonD(true)']);

  luck = LUCK.coin;
  wheel.wheelRolls.actionTapDiamond();
  wheel.wheelRolls.actionTapDiamond();
  wheel.wheelRolls.actionSpinIsOver();
  farm.wait(1000);
  expect([ui.uiIndicators.state.diamonds, ui.uiIndicators.state.coins.long]).toEqual([0, '20']);
  wheel.wheelRolls.actionTapDiamond();
  expect([wheel.wheelRolls.state.currentPrize, farm.game.block.state.active]).toEqual([null, false]);
  expect(field.plots.plotWidgets.state.widgets[0]).toMatchObject({ coins: { long: String(3 * 900) } });
});

test('a video that was closed costs nothing; one that ends late pays at once', () => {
  const farm = atTheWheel();
  const { ui, wheel } = farm.game;
  wheel.wheelRolls.actionTapAds();
  farm.endVideo(false);
  expect(wheel.wheelRolls.state).toMatchObject({ attempts: 3, timer: 0, jackpot: 100 });
  wheel.wheelRolls.actionTapAds();
  farm.wait(1000);
  ui.uiCloses.actionClose();
  luck = LUCK.diamond;
  farm.endVideo(true);
  expect([ui.uiIndicators.state.diamonds, farm.game.block.state.active]).toEqual([5, true]);
  expect([farm.wait(300).game.block.state.active, wheel.wheelRolls.state.active]).toEqual([false, false]);
});

test('a prize is paid even if the page is left while the wheel turns, and seen on the open farm', () => {
  const farm = atTheWheel();
  const { tutorial, ui, wheel } = farm.game;
  tutorial.tutorialSteps.state.complete = true;
  Object.assign(wheel.wheelRolls.state, { attempts: 0, timer: HOUR });
  ui.uiIndicators.state.diamonds = SPIN_PRICE;
  luck = LUCK.key;
  wheel.wheelRolls.actionTapDiamond();
  const back = farm.tick(2).return(HOUR).tick(2);
  const seen = () => back.callsTo('picker.keyPickers.launch').length;
  expect([back.game.popup.popupOfflines.state.active, seen()]).toEqual([true, 0]);
  back.game.ui.uiCloses.actionClose();
  expect([back.tick(2).return(0).game.chest.chestDesks.state.keys, seen()]).toEqual([1, 1]);
});

test.each([
  { attempts: 1, left: 3, away: 17, after: [3, 0] },
  { attempts: 0, left: 5, away: 9, after: [1, 4] },
  { attempts: 0, left: 5, away: 6, after: [1, 8] },
  { attempts: 3, left: 0, away: 99, after: [3, 0] },
])(
  '$attempts attempts and $left hours to the next: after $away hours %j',
  ({ attempts, left, away, after }) => {
    const farm = atTheWheel().tick(1);
    Object.assign(farm.game.wheel.wheelRolls.state, { attempts, timer: left * HOUR });
    const back = farm.return(away * HOUR).tick(1).game.wheel.wheelRolls.state;
    expect([back.attempts, Math.ceil(back.timer / HOUR)]).toEqual(after);
  },
);
