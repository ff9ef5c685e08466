// What the shop, the missions and the ratings have in common: an awning that rolls down with the way back, a title
// and the player's coins.
import type Phaser from 'phaser';
import { slide } from '../../kit/screen/motions.ts';
import { Panel, type PanelPlan } from '../../kit/screen/panel.ts';
import type { State } from '../../kit/screen/state.ts';
import { write } from './lettering.ts';
import { purse } from './purse.ts';
import { spot } from './spot.ts';

export interface WindowPlan {
  sheets: readonly string[];
  /** The picture behind everything. */
  ground: string;
  title: string;
  /** Of its letters, and where their line begins. */
  titled?: readonly [size: number, top: number];
  data: { gold: number };
  /** The name of the way back. */
  back: string;
  /** Before the window goes. */
  onBack?: (panel: Panel) => void;
  /** The title may change later. */
  build: (panel: Panel, title: Phaser.GameObjects.Text) => void;
  onClose?: () => void;
}

const HIGH = 540;
const ROLLS = { ms: 260, ease: 'Cubic.easeOut' };

/** What covers the whole view comes down like an awning, and goes up again. */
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
        purse(state, 850, 37, 28, data),
        spot(state, [46, 27, 70, 70], back, () => leave(panel)),
      );
    },
    ...rolling,
    onClose: plan.onClose,
  });
}
