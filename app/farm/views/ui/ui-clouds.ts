// The cloud that brings rain. It tells how much rain multiplies the profits, and how long it will last.
import { tap } from '../../../kit/screen/tap.ts';
import type { Stage } from '../../rules/stage.ts';
import { countdown } from '../../texts/sentences.ts';
import { build, picture, words } from '../pieces/build.ts';
import { float } from '../pieces/endless.ts';
import { Group } from '../pieces/Group.ts';
import { shownAs } from '../pieces/shown-as.ts';
import type { Screen } from '../screen.ts';

export function uiClouds(screen: Screen): Stage['ui']['uiClouds'] {
  const group = new Group(screen, 'uiClouds');
  const { factor, face, shadow, time } = build(group, {
    shadow: picture(0, 190, 'uiAtlas', 'uiCloudShadow'),
    face: picture(0, 0, 'uiAtlas', 'uiCloudFace'),
    round: picture(75, 75, 'uiAtlas', 'uiCloudRound'),
    factor: words(95, 97, 20),
    time: words(95, 127, 18, { edge: ['#000000', 4] }),
  });
  tap(face, 'uiClouds', () => screen.farm.ui.uiClouds.actionIconTap());
  group.lives(float(face, 8, 800), float(shadow, 8, 800));
  return {
    ...shownAs('Cloud', group),
    ...group.seen,
    updateData({ displayTime, multiplier }) {
      factor.setText(`${multiplier}x`);
      time.setText(countdown(screen.language, displayTime));
    },
  };
}
