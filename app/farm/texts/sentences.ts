// Puts words, names and numbers together into sentences, in the order of each language.
import type { UpgradeOffer, UpgradeOfferType } from '../rules/shop/upgrade-offers.ts';
import type { DayReward } from '../rules/tables/day-rewards.ts';
import type { UnitKind } from '../rules/tables/unit-kinds.ts';
import type { TaskTarget } from '../rules/task/aim.ts';
import { HOUR } from '../rules/time-display.ts';
import { capital, type KindNames } from './kind-names.ts';
import type { LanguageManager } from './language-manager.ts';

type Wording = string | readonly (string | KindNames)[];

/** "Cut Eggplant Prices 20%": what an offer of the shop does. */
export function offerCaption(
  { languageCode, texts }: LanguageManager,
  shelf: 'offerCoins' | 'offerSeeds',
  { type, plotType, value }: Pick<UpgradeOffer, 'type' | 'plotType' | 'value'>,
): string {
  const wordings: Partial<Record<UpgradeOfferType, Wording>> = texts.game.shop.offers[shelf];
  const wording = wordings[type]!;
  if (typeof wording === 'string') return wording;

  const small = languageCode === 'ru' || type === 'automation';
  const name = (names: KindNames) => (small ? names[plotType!] : capital(names[plotType!], languageCode));
  const words = wording.map((piece) => (typeof piece === 'string' ? piece : name(piece)));
  if (value === null) return words.join(' ');

  // The number stands before the last piece. A sign such as "%" follows it directly, a name after a space.
  const last = words.pop();
  return [...words, type === 'deliverBox' ? `${value} ${last}` : `${value}${last}`].join(' ');
}

/** "Plant 15 Corn": what a task asks for. */
export function taskTitle({ texts }: LanguageManager, { type, value, unit }: TaskTarget): string {
  const { tasksTitles, units } = texts.game.task.taskAims;
  const title = tasksTitles[type].join(` ${value} `);
  return unit ? `${title} ${value} ${units[unit]}` : title;
}

type Reward = Pick<DayReward, 'type' | 'value' | 'unit'>;

/** "1.4X seeds received": the daily reward that was just taken. */
export function receivedReward({ languageCode, texts }: LanguageManager, reward: Reward): string {
  const { receive, type, units } = texts.game.day.dayRibbons;
  const name = reward.type === 'unit' ? units[reward.unit as UnitKind] : type[reward.type];
  const amount = rewardAmount(reward);
  return languageCode === 'ru' ? `${receive} ${name}: ${amount}` : `${amount} ${name} ${receive}`;
}

/** The amount of a daily reward: a factor for seeds and coins, hours for time. */
export function rewardAmount({ type, value }: Pick<DayReward, 'type' | 'value'>): string {
  if (type === 'time') return `${value / HOUR}`;
  return type === 'seed' || type === 'coin' ? `${value}X` : `${value}`;
}

/** "Plant 5 Eggplant": two steps of the tutorial name what grows on the first plot. */
export function tutorialStep({ texts }: LanguageManager, step: number, plotType?: UnitKind): string {
  const { step: steps, units } = texts.game.tutorial.tutorialSteps;
  const text = steps[step] ?? '';
  return plotType && (step === 3 || step === 6) ? `${text} ${units[plotType]}` : text;
}

/** "7h 42m 10s" in the language's own units. */
export const countdown = ({ timeUnits }: LanguageManager, time: string): string =>
  time.replace(/[dhms]/g, (unit) => timeUnits[unit as keyof typeof timeUnits]);
