// What drops in after an answer and between the levels. The words come from the app.
import { cat } from '../../kit/cat.ts';
import { colours, gold } from '../../kit/colour.ts';
import { bell, collar } from '../../kit/creatures.ts';
import { finished } from '../../kit/finish.ts';
import { backdrop } from '../../kit/scenery/habitats.ts';
import { glintPath, raysPath } from '../../kit/shapes.ts';
import { around, at, type Box, clipped, downward, layers, path, rect } from '../../kit/svg.ts';
import { panel, ribbon } from '../../kit/widgets.ts';
import { underWhite } from '../popups.ts';

const kittenCollar = () => collar('#2f8df0', bell());

/** A kitten that knows the answer cheers beside the explanation. */
export function winPanel(width: number, height: number): string {
  const sheet: Box = [10, 26, width - 20, height - 48];
  const scholar = cat({
    paws: [
      [0, 92],
      [156, 92],
    ],
    feet: [
      [44, 178],
      [112, 178],
    ],
    mood: { mouth: 0.9 },
    collar: kittenCollar(),
  });
  const light = path(
    raysPath(76, 150, 92, { count: 14, width: 0.22 }),
    around([76, 150], 92, [0, '#ffc61f', 0.6], [1, '#ffc61f', 0]),
  );
  return layers(
    panel(sheet, colours.blue, { shadow: 6 }),
    light,
    at(14, 78, layers(scholar, at(76, 36, graduationCap(), { turn: -6 })), { scale: 0.78 }),
    path(glintPath(30, 88, 8) + glintPath(132, 78, 7), '#fff'),
    ribbon(234, 6, 214, 38, underWhite(colours.red)),
  );
}

/** Worn on a head whose top is at the origin, 100 wide. */
function graduationCap(): string {
  const board = 'M0 -34L54 -16L0 3L-54 -16Z';
  const band = 'M-30 -9V10Q0 24 30 10V-9L0 3Z';
  const box: Box = [-58, -36, 116, 62];
  const silk = downward('#5a48c8', '#33248f');
  return layers(
    finished(path(band, silk), { size: 100, box, outline: 3.2, shadow: false }),
    finished(path(board, downward('#7a68ea', '#4636b0')), { size: 100, box, outline: 3.2, shadow: false }),
    path('M0 -16Q30 -14 40 -9V12', { stroke: gold[1], strokeWidth: 3.4 }),
    path('M36 12H44L46 25H34Z', { fill: gold[1], stroke: '#a85f0c', strokeWidth: 1.6 }),
  );
}

/** News about the kitten and the farm, with its photograph. */
export function islandPanel(width: number, height: number): string {
  const sheet: Box = [10, 26, width - 20, height - 44];
  const photo: Box = [0, 0, 108, 118];
  const kitten = at(11, 18, cat({ collar: kittenCollar() }), { scale: 0.53 });
  const print = layers(
    finished(rect(photo, 7, '#fff'), { size: 100, box: photo, outline: 2.4, light: 0, shade: 0.12 }),
    clipped(rect([7, 7, 94, 94], 3, '#000'), at(-20, 0, backdrop(142, 108, 'meadow', 2))),
    kitten,
  );
  return layers(
    panel(sheet, colours.blue, { shadow: 6 }),
    ribbon(width / 2, 8, 250, 40, underWhite(colours.red)),
    at(28, 78, print, { turn: -5 }),
  );
}
