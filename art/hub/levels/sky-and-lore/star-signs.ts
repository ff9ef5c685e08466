// The signs of the zodiac as astrologers write them.
import { stars } from '../../../kit/scenery/sky.ts';
import { circle, clipped, downward, layers, outward, path } from '../../../kit/svg.ts';
import { outerSpace } from './grounds.ts';
import { before, modelled } from './modelled.ts';

const glyphs = {
  libra: 'M24 74H76M24 60H41C31 52 32 30 50 30C68 30 69 52 59 60H76',
  virgo:
    'M24 36Q30 29 33 37V70M33 40Q41 28 46 38V70M46 40Q54 28 59 38V64Q59 76 72 79M59 44Q72 34 75 46Q76 62 52 78',
  cancer:
    'M26 46C30 28 58 26 76 36M74 56C70 74 42 76 24 66M42 46A8 8 0 1 1 26 46A8 8 0 1 1 42 46ZM74 56A8 8 0 1 1 58 56A8 8 0 1 1 74 56Z',
  sagittarius: 'M28 74L73 29M50 28H73V51M36 48L54 66',
};

export const starSigns = before<keyof typeof glyphs>(
  outerSpace,
  (size, name) =>
    modelled(
      size,
      layers(
        circle(50, 50, 50, downward('#ffe896', '#ffc22a', '#c97a12')),
        circle(50, 50, 42, outward({ x: 0.4, y: 0.3, radius: 0.8 }, '#3f4fc4', '#1d1a66')),
        clipped(circle(50, 50, 41, '#000'), stars([8, 8, 84, 84], 26, 6)),
        path(glyphs[name], { stroke: '#1a1450', strokeWidth: 11 }),
        path(glyphs[name], { stroke: downward('#fff3b8', '#ffc637'), strokeWidth: 6.4 }),
      ),
    ),
  { size: 0.8, foot: 0.9 },
);
