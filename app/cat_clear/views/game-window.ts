// The window that shop, missions and ratings share: it rolls down like an awning, and has a title, a way back
// and the player's coins.
import type Phaser from 'phaser';
import { slide } from '../../kit/screen/motions.ts';
import { Panel, type PanelPlan } from '../../kit/screen/panel.ts';
import type { State } from '../../kit/screen/state.ts';
import { coinCounter } from './coin-counter.ts';
import { write } from './lettering.ts';
import { spot } from './spot.ts';

export interface WindowPlan {
  sheets: readonly string[];
  /** The picture behind everything. */
  ground: string;
  title: string;
  /** Size of the title's letters, and y of their line; 40 and 30 by default. */
  titled?: readonly [size: number, top: number];
  data: { gold: number };
  /** Name of the button that leads back. */
  back: string;
  /** Called by that button instead of closing the window; has to close the panel itself. */
  onBack?: (panel: Panel) => void;
  /** Draws what only this window shows. It may change the title later. */
  build: (panel: Panel, title: Phaser.GameObjects.Text) => void;
  onClose?: () => void;
}

const HIGH = 540;
const ROLLS = { ms: 260, ease: 'Cubic.easeOut' };

/** Lets a panel that covers the whole view roll down like an awning, and up again. */
export const rolling: Pick<PanelPlan, 'arrive' | 'leave'> = {
  arrive: (drawing) => {
    drawing.y -= HIGH;
    slide(drawing, { y: drawing.y + HIGH }, ROLLS);
  },
  leave: (drawing, onEnd) => slide(drawing, { y: drawing.y - HIGH }, { ...ROLLS, onEnd }),
};

export function openWindow(state: State, plan: WindowPlan): Panel {
  const { ground, title, titled: [size, top] = [40, 30], data, back } = plan;
  return new Panel(state, {
    sheets: [...plan.sheets, 'windows'],
    build: (panel) => {
      const leave = plan.onBack ?? (() => panel.close());
      panel.add(state.add.image(0, 0, ground).setOrigin(0));
      const words = write(state, 480, top, title, size);
      plan.build(panel, words);
      panel.add(
        state.add.image(0, 0, 'windowHead').setOrigin(0),
        words,
        coinCounter(state, 850, 37, 28, data),
        spot(state, [46, 27, 70, 70], back, () => leave(panel)),
      );
    },
    ...rolling,
    onClose: plan.onClose,
  });
}
