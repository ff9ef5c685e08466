// The nest leads to the bird houses. Its bird flies off while the upgrades are open.
import { slide } from '../../../kit/screen/motions.ts';
import { tap } from '../../../kit/screen/tap.ts';
import type { Stage } from '../../rules/stage.ts';
import { build, picture } from '../pieces/build.ts';
import { hop } from '../pieces/endless.ts';
import type { Layer } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

const SITS = { x: -16, y: -14 };
const COMES_FROM = { x: 100, y: -400 };
const LEAVES_TO = { x: -700, y: -300 };

export function nests(screen: Screen, land: Layer): Stage['farm']['nests'] {
  const group = screen.add.container(423, 347);
  land.add(group);
  const { bird, nest, notice } = build(group, {
    nest: picture(0, 0, 'birdAtlas', 'nestFull'),
    bird: picture(SITS.x, SITS.y, 'birdAtlas', 'birdSit'),
    notice: picture(46, 6, 'birdAtlas', 'notif', { by: 'middle' }),
  });
  const hopping = hop(notice);
  let isKnown = false;
  const call = (isCalling: boolean) => {
    notice.setVisible(isCalling);
    hopping[isCalling ? 'resume' : 'pause']();
  };
  tap(nest, 'nest', () => {
    isKnown = true;
    call(false);
    screen.farm.farm.nests.actionTap();
  });
  return {
    birdIn() {
      call(!isKnown);
      bird.setVisible(true).copyPosition(COMES_FROM);
      slide(bird, SITS, { ms: 1000, onEnd: () => void bird.setFrame('birdSit') });
    },
    birdOut() {
      call(false);
      bird.setFrame('birdFly').copyPosition(SITS);
      slide(bird, LEAVES_TO, { ms: 1000, ease: 'Sine.easeIn', onEnd: () => void bird.setVisible(false) });
    },
    iconShow: () => void group.setVisible(true),
    iconHide: () => void group.setVisible(false),
  };
}
