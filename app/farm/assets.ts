// What each screen shows and plays. Popups and full screens bring their own, and so does each kind that is planted.
import type { Needs } from '../kit/page/page.ts';
import { data } from './save.ts';
import { networkHooks } from './services/network-hooks.ts';
import { isWide, LAND_BESIDE } from './views/wide.ts';

/** Of a kind that grows on a plot. */
export const plotSheet = (kind: string): string => `${kind}Plot`;

/** Of the chests and the cards in them: nobody waits between two chests, or on the way back from the collection. */
export const CHEST_SHEETS = ['chests', 'cardReveal', 'chestLight', 'portraits'];

const isWindowWide = () => isWide({ realWidth: innerWidth, realHeight: innerHeight });

export const NEEDS: Record<string, Needs> = {
  Preloader: {
    get sheets() {
      return [isWindowWide() ? 'wideLoading' : 'loading', 'loadingBar'];
    },
  },
  Game: {
    // These are heard at the first touch; all others are fetched when they are first asked for.
    sounds: ['buble1', 'buble2', 'buble3', 'coins4', 'coins5', 'coins6', 'plantingUnit', 'test', 'whooshre'],
    get sheets() {
      const { farm, tutorial } = data.load().game;
      const planted = farm.plots.plotUnits.units.flatMap(({ plotType }) =>
        plotType ? [plotSheet(plotType)] : [],
      );
      const guide = tutorial.tutorialSteps.complete ? [] : ['tutorial'];
      const neighbours = networkHooks.company.hasLeaderboard ? ['network'] : [];
      const beside = isWindowWide() ? LAND_BESIDE : [];
      return [
        ...['land', 'farm', 'moving', 'plots', 'signs', 'clouds'],
        ...[...beside, ...neighbours, ...guide, ...new Set(planted)],
      ];
    },
  },
};
