// Things that exist and are hard to believe, and things with one thing wrong.
import { thing } from '../../kit/package-art.ts';
import { staged } from '../../kit/scenery/staged.ts';
import type { Stories } from './story.ts';

export const oddities: Stories = {
  real: {
    1: (width, height) => staged(width, height, 'savanna', (size) => thing('giraffe', size)),
  },
  fake: {},
};
