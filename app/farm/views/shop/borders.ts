// The stall with the names of its four shelves, and the shopkeeper who praises each purchase.
import { play } from '../../../kit/screen/film.ts';
import { stars } from '../../../kit/screen/motions.ts';
import { tap } from '../../../kit/screen/tap.ts';
import type { Stage } from '../../rules/stage.ts';
import { build, moving, picture, say, words } from '../pieces/build.ts';
import { ON_RED } from '../pieces/paper.ts';
import type { Layer } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

/**
 * Builds the fixed front of the stall: the ribbon with its title, the marker of the chosen shelf,
 * four tap areas and the pig. A tap on an area just reports its number to the rules; the title and
 * the marker change when `selectTab` is called on the returned object.
 */
type Stall = Pick<Stage['shop']['borders'], 'selectTab' | 'thumbUp'>;

const THUMB = { name: 'pig', to: 21, once: true };

export function borders(screen: Screen, group: Layer): Stall {
  const { title: titles } = screen.language.texts.game.shop.borders;
  const { pig, tabs, title } = build(group, {
    pig: moving(66, -186, 'borderPig', THUMB),
    stall: picture(0, 0, 'shopAtlas', 'borderBorder'),
    cloth: picture(53, -43, 'shopAtlas', 'borderRibbon'),
    title: words(255, 2, 36, { edge: ON_RED, room: 300 }),
    tabs: picture(36, 72, 'borderTab', '0'),
  });
  // The pig rests on this frame until `thumbUp` plays its film.
  pig.stop().setFrame('pig0000');
  for (const tab of [0, 1, 2, 3]) {
    // An area has a size but no picture. Steps of 78 with a height of 74 leave 4 between
    // neighbours: the centres are 137, 215, 293 and 371.
    const place = screen.add.container(430, 137 + 78 * tab).setSize(88, 74);
    group.add(tap(place, `shopTab${tab}`, () => screen.farm.shop.borders.actionSelectTab(tab)));
  }
  stars(
    group,
    ['shopAtlas', 'borderStar'],
    [
      [240, -170, -30, 1.3, 0.9, 0],
      [270, -70, -15, 0.9, 0.5, 300],
      [40, -90, 45, 0.9, 0.5, 400],
    ],
  );
  return {
    selectTab(tab) {
      say(title, titles[tab]!);
      // Frames are named by shelf number, so they must keep the order of `titles`.
      tabs.setFrame(String(tab));
    },
    thumbUp: () => void play(pig, THUMB),
  };
}
