// The upgrades that the shop sells for coins and for seeds, in the order in which they are offered. Prices
// are written as they are shown.
import { type Amount, amountShown, formatBigNumber } from '../amount.ts';
import type { UpgradeOfferType } from '../shop/upgrade-offers.ts';

export interface UpgradeOfferRow {
  type: UpgradeOfferType;
  /** Null for the whole farm. */
  plotNumber: number | null;
  /** A factor, percent or a number of levels. */
  value: number | null;
  price: Amount;
}

const row = (
  type: UpgradeOfferType,
  plotNumber: number | null,
  value: number | null,
  price: string,
): UpgradeOfferRow => ({ type, plotNumber, value, price: amountShown(price) });

const automation = (plot: number, price: string) => row('automation', plot, null, price);
const speedUp = (price: string) => row('speedUp', null, null, price);
const multiplyUnit = (plot: number, factor: number, price: string) =>
  row('multiplyUnit', plot, factor, price);
const multiplyAll = (factor: number, price: string) => row('multiplyAll', null, factor, price);
/** Each seed adds so many percent more to all profits. */
const upgradeSeed = (percent: number, price: string) => row('upgradeSeed', null, percent, price);
const cutPrice = (plot: number, percent: number, price: string) => row('cutPrice', plot, percent, price);
const deliverBox = (plot: number, levels: number, price: string) => row('deliverBox', plot, levels, price);

const FIRST_FOR_COINS = [
  automation(0, '200'),
  automation(1, '12.0k'),
  speedUp('50.0k'),
  automation(2, '72.0k'),
  multiplyUnit(0, 3, '250k'),
  automation(3, '500k'),
  multiplyUnit(1, 3, '500k'),
  multiplyUnit(2, 3, '750k'),
  multiplyUnit(3, 3, '2.50M'),
  speedUp('50.0M'),
  automation(4, '210M'),
  multiplyUnit(4, 3, '1.05B'),
  automation(5, '31.4B'),
  multiplyAll(2, '50.0B'),
  multiplyUnit(5, 3, '157B'),
  automation(6, '19.9T'),
  speedUp('50.0T'),
  multiplyUnit(6, 3, '99.5T'),
  multiplyUnit(0, 3, '2.50aa'),
  multiplyUnit(1, 3, '5.00aa'),
  multiplyUnit(2, 3, '7.50aa'),
  multiplyUnit(3, 3, '25.0aa'),
  multiplyAll(2, '50.0aa'),
  automation(7, '700aa'),
  multiplyUnit(0, 3, '2.50bb'),
  multiplyUnit(7, 3, '3.50bb'),
  multiplyUnit(1, 3, '5.00bb'),
  multiplyUnit(2, 3, '7.50bb'),
  multiplyUnit(4, 3, '10.5bb'),
  multiplyUnit(3, 3, '25.0bb'),
  upgradeSeed(1, '50.0bb'),
  multiplyUnit(5, 3, '1.57cc'),
  multiplyUnit(0, 3, '2.50cc'),
  multiplyUnit(1, 3, '5.00cc'),
  multiplyUnit(2, 3, '7.50cc'),
  automation(8, '8.88cc'),
  multiplyUnit(4, 3, '10.5cc'),
  multiplyUnit(3, 3, '25.0cc'),
  multiplyUnit(8, 3, '44.4cc'),
  multiplyAll(2, '50.0cc'),
  multiplyUnit(6, 3, '995cc'),
  multiplyUnit(5, 3, '1.57dd'),
  multiplyUnit(0, 7, '2.50dd'),
  multiplyUnit(1, 7, '5.00dd'),
  multiplyUnit(2, 7, '7.50dd'),
  multiplyUnit(4, 3, '10.5dd'),
  multiplyUnit(1, 3, '25.0dd'),
  upgradeSeed(2, '50.0dd'),
  multiplyUnit(6, 3, '995dd'),
  multiplyUnit(5, 3, '1.57ee'),
  multiplyUnit(0, 3, '2.50ee'),
  multiplyUnit(1, 3, '5.00ee'),
  multiplyUnit(2, 3, '7.50ee'),
  multiplyUnit(4, 7, '10.5ee'),
  multiplyUnit(3, 3, '25.0ee'),
  multiplyUnit(7, 3, '35.0ee'),
  multiplyAll(2, '50.0ee'),
  multiplyUnit(6, 3, '995ee'),
];

