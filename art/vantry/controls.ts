// Buttons and marks of the quiz show, the studio's furniture, and a banknote.
import { colours, gold, tone } from '../kit/colour.ts';
import { finished, shadowOf } from '../kit/finish.ts';
import { lettering } from '../kit/lettering.ts';
import { thing } from '../kit/package-art.ts';
import {
  across,
  at,
  type Box,
  circle,
  clipped,
  d,
  downward,
  ellipse,
  group,
  layers,
  outward,
  path,
  polygon,
  rect,
} from '../kit/svg.ts';
import { button, buttonSign, roundButtonPicture, signHull, whiteLines } from '../kit/widgets.ts';

/** A large green button with a play sign. */
export function playButton(width: number, height: number): string {
  const box: Box = [4, 4, width - 8, height - 16];
  return layers(
    button(box, colours.green, { radius: (height - 16) / 2, lip: 9, shadow: 6 }),
    rect([9, 9, width - 18, height - 35], (height - 35) / 2, {
      stroke: '#fff6a8',
      strokeOpacity: 0.8,
      strokeWidth: 2,
    }),
    at(width / 2, (height - 21) / 2 + 1, buttonSign('play', colours.green), { scale: (height - 20) / 140 }),
  );
}

const things = {
  gear: { thing: 'gear', colour: colours.blue },
  microphone: { thing: 'microphone', colour: colours.pink },
} as const;

/** A round button with a thing on it. */
export function thingButton(width: number, height: number, what: keyof typeof things): string {
  const { thing: name, colour } = things[what];
  const drawing = at(-62, -66, thing(name, 124, { outline: 5, shadow: false }));
  return roundButtonPicture(width, height, colour, { drawing });
}

/** The button that leads to the businesses: a briefcase under a rising curve. */
export function businessIcon(width: number): string {
  const arrow = 'M10 64L32 44L46 56L74 24M56 22L76 20L75 41';
  const bold = (colour: string, strokeWidth: number) => path(arrow, { stroke: colour, strokeWidth });
  return layers(
    at(3, 4, thing('briefcase', width - 8, { outline: 2.4 })),
    at(0, 2, bold('#0f5a1c', 15)),
    bold('#0f5a1c', 14),
    bold('#fff', 9.5),
    bold('#63e02f', 6.5),
  );
}

/** A slim button beside the row of cards. */
export function sideArrow(width: number, height: number, side: 'left' | 'right'): string {
  const turn = side === 'left' ? -1 : 1;
  return layers(
    button([4, 4, width - 8, height - 14], colours.orange, { radius: 16, lip: 6, shadow: 4 }),
    at(
      width / 2,
      height / 2 - 5,
      whiteLines(`M${-14 * turn} -34L${16 * turn} 0L${-14 * turn} 34`, colours.orange),
      { scale: 0.46 },
    ),
  );
}

/** The mark on the card of a business that can be upgraded. */
export function upgradeMark(width: number, height: number): string {
  const arrow = 'M0 -36L34 2H15V34H-15V2H-34Z';
  const drawing = layers(
    circle(0, 0, 47, downward('#8df04a', colours.green, '#2f9c1c')),
    path(arrow, { fill: '#fff', stroke: '#fff', strokeWidth: 5 }),
  );
  return finished(at(width / 2, height / 2 - 1, drawing, { scale: (width - 8) / 94 }), {
    size: width,
    outline: 2,
  });
}

/** The tick on a daily reward that has been reached. */
export function checkMark(width: number, height: number): string {
  const tick = 'M-36 2L-10 30L38 -30';
  const drawing = layers(
    path(tick, { stroke: '#0f5a1c', strokeWidth: 36 }),
    path(tick, { stroke: '#fff', strokeWidth: 28 }),
    path(tick, { stroke: colours.green, strokeWidth: 19 }),
    path('M-32 -2L-12 18L33 -32', { stroke: '#c8ff9a', strokeWidth: 4 }),
  );
  return at(width / 2, height / 2, drawing, { scale: width / 122 });
}

/** The button under a host's portrait: `free` is for the word "Choose", `chosen` has a tick. */
export function chooseButton(width: number, height: number, state: 'free' | 'chosen'): string {
  const colour = { free: colours.green, chosen: colours.yellow }[state];
  return layers(
    button([4, 4, width - 8, height - 14], colour, { radius: 18, lip: 5, shadow: 4 }),
    state === 'chosen' &&
      at(width / 2, height / 2 - 5, whiteLines('M-38 2L-10 30L40 -28', '#c9780c'), { scale: 0.36 }),
  );
}

// ---- lifelines

const lifelines = {
  audience: () =>
    [-1, 1, 0]
      .map((place) =>
        layers(
          path(
            d`M${place * 17 - 12} 17Q${place * 17 - 12} 1 ${place * 17} 1Q${place * 17 + 12} 1 ${place * 17 + 12} 17Z`,
            place ? '#ffd98a' : '#fff',
          ),
          circle(place * 17, place ? -5 : -8, place ? 6.6 : 8, place ? '#ffd98a' : '#fff'),
        ),
      )
      .join(''),
  call: () =>
    path(
      'M-16 -16Q-9 -20 -6 -12L-4 -6Q-4 -2 -8 0Q-4 8 4 11Q7 7 11 8L17 11Q23 15 17 20Q8 27 -8 13Q-24 -3 -16 -16Z',
      '#fff',
    ) + path('M3 -14Q14 -12 16 0M4 -5Q8 -4 8 1', { stroke: '#ffe98a', strokeWidth: 3.6 }),
  fifty: () => '',
} as const;
export type Lifeline = keyof typeof lifelines;

