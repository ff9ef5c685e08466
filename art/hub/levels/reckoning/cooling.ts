// Curves that may show how a cup of coffee cools.
import { thing } from '../../../kit/package-art.ts';
import { at, layers, path } from '../../../kit/svg.ts';

const courses = {
  slide: 'M-78 -56C-62 16 -20 38 92 42',
  ramp: 'M-78 -56L92 42',
  stairs: 'M-78 -56H-36V-24H6V10H48V42H92',
  wave: 'M-78 -16C-64 -70 -48 -70 -34 -16S-6 44 12 16S44 -12 60 18S84 50 92 34',
};

export const cooling = (course: keyof typeof courses): string =>
  layers(
    path('M-92 -74V58H108M-99 -64L-92 -76L-85 -64M98 51L110 58L98 65', { stroke: '#5b5478', strokeWidth: 5 }),
    path(courses[course], { stroke: '#ff5a3c', strokeWidth: 8 }),
    at(46, -80, thing('hot-beverage', 62, { outline: 1.6 })),
  );
