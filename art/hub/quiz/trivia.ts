// Speech bubble, question board, answer buttons and energy meter of the bonus trivia.
import { colours, gold, tone, underWhite } from '../../kit/colour.ts';
import { finished } from '../../kit/finish.ts';
import { lettering } from '../../kit/lettering.ts';
import { flatThing, thing } from '../../kit/package-art.ts';
import {
  at,
  type Box,
  circle,
  clipped,
  d,
  downward,
  group,
  layers,
  outward,
  path,
  rect,
} from '../../kit/svg.ts';
import { button } from '../../kit/widgets.ts';

/** Upper and lower colour of the plates that carry white words. */
const night = ['#33219a', '#1a0f5c'] as const;

export function speechBubble(width: number, height: number): string {
  const [right, foot] = [width - 28, height - 14];
  const body = [
    d`M31 5H${right - 26}Q${right} 5 ${right} 31V${foot - 50}`,
    d`Q${right + 8} ${foot - 26} ${width - 5} ${foot - 17}Q${right + 2} ${foot - 8} ${right - 12} ${foot - 14}`,
    d`Q${right - 20} ${foot} ${right - 36} ${foot}H31Q5 ${foot} 5 ${foot - 26}V31Q5 5 31 5Z`,
  ].join('');
  const box: Box = [5, 5, width - 10, foot - 5];
  const paper = downward('#fff', [0.6, '#fff'], '#e6e9fb');
  return finished(path(body, paper), { size: 110, box, outline: 3, light: 0, shade: 0.2 });
}

/** The plate for the question's number. It peeps out behind the upper edge of the question board. */
export function countPlate(width: number, height: number): string {
  return button([4, 8, width - 8, height + 10], underWhite(colours.purple), { radius: 18, gloss: false });
}

export function questionBoard(width: number, height: number): string {
  const board: Box = [3, 4, width - 6, height - 12];
  const [x, y, w, h] = board;
  return layers(
    button(board, colours.yellow, { radius: 28, lip: 6, gloss: false, shadow: 4 }),
    rect([x + 5, y + 5, w - 10, h - 16], 23, tone(night[1], -0.06)),
    rect([x + 6.5, y + 7, w - 13, h - 19], 22, downward(...night)),
    rect([x + 26, y + 13, w - 52, 24], 12, { fill: '#fff', fillOpacity: 0.08 }),
  );
}

export function answerButton(width: number, _height: number, colour: string): string {
  return button([4, 6, width - 8, 68], underWhite(colour), { radius: 30, lip: 7, shadow: 3 });
}

const LAMPS = 15;

/**
 * The energy meter: a lamp for each point, round a bolt that fills with light, and the points as a number.
 */
export function energyMeter(_width: number, height: number, points: number): string {
  const [x, y, radius] = [66, height / 2 - 2, height / 2 - 7];
  const lamps = Array.from({ length: LAMPS }, (_, i) => {
    const angle = ((i + 0.5) / LAMPS) * 2 * Math.PI + Math.PI / 4;
    const place = [x + (radius - 9) * Math.cos(angle), y + (radius - 9) * Math.sin(angle)] as const;
    return i < points
      ? circle(
          ...place,
          8,
          outward({}, [0, '#fff'], [0.42, '#fff3a0'], [0.55, '#ffc61f', 0.6], [1, '#ffc61f', 0]),
        )
      : circle(...place, 3.4, '#5a45cc');
  });
  const size = 76;
  const empty = size * (1 - points / LAMPS);
  const bolt = layers(
    group({ opacity: 0.3 }, flatThing('high-voltage', size)),
    points > 0 &&
      clipped(rect([0, empty, size, size], 0, '#000'), thing('high-voltage', size, { shadow: false })),
  );
  const disc: Box = [x - radius, y - radius, 2 * radius, 2 * radius];
  return layers(
    finished(circle(x, y, radius, downward(...gold)), { size: 110, box: disc, outline: 3 }),
    circle(x, y, radius - 4, '#170c52'),
    circle(x, y, radius - 5.5, downward(...night)),
    lamps,
    at(x - size / 2, y - size / 2, bolt),
    score(x + 52, y + 34, points),
  );
}

function score(x: number, y: number, points: number): string {
  const radius = 21;
  const coin = circle(x, y, radius, downward('#ff8a5c', colours.red));
  return layers(
    finished(coin, { size: 60, box: [x - radius, y - radius, 2 * radius, 2 * radius], outline: 3 }),
    lettering(String(points), x, y + 9, { font: 'neucha', size: 25, ground: colours.red }),
  );
}
