// The farm girl offers ten levels for a plot.
import { picture, words } from '../pieces/build.ts';
import { girlWithCard } from './girl-with-card.ts';

export const popupFreeups = girlWithCard('popupFreeups', {
  cart: picture(197, 417, 'popupLastAtlas', 'box'),
  levels: words(482, 469, 40, { text: '+10', edge: ['#A04E00', 5], angle: 14 }),
});
