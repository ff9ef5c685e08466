// Birds.
import { colours, lit } from '../../kit/colour.ts';
import { inkLine } from '../../kit/creatures.ts';
import { habitat } from '../../kit/scenery/habitats.ts';
import { boulder, contactShadow } from '../../kit/scenery/land.ts';
import { limbPath } from '../../kit/shapes.ts';
import {
  across,
  at,
  circle,
  clipped,
  d,
  downward,
  ellipse,
  layers,
  mirrored,
  type Point,
  path,
  rect,
} from '../../kit/svg.ts';
import { coast, valley, wood } from '../grounds/landscapes.ts';
import { cube, straw } from './props.ts';
import type { Stories } from './story.ts';
import { eye, prop, told, toy } from './telling.ts';

export const birds: Stories = {
  real: {
    61: told(blueFeet, coast, 'open', 'day', 4),
    69: told(pebbleProposal, habitat, 'ice', 3),
    74: told(blueEggs, habitat, 'meadow', 3),
  },
  fake: {
    37: told(penguinsInFlight, valley, 'winter', 'day', 9),
    39: told(headInSand, habitat, 'desert', 4),
    98: told(cubicEggs, habitat, 'meadow', 8),
    118: told(cardTail, habitat, 'forest', 5),
    141: told(owlLamps, wood, 'summer', 'night', 4),
  },
};

function blueFeet(): string[] {
  const blue = '#2fb4f2';
  const foot = (x: number, y: number, turn: number) =>
    at(
      x,
      y,
      toy(
        [-34, -60, 70, 74],
        rect([-5, -56, 10, 50], 4, blue),
        path('M-6 -14L-30 8Q-22 12 -14 8Q-6 14 2 8Q12 13 18 7Q26 10 32 4L6 -14Z', blue),
      ) + path('M-2 -8L-14 6M0 -8L2 7M3 -9L18 5', { stroke: lit(blue, -0.16), strokeWidth: 2.4 }),
      { turn },
    );
  return [
    boulder(196, 276, 300, 52, '#b9a58f', 4),
    foot(176, 232, 0),
    foot(238, 214, -28),
    toy([250, 120, 110, 70], path('M262 150C300 136 338 150 356 172C320 178 286 178 262 172Z', '#6f4f3a')),
    toy([30, 50, 100, 46], path('M126 56L40 82Q34 88 42 90L128 90Z', downward('#8fb4cc', '#5f86a4'))),
    toy(
      [110, 24, 210, 176],
      path(
        'M130 124C116 100 112 84 116 62C124 32 168 30 178 62C182 80 184 92 196 98C224 100 244 108 262 118C300 138 306 176 262 188C210 202 150 196 136 168C128 152 130 140 130 124Z',
        downward('#f3e6d2', [0.3, '#fffdf6'], '#e3dccf'),
      ),
    ),
    toy(
      [170, 104, 150, 78],
      path(
        'M178 124C210 104 270 120 312 168C270 184 206 180 184 158C176 146 174 134 178 124Z',
        downward('#9a7252', '#6f4f3a'),
      ),
    ),
    inkLine('M208 148Q232 160 262 160M214 134Q244 146 276 148', 2.4),
    path('M132 42l4 20M146 38l0 20M160 42l-4 20M170 54l-8 16', { stroke: '#b98f68', strokeWidth: 3 }),
    inkLine('M50 87L116 78', 2.2),
    circle(136, 66, 7.4, '#ffd95a'),
    eye(136, 66, 4.6),
  ];
}

