// Which edition of the game runs, and who plays it. Code that only other editions need is loaded only there.
import { settings } from '../kit/outside/settings.ts';
import type { Page } from '../kit/page/page.ts';
import { pageArguments } from '../kit/rules/page-arguments.ts';

/** "SP" is the edition in this app, "MOB" a phone app of this game alone; `network.ts` lists the others. */
export const platform = settings.platforms.matchThree;

const isOneOf = (...platforms: string[]): boolean => platforms.includes(platform);

/**
 * True where the device keeps the player's record, maybe with a copy elsewhere; else the game server has it.
 */
export const localMode = isOneOf('SP', 'MOB', 'YA', 'FB', 'OK', 'AM');

/** True where players have friends: the island then has buttons for friends and for the best players. */
export const isSocial = isOneOf('FB', 'OK') || !localMode;

/** True where all players read Russian: the game always speaks it there, also on the buttons for a video. */
export const isRussian = isOneOf('OK', 'VK');

/** The arguments of the page's address. */
export const urlParams = pageArguments(location.search, '+');

/**
 * Whether an ad comes over the title, over the island when the title's button opens it, and over each level as
 * it begins. Where levels begin with an ad, none follows them.
 */
export const opensWithAd = {
  title: isOneOf('YA'),
  island: isOneOf('YA', 'FB', 'AM'),
  level: isOneOf('VK') && urlParams.platform === 'web',
};

/** The player's id on the game server. */
export const user_id = urlParams.viewer_id ?? '1';

/** For testers: `?runTestMenu=1` lists all levels on the island. */
export const runTestMenu = urlParams.runTestMenu === '1';

/** For testers: `?testing=1` lets the music button also turn the fast chain on and off. */
export const testing = urlParams.testing === '1';

/** For volunteers: `?runTestSystem=1` lets them play the levels that the game server names for testing. */
export const runTestSystem = urlParams.runTestSystem === '1';

/**
 * Returns a function that shows a rewarded video and tells whether it was watched. Undefined where the
 * edition has no such videos, or none is ready.
 */
export const videoOf = (page: Page): (() => Promise<boolean>) | undefined =>
  platform !== 'SP' && page.ads.isReady('rewarded')
    ? async () => (await page.showAd('rewarded')) === 'paid'
    : undefined;
