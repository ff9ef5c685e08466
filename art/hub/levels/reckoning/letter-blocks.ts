// A child's wooden block with a letter that both alphabets have.
import { tone } from '../../../kit/colour.ts';
import { lettering } from '../../../kit/lettering.ts';
import { downward, layers, path, rect } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

export interface LetterBlock {
  letter: string;
  colour: string;
}

export function letterBlock({ letter, colour }: LetterBlock): string {
  const wood = '#f2c883';
  return layers(
    toy(
      layers(
        path('M-66 -44L-44 -68H66V44L44 68H-66Z', tone(wood, -0.12)),
        path('M-66 -44L-44 -68H66L44 -44Z', tone(wood, 0.05)),
        rect([-66, -44, 110, 112], 6, downward(tone(wood, 0.03), tone(wood, -0.03))),
        rect([-56, -34, 90, 92], 8, { stroke: colour, strokeWidth: 6 }),
      ),
    ),
    lettering(letter, -11, 38, { size: 74, outline: 0, colour }),
  );
}
