// Which edition of the game runs, and who plays it. What only other editions show is loaded by them alone.
import { settings } from '../kit/outside/settings.ts';
import type { Page } from '../kit/page/page.ts';
import { pageArguments } from '../kit/rules/page-arguments.ts';

/** "SP" is the app's own, "MOB" a phone app for this game alone; the others are told in `network.ts`. */
export const platform = settings.platforms.matchThree;

const isOneOf = (...platforms: string[]): boolean => platforms.includes(platform);

/** The player's record is kept on his device, even if others have a copy; else on the makers' game server. */
export const localMode = isOneOf('SP', 'MOB', 'YA', 'FB', 'OK', 'AM');

/** On a social network players have friends. */
export const isSocial = isOneOf('FB', 'OK') || !localMode;

/** Whose players all read Russian, and know an ad by its Russian name. */
export const isRussian = isOneOf('OK', 'VK');

/** Where an ad comes over the title, and where over the first steps on the island. */
export const opensWithAd = { title: isOneOf('YA'), island: isOneOf('YA', 'FB', 'AM') };

/** What the page was opened with. */
export const urlParams = pageArguments(location.search, '+');

/** Who plays, as the game server knows him. */
export const user_id = urlParams.viewer_id ?? '1';

/** For whoever tests levels: `?runTestMenu=1` lists all of them on the island. */
export const runTestMenu = urlParams.runTestMenu === '1';

/** For volunteers: `?runTestSystem=1` gives them the levels that the game server wants to know more of. */
export const runTestSystem = urlParams.runTestSystem === '1';

/** A video that pays, where the edition offers some and one is ready; kept with whether it was watched. */
export const videoOf = (page: Page): (() => Promise<boolean>) | undefined =>
  platform !== 'SP' && page.ads.isReady('rewarded')
    ? async () => (await page.showAd('rewarded')) === 'paid'
    : undefined;
