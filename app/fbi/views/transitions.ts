// The page's transitions: how things come and go.
import { pop, popOut } from '../../kit/screen/motions.ts';
import type { PanelPlan } from '../../kit/screen/panel.ts';

export const SOFT = { ease: 'Sine.easeInOut' };
export const ARRIVAL = { peak: 1.1, up: 500, back: 200, ...SOFT };
export const LEAVING = { peak: 1.1, up: 200, down: 500, ...SOFT };

/** A panel drawn at this size stands in the middle of the screen, and pops up and away. */
export const popsUp = (width: number, height: number) =>
  ({
    middle: { x: width / 2, y: height / 2 },
    fit: (screen) => {
      const { scale } = screen.scaleToFit();
      const { realWidth, realHeight } = screen;
      return { scale, x: (realWidth - width * scale) / 2, y: (realHeight - height * scale) / 2 };
    },
    arrive: (panel) => void pop(panel, ARRIVAL),
    leave: (panel, onEnd) => void popOut(panel, { ...LEAVING, onEnd }),
  }) satisfies Partial<PanelPlan>;
