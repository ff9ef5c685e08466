// A Greek bust, fresh from the workshop or not.
import { tone } from '../../../kit/colour.ts';
import { across, circle, downward, layers, path, rect } from '../../../kit/svg.ts';
import { temple } from './grounds.ts';
import { before, modelled } from './modelled.ts';

interface Coat {
  skin: string;
  hair: string;
  cloth: string;
  hem: string;
  lips: string;
  eyes?: string;
}

const coats = {
  painted: {
    skin: '#f0b088',
    hair: '#b5562a',
    cloth: '#2f7fe0',
    hem: '#ffc22a',
    lips: '#e0485a',
    eyes: '#3a7a4a',
  },
  white: { skin: '#f6f1ec', hair: '#ebe4dd', cloth: '#f3ede7', hem: '#e0d7cf', lips: '#e6dcd4' },
  black: { skin: '#56505f', hair: '#46404f', cloth: '#4f4959', hem: '#3c3645', lips: '#443e4d' },
  golden: { skin: '#ffcf4a', hair: '#f2b32e', cloth: '#ffc63a', hem: '#dc9820', lips: '#e0a02a' },
} satisfies Record<string, Coat>;

const lightAndShade = (colour: string) => across(tone(colour, 0.06), colour, tone(colour, -0.13));

function bust({ skin, hair, cloth, hem, lips, eyes }: Coat): string {
  const curls = [
    [26, 28],
    [32, 16],
    [43, 9],
    [55, 8],
    [67, 14],
    [74, 26],
    [77, 38],
    [24, 40],
  ] as const;
  const line = tone(skin, -0.25);
  return layers(
    rect([34, 88, 32, 10], 2, lightAndShade('#d9cfc8')),
    path('M12 90C12 72 28 70 40 66H60C72 70 88 72 88 90Z', lightAndShade(skin)),
    path('M10 91C12 74 24 70 34 68C46 84 66 84 88 76L90 91Z', lightAndShade(cloth)),
    path('M34 68C46 84 66 84 88 76', { stroke: hem, strokeWidth: 4.4 }),
    path('M24 78L28 90M42 80L44 90M60 82V90', { stroke: tone(cloth, -0.14), strokeWidth: 2.4 }),
    path('M41 56H60V72Q50 78 41 72Z', downward(tone(skin, -0.12), skin)),
    curls.map(([x, y]) => circle(x, y, 10, lightAndShade(hair))),
    path(
      'M50 10C32 10 27 26 29 42C31 56 40 65 50 65C60 65 70 56 72 42C74 26 68 10 50 10Z',
      lightAndShade(skin),
    ),
    [34, 43, 53, 63].map((x, i) => circle(x + 1, 17 - (i % 2) * 3, 8, lightAndShade(hair))),
    path('M34 33Q40 29 46 33M55 33Q61 29 67 33', {
      stroke: eyes ? tone(hair, -0.15) : line,
      strokeWidth: 2.6,
    }),
    [40, 61].map((x) =>
      layers(
        path(`M${x - 6} 39Q${x} 33 ${x + 6} 39Q${x} 44 ${x - 6} 39Z`, eyes ? '#ffffff' : tone(skin, -0.07)),
        eyes && circle(x, 38.5, 2.7, eyes),
      ),
    ),
    path('M50 34V48Q47 51 52 51', { stroke: line, strokeWidth: 2.2 }),
    path('M43 56Q47 53 50.5 55Q54 53 58 56Q50 62 43 56Z', lips),
  );
}

export const busts = before<keyof typeof coats>(temple, (size, coat) => modelled(size, bust(coats[coat])), {
  size: 0.88,
  foot: 0.95,
});
