// Stars burst over a plot that was just planted.
import type { Stage } from '../../../rules/stage.ts';
import { picture } from '../../pieces/build.ts';
import type { Layer } from '../../pieces/visitor.ts';
import type { Screen } from '../../screen.ts';
import { PlotPositionTable } from './positions.ts';

/** Where each star comes from and where it goes, from the plot's upper left. */
const PlotStarPathTable = [
  [6, 73, -26, 65],
  [21, 28, -21, 8],
  [50, 54, 22, 25],
  [63, 6, 44, -38],
  [91, 32, 97, -28],
  [91, 72, 99, 22],
  [120, 62, 157, 16],
  [132, 28, 145, -36],
  [132, 89, 182, 73],
] as const;

export const plotStars = (screen: Screen, farm: Layer): Stage['farm']['plots']['plotStars'] => ({
  blowUp(plot) {
    screen.time.delayedCall(150, () => {
      const { x, y } = PlotPositionTable[plot]!;
      for (const [fromX, fromY, toX, toY] of PlotStarPathTable) {
        const [left, top] = [x - 74, y - 70];
        const star = picture(left + fromX, top + fromY, 'plotsAtlas', 'plotStarStar', { by: 'middle' })(
          screen,
        );
        farm.add(star);
        screen.tweens.add({
          targets: star,
          x: left + toX,
          y: top + toY,
          scale: 0.5,
          duration: 500,
          onComplete: () => star.destroy(),
        });
      }
    });
  },
});
