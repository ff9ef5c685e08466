// The ribbon that tells what today has brought.
import type { Stage } from '../../rules/stage.ts';
import { capital } from '../../texts/kind-names.ts';
import { receivedReward } from '../../texts/sentences.ts';
import { build, picture, say, words } from '../pieces/build.ts';
import { edgeRibbon } from '../pieces/look-in.ts';
import type { Layer } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

type Ribbon = Pick<Stage['day']['dayRibbons'], 'updateData' | 'toggleDayRibbon'>;

export function dayRibbons(screen: Screen, group: Layer): Ribbon {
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
