// The ten games on the main menu: where their cards stand and what a tap opens.
import type { HubTexts } from './texts.ts';

export interface GameCard {
  name: string;
  /** Frame of the cards' sheet; some are drawn in two languages. */
  frame: string | { ru: string; en: string };
  /** Cards without words of their own get theirs from the text table. */
  title?: keyof HubTexts & string;
  x: number;
  y: number;
  scale: number;
  /** A screen of this page ("quiz" is the one of the stored level), or another page's folder. */
  opens: { state: string } | { page: string; landscape?: true };
}

const [BIG, SIDE, SMALL] = [0.6, 0.53, 0.4];

export const CATALOGUE: readonly GameCard[] = [
  {
    name: 'trivia',
    frame: { ru: 'trivia_ru', en: 'trivia_en' },
    x: 181,
    y: 480,
    scale: BIG,
    opens: { state: 'quiz' },
  },
  { name: 'farm', frame: 'farm', title: 'farm', x: 450, y: 391, scale: SIDE, opens: { page: 'farm' } },
  { name: 'test', frame: 'test', title: 'test', x: 450, y: 570, scale: SIDE, opens: { page: 'fbi' } },
  {
    name: 'puzzle',
    frame: 'puzzle',
    title: 'puzzle',
    x: 70,
    y: 726,
    scale: SMALL,
    opens: { page: 'puzzle', landscape: true },
  },
  { name: 'cat', frame: 'cat', title: 'cat', x: 204, y: 726, scale: SMALL, opens: { page: 'cat_clear' } },
  {
    name: 'vantry',
    frame: { ru: 'vantry_ru', en: 'vantry_en' },
    x: 337,
    y: 726,
    scale: SMALL,
    opens: { page: 'vantry' },
  },
  {
    name: 'vonkel',
    frame: 'vonkel',
    title: 'vonkel',
    x: 471,
    y: 726,
    scale: SMALL,
    opens: { page: 'vonkel' },
  },
  {
    name: 'kordusk',
    frame: 'kordusk',
    title: 'kordusk',
    x: 70,
    y: 868,
    scale: SMALL,
    opens: { page: 'zolvo' },
  },
  { name: 'bonus', frame: 'bonus', title: 'bonus', x: 204, y: 868, scale: SMALL, opens: { state: 'Trivia' } },
  { name: 'fake', frame: 'fake', title: 'fake', x: 337, y: 868, scale: SMALL, opens: { state: 'GameTrue' } },
];
