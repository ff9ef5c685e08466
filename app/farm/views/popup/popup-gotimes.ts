// The farm girl offers half an hour of production at once.
import { picture } from '../pieces/build.ts';
import { girlWithCard } from './girl-with-card.ts';

export const popupGotimes = girlWithCard('popupGotimes', {
  clock: picture(197, 423, 'popupLastAtlas', 'time'),
});