export function lifelineButton(width: number, height: number, lifeline: Lifeline, isUsed: boolean): string {
  const colour = isUsed
    ? tone(colours.grey, -0.12)
    : { audience: colours.orange, call: '#27b845', fifty: '#2f6bf0' }[lifeline];
  const [x, y] = [width / 2, height / 2 - 4];
  const sign =
    lifeline === 'fifty'
      ? lettering('50:50', x, y + 8, { size: 22.5, ground: colour, foot: '#ffe98a' })
      : at(
          x,
          y,
          finished(lifelines[lifeline](), {
            size: 46,
            box: [-32, -24, 64, 52],
            outline: 2,
            outlineColour: signHull(colour),
            light: 0,
            shade: 0.15,
            shadow: false,
          }),
          { scale: 0.92 },
        );
  const strike = d`M${x - 25} ${y + 15}L${x + 25} ${y - 15}`;
  return layers(
    button([4, 4, width - 8, height - 13], colour, { radius: 22, lip: 5, shadow: 4 }),
    group({ opacity: isUsed ? 0.6 : 1 }, sign),
    isUsed &&
      path(strike, { stroke: '#5c1020', strokeWidth: 9 }) +
        path(strike, { stroke: colours.red, strokeWidth: 5.5 }),
  );
}

// ---- the studio's furniture

/** A deep armchair with golden piping, from the front. */
export function chair(width: number, height: number): string {
  const leather = (light: number) =>
    downward(tone('#d9863a', 0.05 + light), tone('#c56d2c', light), tone('#8a4320', light));
  const leg = 'M-9 0H9L5 26H-5Z';
  const piece = (drawing: string) =>
    finished(drawing, { size: 130, box: [0, 0, width, height], outline: 3, shadow: false });
  const buttons = [
    [0.34, 62],
    [0.5, 48],
    [0.66, 62],
    [0.42, 100],
    [0.58, 100],
  ].map(([x = 0, y = 0]) => circle(width * x, y, 4, { fill: gold[1], stroke: '#6a2f14', strokeWidth: 2 }));
  const back = 'M38 206V74Q38 10 120 10Q202 10 202 74V206Z';
  return layers(
    piece(at(62, 264, path(leg, gold[2])) + at(178, 264, path(leg, gold[2]))),
    piece(path(back, leather(0))),
    path('M50 200V78Q52 22 120 22Q188 22 190 78V200', { stroke: gold[1], strokeWidth: 3.4 }),
    buttons,
    piece(path('M40 196H200V262Q200 270 192 270H48Q40 270 40 262Z', leather(0.02))),
    piece(
      path('M8 178Q8 152 32 152Q56 152 56 178V256Q56 268 44 268H20Q8 268 8 256Z', leather(0.05)) +
        path(
          'M232 178Q232 152 208 152Q184 152 184 178V256Q184 268 196 268H220Q232 268 232 256Z',
          leather(0.05),
        ),
    ),
    circle(32, 177, 9, { fill: gold[1], stroke: '#6a2f14', strokeWidth: 2.4 }) +
      circle(208, 177, 9, { fill: gold[1], stroke: '#6a2f14', strokeWidth: 2.4 }),
  );
}

/**
 * A studio monitor, whose pole stands on the stage behind the question. The audience's vote and the friend who is
 * called cover its screen, and the prize board all of it.
 */
export function display(width: number, height: number): string {
  const middle = width / 2;
  const foot = height - 12;
  const screen: Box = [26, 14, width - 52, 86];
  const piece = (drawing: string) =>
    finished(drawing, { size: 110, box: [0, 0, width, height], outline: 2.6, shadow: false });
  const wave = Array.from({ length: 13 }, (_, i) => {
    const tall = [12, 23, 35, 19, 44, 30, 53, 30, 44, 19, 35, 23, 12][i]!;
    return rect([middle - 3 + (i - 6) * 10.2, 57 - tall / 2, 6, tall], 3, i % 2 ? '#ff8be6' : '#7fe0ff');
  });
  return layers(
    shadowOf((dark) => ellipse(middle, foot, 20, 4, dark), [middle - 34, foot - 10, 68, 20], {
      blur: 4,
      drop: 2,
    }),
    piece(
      rect([middle - 5, 96, 10, foot - 100], 3, across('#c9c3f2', '#7a6cc4')) +
        path(
          d`M${middle - 18} ${foot}Q${middle} ${foot - 16} ${middle + 18} ${foot}Z`,
          downward('#b9b0ee', '#6a5ab4'),
        ),
    ),
    piece(rect([16, 5, width - 32, 104], 15, downward('#e2dcff', '#8f82d6'))),
    rect(screen, 9, downward('#3a1ca0', '#160a4c')),
    clipped(
      rect(screen, 9, '#000'),
      ellipse(middle, 57, 90, 53, outward({}, [0, '#c07bff', 0.55], [1, '#c07bff', 0])) +
        layers(wave) +
        path(
          polygon([
            [16, 14],
            [84, 14],
            [49, 100],
            [16, 100],
          ]),
          { fill: '#fff', fillOpacity: 0.09 },
        ),
    ),
  );
}

/** A falling banknote, plain enough to be known when it is small and turned. */
export function moneyNote(width: number, height: number): string {
  const note = layers(
    rect([3, 3, width - 6, height - 8], 3, downward('#a6f07a', '#4fbf3a')),
    rect([6.5, 6.5, width - 13, height - 15], 2, { stroke: '#e4ffd0', strokeWidth: 1.6 }),
    circle(width / 2, height / 2 - 1, 7, '#e4ffd0'),
  );
  return layers(
    finished(note, { size: width, box: [0, 0, width, height], outline: 1.8, shadow: false }),
    lettering('$', width / 2, height / 2 + 4, { size: 14, outline: 0, colour: '#1f7a2a' }),
  );
}
