// One note on five lines.
import type { Draw } from '../../../kit/sheet.ts';
import { d, ellipse, layers, outward, path, rect } from '../../../kit/svg.ts';

const ink = '#2f2440';

const values = {
  whole: { hollow: true, stem: false, flags: 0 },
  half: { hollow: true, stem: true, flags: 0 },
  quarter: { hollow: false, stem: true, flags: 0 },
  sixteenth: { hollow: false, stem: true, flags: 2 },
};

export const noteValue: Draw<[value: keyof typeof values]> = (w, h, value) => {
  const { hollow, stem, flags } = values[value];
  const gap = h * 0.18;
  const top = h * 0.14;
  const [x, y] = [w * 0.48, top + gap * 3.5];
  const [rx, ry] = [gap * 0.72, gap * 0.47];
  const foot = y - gap * 3.2;
  const lines = Array.from({ length: 5 }, (_, i) => d`M0 ${top + i * gap}H${w}`);
  const flag = (at: number) =>
    d`M${x + rx * 0.9} ${at}Q${x + rx} ${at + gap * 0.8} ${x + rx + gap * 0.9} ${at + gap * 1.1}Q${x + rx + gap * 1.2} ${at + gap * 1.7} ${x + rx + gap * 0.7} ${at + gap * 2.3}Q${x + rx + gap * 0.9} ${at + gap * 1.4} ${x + rx * 0.9} ${at + gap * 0.95}Z`;
  return layers(
    rect([0, 0, w, h], 0, outward({ radius: 0.8 }, '#fffdf4', '#f3e3c2')),
    path(lines.join(''), { stroke: '#8f7f96', strokeWidth: 2.6 }),
    ellipse(x, y, rx, ry, ink, -20),
    hollow && ellipse(x, y, rx * 0.66, ry * 0.52, '#fffaf0', value === 'whole' ? 45 : -32),
    stem && path(d`M${x + rx * 0.9} ${y - ry * 0.3}V${foot}`, { stroke: ink, strokeWidth: gap * 0.16 }),
    Array.from({ length: flags }, (_, i) => path(flag(foot + i * gap * 0.8), ink)),
  );
};
