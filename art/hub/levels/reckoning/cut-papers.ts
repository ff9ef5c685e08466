// A sheet unfolded again after a snip.
import { colours, tone } from '../../../kit/colour.ts';
import { downward, layers, path } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

const diamond = (x: number, y: number, size = 20) =>
  `M${x} ${y - size}L${x - size} ${y}L${x} ${y + size}L${x + size} ${y}Z`;
const sheet = 'M-92 -62H92V62H-92Z';

const cuts = {
  middle: sheet + diamond(0, 0, 24),
  four: sheet + diamond(-46, -31) + diamond(46, -31) + diamond(-46, 31) + diamond(46, 31),
  corners: 'M-66 -62H66L92 -36V36L66 62H-66L-92 36V-36Z',
  halves: 'M-96 -62H-8V62H-96ZM8 -62H96V62H8Z',
};

export const unfolded = (cut: keyof typeof cuts): string =>
  layers(
    toy(path(cuts[cut], downward(tone(colours.pink, 0.1), tone(colours.pink, 0.02)))),
    path(
      cut === 'halves'
        ? 'M-96 0H-8M8 0H96'
        : cut === 'middle'
          ? 'M0 -62V-24M0 24V62M-92 0H-24M24 0H92'
          : 'M0 -62V62M-92 0H92',
      {
        stroke: tone(colours.pink, -0.12),
        strokeWidth: 2.4,
        strokeDasharray: '7 6',
      },
    ),
  );
