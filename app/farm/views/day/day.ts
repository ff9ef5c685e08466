// The daily rewards of a month, and the ribbon that tells what today has brought.
import { pop, stars } from '../../../kit/screen/motions.ts';
import type { Stage } from '../../rules/stage.ts';
import type { DayReward } from '../../rules/tables/day-rewards.ts';
import { capital } from '../../texts/kind-names.ts';
import { receivedReward, rewardAmount } from '../../texts/sentences.ts';
import { backdrop } from '../pieces/backdrop.ts';
import { build, picture, say, words } from '../pieces/build.ts';
import { burst, type Throw } from '../pieces/fling.ts';
import { edgeRibbon } from '../pieces/look-in.ts';
import { ON_PINK } from '../pieces/paper.ts';
import { type Layer, vanish, visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

type Day = Stage['day'];
type Calendar = Day['dayRewards'] & Day['dayBorders'] & Day['dayRibbons'];

const ON_SKY = '#644F49';
/** The outline of small words over a picture. */
const ON_CELL = ['#4A3A2C', 4] as const;
const IN_ROW = 5;
/** Plates behind the rewards that are cards, row by row. A plate keeps its colour once its card is taken. */
const CARD_CELLS = ['bC', 'bC', 'bU', 'bR', 'bL'] as const;
const SPARK: Throw = {
  speedX: [-160, 160],
  speedY: [-420, -180],
  gravity: 900,
  scale: [0.3, 0.7],
  lasts: 700,
  alpha: 0,
};

/** All parts of the calendar come and go together, so one view answers the calls for all of them. */
export function day(screen: Screen): Day {
  const dayPatterns = backdrop(screen, screen.add.container(), 'DayPattern', 'meadow');
  const calendar = visitor<Calendar>(screen, screen.add.container(), {
    name: 'DayReward',
    spot: 'day',
    sheets: ['calendar', 'portraits'],
    leave: vanish,
    build(group) {
      const ribbon = drawRibbon(screen, group);
      drawHead(screen, group);
      return { ...ribbon, ...drawMonth(screen, group) };
    },
  });
  return { dayPatterns, dayRibbons: calendar, dayBorders: calendar, dayRewards: calendar };
}

function drawRibbon(screen: Screen, group: Layer): Pick<Calendar, 'updateData' | 'toggleDayRibbon'> {
  const { callIn, cloth } = edgeRibbon(screen, group, ['dayRibbon', 'day'], { way: 394, stays: 1500 });
  const { icon, news } = build(cloth, {
    ribbon: picture(0, 0, 'dayAtlas', 'dayRibbonRibbon'),
    icon: picture(214, 46, 'dayAtlas', 'dayRibbonDiamond', { by: 'middle' }),
    news: words(370, 47, 26, { edge: ['#9A4B00', 5], spacing: -6, room: [230, 80] }),
  });
  return {
    toggleDayRibbon: callIn,
    updateData({ type, unit, value }) {
      if (!type || value === '') return;
      if (unit) icon.setTexture('unitsAtlas', unit);
      else icon.setTexture('dayAtlas', `dayRibbon${capital(type)}`);
      say(news, receivedReward(screen.language, { type, unit, value }));
    },
  };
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

function drawMonth(screen: Screen, group: Layer): Pick<Calendar, 'fillRewards' | 'rewardApply'> {
  const texts = screen.language.texts.game.day.dayRewards;
  const cells = screen.add.container(-248, -230);
  group.add(cells);
  const { name } = build(group, { name: words(0, 320, 40, { edge: [ON_SKY, 5], room: 300 }) });
  let days: Cell[] = [];
  return {
    fillRewards(rewards, month, tomorrow) {
      cells.removeAll(true);
      days = rewards.map((reward, place) => drawCell(screen, cells, reward, place));
      const next = days[tomorrow]?.cell;
      if (next) announce(screen, next, texts.tomorrow);
      say(name, texts.month[month]!);
    },
    rewardApply(place) {
      const { amount, cell, plate, tick } = days[place]!;
      if (!isCard(place)) plate.setFrame('bG');
      amount.setVisible(false);
      pop(tick.setVisible(true));
      cells.bringToTop(cell);
      burst(12, cell, 48, 48, ['dayAtlas', 'dayBorderStar'], SPARK);
    },
  };
}

type Cell = ReturnType<typeof drawCell>;

const isCard = (place: number): boolean => place % IN_ROW === IN_ROW - 1;

function drawCell(screen: Screen, cells: Layer, reward: DayReward, place: number) {
  const row = Math.floor(place / IN_ROW);
  const cell = screen.add.container(100 * (place % IN_ROW), 100 * row);
  cells.add(cell);
  const { receive, type, unit } = reward;
  const { amount, plate, tick } = build(cell, {
    plate: picture(0, 0, 'bAtlas', isCard(place) ? CARD_CELLS[row] : receive ? 'bG' : 'bB'),
    icon: unit
      ? picture(48, 46, 'unitsAtlas', unit, { by: 'middle', scale: 0.8 })
      : picture(48, 46, 'dayAtlas', `dayReward${capital(type)}`, { by: 'middle' }),
    amount: words(77, 72, 16, { text: rewardAmount(reward), by: 'right', edge: ON_CELL }),
    tick: picture(70, 72, 'dayAtlas', 'dayRewardApply', { by: 'middle', isHidden: !receive }),
  });
  // The tick would cover half of the amount.
  amount.setVisible(!receive);
  return { amount, cell, plate, tick };
}

/** Marks the reward that waits for the player tomorrow. */
function announce(screen: Screen, cell: Layer, text: string): void {
  const { tomorrow } = build(cell, {
    plate: picture(48, 51, 'dayAtlas', 'dayRewardNext', { by: 'middle' }),
    tomorrow: words(48, 51, 16, { text, edge: ON_CELL, room: 84 }),
  });
  screen.tweens.add({ targets: tomorrow, alpha: 0.5, duration: 500, yoyo: true, repeat: -1 });
}
