import { expect, test } from 'vitest';
import { amountOf, exact } from '../amount.ts';
import { CycleTimeTable } from '../tables/plots.ts';
import { CoinUpgradeTable, SeedUpgradeTable } from '../tables/upgrade-offers.ts';
import { TestFarm } from '../test-farm.ts';

const listed = ({ game }: TestFarm) =>
  game.shop.offers.offerCoins.state.availableOffers.map(({ id, available }) => (available ? id : -id));

const priceOf = (id: number) => exact(CoinUpgradeTable[id]!.price);

test('the lists are complete, and prices reach as far as they should', () => {
  expect([CoinUpgradeTable.length, SeedUpgradeTable.length]).toEqual([1128, 233]);
  const samples = [...[65, 128, 1127].map((id) => CoinUpgradeTable[id]), SeedUpgradeTable[175]];
  expect(samples.map((row) => [row?.type, row?.plotNumber, row?.price.short.replace(/[\d.]+/, '')])).toEqual([
    ['upgradeSeed', null, 'ff'],
    ['multiplyUnit', 5, 'mm'],
    ['multiplyUnit', 6, 'Dh'],
    ['multiplyAll', null, 'mm'],
  ]);
});

test('four upgrades are offered, all for planted plots; a bought one makes room for the next', () => {
  const coins = priceOf(0) + priceOf(2);
  const farm = new TestFarm().start().plant(0, 'corn').give(coins);
  const { shop, ui } = farm.game;
  ui.uiShops.openShopPopup();
  expect(listed(farm)).toEqual([0, 2, -4, -9]);
  shop.offers.offerCoins.actionBuyOffer(4);
  shop.offers.offerCoins.actionBuyOffer(2);
  shop.offers.offerCoins.actionBuyOffer(2);
  expect([exact(ui.uiIndicators.state.coins), ...listed(farm)]).toEqual([priceOf(0), 0, -4, -9, -13]);
  expect(farm.game.farm.plots.plotWidgets.state.widgets[0]).toMatchObject({ time: 500 });
  expect(farm.callsTo('shop.offers.offerSums.fill')).toHaveLength(2);
  const again = farm.return(1000);
  again.game.shop.offers.offerCoins.canBuy();
  expect(listed(again)).toEqual([0, -4, -9, -13]);
});

test('what was bought in older days stays bought, and a sold farm can buy everything again', () => {
  const farm = new TestFarm();
  farm.game.shop.offers.offerSeeds.state.buy = [true, false, true];
  farm.game.shop.offers.offerSeeds.state.obtain = [2];
  const { offerSeeds } = farm.start().game.shop.offers;
  expect(farm.game.getPayload().shop.offers.offerSeeds).toEqual({ buy: [], obtain: [2, 0] });
  offerSeeds.cleanOffers();
  offerSeeds.canBuy();
  expect(offerSeeds.state.availableOffers.map(({ id }) => id)).toEqual([0, 1, 2, 3]);
});

test('for seeds: every seed counts more, and a box brings levels with their milestones', () => {
  const farm = new TestFarm().start().plant(2, 'seal');
  const { popup, shop, ui } = farm.game;
  const [better, box] = [SeedUpgradeTable[1]!, SeedUpgradeTable[13]!];
  ui.uiIndicators.addSeeds(amountOf(exact(better.price) + exact(box.price)));
  shop.offers.offerSeeds.actionBuyOffer(1);
  const bonus = 2 + better.value!;
  expect(popup.popupSeeds.state).toMatchObject({ bonus, total: amountOf(exact(box.price) * BigInt(bonus)) });
  shop.offers.offerSeeds.actionBuyOffer(13);
  expect(farm.game.farm.plots.plotUpgrades.state.upgrades[2]).toMatchObject({ cropsPlanted: 1 + box.value! });
  expect(farm.game.farm.plots.plotWidgets.state.widgets[2]).toMatchObject({ time: CycleTimeTable[2] / 4 });
  expect(ui.uiIndicators.state.seeds.long).toBe('0');
});

test('the icon is marked while an upgrade can be paid, and the settings are reached from within', () => {
  const farm = new TestFarm().start().plant(0, 'corn').tick(1);
  const { popup, shop, ui } = farm.game;
  const marked = () => farm.tick(1) && ui.uiShops.state.notification;
  expect([marked(), farm.give(priceOf(0)) && marked()]).toEqual([false, true]);
  ui.uiShops.actionIconTap();
  shop.borders.actionSelectTab(2);
  expect([shop.offers.offerSums.state.active, shop.offers.offerSeeds.state.active]).toEqual([false, true]);
  ui.uiSettings.actionOpenSettingPopup();
  farm.wait(300);
  expect([shop.borders.state.active, popup.popupSettings.state.active]).toEqual([false, true]);
});
