// The old tree with its bird houses: each video builds one, and each house adds a reward.
import { pop } from '../../../kit/screen/motions.ts';
import type { Stage } from '../../rules/stage.ts';
import type { UnitKind } from '../../rules/tables/unit-kinds.ts';
import { build, picture, words } from '../pieces/build.ts';
import { button, loadingPlate, plated, pulsing, videoOffer } from '../pieces/button.ts';
import { ON_PINK } from '../pieces/paper.ts';
import { atOnce, type Layer, vanish, visitor } from '../pieces/visitor.ts';
import { waitSign } from '../pieces/wait.ts';
import type { Screen } from '../screen.ts';

type Houses = Stage['bird']['birdHouses'];

const ON_LEAVES = ['#333333', 5] as const;
const ON_CELL = ['#4A3A2C', 4] as const;
const ON_GREEN = ['#596700', 4] as const;

/** Picture and amount of each reward but the last, which is a card. The cells are 103 units apart. */
const REWARDS = [
  { icon: 'diamond', x: -226, y: -750, amount: '10', amountX: -188, tickX: -184 },
  { icon: 'seed', x: -120, y: -756, amount: '1.1X', amountX: -92, tickX: -81 },
  { icon: 'key', x: -21, y: -751, amount: '3', amountX: 21, tickX: 22 },
  { icon: 'time', x: 83, y: -753, amount: '4', amountX: 124, tickX: 125 },
] as const;

/** Where each perch grows, and where its house will stand. */
const PERCHES = [
  { side: 'Left', x: -130, y: -550, houseX: -94, houseY: -538 },
  { side: 'Right', x: 60, y: -520, houseX: 115, houseY: -474 },
  { side: 'Left', x: -160, y: -428, houseX: -146, houseY: -396 },
  { side: 'Right', x: 50, y: -380, houseX: 95, houseY: -308 },
  { side: 'Left', x: -110, y: -310, houseX: -76, houseY: -254 },
] as const;

export const birdHouses = (screen: Screen, layer: Layer) =>
  visitor<Houses>(screen, layer, {
    name: '',
    keeps: ['updateTime'],
    spot: 'birdHouses',
    sheets: ['birdHouses', 'portraits'],
    arrive: atOnce,
    leave: vanish,
    build(group, count: number, timer: number, unit: UnitKind | '', hasNew: boolean) {
      const houses = Math.min(count, PERCHES.length);
      drawTitle(screen, group);
      const ticks = drawRewards(group, houses, unit);
      const built = drawPerches(group, houses);
      if (hasNew) for (const news of [ticks.at(-1), built.at(-1)]) if (news) pop(news);
      return drawDesk(screen, group, houses, timer > 0);
    },
  });

const middle = (x: number, y: number, frame: string) => picture(x, y, 'birdAtlas', frame, { by: 'middle' });

function drawTitle(screen: Screen, group: Layer): void {
  const texts = screen.language.texts.game.bird.birdHouses;
  build(group, {
    ribbon: picture(-244, -904, 'birdAtlas', 'ribbon'),
    title: words(2, -852, 38, { text: texts.title, edge: ON_PINK, room: 380 }),
    prize: words(2, -650, 40, { text: texts.prize, edge: ON_LEAVES, room: 500 }),
  });
}

/** Draws the cells of the rewards, and returns the ticks of those that are earned. */
function drawRewards(group: Layer, houses: number, unit: UnitKind | ''): Phaser.GameObjects.Image[] {
  REWARDS.forEach(({ icon, x, y, amount, amountX }, place) => {
    const isEarned = place < houses;
    build(group, {
      cell: picture(-254 + 103 * place, -774, 'birdAtlas', isEarned ? 'borderGreen' : 'borderGrey'),
      icon: picture(x, y, 'birdAtlas', icon),
      // The tick would cover half of the amount.
      amount: words(amountX, -704, 18, { text: amount, edge: ON_CELL, isHidden: isEarned }),
    });
  });
  build(group, {
    cell: picture(158, -774, 'birdAtlas', 'borderPink'),
    unit: picture(206, -726, 'unitsAtlas', unit || 'sheep', { by: 'middle', scale: 0.8 }),
  });
  const places = [...REWARDS.map(({ tickX }) => tickX), 228].slice(0, houses);
  return places.map((x) => build(group, { tick: middle(x, -702, 'ok') }).tick);
}

/** Draws the built houses, and the empty perches of the others. Returns the houses. */
const drawPerches = (group: Layer, houses: number): Phaser.GameObjects.Image[] =>
  PERCHES.flatMap(({ side, x, y, houseX, houseY }, place) => {
    if (place < houses) return build(group, { house: middle(houseX, houseY, `house${side}`) }).house;
    build(group, { perch: picture(x, y, 'birdAtlas', `stick${side}`) });
    return [];
  });

/** Draws the foot of the tree: the button to build or to take, and the time until the rewards are ready. */
function drawDesk(
  screen: Screen,
  group: Layer,
  houses: number,
  isWaiting: boolean,
): Pick<Houses, 'showButton' | 'adEnded' | 'updateTime'> {
  const { language } = screen;
  const texts = language.texts.game.bird.birdHouses;
  const { birdHouses } = screen.farm.bird;
  const isEnglish = language.languageCode === 'en';
  const takeAll = () => {
    take.setVisible(false);
    shower(screen, group, houses);
    birdHouses.actionTapGet();
  };
  const plate = ['birdAtlas', 'button'] as const;
  const { loading, next, take } = build(group, {
    loading: loadingPlate(2, -130, 'birdAtlas', texts.noAds),
    next: plated(2, -130, plate, {
      icon: picture(-108, -36, 'birdAtlas', 'ads'),
      label: words(isEnglish ? 23 : 29, -7, isEnglish ? 50 : 36, {
        text: texts.build,
        edge: ON_GREEN,
        room: 138,
      }),
    }),
    take: pulsing(
      button(2, -130, plate, 'takeRewards', takeAll, {
        label: words(2, -7, 50, { text: texts.take, edge: ON_GREEN, room: 220 }),
      }),
      0,
    ),
  });
  const offer = videoOffer(next, 'buildHouse', () => birdHouses.actionTap(), { loading, after: 0 });
  const isReady = houses > 0 && !isWaiting;
  loading.setVisible(!isReady && houses < PERCHES.length);
  take.setVisible(isReady);
  return {
    showButton: offer.show,
    adEnded: offer.wait,
    updateTime: waitSign(screen, group, [2, -50, 'birdAtlas'], texts.time),
  };
}

/** All that was earned flies up out of the button. */
function shower(screen: Screen, group: Layer, houses: number): void {
  const earned = REWARDS.slice(0, houses).map(({ icon }) => icon);
  const rewards = screen.add.particles(2, -130, 'birdAtlas', {
    frame: earned,
    speedX: { min: -200, max: 200 },
    speedY: { min: -1600, max: -1000 },
    gravityY: 2000,
    lifespan: 3000,
    emitting: false,
  });
  group.add(rewards);
  rewards.explode(30);
}