/** An Adélie penguin 150 high, its foot at the origin; it looks to the right. */
function penguin(flipper: Point): string {
  const black = '#33364d';
  return layers(
    toy([-36, -14, 80, 20], ellipse(-14, -5, 18, 8, '#ffab7a'), ellipse(18, -5, 18, 8, '#ffab7a')),
    toy(
      [-60, -154, 120, 152],
      path(
        'M-2 -150C26 -150 38 -128 36 -108C50 -84 52 -36 32 -12C14 -2 -18 -2 -34 -12C-54 -40 -50 -86 -38 -110C-38 -132 -26 -150 -2 -150Z',
        downward(lit(black, 0.08), black),
      ),
    ),
    path(
      'M8 -100C34 -96 42 -40 26 -16C12 -8 -12 -8 -22 -16C-34 -44 -22 -96 8 -100Z',
      downward('#ffffff', '#dfeaf5'),
    ),
    toy(
      [-60, -100, 120, 84],
      path(limbPath([-36, -88], 11, [-50, -42], 7), black),
      path(limbPath([36, -86], 11, flipper, 7), black),
    ),
    toy([24, -136, 40, 24], path('M30 -130Q46 -132 56 -120Q42 -114 28 -118Z', '#e8734a')),
    circle(14, -128, 8, '#fff'),
    eye(15, -128, 4.8),
  );
}

/** Who wants to build a nest together brings a stone. */
function pebbleProposal(): string[] {
  return [
    contactShadow(112, 248, 130),
    contactShadow(272, 248, 130),
    at(112, 250, penguin([62, -74]), { scale: 1.28 }),
    at(272, 250, mirrored(0, penguin([46, -44])), { scale: 1.2 }),
    toy(
      [178, 136, 34, 30],
      path('M184 154Q182 142 194 140Q208 140 208 152Q206 162 194 162Q186 162 184 154Z', '#9aa3bd'),
    ),
    prop('red-heart', 194, 58, 50),
    ...[
      [182, 242],
      [200, 246],
      [192, 232],
      [212, 240],
    ].map(([x, y], i) =>
      ellipse(x!, y!, 9, 6.6, {
        fill: lit('#9aa3bd', (i - 2) * 0.04),
        stroke: colours.ink,
        strokeWidth: 1.8,
      }),
    ),
  ];
}

interface HenMood {
  wide?: boolean;
}

/** A hen 180 wide that sits on y 0 and looks to the left. */
function hen(coat: string, { wide = false }: HenMood = {}): string {
  return layers(
    toy(
      [-70, -178, 60, 60],
      path(
        'M-58 -134C-66 -150 -60 -166 -50 -162C-50 -178 -34 -178 -32 -162C-22 -170 -12 -156 -22 -138Z',
        '#f0483f',
      ),
    ),
    toy(
      [-96, -152, 200, 154],
      path(
        'M-44 -148C-16 -150 -8 -122 0 -104C24 -90 50 -98 70 -136C92 -128 104 -90 92 -54C80 -16 44 0 4 0C-44 0 -74 -22 -74 -62C-74 -92 -70 -144 -44 -148Z',
        downward(lit(coat, 0.07), lit(coat, -0.04)),
      ),
    ),
    toy(
      [-20, -84, 92, 60],
      path('M-14 -74C10 -86 44 -80 66 -58C54 -34 18 -26 -4 -40C-16 -50 -18 -62 -14 -74Z', lit(coat, -0.07)),
    ),
    inkLine('M12 -56Q28 -46 44 -52M4 -46Q18 -38 32 -40', 2.4),
    toy([-108, -134, 44, 34], path('M-68 -130L-102 -114L-68 -106Z', '#ffb52e')),
    toy([-80, -110, 26, 34], ellipse(-68, -94, 8, 13, '#f0483f')),
    wide
      ? circle(-46, -122, 11, { fill: '#fff', stroke: colours.ink, strokeWidth: 2.4 }) +
          circle(-49, -119, 4, '#1d1030')
      : eye(-46, -122, 5.6),
    ellipse(-34, -106, 8, 5, { fill: '#ff5f6e', fillOpacity: 0.4 }),
  );
}

/** Araucana hens lay them so. */
function blueEggs(): string[] {
  // The shades of the brown egg, on blue.
  const blue = (colour: string) => lit('#8fd3ea', (Number.parseInt(colour.slice(1, 3), 16) - 235) / 700);
  return [
    contactShadow(190, 250, 280),
    at(214, 214, hen('#c9793f'), { scale: 1.14 }),
    straw(190, 230, 270),
    prop('egg', 112, 206, 58, { turn: -14, paint: blue }),
    prop('egg', 158, 214, 60, { turn: 8, paint: blue }),
    prop('egg', 206, 212, 58, { turn: -6, paint: blue }),
    straw(190, 230, 270, { front: true }),
  ];
}

