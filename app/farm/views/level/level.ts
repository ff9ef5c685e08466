// The screen with the ladder of levels.
import type { Stage } from '../../rules/stage.ts';
import { backdrop } from '../pieces/backdrop.ts';
import type { Screen } from '../screen.ts';
import { levelBars } from './level-bars.ts';

export const level = (screen: Screen): Stage['level'] => ({
  levelPatterns: backdrop(screen, screen.add.container(), 'LevelPattern', 'meadow'),
  levelBars: levelBars(screen, screen.add.container()),
});
