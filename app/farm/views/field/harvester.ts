// The harvester, a tractor: it drives in from the lower right, waits beside the plots, and leaves for the
// market at the upper left.
import { pulse, slide } from '../../../kit/screen/motions.ts';
import type { Harvester } from '../../rules/field/harvester.ts';
import type { Stage } from '../../rules/stage.ts';
import { bring } from '../pieces/bring.ts';
import { build, moving, picture, reveal } from '../pieces/build.ts';
import type { Layer } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

const START = { x: 580, y: 652 };
const STAND = { x: 200, y: 436 };
const EXIT = { x: -320, y: 140 };
const SMOKE = { name: 'smoke', to: 9, rate: 12 };
const BUMP = { each: 30, beats: 1, ease: 'Linear' };

export function harvester(screen: Screen, land: Layer): Stage['farm']['harvester'] {
  const { harvester } = screen.farm.farm;
  const group = screen.add.container(STAND.x, STAND.y);
  land.add(group);
  let tractor: Tractor | null = null;

  /** Loads the tractor's pictures when it is first needed. */
  const buy = async () => {
    if (!(await bring(group, ['harvester'])) || tractor) return;
    tractor = new Tractor(group);
    tractor.look(harvester.state);
  };

  return {
    moveIn() {
      group.copyPosition(START);
      slide(group, STAND, { ms: 1500, onEnd: () => harvester.actionArriveAtStand() });
    },
    moveOut: () =>
      void slide(group, EXIT, {
        ms: 1500,
        ease: 'Sine.easeIn',
        onEnd: () => harvester.actionArriveAtTo(),
      }),
    toggleCart: () => tractor?.bump(),
    updateData(state) {
      group.setVisible(state.active);
      if (tractor) tractor.look(state);
      else if (state.active) void buy();
    },
  };
}

class Tractor {
  private readonly parts;

  constructor(group: Layer) {
    this.parts = build(group, {
      left: moving(154, 136, 'harvesterTractorSmoke', SMOKE),
      right: moving(192, 116, 'harvesterTractorSmoke', { ...SMOKE, skip: 1 }),
      tractor: picture(0, -23, 'harvesterTractorTractor', '0'),
      cart: picture(150, 71, 'harvesterTractorCart', '0', { by: 'middle' }),
    });
  }

  /** Shakes the cart when something falls into it or leaves it. */
  bump(): void {
    pulse(this.parts.cart, BUMP);
  }

  look({ active, fullness, gold, smoke, type }: Harvester['state']): void {
    const { cart, left, right, tractor } = this.parts;
    for (const puff of [left, right]) reveal(puff, smoke && active);
    tractor.setFrame(gold ? '1' : '0');
    cart.setFrame(String((fullness ? 2 : 0) + (gold ? 1 : 0) + (type === 'seeds' ? 4 : 0)));
  }
}
