// Costs and yields of the nine plots. The short texts are shown as they stand here.
import type { Amount } from '../amount.ts';

const rows = (...texts: [long: string, short: string][]): readonly Amount[] =>
  texts.map(([long, short]) => ({ long, short }));

/** Paid when a plot is planted. */
export const ArablePriceTable = rows(
  ['0', '0'],
  ['60', '60'],
  ['720', '720'],
  ['42000', '42.0K'],
  ['21000000', '21.0M'],
  ['3140000000', '3.14B'],
  ['1990000000000', '1.99T'],
  ['70000000000000000', '70.0aa'],
  ['888000000000000000000', '888bb'],
);

/** Coins of one cycle at the first level, before anything multiplies them. */
export const BaseProfitTable = rows(
  ['1', '1'],
  ['15', '15'],
  ['720', '720'],
  ['42000', '42.0K'],
  ['2100000', '2.10M'],
  ['31400000', '31.4M'],
  ['199000000', '199M'],
  ['700000000', '700M'],
  ['8880000000', '8.88B'],
);

/** Price of the first level that is bought. */
export const FirstUpgradePriceTable = rows(
  ['3', '3'],
  ['60', '60'],
  ['720', '720'],
  ['42000', '42.0K'],
  ['2100000', '2.10M'],
  ['31400000', '31.4M'],
  ['199000000', '199M'],
  ['700000000', '700M'],
  ['8880000000', '8.88B'],
);

/** How long a cycle takes at first, in milliseconds. */
export const CycleTimeTable = [1000, 6000, 18000, 54000, 162000, 468000, 1404000, 4212000, 12636000] as const;
