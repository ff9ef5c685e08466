// A turtle at the prize-giving.
import { animalAt } from '../../../kit/animals/herd.ts';
import { colours, tone } from '../../../kit/colour.ts';
import { lettering } from '../../../kit/lettering.ts';
import { downward, layers, type Point, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

const steps = [
  { place: 2, x: -110, top: 14, colour: '#a9b8d6' },
  { place: 1, x: -55, top: -8, colour: colours.yellow },
  { place: 3, x: 0, top: 32, colour: '#e0935a' },
];
/** Where the turtle's feet are; last means beside the podium. */
const stands: Record<'first' | 'second' | 'third' | 'last', Point> = {
  second: [-82, 14],
  first: [-27, -8],
  third: [27, 32],
  last: [88, 74],
};

export function podium(place: keyof typeof stands): string {
  const [x, y] = stands[place];
  return layers(
    toy(
      layers(
        steps.map((step) =>
          rect(
            [step.x, step.top, 55, 74 - step.top],
            4,
            downward(tone(step.colour, 0.05), tone(step.colour, -0.07)),
          ),
        ),
      ),
    ),
    steps.map((step) =>
      lettering(String(step.place), step.x + 27.5, 68, { size: 34, ground: step.colour, drop: 0 }),
    ),
    animalAt(x, y + 1, 0.42, 'turtle', 'glad'),
  );
}
