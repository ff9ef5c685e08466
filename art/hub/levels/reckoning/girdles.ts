// An animal between the globe and a hoop laid round it.
import { type AnimalName, animalAt } from '../../../kit/animals/herd.ts';
import { circle, layers, outward, path } from '../../../kit/svg.ts';
import { toy } from './stage.ts';

export const underHoop = (name: AnimalName): string =>
  layers(
    circle(0, 262, 206, outward({}, [0.85, '#2f9de0'], [1, '#7fe0ff'])),
    path('M-96 84Q-70 62 -34 60Q-10 70 -20 96ZM34 100Q40 66 84 72L118 96Z', '#63c24a'),
    animalAt(0, 59, 0.46, name, { look: [0, -1], brows: 1 }),
    toy(
      layers(
        path('M-135 10A262 262 0 0 1 135 10', { stroke: '#b9c6da', strokeWidth: 11 }),
        path('M-135 10A262 262 0 0 1 135 10', {
          stroke: '#6f7f9c',
          strokeWidth: 3,
          strokeDasharray: '0.1 24',
        }),
      ),
      { outline: 1.8 },
    ),
  );
