// The bar on top of every hub screen: level, crystals and energy, and the sound button.
import { colours, gold } from '../kit/colour.ts';
import { finished } from '../kit/finish.ts';
import { thing } from '../kit/package-art.ts';
import { glintPath, starPath } from '../kit/shapes.ts';
import { numbered } from '../kit/sheet.ts';
import { at, between, d, downward, layers, path } from '../kit/svg.ts';
import { counter, roundButton } from '../kit/widgets.ts';

/** The bar's plate, which stretches to the width of the screen. */
export function barPlate(width: number, height: number): string {
  const plate = (foot: number) =>
    d`M0 0H${width}V${foot - 10}Q${width} ${foot} ${width - 10} ${foot}H10Q0 ${foot} 0 ${foot - 10}Z`;
  return layers(
    path(plate(height), '#123a8a'),
    path(plate(height - 4), downward('#4a9bf0', '#1f5fc0')),
    path(d`M7 ${height - 7}H${width - 7}`, { stroke: '#8fc6ff', strokeOpacity: 0.6, strokeWidth: 2 }),
  );
}

/** The counters upon the plate. The app sets the signs and the numbers into them. */
export const barCounters = (): string =>
  layers(counter([62, 15, 80, 28]), counter([215, 15, 122, 28]), counter([376, 15, 82, 28]));

/** The crystal beside the number of crystals. */
export const gem = (width: number, _height: number) =>
  at(1, 1, thing('gem-stone', width - 2, { outline: 1.8, shadow: false }));

/** The sign for endless energy, in place of a number that is too large to matter. */
export function endlessSign(width: number, height: number): string {
  const [x, y, reach, rise] = [width / 2, height / 2, width * 0.4, height * 0.5];
  const loop = (side: 1 | -1) =>
    d`C${x + side * reach * 0.45} ${y - rise} ${x + side * reach} ${y - rise} ${x + side * reach} ${y}S${x + side * reach * 0.45} ${y + rise} ${x} ${y}`;
  const sign = d`M${x} ${y}${loop(1)}${loop(-1)}`;
  const shine = between([0, y - rise * 0.7], [0, y + rise * 0.7], '#fff', [0.5, colours.cream], gold[1]);
  return layers(
    path(sign, { stroke: '#0b2454', strokeWidth: 6.4 }),
    path(sign, { stroke: shine, strokeWidth: 3.8 }),
  );
}

/** The star turns once, rests, glints, and rests again. */
export function starMoves(): [name: string, turn: number, glint: number][] {
  return numbered('star', 0, 99).map((name, i) => {
    const turning = Math.min(1, i / 32);
    const glinting = (i - 60) / 16;
    const turn = turning * turning * (3 - 2 * turning);
    return [name, +turn.toFixed(3) % 1, glinting > 0 && glinting < 1 ? glinting : 0];
  });
}

/** A golden star after `turn` of a full turn about its upright axis. `glint`, 0 to 1, is a twinkle's life. */
export function star(width: number, height: number, turn: number, glint: number): string {
  const [x, y, radius] = [width / 2, height / 2, width * 0.4];
  const outline = starPath(0, 0, radius, { inner: radius * 0.54 });
  const narrow = Math.cos(turn * 2 * Math.PI);
  const thickness = Math.sin(turn * 2 * Math.PI) * Math.sign(narrow) * radius * 0.3;
  const scale = `scale(${Math.max(0.12, Math.abs(narrow)).toFixed(3)} 1)`;
  const slice = (depth: number, drawing: string) =>
    `<g transform="${d`translate(${x + thickness * depth} ${y})`} ${scale}">${drawing}</g>`;
  const cast = (fill: string) => path(outline, { fill, stroke: fill, strokeWidth: 3.4 });
  const edge = [-0.5, -0.3, -0.1, 0.1, 0.3].map((depth) => slice(depth, cast(gold[2])));
  const face = layers(
    cast(downward('#fff08a', [0.5, '#ffd02e'], '#ffab1a')),
    path('M-6 -1.5L-1.2 -8.5L0 -3Z', {
      fill: '#fff',
      fillOpacity: 0.75,
      stroke: '#fff',
      strokeWidth: 1,
      strokeOpacity: 0.4,
    }),
  );
  const body = layers(edge, slice(0.5, face));
  const twinkle = glintPath(x + radius * 0.4, y - radius * 0.4, radius * 0.7 * Math.sin(glint * Math.PI));
  return layers(
    finished(body, { size: width, box: [0, 0, width, height] }),
    glint > 0 && path(twinkle, '#fff'),
  );
}

export const soundButton = (width: number, height: number, on: boolean) =>
  on
    ? roundButton(width / 2, height / 2 - 1, 18, colours.teal, 'sound')
    : roundButton(width / 2, height / 2 - 1, 18, colours.grey, 'silence');
