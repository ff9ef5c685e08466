import { expect, test } from 'vitest';
import { svgPicture } from '../../kit/svg.ts';
import { level } from './level.ts';

test('each guest stands by the right card about as often as the others', () => {
  const things = 'key boat apple violin bicycle hot-pepper boomerang teacup owl tram'.split(' ');
  const beside = [0, 0, 0, 0];
  const noted = (_width: number, _height: number, _thing: string, guest: number) => {
    beside[guest]! += 1;
    return '';
  };
  for (const right of things)
    for (const second of things)
      for (const third of things) svgPicture(1, 1, 1, () => level(noted, right, second, third, 'sun')[0]());
  for (const times of beside) expect(times / things.length ** 3).toBeCloseTo(0.25, 1);
});
