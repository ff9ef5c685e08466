// Tall stories about music and instruments.
import { animalAt } from '../../kit/animals/herd.ts';
import { colours, lit } from '../../kit/colour.ts';
import { inkLine } from '../../kit/creatures.ts';
import { flatIcon } from '../../kit/package-art.ts';
import { arm } from '../../kit/people/arms.ts';
import { cast } from '../../kit/people/cast.ts';
import { person } from '../../kit/people/person.ts';
import { posed } from '../../kit/people/poses.ts';
import { habitat } from '../../kit/scenery/habitats.ts';
import { room } from '../../kit/scenery/indoors.ts';
import { contactShadow } from '../../kit/scenery/land.ts';
import {
  across,
  at,
  between,
  circle,
  clipped,
  d,
  downward,
  ellipse,
  layers,
  path,
  rect,
} from '../../kit/svg.ts';
import { lake, wood } from '../grounds/landscapes.ts';
import { arms, face } from './alive.ts';
import { crawlerHead, crocodileHead } from './figures.ts';
import { wheel } from './props.ts';
import { web } from './small-creatures.ts';
import type { Stories } from './story.ts';
import { street } from './streets.ts';
import { eye, prop, told, toy } from './telling.ts';

export const music: Stories = {
  real: {
    32: told(carrotFlute, street, 17),
  },
  fake: {
    5: told(pianoForMice, room, 'parlour', 18),
    36: told(cherryNotes, habitat, 'meadow', 16),
    89: told(accordionCaterpillar, habitat, 'meadow', 11),
    102: told(webHarp, wood, 'summer', 'evening', 6),
    110: told(crocodilePiano, lake, 'summer', 'day', 7),
    119: told(motherCello, street, 8),
    153: told(noteNest, habitat, 'forest', 7),
  },
};

/** An orchestra in Vienna plays only what it has bought at the market. */
function carrotFlute(): string[] {
  const orange = '#ff9326';
  const flute = layers(
    toy(
      [-30, -12, 60, 142],
      path('M-2 92L-20 122M0 92V126M2 92L20 122', { stroke: '#5fb83a', strokeWidth: 9 }),
      path('M-7 -4Q0 -9 7 -4L17 84Q0 102 -17 84Z', across(lit(orange, 0.1), orange, lit(orange, -0.1))),
    ),
    path('M-13 56h8M14 66h-9M-10 24h6M12 12h-6M-15 78h8', { stroke: lit(orange, -0.14), strokeWidth: 2.4 }),
    [14, 30, 46, 62].map((y) => ellipse(1, y, 3.8, 4.4, '#7a3a12')),
  );
  const playing = posed({
    mouth: 10,
    smile: 0,
    open: 0.2,
    round: 1,
    eyes: [0, 0],
    left: { x: 126, y: 226, hand: 'fist', bend: 30, at: 'front' },
    right: { x: 176, y: 252, hand: 'fist', bend: -10, at: 'front' },
  });
  const stall = rect([-10, 236, 400, 40], 0, downward('#d9a066', '#a9683a'));
  return [
    at(
      60,
      4,
      layers(
        person('kate', playing),
        at(150, 152, flute, { scale: 1.14 }),
        // The arms once more, for the fingers lie on the carrot.
        arm('left', playing.left, cast.kate),
        arm('right', playing.right, cast.kate),
      ),
      { scale: 0.88 },
    ),
    toy([-10, 230, 400, 50], stall),
    prop('musical-notes', 316, 60, 60),
    prop('musical-note', 58, 70, 48),
    prop('musical-note', 338, 146, 34),
    prop('cucumber', 44, 212, 70),
    prop('bell-pepper', 338, 208, 66),
  ];
}

/** Three mice play the piano with their feet, while the cat sings. */
function pianoForMice(): string[] {
  const [left, top, key] = [30, 100, 32];
  const whites = Array.from({ length: 10 }, (_, i) =>
    rect([left + i * key + 1, top, key - 2, 134], 5, downward('#ffffff', '#e6e9f4')),
  );
  const blacks = [1, 2, 4, 5, 6, 8, 9].map((i) => {
    const x = left + i * key - 10;
    return rect([x, top - 2, 20, 82], 4, '#2a2735') + rect([x + 4, top, 12, 70], 3, '#4a465c');
  });
  return [
    contactShadow(190, 254, 350),
    animalAt(190, 120, 0.64, 'kitten', { mood: 'laughing', wave: 0, tilt: -6 }),
    prop('musical-notes', 108, 44, 56, { turn: -10 }),
    prop('musical-note', 262, 42, 48, { turn: 10 }),
    toy(
      [8, 74, 364, 180],
      rect([14, 80, 352, 170], 16, downward('#9a4a3a', '#6f2f2a')),
      rect([left - 4, top - 8, 328, 148], 4, '#33303f'),
    ),
    ...whites,
    ...blacks,
    animalAt(72, 232, 0.5, 'mouse', 'glad'),
    animalAt(190, 226, 0.5, 'mouse', 'laughing'),
    animalAt(308, 232, 0.5, 'mouse', { mood: 'glad', flip: true }),
  ];
}

