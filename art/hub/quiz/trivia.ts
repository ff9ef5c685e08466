// The stage of the bonus trivia.
import { colours, gold, tone } from '../../kit/colour.ts';
import { finished } from '../../kit/finish.ts';
import { lettering } from '../../kit/lettering.ts';
import { flatThing } from '../../kit/package-art.ts';
import { at, type Box, circle, clipped, downward, layers, outward, path, rect } from '../../kit/svg.ts';
import { button } from '../../kit/widgets.ts';
import { underWhite } from '../popups.ts';

const night = '#24107a';

export function speechBubble(width: number, height: number): string {
  const body = `M30 5H${width - 54}Q${width - 28} 5 ${width - 28} 31V${height - 62}Q${width - 18} ${height - 40} ${width - 5} ${height - 32}Q${width - 26} ${height - 26} ${width - 40} ${height - 30}Q${width - 46} ${height - 14} ${width - 62} ${height - 14}H30Q5 ${height - 14} 5 ${height - 40}V31Q5 5 30 5Z`;
  const box: Box = [5, 5, width - 10, height - 19];
  return finished(path(body, downward('#fff', [0.6, '#fff'], '#e6e9fb')), {
    size: 110,
    box,
    outline: 3,
    light: 0,
    shade: 0.2,
  });
}

/** Peeps out behind the upper edge of the question. */
export function countPlate(width: number, height: number): string {
  return button([4, 4, width - 8, height + 10], colours.purple, { radius: 18, gloss: false });
}

export function questionBoard(width: number, height: number): string {
  const box: Box = [3, 3, width - 6, height - 13];
  const [x, y, w, h] = box;
  return layers(
    button(box, colours.yellow, { radius: 28, lip: 6, gloss: false, shadow: 4 }),
    rect([x + 5, y + 5, w - 10, h - 16], 23, tone(night, -0.1)),
    rect([x + 6.5, y + 7, w - 13, h - 19], 22, downward('#33219a', '#1a0f5c')),
    rect([x + 26, y + 13, w - 52, 26], 13, { fill: '#fff', fillOpacity: 0.08 }),
  );
}

export function answerButton(width: number, height: number, colour: string): string {
  return button([4, 3, width - 8, height - 12], underWhite(colour), { radius: 28, lip: 7 });
}

const lamps = 15;

/** One lamp for each point round a bolt that fills with them. */
export function energyMeter(width: number, height: number, points: number): string {
  const [x, y, radius] = [width / 2, height / 2 - 1, height / 2 - 6];
  const ring = Array.from({ length: lamps }, (_, i) => {
    const angle = ((i + 0.5) / lamps) * 2 * Math.PI - Math.PI / 2;
    const place = [x + (radius - 8) * Math.cos(angle), y + (radius - 8) * Math.sin(angle)] as const;
    const lit = i < points;
    return layers(
      lit && circle(...place, 9, outward({}, [0, '#ffe98a', 0.9], [1, '#ffc61f', 0])),
      circle(...place, 4.6, lit ? '#fff6b0' : '#4a36b8'),
    );
  });
  const size = 74;
  const level = size * (1 - points / lamps);
  const bolt = flatThing('high-voltage', size);
  return layers(
    finished(circle(x, y, radius, downward(gold[0], gold[1], gold[2])), {
      size: 110,
      box: [x - radius, y - radius, 2 * radius, 2 * radius],
      outline: 3,
    }),
    circle(x, y, radius - 3.5, tone(night, -0.08)),
    circle(x, y, radius - 5, downward('#2c1a86', '#180d58')),
    ring,
    at(
      x - size / 2,
      y - size / 2,
      layers(
        `<g opacity=".28">${bolt}</g>`,
        points > 0 && clipped(rect([0, level, size, size], 0, '#000'), bolt),
      ),
    ),
    lettering(String(points), x, y + 10, { size: 30, ground: colours.purple }),
  );
}
