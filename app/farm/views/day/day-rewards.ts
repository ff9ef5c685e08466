// The rewards of a month, a cell for each day.
import { pop } from '../../../kit/screen/motions.ts';
import type { Stage } from '../../rules/stage.ts';
import type { DayReward } from '../../rules/tables/day-rewards.ts';
import { capital } from '../../texts/kind-names.ts';
import { rewardAmount } from '../../texts/sentences.ts';
import { build, picture, say, words } from '../pieces/build.ts';
import { burst, type Throw } from '../pieces/fling.ts';
import type { Layer } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

type Month = Pick<Stage['day']['dayRewards'], 'fillRewards' | 'rewardApply'>;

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

export function dayRewards(screen: Screen, group: Layer): Month {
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
