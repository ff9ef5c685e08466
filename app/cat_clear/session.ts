// What lasts as long as the visit.
import { settings } from '../kit/outside/settings.ts';
import { oneOf } from '../kit/rules/chance.ts';
import { languageOf } from '../kit/rules/language.ts';
import type { ScoreLine } from './device.ts';
import { GameData } from './save.ts';
import { textsOf } from './texts.ts';

/** Each round is played under one of these. */
export const SKIES = ['morning', 'noon', 'sunset', 'night'] as const;
export type Sky = (typeof SKIES)[number];

/** A player's friends on the social network. */
export interface Company {
  /** How many play, too. */
  friends: number;
  /** Address of the player's own picture. */
  photo: string;
  /** Friends, and all who play, by their scores. */
  best: Record<'friends' | 'world', readonly ScoreLine[]>;
  /** Whoever comes first. */
  invite(text: string): void;
  /** Gives the makers' server a copy of the save. */
  keep(record: Record<string, string>): void;
}

const language = languageOf(navigator.language);

export const session = {
  language,
  lang: textsOf(language),
  data: new GameData(),
  sky: oneOf<Sky>(Math.random, SKIES),
  /** None for players who have not signed in there, as nobody has in the app. */
  company: null as Company | null,
  /** Whether most rounds wait for an ad before play. */
  showGameADS: settings.catRescue.showsAdsBeforePlay,

  /** After each round: what is shown of the next one is decided before its pictures are fetched. */
  nextRound(): void {
    session.data.beginRound();
    session.sky = oneOf<Sky>(Math.random, SKIES);
  },
};