/** Cherries for notes: a tune for a sweet tooth. */
function cherryNotes(): string[] {
  const lines = [0, 1, 2, 3, 4].map((i) => rect([36, 96 + i * 20, 308, 3], 1, '#5a4a60'));
  const sheet = layers(
    toy(
      [16, 44, 348, 196],
      path('M22 52Q110 44 190 52T358 50V228Q270 236 190 228T22 230Z', downward('#fffdf5', '#f7e6c4')),
    ),
    lines,
    at(2, 52, flatIcon('g-clef', 168, '#33303f')),
    prop('cherries', 170, 144, 84) + prop('cherries', 240, 112, 84) + prop('cherries', 306, 132, 84),
  );
  return [
    toy(
      [120, 180, 80, 80],
      path('M150 190V246M150 232L126 252M150 232L174 252', { stroke: '#8a5a34', strokeWidth: 7 }),
    ),
    at(-8, -30, sheet, { scale: 0.94 }),
    contactShadow(316, 254, 110),
    animalAt(304, 256, 0.7, 'rooster', { mood: 'glad', look: [-0.8, -0.6] }),
  ];
}

/** A caterpillar like an accordion: one pull, and it is a little further on. */
function accordionCaterpillar(): string[] {
  const [x, y, count] = [194, 200, 16];
  const point = (i: number, reach: number) => {
    const angle = Math.PI * (1 + i / count);
    const out = reach + (i % 2 ? 7 : 0);
    return d`${x + Math.cos(angle) * out} ${y + Math.sin(angle) * (out + 22)}`;
  };
  const folds = Array.from({ length: count }, (_, i) =>
    path(
      `M${point(i, 72)}L${point(i, 120)}L${point(i + 1, 120)}L${point(i + 1, 72)}Z`,
      i % 2 ? '#c2304a' : '#ff6a6a',
    ),
  );
  const edges = Array.from({ length: count - 1 }, (_, i) => `M${point(i + 1, 72)}L${point(i + 1, 120)}`);
  return [
    contactShadow(190, 248, 310),
    toy([60, 46, 270, 160], ...folds),
    inkLine(edges.join(''), 2),
    toy([246, 172, 104, 80], rect([252, 180, 92, 68], 12, downward('#8fd04a', '#5fa832'))),
    ...[0, 1, 2, 3, 4].map((i) => rect([261 + i * 15, 192, 14, 44], 2, '#ffffff')),
    ...[0, 1, 2, 3].map((i) => rect([271.5 + i * 15, 192, 8, 25], 1, '#33303f')),
    at(88, 200, crawlerHead('#a4e05a', 'eager'), { scale: 1.1 }),
    prop('musical-notes', 194, 172, 62),
    prop('musical-note', 318, 86, 44, { turn: 10 }),
  ];
}

/** A harp with a spider's web for strings. It catches an audience. */
function webHarp(): string[] {
  const inside = 'M118 40L262 62L118 222Z';
  const gold = between([100, 20], [260, 240], '#ffe08a', '#e8a030', '#b56a1c');
  const beam = (line: string, strokeWidth: number) => path(line, { stroke: gold, strokeWidth });
  return [
    contactShadow(170, 250, 200),
    clipped(path(inside, '#000'), web(164, 104, 150, 7)),
    toy(
      [80, 0, 230, 256],
      beam('M110 38V226', 17),
      beam('M108 34C140 8 160 52 200 54S252 34 272 54', 19),
      beam('M274 60L122 234', 24),
      rect([92, 232, 76, 16], 7, gold),
      circle(104, 30, 15, gold),
    ),
    ...[140, 164, 188, 212, 236].map((x, i) => circle(x, [34, 46, 54, 52, 46][i]!, 3.4, '#8a4a1c')),
    animalAt(166, 132, 0.46, 'spider', { look: [1, 0.4] }),
    contactShadow(326, 250, 90),
    prop('mushroom', 326, 214, 80),
    animalAt(324, 186, 0.5, 'fly', { mood: 'scared', look: [-1, -0.2] }),
  ];
}

