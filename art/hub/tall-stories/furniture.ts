// Furniture that several stories need.
import { colours, lit } from '../../kit/colour.ts';
import { across, circle, d, downward, ellipse, layers, path, rect } from '../../kit/svg.ts';
import { toy } from './telling.ts';

/** A bed from its foot: whoever sleeps there looks out above the blanket, which begins at `y`. */
export function bed(x: number, y: number, width: number, colour: string, sleeper: string): string {
  const half = width / 2;
  const hem = y + 2;
  const squares = [0.2, 0.4, 0.6, 0.8]
    .map((share) => d`M${x - half + width * share} ${hem + 18}V250`)
    .join('');
  const wood = downward(lit(colours.wood, 0.06), lit(colours.wood, -0.05));
  return layers(
    toy(
      [x - half - 10, y - 96, width + 20, 350 - y],
      path(d`M${x - half} 250V${y - 62}Q${x} ${y - 118} ${x + half} ${y - 62}V250Z`, wood),
    ),
    toy(
      [x - half * 0.78, y - 48, width * 0.78, 70],
      rect([x - half * 0.76, y - 44, width * 0.76, 62], 26, '#ffffff'),
    ),
    sleeper,
    toy(
      [x - half - 8, y - 8, width + 16, 262 - y],
      path(
        d`M${x - half - 4} 250V${hem + 8}Q${x} ${hem - 14} ${x + half + 4} ${hem + 8}V250Z`,
        downward(lit(colour, 0.05), lit(colour, -0.05)),
      ),
      path(
        d`M${x - half - 4} ${hem + 20}V${hem + 6}Q${x} ${hem - 16} ${x + half + 4} ${hem + 6}V${hem + 20}Q${x} ${hem} ${x - half - 4} ${hem + 20}Z`,
        '#fff',
      ),
    ),
    path(squares + d`M${x - half} ${(hem + 268) / 2}H${x + half}`, {
      stroke: '#fff',
      strokeOpacity: 0.4,
      strokeWidth: 3,
    }),
  );
}

/** A washing machine about its door, which is open for what is drawn `inside`. */
export function washingMachine(x: number, y: number, size: number, inside = ''): string {
  const half = size / 2;
  return layers(
    toy(
      [x - half, y - size * 0.66, size, size * 1.24],
      rect([x - half, y - size * 0.64, size, size * 1.2], 14, across('#ffffff', '#f0f4fc', '#cfd9ea')),
    ),
    path(d`M${x - half + 4} ${y - size * 0.43}H${x + half - 4}`, { stroke: '#b4c3da', strokeWidth: 3 }),
    rect([x - half + 14, y - size * 0.58, size * 0.28, size * 0.09], 4, colours.blue),
    circle(x + half * 0.42, y - size * 0.535, size * 0.05, colours.orange),
    circle(x + half * 0.72, y - size * 0.535, size * 0.05, colours.green),
    toy([x - size * 0.4, y - size * 0.4, size * 0.8, size * 0.8], circle(x, y, size * 0.38, '#c3d0e4')),
    circle(x, y, size * 0.31, '#3a4a78'),
    inside,
  );
}

/** A golden frame; the picture lies within `width` and `height`. */
export function frame(x: number, y: number, width: number, height: number): string {
  const [left, top] = [x - width / 2 - 16, y - height / 2 - 16];
  const outline = d`M${left} ${top}h${width + 32}v${height + 32}h${-width - 32}ZM${left + 16} ${top + 16}v${height}h${width}v${-height}Z`;
  return layers(
    toy([left, top, width + 32, height + 32], path(outline, downward('#ffe58a', '#ffc22a', '#d98212'))),
    rect([left + 8, top + 8, width + 16, height + 16], 2, {
      stroke: '#b96a10',
      strokeOpacity: 0.5,
      strokeWidth: 2.4,
    }),
    ellipse(x, top + 7, 18, 5, '#fff0a0'),
  );
}