function cubicEggs(): string[] {
  return [
    contactShadow(190, 250, 300),
    straw(236, 234, 212),
    at(242, 222, hen('#f6f3ee', { wide: true }), { scale: 1.2 }),
    straw(236, 234, 212, { front: true }),
    cube(60, 244, 44, '#f7e3bf'),
    cube(112, 248, 44, '#f7e3bf'),
    cube(86, 202, 44, '#f7e3bf'),
  ];
}

function penguinsInFlight(): string[] {
  const black = '#33364d';
  const body =
    'M-66 6C-54 -18 -20 -30 14 -28C22 -42 34 -48 46 -46C62 -44 70 -32 68 -18C66 -6 56 2 46 8C28 28 -34 34 -66 6Z';
  const flyer = layers(
    toy([-20, -84, 60, 74], path(limbPath([8, -18], 13, [-10, -70], 6), lit(black, -0.04))),
    toy([-96, -10, 50, 40], ellipse(-76, 4, 15, 6, '#ffab7a', 8), ellipse(-70, 14, 15, 6, '#ffab7a', -12)),
    toy(
      [-74, -52, 170, 90],
      path('M62 -34Q84 -32 92 -22Q78 -16 60 -18Z', '#e8734a'),
      path(body, downward(lit(black, 0.08), black)),
    ),
    clipped(path(body, '#000'), path('M-70 10C-30 10 20 14 58 -14L70 40H-70Z', '#ffffff')),
    toy([-40, -10, 70, 72], path(limbPath([8, 0], 13, [-18, 50], 6), lit(black, 0.04))),
    circle(48, -28, 8, '#fff'),
    eye(49.5, -28, 4.8),
  );
  const places: [number, number, number][] = [
    [66, 44, 0.58],
    [176, 62, 0.76],
    [50, 230, 0.58],
    [166, 194, 0.8],
    [292, 126, 1.04],
  ];
  return places.map(([x, y, scale]) => at(x, y, flyer, { scale: scale * 0.86, turn: -8 }));
}

/** It only bends down to turn its eggs. */
function headInSand(): string[] {
  const skin = '#e8b9a0';
  const leg = (x: number, turn: number) =>
    at(
      x,
      160,
      toy(
        [-20, -6, 60, 98],
        path(limbPath([0, 0], 15, [8, 42], 5.4), skin),
        path('M8 42L0 82', { stroke: skin, strokeWidth: 9 }),
        path('M0 84H22M0 84L-9 86', { stroke: skin, strokeWidth: 8 }),
      ),
      { turn },
    );
  const plumes = [-8, 18, 44, 70, 96].map((turn, i) =>
    at(
      292,
      106,
      path(
        'M-4 0C-22 -22 -16 -54 2 -62C18 -54 20 -22 6 0Z',
        downward('#ffffff', i % 2 ? '#d3d8e8' : '#e6eaf5'),
      ),
      { turn },
    ),
  );
  return [
    contactShadow(230, 248, 200),
    contactShadow(84, 246, 90, 0.25),
    leg(228, 5),
    leg(266, -5),
    toy([50, 110, 150, 132], path('M184 136C120 96 78 150 84 232', { stroke: skin, strokeWidth: 15 })),
    toy([276, 34, 92, 112], ...plumes),
    toy(
      [150, 56, 164, 128],
      path(
        'M164 130C160 84 210 56 256 66C302 76 318 116 300 148C280 180 220 186 190 170C174 160 166 146 164 130Z',
        downward('#4d4a60', '#2f2c3f'),
      ),
    ),
    toy(
      [196, 92, 120, 72],
      path('M204 108C240 88 286 102 304 134C284 158 232 160 208 136C200 126 200 116 204 108Z', '#423f55'),
    ),
    inkLine('M224 126Q250 138 278 134M232 112Q262 122 288 122', 2.4),
    path(
      'M28 252Q50 224 70 229Q84 216 100 229Q122 226 146 252Q86 264 28 252Z',
      downward('#fbd08a', '#dc9a50'),
    ),
  ];
}

