// The tractor: it drives in from the lower right, stands beside the plots, and leaves for the market at the upper left.
import { slide } from '../../../kit/screen/motions.ts';
import type { Stage } from '../../rules/stage.ts';
import { build, moving, picture, reveal } from '../pieces/build.ts';
import type { Layer } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

const START = { x: 580, y: 652 };
const STAND = { x: 200, y: 436 };
const EXIT = { x: -320, y: 140 };
const SMOKE = { name: 'smoke', to: 9, rate: 12 };

export function harvester(screen: Screen, land: Layer): Stage['farm']['harvester'] {
  const { farm } = screen.farm;
  const group = screen.add.container(STAND.x, STAND.y);
  land.add(group);
  const { cart, tractor, ...puffs } = build(group, {
    left: moving(154, 136, 'harvesterTractorSmoke', SMOKE),
    right: moving(192, 116, 'harvesterTractorSmoke', { ...SMOKE, skip: 1 }),
    tractor: picture(0, -23, 'harvesterTractorTractor', '0'),
    cart: picture(150, 71, 'harvesterTractorCart', '0', { by: 'middle' }),
  });
  const bump = screen.tweens.add({
    targets: cart,
    scale: 1.1,
    duration: 30,
    yoyo: true,
    paused: true,
    persist: true,
  });
  return {
    moveIn() {
      group.copyPosition(START);
      slide(group, STAND, { ms: 1500, onEnd: () => farm.harvester.actionArriveAtStand() });
    },
    moveOut: () =>
      void slide(group, EXIT, {
        ms: 1500,
        ease: 'Sine.easeIn',
        onEnd: () => farm.harvester.actionArriveAtTo(),
      }),
    toggleCart: () => void bump.restart(),
    updateData({ active, fullness, gold, smoke, type }) {
      group.setVisible(active);
      for (const puff of Object.values(puffs)) reveal(puff, smoke && active);
      tractor.setFrame(gold ? '1' : '0');
      cart.setFrame(String((fullness ? 2 : 0) + (gold ? 1 : 0) + (type === 'seeds' ? 4 : 0)));
    },
  };
}
