// The opened chest. A card of the collection rises from it, and step by step the screen tells what the card
// adds to the profits of its kind.
import type Phaser from 'phaser';
import { pop, stars, takeNoTaps } from '../../../kit/screen/motions.ts';
import { tap } from '../../../kit/screen/tap.ts';
import { CHEST_SHEETS } from '../../assets.ts';
import type { CardReveal } from '../../rules/chest/chest-opens.ts';
import type { Stage } from '../../rules/stage.ts';
import { type CardStatus, CardStatusTable } from '../../rules/tables/cards.ts';
import { LETTERS_OF_RARITY, ON_EVENING } from '../lettering.ts';
import { build, picture, say, words } from '../pieces/build.ts';
import { button } from '../pieces/button.ts';
import { turn } from '../pieces/endless.ts';
import { burst } from '../pieces/fling.ts';
import { bonus } from '../pieces/unit-card.ts';
import { atOnce, type Layer, vanish, visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';
import { type Face, type Price, priceOf, writePrice } from './price.ts';

const [IN, OUT] = ['Sine.easeIn', 'Sine.easeOut'];

/** An action, and how many milliseconds later the next one follows. */
type Moment = readonly [happens: () => void, lasts: number];

export const chestOpens = (screen: Screen, layer: Layer) =>
  visitor<Stage['chest']['chestOpens']>(screen, layer, {
    name: '',
    spot: 'chestOpens',
    sheets: CHEST_SHEETS,
    arrive: atOnce,
    leave: vanish,
    build(group, drawn: CardReveal, isSmooth: boolean) {
      const { light } = build(group, { light: picture(0, 500, 'chestLight', undefined, { by: 'middle' }) });
      if (isSmooth) turn(light, 14000);
      const tellName = names(screen, group, drawn);
      const openChest = chest(screen, group, drawn, isSmooth);
      const card = risingCard(screen, group, drawn);
      const tellBonus = badge(screen, group);
      const progress = progressBar(screen, group, drawn);
      const offerMore = nextChest(screen, group, drawn);
      const shine = sparkle(screen, group);

      const { multiplier, status, unblock } = drawn;
      const next = progress.isFull && CardStatusTable.find((band) => band.multiplier > multiplier);
      const moments: Moment[] = [
        [openChest, 700],
        [shine, 0],
        [card.rise, 300],
        [tellName, 350],
      ];
      if (status !== 'green') moments.push([() => tellBonus(multiplier), 100]);
      moments.push([progress.show, 300]);
      if (!unblock) moments.push([() => {}, 200], [progress.fill, 300]);
      if (next) {
        const makeRoom = () => {
          progress.hide();
          tellBonus(null);
          card.flash();
        };
        moments.push([makeRoom, 300], [() => card.settle(next.status), 500]);
        moments.push([() => tellBonus(next.multiplier), 100]);
      }
      moments.push([offerMore, 250], [() => screen.farm.chest.chestOpens.actionShowClose(), 0]);
      perform(light, moments);
      return {};
    },
  });

/** Performs the actions one after the other on the tweens' clock, for as long as `thing` exists. */
function perform(thing: Phaser.GameObjects.Image, moments: readonly Moment[]): void {
  let total = 0;
  const coming = moments.map(([happens, lasts]) => {
    const moment = { at: total, happens };
    total += lasts;
    return moment;
  });
  const clock = {
    time: 0,
    get isDestroyed() {
      return thing.isDestroyed;
    },
  };
  const onUpdate = () => {
    while (coming[0] && coming[0].at <= clock.time) coming.shift()!.happens();
  };
  thing.scene.tweens.add({ targets: clock, time: total, duration: total, ease: 'Linear', onUpdate });
}

const grow = (thing: Layer, duration: number) =>
  void thing.scene.tweens.add({
    targets: thing.setVisible(true),
    scale: { from: 0, to: 1 },
    duration,
    ease: OUT,
  });

function names(screen: Screen, group: Layer, { rare, type }: CardReveal): () => void {
  const texts = screen.language.texts.game.chest.chestOpens;
  const told = build(group, {
    name: words(0, 0, 70, { text: texts.type[type], edge: [ON_EVENING[0], 10], room: 500, isHidden: true }),
    rare: words(0, 56, 36, {
      text: texts.rare[rare],
      ...LETTERS_OF_RARITY[rare],
      room: 500,
      isHidden: true,
    }),
  });
  return () => {
    pop(told.name.setVisible(true), { ease: OUT });
    pop(told.rare, { ease: OUT, delay: 100 });
  };
}

/** Draws the chest. Returns a function that lets it drop, squash, stretch and spring open. */
function chest(screen: Screen, group: Layer, { chest: kind }: CardReveal, isSmooth: boolean): () => void {
  const { box } = build(group, {
    box: picture(-10, 760, 'chestAtlas', kind, { by: 'foot', scale: 0.4 }),
  });
  const shape = (scaleX: number, scaleY: number, duration = 100, ease = OUT) => ({
    scaleX,
    scaleY,
    duration,
    ease,
  });
  const open = () => {
    box.setFrame(`${kind}Open`);
    if (isSmooth) burst(12, group, -10, 470, ['chestAtlas', 'star'], SPARK);
  };
  return () => {
    screen.tweens.chain({
      targets: box,
      tweens: [
        { y: 580, duration: 200, ease: IN },
        { y: 600, duration: 100, ease: OUT },
      ],
    });
    screen.tweens.chain({
      targets: box,
      tweens: [
        shape(0.7, 1.1, 200, IN),
        shape(1.2, 0.9),
        shape(1, 1),
        { ...shape(1.2, 0.9), delay: 100 },
        { ...shape(0.8, 1.1), onComplete: open },
        shape(1.2, 0.9),
        shape(1, 1),
      ],
    });
  };
}

const SPARK = {
  speedX: [-420, 420],
  speedY: [-1050, -450],
  gravity: 1500,
  scale: [0.4, 1],
  lasts: 900,
  alpha: 0,
} as const;

/** The card turns from its back to its face while it rises. A new status comes with a flash. */
function risingCard(screen: Screen, group: Layer, { status, type }: CardReveal) {
  const { tweens } = screen;
  const card = screen.add.container(0, 450).setScale(0.5).setAlpha(0);
  const face = screen.add.container();
  group.add(card.add(face));
  const { plate } = build(face, {
    plate: picture(0, 0, 'chestAtlas', `s${status}`, { by: 'middle' }),
    unit: picture(1, -1, 'unitsAtlas', type, { by: 'middle' }),
  });
  const { back, flash } = build(card, {
    back: picture(0, 0, 'chestAtlas', 'back', { by: 'middle' }),
    flash: picture(0, 0, 'chestAtlas', 'blink', { by: 'middle' }),
  });
  face.setScale(0, 1);
  flash.setAlpha(0);
  return {
    rise() {
      tweens.add({ targets: card, alpha: 1, scale: 1, duration: 300, ease: OUT });
      tweens.add({ targets: card, y: 150, duration: 300, ease: IN });
      tweens.add({ targets: back, scaleX: 0, duration: 150, ease: IN });
      tweens.add({ targets: face, scaleX: 1, duration: 150, delay: 150, ease: OUT });
    },
    flash() {
      tweens.add({ targets: card, scale: 1.5, duration: 300, ease: IN });
      tweens.add({ targets: flash, alpha: 1, duration: 300, ease: IN });
    },
    settle(reached: CardStatus) {
      plate.setFrame(`s${reached}`);
      tweens.add({ targets: card, scale: 1, duration: 300, ease: IN });
      tweens.add({ targets: flash, alpha: 0, duration: 300, delay: 200, ease: IN });
    },
  };
}

/** Returns a function that shows how much the cards add to the kind's profits. Null takes the number away. */
function badge(screen: Screen, group: Layer): (multiplier: number | null) => void {
  const plate = screen.add.container(0, 196);
  group.add(plate);
  return (multiplier) => {
    plate.removeAll(true);
    if (multiplier === null) return;
    build(plate, {
      plate: picture(0, 0, 'chestAtlas', 'cC', { by: 'middle' }),
      bonus: bonus(15, 1, multiplier),
    });
    grow(plate, 100);
  };
}

/** The bar that fills on the way to the card's next status. This card is one step of it. */
function progressBar(screen: Screen, group: Layer, { part }: CardReveal) {
  const [cards, all] = part.split('/').map(Number) as [number, number];
  const FULL = 105;
  const LEFT = -58;
  const way = screen.add.container(0, 234).setVisible(false);
  group.add(way);
  const { cap, fill, told } = build(way, {
    ground: picture(LEFT, -14, 'chestAtlas', 'uB'),
    fill: picture(LEFT, -14, 'chestAtlas', 'uL'),
    cap: picture(LEFT, -14, 'chestAtlas', 'uR'),
    frame: picture(LEFT, -14, 'chestAtlas', 'uS'),
    arrow: picture(-69, -18, 'chestAtlas', 'uA'),
    told: words(4, 1, 24, { text: part, edge: ['#12306E', 4], room: 92 }),
  });
  const stretch = (length: number) => {
    fill.displayWidth = length + 2;
    cap.x = LEFT + length;
  };
  stretch((FULL * cards) / all);
  return {
    isFull: cards + 1 === all,
    show: () => grow(way, 300),
    hide: () => void way.setVisible(false),
    fill() {
      screen.tweens.add({
        targets: cap,
        x: LEFT + (FULL * (cards + 1)) / all,
        duration: 300,
        ease: OUT,
        onUpdate: () => stretch(cap.x - LEFT),
        onComplete: () => void say(told, `${cards + 1}/${all}`),
      });
    },
  };
}

const FACES: Readonly<Partial<Record<Price['in'], Face>>> = {
  key: { sign: [-67, -27, 'bK'], words: [19, -3, 50, 110] },
  coin: { sign: [-85, -25, 'bC'], words: [25, -2, 38, 118] },
  diamond: { sign: [-75, -23, 'bD'], words: [19, -3, 50, 110] },
};

/** The button for another chest of the same kind. */
function nextChest(screen: Screen, group: Layer, drawn: CardReveal): () => void {
  const { chest: kind } = drawn;
  const again = () => screen.farm.chest.chestOpens.actionButtonTap(kind);
  const { more, open } = build(group, {
    open: button(0, 700, ['chestAtlas', 'bB'], 'openMore', again),
    more: words(0, 781, 40, {
      text: screen.language.texts.game.chest.chestOpens.more,
      edge: ON_EVENING,
      room: 500,
      isHidden: true,
    }),
  });
  const price = priceOf(kind, drawn);
  writePrice(open, price, FACES[price.in]!);
  open.setVisible(false);
  return () => {
    const takeTaps = takeNoTaps(open);
    const onEnd = () => {
      takeTaps();
      tap(more.setVisible(true), 'openMoreWords', again);
    };
    pop(open.setVisible(true), { ease: OUT, onEnd });
  };
}

function sparkle(screen: Screen, group: Layer): () => void {
  const sky = screen.add.container().setAlpha(0);
  group.add(sky);
  stars(
    sky,
    ['chestAtlas', 'star'],
    [
      [-130, 380, 60, 0.8, 1.1, 100],
      [160, 540, 35, 0.7, 1, 200],
      [100, 270, 45, 0.6, 0.9, 300],
    ],
  );
  return () => void screen.tweens.add({ targets: sky, alpha: 1, duration: 500, ease: OUT });
}
