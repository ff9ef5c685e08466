// The screen with the bird houses.
import type { Stage } from '../../rules/stage.ts';
import { backdrop } from '../pieces/backdrop.ts';
import type { Screen } from '../screen.ts';
import { birdHouses } from './bird-houses.ts';

export const bird = (screen: Screen): Stage['bird'] => ({
  birdPatterns: backdrop(screen, screen.add.container(), '', 'oldTree'),
  birdHouses: birdHouses(screen, screen.add.container()),
});
