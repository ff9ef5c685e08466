// Which edition of the game runs, and who plays it. What only other editions show is loaded by them alone.
import { settings } from '../kit/outside/settings.ts';
import type { Page } from '../kit/page/page.ts';
import { pageArguments } from '../kit/rules/page-arguments.ts';

/** "SP" is the app's own, "MOB" a phone app for this game alone; the social networks' are told in `network.ts`. */
export const platform = settings.platforms.matchThree;

/** What the page was opened with. */
export const urlParams = pageArguments(location.search, '+');

/** For whoever tests levels: `?runTestMenu=1` lists all of them on the island. */
export const runTestMenu = urlParams.runTestMenu === '1';

/** For volunteers: `?runTestSystem=1` gives them the levels that the game server wants to know more of. */
export const runTestSystem = urlParams.runTestSystem === '1';

/** On the social network's site players see their friends and the best. */
export const hasNeighbours = urlParams.platform === 'web';

/** A video that pays, where the edition offers some and one is ready; kept with whether it was watched. */
export const videoOf = (page: Page): (() => Promise<boolean>) | undefined =>
  platform !== 'SP' && page.ads.isReady('rewarded')
    ? async () => (await page.showAd('rewarded')) === 'paid'
    : undefined;
