// The screen with the wheel of fortune.
import type { Stage } from '../../rules/stage.ts';
import { backdrop } from '../pieces/backdrop.ts';
import type { Screen } from '../screen.ts';
import { wheelRolls } from './wheel-rolls.ts';

export const wheel = (screen: Screen): Stage['wheel'] => ({
  wheelPatterns: backdrop(screen, screen.add.container(), '', 'meadow'),
  wheelRolls: wheelRolls(screen, screen.add.container()),
});
