// A cat says with its tail what its face keeps to itself.
import { catCoats, catHead } from '../../../kit/cat.ts';
import { coatPaint, limb } from '../../../kit/creatures.ts';
import { contactShadow } from '../../../kit/scenery/land.ts';
import { at, layers, path } from '../../../kit/svg.ts';
import { cardPart, farOff, wholeCard } from './specimen.ts';

const { fur, stripes } = catCoats.ginger;
const level = 'M44 112C46 98 64 96 96 96C126 95 142 102 142 122C142 140 128 146 98 146C64 146 44 136 44 112Z';
const arched = 'M44 118C48 90 70 66 98 66C130 68 146 94 142 122C140 138 120 132 98 122C72 132 46 138 44 118Z';

const stroke = (width: number) => (line: string) => path(line, { stroke: fur, strokeWidth: width });
/** Bristles on both sides of a tail that stands up straight. */
const bristling = () => {
  const hairs = 13;
  const side = (towards: 1 | -1) =>
    Array.from({ length: hairs }, (_, i) => {
      const [y, thick] = [100 - i * 7.4, 10 + 13 * Math.sin((Math.PI * (i + 2)) / (hairs + 3))];
      return [`${138 + towards * (thick - 5)} ${y}`, `${138 + towards * (thick + 3)} ${y - 9}`];
    }).flat();
  return path(`M${[...side(-1), '138 -4', ...side(1).reverse()].join('L')}Z`, fur);
};

const moods = {
  glad: { back: level, tail: () => stroke(15)('M136 108C150 90 146 60 142 40C138 20 158 12 166 26') },
  scared: { back: arched, tail: bristling },
  cross: {
    back: level,
    tail: () => stroke(15)('M138 116C156 112 166 120 176 130C184 138 196 136 196 122'),
    motion: 'M176 92C190 90 204 96 210 108M184 78C200 78 216 86 222 100',
  },
  humble: { back: level, tail: () => stroke(14)('M138 114C152 124 150 152 130 156C116 160 108 154 98 158') },
};

export const tailSpeech = wholeCard((mood: keyof typeof moods) => {
  const { back, tail, ...extra } = moods[mood];
  const leg = (x: number, thick = 11) =>
    path(limb({ from: [x, 124], to: [x, 168], thick: [thick, 10] }), coatPaint(fur));
  const markings = [84, 100, 116].map((x) => `M${x} ${mood === 'scared' ? 72 : 99}q5 10 2 20`).join('');
  return layers(
    farOff('meadow', 5),
    contactShadow(122, 164, 150, 0.35),
    at(
      32,
      18,
      layers(
        cardPart(leg(72), leg(118)),
        mood !== 'humble' && cardPart(tail()),
        cardPart(leg(56), leg(132), path(back, coatPaint(fur))),
        mood === 'humble' && cardPart(tail()),
        path(markings, { stroke: stripes, strokeWidth: 6 }),
        'motion' in extra && path(extra.motion, { stroke: '#fff', strokeWidth: 4, strokeOpacity: 0.9 }),
        catHead('ginger', { x: 46, y: 74, scale: 0.98 }, { look: [0.6, 0] }),
      ),
      { scale: 0.84 },
    ),
  );
});
