// Bottles of milk, each with its giver on the label.
import { backdrop } from '../../../kit/scenery/habitats.ts';
import { at, circle, downward, layers, path, rect } from '../../../kit/svg.ts';
import { animal } from './living.ts';
import { cardPart, wholeCard } from './specimen.ts';

export const bottleOfMilk = wholeCard((giver: string) =>
  layers(
    backdrop(250, 176, 'table', 3),
    cardPart(
      rect([105, 4, 40, 14], 5, downward('#5fb8ff', '#2f86e0')),
      path(
        'M108 18H142V32C142 42 176 44 176 66V152C176 162 170 166 162 166H88C80 166 74 162 74 152V66C74 44 108 42 108 32Z',
        downward('#ffffff', '#dfe6f2'),
      ),
    ),
    cardPart(circle(125, 106, 47, '#a9dcf7')),
    at(86, 68, animal(giver, 78)),
    path('M84 66Q86 56 98 52', { stroke: '#fff', strokeWidth: 5 }),
  ),
);
