// The ladder of levels: a column of steps, the first at its foot. Steps are drawn when they come into sight.
import { ScrollList } from '../../../kit/screen/ScrollList.ts';
import type { LevelRow } from '../../rules/level/level-bars.ts';
import type { Stage } from '../../rules/stage.ts';
import { build, picture } from '../pieces/build.ts';
import { atOnce, type Layer, vanish, visitor } from '../pieces/visitor.ts';
import { spotOf } from '../places.ts';
import type { Screen } from '../screen.ts';
import { STEP, Step } from './Step.ts';

type Ladder = Stage['level']['levelBars'];

const WIDTH = 460;
const FOOT = 100;
/** How far below the wallet's upper edge the ladder begins. */
const UNDER_WALLET = 208;
/** How far the roof above the ladder reaches down over it. */
const EAVES = 18;
/** How far below the top of the screen the player's own step comes to rest. */
const OWN = 385;
/** From this level on the ladder rolls up to the player's step. Lower ones are seen from the foot. */
const CLIMBS_FROM = 3;
/** How far the words of a step hang down over the next one. */
const HANGS = 80;

export const levelBars = (screen: Screen, layer: Layer) =>
  visitor<Ladder>(screen, layer, {
    name: 'LevelBar',
    keeps: ['updateBar'],
    spot: 'level',
    sheets: ['ladder', 'ladderLight'],
    arrive: atOnce,
    leave: vanish,
    build(group, reached: number) {
      const { barsList } = screen.farm.level.levelBars.state;
      return { ...climb(screen, group, barsList, reached), addCurrentBar() {} };
    },
  });

function climb(
  screen: Screen,
  group: Layer,
  rows: readonly LevelRow[],
  reached: number,
): Pick<Ladder, 'updateBar' | 'showReward'> {
  const { scale } = screen.page;
  const head = () => spotOf('uiIndicators', scale).y + UNDER_WALLET;
  const pane = () => {
    const height = scale.realHeight - head();
    return { x: -WIDTH / 2, y: -height, width: WIDTH, height };
  };
  const list = new ScrollList(screen, pane(), { onScroll: () => look() });
  group.add(list.group);
  const { roof } = build(group, { roof: picture(0, 0, 'levelAtlas', 'levelBarRoof', { by: 'foot' }) });
  screen.place(roof, () => void roof.setY(pane().y + EAVES));
  const places = rows.map(() => screen.add.container()).reverse();
  for (const place of places) {
    list.add(place, STEP);
    // The words of a step hang down over the next one, which therefore lies behind it.
    place.parentContainer.sendToBack(place);
  }
  const foot = picture(0, 0, 'levelAtlas', 'levelBarRound')(screen);
  list.add(foot, FOOT);
  foot.parentContainer.sendToBack(foot);

  const steps = new Map<number, Step>();
  const topOf = (number: number) => STEP * (rows.length - number);
  const draw = (row: LevelRow) => {
    const step = steps.get(row.level) ?? new Step(screen, row);
    if (!steps.has(row.level)) places[rows.length - row.level]!.add(step);
    steps.set(row.level, step);
    return step;
  };
  const look = () => {
    const { position } = list;
    for (const row of rows) {
      const top = topOf(row.level) - position;
      if (top + STEP + HANGS > 0 && top < scale.realHeight) draw(row);
    }
  };
  screen.place(list.group, () => {
    list.fit(pane());
    look();
  });
  list.position = list.ends.last;
  look();
  if (reached >= CLIMBS_FROM)
    screen.tweens.add({
      targets: list,
      position: topOf(reached) - (OWN - head()),
      duration: 1000,
      ease: 'Quart.easeOut',
      onUpdate: look,
    });
  return {
    updateBar(all) {
      for (const { level: number, progress } of all) steps.get(number)?.rise(progress);
    },
    showReward(number, isSmooth) {
      if (isSmooth) draw(rows[number - 1]!).celebrate();
    },
  };
}
