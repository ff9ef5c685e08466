// What a question stands on: its panel with the crystals on offer, four framed cards and their captions.
import { colours, tone } from '../../kit/colour.ts';
import { within } from '../../kit/effects.ts';
import { blurred } from '../../kit/finish.ts';
import { thing } from '../../kit/package-art.ts';
import { glintPath } from '../../kit/shapes.ts';
import {
  at,
  type Box,
  circle,
  d,
  downward,
  group,
  layers,
  type Point,
  path,
  polyline,
  rect,
} from '../../kit/svg.ts';
import { button } from '../../kit/widgets.ts';

// ---- the question

/** A dark plate for white words; on its lower edge lie crystals, their middles at `sockets` from the left. */
export function questionPanel(width: number, _height: number, sockets: number[]): string {
  const plate: Box = [4, 4, width - 12, 84];
  const [x, y, w, h] = plate;
  const sill = 89;
  const reach = 25;
  const tray: Box = [sockets[0]! - reach, sill - 24, sockets.at(-1)! - sockets[0]! + 2 * reach, 47];
  const inner: Box = [x + 6, y + 6, w - 12, h - 17];
  return layers(
    button(plate, colours.blue, { radius: 24, lip: 6, gloss: false }),
    rect(inner, 18.5, downward('#0f2f74', '#1a479c')),
    rect([x + 24, y + 9, w - 48, 15], 7.5, { fill: '#fff', fillOpacity: 0.07 }),
    button(tray, colours.blue, { radius: 23.5, lip: 4, gloss: false, shadow: 3 }),
    sockets.map((socket) =>
      layers(
        circle(socket, sill - 1, 19, '#0c2861'),
        circle(socket, sill + 0.6, 17.4, downward('#0a1f52', '#1d4fa8')),
      ),
    ),
  );
}

export const crystal = (width: number, height: number) =>
  at((width - 37) / 2, (height - 37) / 2, thing('gem-stone', 37, { outline: 1.8 }));

// ---- cards

export type Verdict = 'open' | 'right' | 'wrong';

/** Where the card's picture covers the frame. */
const window: Box = [27, 26.5, 235, 162];

/** The frame round a card's picture, and what becomes of it when the card is chosen. */
export function cardFrame(_width: number, _height: number, verdict: Verdict, t: number): string {
  if (verdict === 'right') return glowingFrame(t);
  if (verdict === 'wrong') return crackedFrame(t);
  return frame('#cfe6ff');
}

const outer: Box = [16, 17.5, 257, 184];

function frame(colour: string, strength = 0): string {
  const [x, y, width, height] = outer;
  const [, , , windowHeight] = window;
  const light = strength > 0 ? tone(colour, 0.1, 0.9, 8) : '#ffffff';
  const dark = strength > 0 ? tone(colour, -0.32, 0.85, -8) : '#12356b';
  return layers(
    rect([x - 2.5, y - 2.5, width + 5, height + 5], 14.5, dark),
    rect(outer, 12, tone(colour, -0.12, 1.1, -6)),
    rect([x, y, width, height - 5], 12, downward(light, colour)),
    rect([x + 2, y + 2, width - 4, height - 9], 10, { stroke: '#fff', strokeOpacity: 0.7, strokeWidth: 2 }),
    // Seen only when a picture doesn't come.
    rect([window[0] - 1.5, window[1] - 1.5, window[2] + 3, windowHeight + 3], 2, dark),
    rect([window[0], window[1], window[2], windowHeight], 0, downward('#5d9fe0', '#8cc6f2')),
  );
}

function halo(colour: string, strength: number): string {
  const [x, y, width, height] = outer;
  const ring = rect([x - 2, y - 2, width + 4, height + 4], 15, { stroke: colour, strokeWidth: 13 });
  return group({ opacity: strength }, blurred(ring, 4.6, [x - 9, y - 9, width + 18, height + 18]));
}

/** Places round the frame, as shares of the way from its upper left corner. */
function onFrame(share: number): Point {
  const [x, y, width, height] = [outer[0] + 4, outer[1] + 4, outer[2] - 8, outer[3] - 8];
  const way = (((share % 1) + 1) % 1) * 2 * (width + height);
  if (way < width) return [x + way, y];
  if (way < width + height) return [x + width, y + way - width];
  if (way < 2 * width + height) return [x + 2 * width + height - way, y + height];
  return [x, y + 2 * (width + height) - way];
}

function glowingFrame(t: number): string {
  const flare = within(t / 0.2) * (1 - 0.5 * within((t - 0.55) / 0.45));
  const sparks = Array.from({ length: 14 }, (_, i) => {
    const born = ((i * 5) % 14) / 22;
    const age = (t - born) / 0.36;
    if (age <= 0 || age >= 1) return '';
    const [x, y] = onFrame(i / 14 + 0.03 + age * 0.02);
    return glintPath(x, y, (i % 3 ? 11 : 16) * Math.sin(age * Math.PI));
  });
  return layers(
    halo('#7dff3a', flare),
    frame('#58d42a', 1),
    path(sparks.join(''), { fill: '#fff', stroke: '#eaffb0', strokeWidth: 1 }),
  );
}

function crackedFrame(t: number): string {
  const shaking = within(1 - t / 0.8);
  const shift = 4 * shaking * Math.sin(t * 6 * Math.PI);
  const cracks = [
    [
      [214, 17],
      [220, 21],
      [216, 24],
      [222, 28],
    ],
    [
      [272, 60],
      [267, 66],
      [270, 71],
      [261, 77],
    ],
    [
      [16, 128],
      [21, 133],
      [18, 138],
      [28, 144],
    ],
  ] as const;
  const lines = cracks.map((line) => polyline(line)).join('');
  return layers(
    halo('#ff4a3a', within(t / 0.15) * (1 - 0.6 * within((t - 0.3) / 0.7))),
    at(
      shift,
      0,
      layers(frame('#f2463c', 1), t > 0.2 && path(lines, { stroke: '#5a0c16', strokeWidth: 2.6 })),
    ),
  );
}

/** A paper flag for the caption, which the app centres on the part before its cut end. */
export function captionPlate(width: number, height: number): string {
  const [right, top, foot] = [width - 2, 5, height - 4];
  const flag = d`M9 ${top}H${right}L${right - 11} ${(foot + top) / 2}L${right} ${foot}H9Q2 ${foot} 2 ${foot - 7}V${top + 7}Q2 ${top} 9 ${top}Z`;
  const edge = { fill: '#8a4a12', stroke: '#8a4a12', strokeWidth: 3 };
  return layers(
    at(0, 1.5, path(flag, edge)),
    path(flag, edge),
    path(flag, downward('#ffffff', [0.3, '#fff8e6'], '#ffe7b0')),
    path(d`M10 ${foot - 3.5}H${right - 14}`, { stroke: '#f0b95a', strokeWidth: 1.4, strokeDasharray: '5 4' }),
  );
}
