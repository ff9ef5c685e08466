// The bonuses that a plot gets at the levels 25, 50, 100, 200 and each further hundred up to 9900.

/** "time" halves the cycle, the others multiply the income. */
export type MilestoneBonus = 'time' | 'multi2' | 'multi3' | 'multi5';

const hundreds = Array.from({ length: 99 }, (_, hundred) => 100 * (hundred + 1));

/** The levels from one milestone up to the next. Beyond level 9999 there are no milestones. */
export const UpgradeMilestoneTable: readonly { start: number; end: number }[] = [1, 25, 50, ...hundreds].map(
  (start, place, starts) => ({ start, end: (starts[place + 1] ?? 10000) - 1 }),
);

const [time, multi2, multi3, multi5] = ['time', 'multi2', 'multi3', 'multi5'] as const;

// Bonuses up to level 1000. Every later milestone doubles the income.
const FIRST = [time, time, time, multi2, multi2, multi3, multi3, multi3, multi3, multi3, multi3, multi5];
const NEXT = [time, time, time, time, time, multi3, multi3, multi2, multi2, multi2, multi2, multi5];
const FIFTH = [time, time, time, time, time, multi2, multi2, time, multi3, multi3, multi3, multi3];
const LAST = [time, time, time, time, time, multi2, multi2, time, multi3, multi3, multi3, multi2];

/** The bonuses of each plot, in the order of its milestones. */
export const MilestoneBonusTable: readonly (readonly MilestoneBonus[])[] = [
  FIRST,
  NEXT,
  NEXT,
  NEXT,
  FIFTH,
  LAST,
  LAST,
  LAST,
  LAST,
];

export const milestoneAt = (level: number) =>
  UpgradeMilestoneTable.find(({ start, end }) => level >= start && level <= end);

/** Returns the bonus for reaching this level, or null if it is no milestone. */
export function bonusAt(plotNumber: number, level: number): MilestoneBonus | null {
  const milestone = UpgradeMilestoneTable.findIndex(({ start }) => start === level) - 1;
  return milestone < 0 ? null : (MilestoneBonusTable[plotNumber]![milestone] ?? multi2);
}
