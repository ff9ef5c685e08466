// Sentences that words and numbers make together, each in its language's order.
import type { UnitKind } from '../rules/tables/unit-kinds.ts';
import { HOUR } from '../rules/time-display.ts';
import { capital, type KindNames } from './kind-names.ts';
import type { TextTable } from './text-table.ts';

/** What `LanguageManager` holds. */
export interface Spoken {
  readonly languageCode: string;
  readonly texts: TextTable;
}

type Game = TextTable['game'];
type Shelves = Pick<Game['shop']['offers'], 'offerCoins' | 'offerSeeds'>;

/** "Cut Eggplant Prices 20%": what an offer of the shop does. */
export function offerCaption<Shelf extends keyof Shelves>(
  { languageCode, texts }: Spoken,
  shelf: Shelf,
  offer: { type: keyof Shelves[Shelf]; plotType: UnitKind | null; value: number | null },
): string {
  const text = texts.game.shop.offers[shelf][offer.type] as string | readonly (string | KindNames)[];
  if (typeof text === 'string') return text;

  const inSentence = languageCode === 'ru' || offer.type === 'automation';
  const nameIn = (names: KindNames) =>
    inSentence ? names[offer.plotType!] : capital(names[offer.plotType!], languageCode);
  const words = text.map((piece) => (typeof piece === 'string' ? piece : nameIn(piece)));
  if (offer.value === null) return words.join(' ');

  // The number goes before the last piece: a sign such as "%" follows at once, a name after a blank.
  const last = words.pop();
  const blank = offer.type === 'deliverBox' ? ' ' : '';
  return [...words, `${offer.value}${blank}${last}`].join(' ');
}

/** "Plant 15 Corn": what a task asks for. */
export function taskTitle(
  { texts }: Spoken,
  task: { type: keyof Game['task']['taskAims']['tasksTitles']; value: unknown; unit: UnitKind | '' },
): string {
  const { tasksTitles, units } = texts.game.task.taskAims;
  const pieces = tasksTitles[task.type].join(` ${task.value} `);
  return task.unit ? `${pieces} ${task.value} ${units[task.unit]}` : pieces;
}

/** "1.4X seeds received": the daily reward that was just taken. */
export function receivedReward(
  { languageCode, texts }: Spoken,
  reward: { type: keyof Game['day']['dayRibbons']['type'] | 'unit'; value: number; unit: UnitKind | '' },
): string {
  const { receive, type, units } = texts.game.day.dayRibbons;
  const name = reward.type === 'unit' ? units[reward.unit as UnitKind] : type[reward.type];
  const amount = rewardAmount(reward);
  return languageCode === 'ru' ? `${receive} ${name}: ${amount}` : `${amount} ${name} ${receive}`;
}

/** Seeds and coins are multiplied, time counts in hours. */
export function rewardAmount({ type, value }: { type: string; value: number }): string {
  if (type === 'time') return `${value / HOUR}`;
  return type === 'seed' || type === 'coin' ? `${value}X` : `${value}`;
}

/** "Plant 5 Eggplant": two steps of the tutorial name what grows on the first plot. */
export function tutorialStep({ texts }: Spoken, step: number, plotType?: UnitKind): string {
  const { step: steps, units } = texts.game.tutorial.tutorialSteps;
  const text = steps[step] ?? '';
  return plotType && (step === 3 || step === 6) ? `${text} ${units[plotType]}` : text;
}
