// Eyes from very near; fur and colour are the same, only the pupils differ.
import { clipped, ellipse, layers, outward, path } from '../../../kit/svg.ts';
import { fur } from './fur.ts';
import { cardPart, wholeCard } from './specimen.ts';

const black = '#1a1020';
const pupils = {
  slot: () => path('M92 88Q92 76 104 76H146Q158 76 158 88Q158 100 146 100H104Q92 100 92 88Z', black),
  slit: () => path('M125 42C136 62 136 114 125 134C114 114 114 62 125 42Z', black),
  round: () => ellipse(125, 88, 25, 25, black),
  wave: () => path('M88 76C90 108 112 108 125 88C138 108 160 108 162 76', { stroke: black, strokeWidth: 13 }),
};

const opening = 'M40 92C60 50 92 34 125 34C158 34 190 50 210 92C188 130 158 144 125 144C92 144 62 130 40 92Z';

export const pupil = wholeCard((shape: keyof typeof pupils) => {
  const away = (x: number, y: number) => Math.atan2(y - 88, x - 125);
  const rays = Array.from({ length: 40 }, (_, i) => {
    const angle = (i / 40) * 2 * Math.PI;
    return `M${(125 + 34 * Math.cos(angle)).toFixed(1)} ${(88 + 34 * Math.sin(angle)).toFixed(1)}L${(125 + 62 * Math.cos(angle)).toFixed(1)} ${(88 + 62 * Math.sin(angle)).toFixed(1)}`;
  });
  return layers(
    fur([0, 0, 250, 176], '#a98562', { comb: away, length: 15 }),
    cardPart(path(opening, '#7a4a14')),
    clipped(
      path(opening, '#000'),
      layers(
        ellipse(125, 88, 76, 70, '#6b4214'),
        ellipse(125, 88, 72, 67, outward({}, [0.3, '#ffe27a'], '#ee9a20')),
        path(rays.join(''), { stroke: '#b9660f', strokeWidth: 2, strokeOpacity: 0.6 }),
        pupils[shape](),
        path('M30 92C56 46 92 34 125 34C158 34 194 46 220 92L224 20H26Z', {
          fill: '#3b2148',
          fillOpacity: 0.16,
        }),
      ),
    ),
    path('M40 92C60 50 92 34 125 34C158 34 190 50 210 92', { stroke: '#3b2430', strokeWidth: 9 }),
    ellipse(102, 62, 13, 9, { fill: '#fff', fillOpacity: 0.92 }, -24),
  );
});
