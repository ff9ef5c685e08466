// The sheets and sounds that each state loads before it opens. Popups, full screens and newly planted kinds
// load their own sheets later.
import type { Needs } from '../kit/page/page.ts';
import { data } from './save.ts';
import { networkHooks } from './services/network-hooks.ts';
import { isWide, LAND_BESIDE } from './views/wide.ts';

/** Name of the sheet that shows a kind on its plot. */
export const plotSheet = (kind: string): string => `${kind}Plot`;

/** Sheets that chests and collection share, so that nobody waits on the way from one screen to the next. */
export const CHEST_SHEETS = ['chests', 'cardReveal', 'chestLight', 'portraits'];

const isWindowWide = () => isWide({ realWidth: innerWidth, realHeight: innerHeight });

export const NEEDS: Record<string, Needs> = {
  Preloader: {
    get sheets() {
      return [isWindowWide() ? 'wideLoading' : 'loading', 'loadingBar'];
    },
  },
  Game: {
    // These may be heard at the first touch. Every other sound is fetched when it is first played.
    sounds: ['buble1', 'buble2', 'buble3', 'coins4', 'coins5', 'coins6', 'plantingUnit', 'test', 'whooshre'],
    get sheets() {
      const { farm, tutorial } = data.load().game;
      const planted = farm.plots.plotUnits.units.flatMap(({ plotType }) =>
        plotType ? [plotSheet(plotType)] : [],
      );
      const guide = tutorial.tutorialSteps.complete ? [] : ['tutorial'];
      const neighbours = networkHooks.social.hasLeaderboard ? ['network'] : [];
      const beside = isWindowWide() ? LAND_BESIDE : [];
      return [
        ...['land', 'farm', 'moving', 'plots', 'signs', 'clouds'],
        ...[...beside, ...neighbours, ...guide, ...new Set(planted)],
      ];
    },
  },
};
