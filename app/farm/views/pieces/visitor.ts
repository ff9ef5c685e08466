// A view that is there only while it shows: it brings its pictures, and takes them along when it leaves.
//
//   export const popupSeeds = (screen: Screen, layer: Layer) =>
//     visitor<Stage['popup']['popupSeeds']>(screen, layer, {
//       name: 'Seed',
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

/** What it is told besides coming and leaving. */
type Orders<View> = Omit<View, `show${string}` | `hide${string}`> & Partial<View>;

interface Visit<View>
  extends Pick<PanelPlan, 'sheets' | 'arrive' | 'leave' | 'leaveUnseen' | 'letsTapsThrough'> {
  /** It comes at "show" with this name, and leaves at "hide". */
  name: string;
  spot: PlaceName;
  /** The point of the drawing that stands on its spot; its origin unless told. */
  middle?: readonly [x: number, y: number];
  /** Hears what the call brought. */
  build: (group: Layer, ...called: never[]) => Orders<View>;
  /** It is drawn from the farm's own record: what happened while nobody saw it, it finds there. */
  drawsRecord?: boolean;
}

interface Told {
  order: string;
  what: never[];
}

/** News that hold until others come. Whatever else it is told counts for one visit. */
const isNews = ({ order }: Told): boolean => /^(update|fill)/.test(order);

export function visitor<View extends object>(
  screen: Screen,
  layer: Layer,
  {
    name,
    spot,
    middle: [x, y] = [0, 0],
    sheets = [],
    build,
    drawsRecord = false,
    arrive = popIn,
    // Mostly the cross stands apart, and answers without the pictures.
    leaveUnseen = null,
    ...plan
  }: Visit<View>,
): View {
  /** It may be told before it comes, or while its pictures are on their way. */
  let told: Told[] = [];
  let panel: Panel | null = null;
  let group: Layer | null = null;
  let orders: Record<string, (...what: never[]) => void> | null = null;
  let isLeaving = false;

  const draw = (called: never[]) => {
    group?.removeAll(true);
    orders = build(group!, ...called) as typeof orders;
    for (const { order, what } of told) orders?.[order]?.(...what);
    told = told.filter(isNews);
  };

  const come = (called: never[]) => {
    // Whoever leaves and comes at one moment has changed in his place.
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
    told = told.filter(isNews);
    isLeaving = true;
    queueMicrotask(() => {
      if (!isLeaving) return;
      isLeaving = false;
      if (panel) told = told.filter(isNews);
      close();
    });
  };

  const hear = (news: Told) => {
    // What comes after the leave is meant for the next visit.
    const isSeen = orders !== null && !isLeaving;
    if (isSeen) orders?.[news.order]?.(...news.what);
    if (drawsRecord) return;
    if (isNews(news)) told = told.filter(({ order }) => order !== news.order);
    if (isNews(news) || !isSeen) told.push(news);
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

/** For what moves in by itself, or simply stands there. */
export const atOnce = (): Motion => ({ pause() {}, resume() {}, stop() {} });

/** For who comes from beside the screen, where `places.ts` lets him wait, and is gone at once. */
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

/** For a full screen, whose wallpaper goes with it. */
export const vanish: NonNullable<PanelPlan['leave']> = (_drawing, onEnd) => {
  onEnd();
  return atOnce();
};
