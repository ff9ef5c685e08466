// Socks on the line at night: all of them look grey.
import { at, d, downward, layers, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

const outline = 'M-13 -34H13V4Q13 10 20 14L34 21Q42 26 38 34Q35 39 26 38L-2 33Q-13 30 -13 18Z';

const peg = () => rect([-4, -43, 8, 17], 2.5, downward('#ffd36b', '#e09a3a'));

export function socks(count: number): string {
  const row = count > 4 ? count / 2 : count;
  const rows = count / row;
  const sock = layers(
    path(outline, downward('#a3a7cc', '#7478a3')),
    path('M-13 -26H13M-13 -18H13', { stroke: '#cfd1ea', strokeWidth: 4, strokeLinecap: 'butt' }),
  );
  const placed = Array.from({ length: count }, (_, i) => {
    const x = ((i % row) - (row - 1) / 2) * 57 - 10;
    const y = (Math.floor(i / row) - (rows - 1) / 2) * 84;
    return at(x, y, layers(sock, peg()), { turn: i % 2 ? 5 : -6, scale: count > 4 ? 0.9 : 1.08 });
  });
  const lines = Array.from({ length: rows }, (_, i) => {
    const y = (i - (rows - 1) / 2) * 84 - (rows > 1 ? 31 : 37);
    return path(d`M-200 ${y - 8}Q0 ${y + 8} 200 ${y - 8}`, { stroke: '#e6dcf5', strokeWidth: 3 });
  });
  return layers(lines, toy(layers(placed)));
}