function cardTail(): string[] {
  const suits = [
    (x: number) =>
      path(`M${x} 0C${x - 16} -12 ${x - 8} -26 ${x} -16C${x + 8} -26 ${x + 16} -12 ${x} 0Z`, '#f0483f'),
    (x: number) =>
      path(
        `M${x} -26C${x + 18} -12 ${x + 12} 0 ${x + 2} -6L${x + 6} 3H${x - 6}L${x - 2} -6C${x - 12} 0 ${x - 18} -12 ${x} -26Z`,
        '#33303f',
      ),
    (x: number) => path(`M${x} -26L${x + 10} -12L${x} 2L${x - 10} -12Z`, '#f0483f'),
    (x: number) =>
      circle(x, -19, 6.4, '#33303f') +
      circle(x - 6.6, -9, 6.4, '#33303f') +
      circle(x + 6.6, -9, 6.4, '#33303f') +
      path(`M${x - 5} 3L${x} -12L${x + 5} 3Z`, '#33303f'),
  ];
  const card = (suit: string) =>
    toy([-28, -190, 56, 190], rect([-24, -186, 48, 150], 7, '#ffffff')) + at(0, -154, suit, { scale: 0.95 });
  const fan = Array.from({ length: 11 }, (_, i) =>
    at(190, 212, card(suits[i % 4]!(0)), { turn: -80 + i * 16, scale: 0.95 }),
  );
  const blue = '#2a62d8';
  return [
    contactShadow(190, 248, 150),
    ...fan,
    toy(
      [150, 216, 80, 38],
      path('M178 214V244M202 214V244M178 244l-12 4M178 244l10 4M202 244l-10 4M202 244l12 4', {
        stroke: '#f5a92a',
        strokeWidth: 5,
      }),
    ),
    toy(
      [146, 84, 92, 144],
      path(
        'M188 100C206 100 212 116 208 134C202 158 230 172 230 196C230 220 210 226 190 226S150 218 150 194C150 168 176 152 170 132C164 114 172 100 188 100Z',
        downward(lit(blue, 0.1), lit(blue, -0.05)),
      ),
      path('M170 118L150 126L172 130Z', '#ffc61f'),
    ),
    inkLine('M184 100L176 82M190 99V78M196 100L204 82', 2.6),
    [176, 190, 204]
      .map((x, i) =>
        circle(x, i === 1 ? 76 : 80, 4.6, { fill: colours.teal, stroke: colours.ink, strokeWidth: 1.8 }),
      )
      .join(''),
    circle(184, 118, 7, '#fff'),
    eye(183, 118, 4.2),
  ];
}

/** Dipped for nobody. */
function owlLamps(): string[] {
  const beam = (lamp: number, edge: number) =>
    path(d`M${lamp} 66L${edge} 74V222L${lamp} 100Z`, {
      fill: across(
        ...(edge < lamp
          ? ([
              [0, '#ffe98a', 0.25],
              [1, '#fff6b0', 0.9],
            ] as const)
          : ([
              [0, '#fff6b0', 0.9],
              [1, '#ffe98a', 0.25],
            ] as const)),
      ),
    });
  const lamp = (x: number) =>
    circle(x, 83, 24, { fill: '#fffbe0', stroke: colours.ink, strokeWidth: 3 }) +
    circle(x, 83, 10, '#ffd95a');
  return [
    toy(
      [20, 150, 380, 66],
      path('M394 190Q300 178 200 192T30 188', { stroke: '#7a5236', strokeWidth: 15 }),
      path('M330 184Q346 168 362 164', { stroke: '#7a5236', strokeWidth: 7 }),
    ),
    prop('owl', 200, 108, 184),
    beam(170, -10),
    beam(230, 390),
    lamp(172) + lamp(227),
    prop('mouse', 66, 156, 62, { flip: true }),
  ];
}
