// What the page remembers until it is closed: language, save, sky and VK friends.
import { settings } from '../kit/outside/settings.ts';
import { oneOf } from '../kit/rules/chance.ts';
import { languageOf } from '../kit/rules/language.ts';
import type { ScoreLine } from './leaderboard.ts';
import { GameData, type SaveTexts } from './save.ts';
import { textsOf } from './texts.ts';

/** Each round is played under one of these skies. */
export const SKIES = ['morning', 'noon', 'sunset', 'night'] as const;
export type Sky = (typeof SKIES)[number];

/** What VK offers the game: the player's picture, friends and score lists. */
export interface SocialFeatures {
  /** How many friends also play this game. */
  friends: number;
  /** Address of the player's own picture. */
  photo: string;
  /** The score lists: among friends, and among all players. */
  best: Record<'friends' | 'world', readonly ScoreLine[]>;
  /** Invites a friend drawn at random. */
  invite(text: string): void;
}

const language = languageOf(navigator.language);

export const session = {
  language,
  lang: textsOf(language),
  data: new GameData(),
  /** Shares the save with our server; null unless the player has signed in to VK in the phone app. */
  share: null as (() => Promise<void>) | null,
  /** The server's copy of the save, if that was ahead when the two were last compared. */
  copy: null as SaveTexts | null,
  sky: oneOf<Sky>(Math.random, SKIES),
  /** Null for players who haven't signed in to VK. With the shipped settings, that is everybody. */
  social: null as SocialFeatures | null,
  /** Whether most rounds wait for an ad before play. */
  showGameADS: settings.catRescue.showsAdsBeforePlay,

  /** Call this after a round, before the next one's pictures are fetched: sky and sneakers decide on them. */
  nextRound(): void {
    session.catchUp();
    session.data.beginRound();
    session.sky = oneOf<Sky>(Math.random, SKIES);
  },

  /** Goes on with the server's copy, if that is still ahead. */
  catchUp(): void {
    const { data, copy } = session;
    if (copy && data.isBehind(copy)) session.data = data.giveWayTo(copy);
  },
};
