// The ribbon that praises a purchase. While it is out, another purchase doesn't call it again.
import type { Stage } from '../../rules/stage.ts';
import { build, picture, words } from '../pieces/build.ts';
import { edgeRibbon } from '../pieces/look-in.ts';
import type { Layer } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

/**
 * Draws the praise for a purchase on a cloth that `edgeRibbon` supplies, and hands out that
 * helper's `callIn` as `toggleRibbon`. Nothing here tracks whether the ribbon is out. The picture
 * and the title are built into the cloth, so they go wherever it goes.
 */
export function ribbons(
  screen: Screen,
  group: Layer,
  middle: readonly [x: number, y: number],
): Pick<Stage['shop']['ribbons'], 'toggleRibbon'> {
  const { callIn, cloth } = edgeRibbon(screen, group, ['shopRibbon', 'shop'], {
    middle,
    way: 340,
    stays: 700,
  });
  build(cloth, {
    ribbon: picture(0, 0, 'shopAtlas', 'ribbonRibbon'),
    title: words(275, 42, 26, {
      text: screen.language.texts.game.shop.ribbons.title,
      edge: ['#9A4B00', 5],
      room: 290,
    }),
  });
  return { toggleRibbon: callIn };
}
