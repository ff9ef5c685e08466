// The games on the main menu: where their cards stand, how they look and what a tap opens.
import type { Language } from '../kit/rules/language.ts';
import { type HubTexts, textsOf } from './texts.ts';

/** Cards on which the app writes a title: `games` in `texts.ts` has it in each language. */
type TitledCard = keyof HubTexts['games'];
/** Cards with a picture for each language, since their title is drawn in. */
type LetteredCard = 'trivia' | 'vantry';

/** The pictures of all cards: `art/hub/cards.ts` draws them. */
export type CardPicture = TitledCard | `${LetteredCard}_${Language}`;

export interface GameCard {
  name: TitledCard | LetteredCard;
  /** The card's middle. */
  x: number;
  y: number;
  scale: number;
  /** A screen of this page ("quiz" is the one that plays the stored level), or another page's folder. */
  opens: { state: string } | { page: string; landscape?: true };
}

/** The sizes at which the menu shows cards: their pictures are drawn for them. */
export const [BIG, SIDE, SMALL] = [0.6, 0.53, 0.4];

export const CATALOGUE: readonly GameCard[] = [
  { name: 'trivia', x: 181, y: 480, scale: BIG, opens: { state: 'quiz' } },
  { name: 'farm', x: 450, y: 391, scale: SIDE, opens: { page: 'farm' } },
  { name: 'test', x: 450, y: 570, scale: SIDE, opens: { page: 'fbi' } },
  { name: 'puzzle', x: 70, y: 726, scale: SMALL, opens: { page: 'puzzle', landscape: true } },
  { name: 'cat', x: 204, y: 726, scale: SMALL, opens: { page: 'cat_clear' } },
  { name: 'vantry', x: 337, y: 726, scale: SMALL, opens: { page: 'vantry' } },
  { name: 'vonkel', x: 471, y: 726, scale: SMALL, opens: { page: 'vonkel' } },
  { name: 'kordusk', x: 70, y: 868, scale: SMALL, opens: { page: 'zolvo' } },
  { name: 'bonus', x: 204, y: 868, scale: SMALL, opens: { state: 'Trivia' } },
  { name: 'fake', x: 337, y: 868, scale: SMALL, opens: { state: 'GameTrue' } },
];

/** The farm's card. The quizzes have a button that opens the farm, too. */
export const FARM = CATALOGUE.find(({ name }) => name === 'farm')!;

/** A card's picture, and the title to write on it. */
export function faceOf({ name }: GameCard, language: Language): { frame: string; title?: string } {
  const titles: Partial<Record<GameCard['name'], string>> = textsOf(language).games;
  const title = titles[name];
  return title ? { frame: name, title } : { frame: `${name}_${language}` };
}
