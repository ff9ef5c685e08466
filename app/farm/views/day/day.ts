// The daily rewards of a month, and the ribbon that tells what today has brought.
import { stars } from '../../../kit/screen/motions.ts';
import type { Stage } from '../../rules/stage.ts';
import { backdrop } from '../pieces/backdrop.ts';
import { build, picture, words } from '../pieces/build.ts';
import { ON_PINK } from '../pieces/paper.ts';
import { type Layer, vanish, visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';
import { dayRewards } from './day-rewards.ts';
import { dayRibbons } from './day-ribbons.ts';

type Day = Stage['day'];
type Calendar = Day['dayRewards'] & Day['dayBorders'] & Day['dayRibbons'];

/** All parts of the calendar come and go together, so one view answers the calls for all of them. */
export function day(screen: Screen): Day {
  const dayPatterns = backdrop(screen, screen.add.container(), 'DayPattern', 'meadow');
  const calendar = visitor<Calendar>(screen, screen.add.container(), {
    name: 'DayReward',
    keeps: ['fillRewards', 'updateData'],
    spot: 'day',
    sheets: ['calendar', 'portraits'],
    leave: vanish,
    build(group) {
      const ribbon = dayRibbons(screen, group);
      drawHead(screen, group);
      return { ...ribbon, ...dayRewards(screen, group) };
    },
  });
  return { dayPatterns, dayRibbons: calendar, dayBorders: calendar, dayRewards: calendar };
}

function drawHead(screen: Screen, group: Layer): void {
  const { title } = screen.language.texts.game.day.dayBorders;
  build(group, {
    ribbon: picture(-246, -560, 'dayAtlas', 'dayBorderRibbon'),
    title: words(2, -317, 40, { text: title, edge: ON_PINK, room: 380 }),
  });
  stars(
    group,
    ['dayAtlas', 'dayBorderStar'],
    [
      [-30, -366, -30, 1.3, 0.9, 0],
      [10, -544, -15, 0.9, 0.5, 300],
      [-170, -454, 45, 0.5, 0.3, 400],
    ],
  );
}
