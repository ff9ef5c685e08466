// Ribbons that tell which milestone a plot has just passed.
import type { Stage } from '../../rules/stage.ts';
import type { MilestoneBonus } from '../../rules/tables/milestones.ts';
import { build, picture, say, words } from '../pieces/build.ts';
import { Group } from '../pieces/Group.ts';
import { lookIn } from '../pieces/look-in.ts';
import type { Layer } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

const VALUES: Record<MilestoneBonus, string> = { time: '-50%', multi2: '2x', multi3: '3x', multi5: '5x' };
const ON_ORANGE = ['#A24D00', 4] as const;
const ROWS = 3;

export function popupUpnotifs(screen: Screen, layer: Layer): Stage['popup']['popupUpnotifs'] {
  const group = new Group(screen, 'popupUpnotifs');
  layer.add(group);
  const texts = screen.language.texts.game.popup.popupUpnotifs;
  const ribbons = Array.from({ length: ROWS }, (_, row) => {
    const ribbon = screen.add.container(0, 84 * row);
    group.add(ribbon);
    return ribbon;
  });
  let next = 0;
  return {
    /** Loads no sheet: milestones are passed on the plots' boards, whose sheet has the ribbons, too. */
    toggle(kind, bonus) {
      const ribbon = ribbons[next]!;
      next = (next + 1) % ROWS;
      ribbon.removeAll(true);
      const { name } = build(ribbon, {
        ribbon: picture(0, 0, 'popupCommonAtlas', 'popupUpnotifRibbon'),
        unit: picture(75, 35, 'unitsAtlas', kind, { by: 'middle', scale: 0.8 }),
        name: words(218, 25, 22, { edge: ON_ORANGE, room: 200 }),
        value: words(218, 51, 30, { text: VALUES[bonus], edge: ON_ORANGE }),
      });
      say(name, bonus === 'time' ? texts.speedUp : texts.multiply);
      lookIn(ribbon, { way: 334, stays: 1000 });
    },
  };
}
