import { expect, test } from 'vitest';
import { SoundTable } from '../tables/sounds.ts';
import { TestFarm } from '../test-farm.ts';

test('between two videos that nobody asked for lie three minutes', () => {
  const farm = new TestFarm().start();
  const asked = (milliseconds: number) => {
    farm.wait(milliseconds).game.ads.launchInterstitial();
    return farm.callsTo('interstitial').length;
  };
  expect([asked(179999), asked(1), asked(179999), asked(1)]).toEqual([0, 1, 1, 2]);
});

test('taps rest until the latest block ends, whenever earlier ones were to end', () => {
  const farm = new TestFarm().start();
  const { block } = farm.game;
  const isBlocked = (milliseconds: number) => farm.wait(milliseconds).game.block.state.active;
  block.showOverlapDelay(3000);
  farm.wait(100);
  block.showOverlapDelay();
  expect([isBlocked(299), isBlocked(1)]).toEqual([true, false]);
  farm.wait(2500);
  block.showOverlapDelay(1000);
  expect([isBlocked(999), isBlocked(1)]).toEqual([true, false]);
});

test('the farm names 162 sounds and plays 100', () => {
  expect(Object.keys(SoundTable)).toHaveLength(162);
  expect(new Set(Object.values(SoundTable).flat()).size).toBe(100);
  expect(SoundTable.unitsPigProfit).toEqual(['pig1', 'pig2', 'pig3']);
  expect(SoundTable.unitsButterflyProfit).toEqual(SoundTable.unitsHarvestUnit);
});

test('the settings switch sound and vibration at once, and the choice is kept', () => {
  const farm = new TestFarm().start();
  const { audio, popup, vibro } = farm.game;
  popup.popupSettings.openSettingsPopup();
  for (const key of ['sound', 'vibro', 'policy'] as const) popup.popupSettings.actionButtonTap(key);
  farm.calls = [];
  audio.playSound('chestTap');
  audio.playMusic('gameStart');
  vibro.vibrate('heavy');
  expect(farm.calls).toEqual(['sound.playSound("gameStart")']);
  expect(farm.return(0).game.audio.state).toEqual({ musicEnable: true, soundEnable: false });
});

test('another language closes the settings and builds the screen anew; timers go on as before', () => {
  const farm = new TestFarm().start().plant(0, 'eggplant');
  const { popup, ui } = farm.game;
  popup.popupSettings.openSettingsPopup();
  popup.popupSettings.actionButtonTap('en');
  expect(popup.popupSettings.state.active).toBe(true);
  popup.popupSettings.actionButtonTap('ru');
  expect([popup.popupSettings.state.active, ...farm.callsTo('language')]).toEqual([false, 'language("ru")']);
  for (let language = 0; language < 5; language++) farm.start();
  farm.calls = [];
  farm.tick(10);
  // The profit is still recounted only once a second.
  expect(farm.callsTo('ui.uiIndicators.updateData')).toHaveLength(10);
  expect(ui.uiCloses.state.active).toBe(false);
});
