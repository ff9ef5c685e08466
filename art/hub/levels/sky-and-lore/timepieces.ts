// Things that tell the time. The sundial is drawn here, the others come from the package.
import { across, circle, d, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { place } from './grounds.ts';
import { thingOrOwn } from './small-things.ts';

const sundial = () => {
  const hours = Array.from({ length: 9 }, (_, i) => {
    const angle = Math.PI * (0.06 + (i / 8) * 0.88);
    const [c, s] = [Math.cos(angle), Math.sin(angle)];
    return d`M${50 + 34 * c} ${40 + 13 * s}L${50 + 42 * c} ${40 + 16.5 * s}`;
  });
  return layers(
    path('M36 56H64L60 88H40Z', across('#e9e2ee', '#b7abc4', '#8f83a4')),
    path('M28 88H72L76 98H24Z', across('#f2ecf5', '#bdb1c9', '#988bab')),
    ellipse(50, 47, 50, 21, '#8f83a4'),
    ellipse(50, 40, 50, 21, downward('#f7f2f9', '#cfc5d8')),
    ellipse(50, 40, 44, 18, { stroke: '#a99cb8', strokeWidth: 2 }),
    path(hours.join(''), { stroke: '#5c4a76', strokeWidth: 3 }),
    path('M50 36L84 50L50 42Z', { fill: '#3b2148', fillOpacity: 0.45 }),
    path('M26 38L54 2L56 42Z', across('#ffd96a', '#d98f1e')),
    circle(54, 4, 2, '#fff0a0'),
  );
};

export const timepiece = thingOrOwn(place('meadow', 7), { sundial }, { size: 0.78, foot: 0.89 });