/**
 * From "ff" on, the same ten offers return for each next suffix, at a thousand times the price. `plotNumber`
 * is null for the whole farm; `digits` are the first ones of the price.
 */
const TEN: readonly [plotNumber: number | null, digits: string][] = [
  [5, '157'],
  [0, '250'],
  [1, '500'],
  [2, '750'],
  [4, '1050'],
  [3, '2500'],
  [7, '3500'],
  [null, '5000'],
  [8, '44400'],
  [6, '99500'],
];

const tenFor = (thousands: number, factors: readonly number[]): UpgradeOfferRow[] =>
  TEN.map(([plotNumber, digits], place) => ({
    type: plotNumber === null ? 'multiplyAll' : 'multiplyUnit',
    plotNumber,
    value: factors[place] ?? 2,
    price: formatBigNumber(digits + '0'.repeat(3 * thousands - 2)),
  }));

/** Factors of the ten offers: a row for each suffix from "ff" to "ll". All later factors are 2. */
const FACTORS = [
  [7, 3, 3, 3, 3, 3, 3, 2, 3, 7],
  [3, 3, 3, 3, 3, 3, 3, 2, 3, 7],
  [3, 3, 3, 3, 3, 3, 3, 3, 3, 3],
  [3, 2, 2, 2, 3, 2, 3, 3, 7, 3],
  [3, 3, 3, 3, 3, 3, 3, 5, 3, 3],
  [2, 3, 3, 3, 2, 3, 3, 3, 3, 2],
  [2, 3, 3, 3, 2, 3, 3, 2, 3, 3],
];
const FF = 10;
const AND_SO_ON = 100;

const tens = Array.from({ length: FACTORS.length + AND_SO_ON }, (_, place) =>
  tenFor(FF + place, FACTORS[place] ?? []),
).flat();

/** Place in `tens` of the one offer that is for seeds instead. */
const BETTER_SEEDS = 7;

export const CoinUpgradeTable: readonly UpgradeOfferRow[] = [
  ...FIRST_FOR_COINS,
  ...tens.map((offer, place) => (place === BETTER_SEEDS ? upgradeSeed(2, '50.0ff') : offer)),
];

