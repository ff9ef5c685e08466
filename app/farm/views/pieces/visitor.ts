// A view that exists only while it shows: its pictures are loaded when it comes, and freed when it leaves.
//
//   export const popupSeeds = (screen: Screen, layer: Layer) =>
//     visitor<Stage['popup']['popupSeeds']>(screen, layer, {
//       name: 'Seed',
//       keeps: ['updateSeed'],
//       spot: 'popupSeeds',
//       middle: [242, 274],
//       sheets: ['seedBonus'],
//       build(group) {
//         const { bonus } = build(group, { paper: picture(0, 0, …), bonus: words(420, 147, 26) });
//         return { updateSeed: (state) => say(bonus, `${state.bonus}%`) };
//       },
//     });
import type Phaser from 'phaser';
import { type Motion, pop, slide } from '../../../kit/screen/motions.ts';
import { Panel, type PanelPlan } from '../../../kit/screen/panel.ts';
import { type PlaceName, spotOf } from '../places.ts';
import type { Screen } from '../screen.ts';

export type Layer = Phaser.GameObjects.Container;

/** `Seed` for a view with `showSeed` and `hideSeed`. */
type NameOf<View> = {
  [Order in keyof View]: Order extends `show${infer Name}`
    ? `hide${Name}` extends keyof View
      ? Name
      : never
    : never;
}[keyof View];

/** The calls by which a view comes and goes. */
type Visits<View> = `show${NameOf<View>}` | `hide${NameOf<View>}`;

/** How a view answers all its other calls. */
type Orders<View> = Omit<View, Visits<View>> & Partial<View>;

interface Visit<View>
  extends Pick<PanelPlan, 'sheets' | 'arrive' | 'leave' | 'leaveUnseen' | 'letsTapsThrough'> {
  /** What follows `show` and `hide` in the farm's calls: `Seed` for `showSeed` and `hideSeed`. */
  name: NameOf<View>;
  /**
   * Calls with news that hold until the next call of the same name, also while the view is away. Other calls
   * count for one visit only.
   */
  keeps?: readonly Exclude<keyof View, Visits<View>>[];
  spot: PlaceName;
  /** The point of the drawing that stands on its spot; its origin by default. */
  middle?: readonly [x: number, y: number];
  /** Draws the view for the arguments of its `show...`, and returns how it answers further calls. */
  build: (group: Layer, ...called: never[]) => Orders<View>;
  /** True if `build` reads the farm's own record: then no calls have to be kept while the view is away. */
  drawsRecord?: boolean;
}

interface Told {
  order: string;
  what: never[];
}

export function visitor<View extends object>(
  screen: Screen,
  layer: Layer,
  {
    name,
    keeps = [],
    spot,
    middle: [x, y] = [0, 0],
    sheets = [],
    build,
    drawsRecord = false,
    arrive = popIn,
    // Most views have their cross outside, which answers before their pictures are there.
    leaveUnseen = null,
    ...plan
  }: Visit<View>,
): View {
  /** Calls to repeat when the view is drawn: they came before it, or while its pictures were on their way. */
  let told: Told[] = [];
  let panel: Panel | null = null;
  let group: Layer | null = null;
  let orders: Record<string, (...what: never[]) => void> | null = null;
  let isLeaving = false;

  const isKept = ({ order }: Told) => keeps.some((kept) => kept === order);

  const draw = (called: never[]) => {
    group?.removeAll(true);
    orders = build(group!, ...called) as typeof orders;
    for (const { order, what } of told) orders?.[order]?.(...what);
    told = told.filter(isKept);
  };

  const come = (called: never[]) => {
    // Hidden and shown again at once: redraw it where it stands.
    const isThere = isLeaving && group;
    isLeaving = false;
    if (isThere) draw(called);
    else open(called);
  };

  const open = (called: never[]) => {
    close();
    panel = new Panel(screen, {
      ...plan,
      sheets,
      arrive,
      leaveUnseen,
      veil: { alpha: 0 },
      middle: { x: 0, y: 0 },
      fit: (scale) => ({ ...spotOf(spot, scale), scale: 1 }),
      build(opened) {
        group = screen.add.container(-x, -y);
        opened.add(group);
        draw(called);
      },
    });
    layer.add(panel.root);
  };

  const close = () => {
    const closing = panel;
    panel = group = orders = null;
    closing?.close();
  };

  const leave = () => {
    told = told.filter(isKept);
    isLeaving = true;
    queueMicrotask(() => {
      if (!isLeaving) return;
      isLeaving = false;
      if (panel) told = told.filter(isKept);
      close();
    });
  };

  const hear = (news: Told) => {
    // A call that comes after `hide...` is meant for the next visit.
    const isSeen = orders !== null && !isLeaving;
    if (isSeen) orders?.[news.order]?.(...news.what);
    if (drawsRecord) return;
    if (isKept(news)) told = told.filter(({ order }) => order !== news.order);
    if (isKept(news) || !isSeen) told.push(news);
  };

  return new Proxy({} as View, {
    get:
      (_, order: string) =>
      (...what: never[]) => {
        if (order === `show${name}`) come(what);
        else if (order === `hide${name}`) leave();
        else hear({ order, what });
      },
  });
}

const popIn = (drawing: Layer): Motion => pop(drawing, { from: 0.5, peak: 1.1 });

/** `arrive` for a view that moves in by itself, or simply stands there. */
export const atOnce = (): Motion => ({ pause() {}, resume() {}, stop() {} });

/** Part of the plan of a view that slides in from its waiting place in `places.ts`, and leaves at once. */
export const fromBeside = (screen: Screen, spot: PlaceName) => ({
  spot,
  arrive(drawing: Layer) {
    const { x, y } = drawing;
    const [here, beside] = [false, true].map((isAway) => spotOf(spot, screen.page.scale, isAway));
    drawing.setPosition(x + beside!.x - here!.x, y + beside!.y - here!.y);
    slide(drawing, { x, y }, { ms: 150, beyond: 10, back: 50, ease: 'Linear' });
  },
  leave: vanish,
});

/** `leave` for a full screen, which is gone at once, together with its wallpaper. */
export const vanish: NonNullable<PanelPlan['leave']> = (_drawing, onEnd) => {
  onEnd();
  return atOnce();
};
