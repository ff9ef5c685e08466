// A view that is there only while it shows: it brings its pictures, and takes them away when it leaves. What it is told
// in between it hears when it comes.
//
//   export const popupSeeds = (screen: Screen, layer: Layer) =>
//     visitor<Stage['popup']['popupSeeds']>(screen, layer, {
//       name: 'Seed',
//       spot: 'popupSeeds',
//       sheets: ['seedBonus'],
//       build(panel) {
//         const { bonus, total } = build(panel, { … });
//         return { updateSeed: (state) => … };
//       },
//     });
import type Phaser from 'phaser';
import { topInset } from '../../../kit/page/insets.ts';
import { pop } from '../../../kit/screen/motions.ts';
import { Panel, type PanelPlan } from '../../../kit/screen/panel.ts';
import { type PlaceName, spotOf } from '../places.ts';
import type { Screen } from '../screen.ts';

type Order = (...told: never[]) => void;
/** What it is asked for besides coming and leaving. */
type Orders<View> = {
  [Name in keyof View as Name extends `show${string}` | `hide${string}` ? never : Name]: View[Name];
};

interface Visit<View> extends Pick<PanelPlan, 'sheets' | 'arrive' | 'leave'> {
  /** The farm calls its coming "show" and this name. */
  name: string;
  spot: PlaceName;
  /** Draws it, from the point that stands on its spot; hears what came with the call. */
  build: (group: Phaser.GameObjects.Container, ...called: never[]) => Orders<View> & Partial<View>;
}

/** News that hold until others come; the rest counts only for the one who is there. */
const LASTS = /^(update|fill|set)/;

export function visitor<View extends object>(
  screen: Screen,
  layer: Phaser.GameObjects.Container,
  { name, spot, sheets = [], build, arrive, leave }: Visit<View>,
): View {
  const news = new Map<string, never[]>();
  let waiting: [string, never[]][] = [];
  let panel: Panel | null = null;
  let orders: Partial<Record<string, Order>> | null = null;

  const come = (called: never[]) => {
    go();
    panel = new Panel(screen, {
      sheets,
      veil: { alpha: 0 },
      middle: { x: 0, y: 0 },
      fit: (scale) => ({ ...spotOf(spot, scale, topInset(scale.devicePixelRatio)), scale: 1 }),
      arrive: arrive ?? ((drawing) => pop(drawing, { from: 0.5, peak: 1.1 })),
      ...(leave && { leave }),
      build(opened) {
        const group = screen.add.container();
        opened.add(group);
        orders = build(group, ...called) as typeof orders;
        for (const [order, told] of [...news, ...waiting]) orders?.[order]?.(...told);
        waiting = [];
      },
    });
    layer.add(panel.root);
  };
  const go = () => {
    panel?.close();
    panel = orders = null;
    waiting = [];
  };
  const hear = (order: string, told: never[]) => {
    if (LASTS.test(order)) news.set(order, told);
    else if (panel && !orders) waiting.push([order, told]);
    orders?.[order]?.(...told);
  };

  return new Proxy({} as View, {
    get:
      (_, order: string) =>
      (...told: never[]) => {
        if (order === `show${name}`) come(told);
        else if (order === `hide${name}`) go();
        else hear(order, told);
      },
  });
}
