// The wallet at the upper right: coins, what the farm makes in a second, gems and seeds.
import { tap } from '../../../kit/screen/tap.ts';
import type { Stage } from '../../rules/stage.ts';
import { blinker } from '../pieces/blink.ts';
import { build, picture, say, words } from '../pieces/build.ts';
import { THUMB } from '../pieces/button.ts';
import { Group } from '../pieces/Group.ts';
import { shownAs } from '../pieces/shown-as.ts';
import type { Screen } from '../screen.ts';

export function uiIndicators(screen: Screen): Stage['ui']['uiIndicators'] {
  const group = new Group(screen, 'uiIndicators');
  const plate = (y: number) => picture(16, y, 'uiAtlas', 'uiIndicatorBg');
  const icon = (x: number, y: number, what: string) =>
    picture(x, y, 'uiAtlas', `uiIndicator${what}`, { by: 'middle' });
  const sum = (y: number) => words(52, y, 24, { by: 'left', edge: ['#3a2416', 3], room: 124 });
  const parts = build(group, {
    coinPlate: plate(4),
    profitPlate: plate(51),
    gemPlate: plate(99),
    seedPlate: plate(147),
    coin: icon(22, 22, 'Coin'),
    dollar: icon(22, 70, 'Dollar'),
    diamond: icon(21, 118, 'Diamond'),
    seed: icon(20, 166, 'Seed'),
    mark: picture(20, 170, 'uiAtlas', 'uiIndicatorMark'),
    coins: sum(24),
    profit: sum(71),
    diamonds: sum(119),
    seeds: sum(167),
  });
  const { uiIndicators } = screen.farm.ui;
  // A counter answers on its whole length: the one for gems also a little above it, the one for seeds below.
  const counter = (top: number) =>
    [
      [0, top],
      [186, top],
      [186, top + THUMB],
      [0, top + THUMB],
    ] as const;
  tap(parts.diamond, 'diamonds', () => uiIndicators.actionIndicatorTap('diamond'), { area: counter(-12) });
  tap(parts.seed, 'seeds', () => uiIndicators.actionIndicatorTap('seed'), { area: counter(-4) });
  return {
    ...shownAs('Indicator', group),
    ...group.seen,
    toggleCoin: blinker(parts.coin),
    toggleDiamond: blinker(parts.diamond),
    toggleSeed: blinker(parts.seed),
    updateData({ coins, diamonds, profitPerSec, seeds }) {
      say(parts.coins, coins.short);
      say(parts.diamonds, String(diamonds));
      say(parts.profit, profitPerSec.short + screen.language.texts.game.ui.uiIndicators.profitPerSec);
      say(parts.seeds, seeds.short);
    },
  };
}