function crocodilePiano(): string[] {
  const key = (x: number, y: number, tall: number) =>
    rect([x, y, 13, tall], 2, { fill: '#ffffff', stroke: colours.ink, strokeWidth: 1.6 });
  const black = (i: number, y: number) =>
    i % 7 === 2 || i % 7 === 6 ? '' : rect([-125 + i * 13, y, 8, 17], 1, '#2a2735');
  const keys = Array.from(
    { length: 10 },
    (_, i) => key(-134 + i * 13, -102, 27) + key(-134 + i * 13, -75, 30),
  );
  const sharps = Array.from({ length: 9 }, (_, i) => black(i, -102) + black(i, -62));
  const throat = path('M-130 -100L-10 -90C14 -88 32 -96 42 -110C44 -80 24 -52 -6 -48L-120 -46Z', {
    fill: '#8d2238',
    stroke: colours.ink,
    strokeWidth: 2.6,
  });
  const dimple = inkLine('M34 -114Q46 -114 50 -104', 3);
  return [
    at(224, 274, crocodileHead(layers(throat, dimple, keys, sharps)), { scale: 1.16 }),
    animalAt(92, 118, 0.46, 'tit', { mood: 'glad', look: [0.4, 1] }),
  ];
}

/** A stringed instrument upright with a face, 200 high, standing on the origin. */
function fiddle(wood: string): string {
  const body =
    'M0 -118C26 -118 40 -104 38 -86C36 -74 28 -70 30 -60C34 -50 50 -46 50 -24C50 0 28 8 0 8S-50 0 -50 -24C-50 -46 -34 -50 -30 -60C-28 -70 -36 -74 -38 -86C-40 -104 -26 -118 0 -118Z';
  return layers(
    toy(
      [-56, -206, 112, 220],
      rect([-7, -186, 14, 80], 3, '#4a2f2a'),
      path('M-9 -186Q-12 -204 2 -204Q14 -202 10 -190L9 -180H-9Z', lit(wood, -0.1)),
      path('M-18 -176H18M-18 -164H18', { stroke: '#4a2f2a', strokeWidth: 5 }),
      path(body, downward(lit(wood, 0.07), lit(wood, -0.05))),
    ),
    path('M-4 -184V-20M4 -184V-20', { stroke: '#fff6e2', strokeWidth: 1.6 }),
    rect([-14, -22, 28, 6], 2, '#4a2f2a'),
    path('M-28 -44q-8 10 0 20M28 -44q8 10 0 20', { stroke: '#4a2f2a', strokeWidth: 3.4 }),
    face(0, -84, 66, 'eager'),
  );
}

function motherCello(): string[] {
  return [
    contactShadow(120, 250, 130),
    contactShadow(270, 250, 160),
    arms('#c8703a', [82, 176, 46, 172, 34, 140]),
    at(116, 240, fiddle('#d9803f'), { scale: 1.14 }),
    at(274, 196, fiddle('#ffa85a'), { scale: 0.56, turn: 12 }),
    toy(
      [196, 120, 150, 110],
      path('M206 164L222 182', { stroke: '#5d6b86', strokeWidth: 7 }),
      path('M218 176H328Q326 214 290 216H250Q220 212 218 176Z', downward('#8fd6ff', '#4aa8e8')),
      path('M328 176C340 140 322 124 300 122L296 176Z', downward('#5fb8f0', '#3a8fd8')),
    ),
    path('M226 190H322', { stroke: '#fff', strokeWidth: 5 }),
    wheel(246, 232, 15) + wheel(306, 232, 15),
    arms('#c8703a', [160, 180, 184, 192, 206, 168]),
  ];
}

function noteNest(): string[] {
  const chick = (x: number, y: number, turn: number, colour: string) =>
    at(
      x,
      y,
      layers(
        toy(
          [-26, -84, 70, 100],
          path('M15 0V-70Q22 -54 36 -48Q40 -36 32 -26', { stroke: colour, strokeWidth: 6.4 }),
          ellipse(0, 0, 20, 15, colour, -14),
        ),
        path('M-10 -4L-24 -14L-22 6Z', { fill: '#ffb52e', stroke: colours.ink, strokeWidth: 2 }),
        eye(-3, -4, 4.2),
      ),
      { turn, scale: 0.94 },
    );
  const inside = layers(rect([0, -20, 380, 162], 0, '#000'), ellipse(150, 142, 54, 26, '#000'));
  return [
    toy(
      [-10, 176, 400, 70],
      path('M-10 226Q120 206 250 216T392 200', { stroke: '#8a5a36', strokeWidth: 17 }),
    ),
    prop('empty-nest', 154, 168, 174),
    clipped(
      inside,
      layers(chick(150, 132, 2, '#c2407a'), chick(116, 146, -8, '#4a55a8'), chick(186, 146, 8, '#2f8f8a')),
    ),
    animalAt(306, 214, 0.72, 'tit', { mood: 'glad', wave: 0, look: [-1, 0] }),
    prop('worm', 272, 164, 38),
  ];
}
