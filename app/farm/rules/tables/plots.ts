// Costs and yields of the nine plots, written as they are shown. Thousands end in a capital "K" here, and in a
// small one wherever the farm has counted them.
import { type Amount, amountShown } from '../amount.ts';

const rows = (...shown: string[]): readonly Amount[] => shown.map(amountShown);

/** Paid when a plot is planted. */
export const ArablePriceTable = rows('0', '60', '720', '42.0K', '21.0M', '3.14B', '1.99T', '70.0aa', '888bb');

/** Coins of one cycle at the first level, before anything multiplies them. */
export const BaseProfitTable = rows('1', '15', '720', '42.0K', '2.10M', '31.4M', '199M', '700M', '8.88B');

/** Price of the first level that is bought. */
export const FirstUpgradePriceTable = rows(
  '3',
  '60',
  '720',
  '42.0K',
  '2.10M',
  '31.4M',
  '199M',
  '700M',
  '8.88B',
);

/** How long a cycle takes at first, in milliseconds. */
export const CycleTimeTable = [1000, 6000, 18000, 54000, 162000, 468000, 1404000, 4212000, 12636000] as const;