const FIRST_FOR_SEEDS = [
  multiplyAll(3, '10'),
  upgradeSeed(2, '100'),
  upgradeSeed(2, '1.00k'),
  multiplyAll(3, '10.0k'),
  multiplyAll(4, '100k'),
  multiplyAll(2, '1.00M'),
  multiplyAll(5, '10.0M'),
  multiplyUnit(2, 3, '25.0M'),
  multiplyUnit(4, 3, '25.0M'),
  multiplyUnit(1, 3, '25.0M'),
  multiplyUnit(3, 3, '25.0M'),
  cutPrice(8, 20, '100M'),
  upgradeSeed(2, '100M'),
  deliverBox(2, 50, '250M'),
  deliverBox(4, 50, '250M'),
  deliverBox(1, 50, '250M'),
  deliverBox(3, 50, '250M'),
  cutPrice(7, 20, '1.00B'),
  multiplyAll(3, '1.00B'),
  cutPrice(6, 20, '10.0B'),
  multiplyAll(2, '10.0B'),
  deliverBox(2, 50, '25.0B'),
  deliverBox(4, 50, '25.0B'),
  deliverBox(1, 50, '25.0B'),
  deliverBox(3, 50, '25.0B'),
  cutPrice(5, 20, '100B'),
  multiplyAll(5, '100B'),
  cutPrice(4, 20, '1.00T'),
  multiplyAll(3, '1.00T'),
  cutPrice(3, 20, '10.0T'),
  upgradeSeed(2, '10.0T'),
  cutPrice(2, 20, '100T'),
  multiplyAll(3, '100T'),
  multiplyUnit(1, 3, '250T'),
  multiplyUnit(2, 3, '750T'),
  cutPrice(1, 20, '1.00aa'),
  multiplyAll(2, '1.00aa'),
  multiplyUnit(3, 3, '2.00aa'),
  multiplyUnit(4, 3, '5.00aa'),
  multiplyUnit(5, 3, '10.0aa'),
  cutPrice(0, 20, '10.0aa'),
  multiplyAll(5, '10.0aa'),
  multiplyUnit(6, 3, '25.0aa'),
  multiplyUnit(7, 3, '75.0aa'),
  multiplyAll(3, '100aa'),
  multiplyUnit(8, 3, '200aa'),
  multiplyUnit(0, 3, '1.00bb'),
  multiplyAll(3, '1.00bb'),
  multiplyAll(5, '10.0bb'),
  deliverBox(2, 75, '100bb'),
  deliverBox(5, 75, '100bb'),
  deliverBox(4, 75, '100bb'),
  deliverBox(1, 75, '100bb'),
  multiplyAll(5, '100bb'),
  deliverBox(3, 75, '100bb'),
  deliverBox(2, 75, '1.00cc'),
  deliverBox(5, 75, '1.00cc'),
  deliverBox(4, 75, '1.00cc'),
  deliverBox(1, 75, '1.00cc'),
  deliverBox(3, 75, '1.00cc'),
  deliverBox(1, 75, '1.00cc'),
  deliverBox(3, 75, '1.00cc'),
  multiplyAll(3, '1.00cc'),
  multiplyAll(3, '10.0cc'),
  deliverBox(1, 100, '100cc'),
  upgradeSeed(2, '100cc'),
  deliverBox(2, 100, '1.00dd'),
  upgradeSeed(2, '1.00dd'),
  multiplyAll(5, '10.0dd'),
  multiplyAll(3, '100dd'),
  multiplyAll(5, '1.00ee'),
  multiplyAll(3, '10.0ee'),
  upgradeSeed(2, '100ee'),
  deliverBox(1, 50, '200ee'),
  multiplyAll(3, '1.00ff'),
  multiplyUnit(2, 4, '10.0ff'),
  multiplyAll(3, '10.0ff'),
  multiplyUnit(3, 3, '20.0ff'),
  multiplyUnit(4, 3, '70.0ff'),
  multiplyAll(5, '100ff'),
  multiplyUnit(5, 3, '200ff'),
  multiplyAll(5, '1.00gg'),
  multiplyUnit(6, 3, '2.50gg'),
  upgradeSeed(2, '10.0gg'),
  multiplyUnit(8, 3, '20.0gg'),
  multiplyUnit(7, 3, '50.0gg'),
  multiplyAll(5, '100gg'),
  multiplyUnit(0, 3, '150gg'),
  multiplyUnit(1, 3, '300gg'),
  multiplyUnit(1, 3, '1.00hh'),
  multiplyAll(3, '1.00hh'),
  multiplyUnit(2, 3, '4.00hh'),
  multiplyUnit(3, 3, '9.00hh'),
  multiplyAll(3, '10.0hh'),
  multiplyUnit(4, 3, '25.0hh'),
  multiplyUnit(5, 3, '75.0hh'),
  multiplyAll(3, '100hh'),
  multiplyUnit(6, 3, '175hh'),
  multiplyUnit(7, 3, '300hh'),
  multiplyUnit(8, 3, '500hh'),
  multiplyUnit(0, 3, '1.00ii'),
  multiplyAll(5, '1.00ii'),
  deliverBox(7, 25, '8.00ii'),
  deliverBox(1, 30, '8.00ii'),
  multiplyUnit(3, 3, '8.00ii'),
  deliverBox(2, 30, '10.0ii'),
  deliverBox(8, 30, '10.0ii'),
  multiplyUnit(4, 3, '10.0ii'),
  multiplyAll(3, '10.0ii'),
  multiplyUnit(2, 3, '80.0ii'),
  multiplyUnit(5, 3, '80.0ii'),
  deliverBox(3, 30, '80.0ii'),
  deliverBox(4, 30, '100ii'),
  deliverBox(0, 25, '100ii'),
  multiplyUnit(6, 3, '100ii'),
  multiplyUnit(3, 3, '100ii'),
  multiplyAll(3, '100ii'),
  multiplyUnit(7, 3, '800ii'),
  multiplyUnit(4, 3, '800ii'),
  multiplyUnit(1, 3, '800ii'),
  deliverBox(6, 30, '800ii'),
  multiplyUnit(2, 3, '1.00jj'),
  multiplyUnit(5, 3, '1.00jj'),
  multiplyUnit(8, 3, '1.00jj'),
  multiplyAll(5, '1.00jj'),
  multiplyUnit(2, 3, '8.00jj'),
  multiplyUnit(1, 3, '8.00jj'),
  multiplyUnit(6, 3, '8.00jj'),
  multiplyUnit(2, 3, '10.0jj'),
  multiplyUnit(0, 3, '10.0jj'),
  multiplyUnit(7, 3, '10.0jj'),
  multiplyUnit(3, 3, '10.0jj'),
  multiplyAll(3, '10.0jj'),
  multiplyUnit(8, 3, '80.0jj'),
  multiplyUnit(4, 3, '80.0jj'),
  deliverBox(1, 50, '80.0jj'),
  multiplyUnit(3, 3, '80.0jj'),
  multiplyUnit(5, 3, '100jj'),
  multiplyUnit(4, 3, '100jj'),
  upgradeSeed(2, '100jj'),
  multiplyUnit(5, 3, '800jj'),
  multiplyUnit(1, 3, '800jj'),
  multiplyUnit(6, 3, '800jj'),
  multiplyUnit(0, 3, '800jj'),
  deliverBox(2, 50, '1.00kk'),
  multiplyUnit(2, 3, '1.00kk'),
  multiplyUnit(7, 3, '1.00kk'),
  multiplyUnit(6, 3, '1.00kk'),
  upgradeSeed(2, '1.00kk'),
  multiplyUnit(8, 3, '8.00kk'),
  multiplyUnit(7, 3, '8.00kk'),
  deliverBox(1, 25, '8.00kk'),
  multiplyUnit(3, 3, '8.00kk'),
  multiplyUnit(8, 3, '10.0kk'),
  multiplyUnit(4, 3, '10.0kk'),
  deliverBox(3, 25, '10.0kk'),
  multiplyAll(5, '10.0kk'),
  multiplyUnit(5, 3, '80.0kk'),
  deliverBox(4, 25, '80.0kk'),
  multiplyUnit(0, 4, '80.0kk'),
  deliverBox(5, 25, '100kk'),
  multiplyUnit(6, 4, '100kk'),
  multiplyUnit(0, 4, '100kk'),
  multiplyAll(3, '100kk'),
  multiplyUnit(7, 3, '800kk'),
  deliverBox(6, 25, '800kk'),
  multiplyUnit(8, 3, '1.00ll'),
  multiplyUnit(1, 3, '1.00ll'),
  multiplyAll(3, '1.00ll'),
  multiplyUnit(3, 3, '8.00ll'),
  multiplyAll(3, '10.0ll'),
  multiplyUnit(1, 3, '80.0ll'),
  upgradeSeed(2, '100ll'),
];

const MM = 17;

const everFurther = Array.from({ length: 20 }, (_, place) =>
  [5, 3, 5].map((factor, zeros): UpgradeOfferRow => {
    const price = formatBigNumber(`1${'0'.repeat(3 * (MM + place) + zeros)}`);
    return { type: 'multiplyAll', plotNumber: null, value: factor, price };
  }),
).flat();

export const SeedUpgradeTable: readonly UpgradeOfferRow[] = [...FIRST_FOR_SEEDS, ...everFurther];
