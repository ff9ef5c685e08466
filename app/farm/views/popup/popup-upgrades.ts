// How many levels of a plot are bought at once: one, ten, up to the next milestone, or all that can be paid.
import { pop } from '../../../kit/screen/motions.ts';
import { tap } from '../../../kit/screen/tap.ts';
import type { UpgradeTarget } from '../../rules/popup/popup-upgrades.ts';
import type { Stage } from '../../rules/stage.ts';
import { bring } from '../pieces/bring.ts';
import { build, picture } from '../pieces/build.ts';
import { Group } from '../pieces/Group.ts';
import { shownAs } from '../pieces/shown-as.ts';
import type { Layer } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

const CHOICES: readonly (readonly [UpgradeTarget, middle: number])[] = [
  ['one', 32],
  ['ten', 91],
  ['range', 151],
  ['max', 211],
];

export function popupUpgrades(screen: Screen, layer: Layer): Stage['popup']['popupUpgrades'] {
  const group = new Group(screen, 'popupUpgrades');
  layer.add(group);
  const draw = () => {
    if (group.length > 0) return;
    const { popupUpgrades: choice } = screen.farm.popup;
    build(group, { bar: picture(0, 0, 'popupCommonAtlas', 'popupUpgradeBg') });
    const lights = CHOICES.map(([target, x], i) => {
      const look = { by: 'middle', isHidden: target !== choice.state.target } as const;
      return build(group, { light: picture(x, 33, 'popupCommonAtlas', `popupUpgradeBtn${i + 1}`, look) })
        .light;
    });
    for (const [i, [target, x]] of CHOICES.entries()) {
      const place = screen.add.container(x, 33).setSize(60, 64);
      const choose = () => {
        const light = lights[i]!;
        if (!light.visible) {
          for (const other of lights) other.setVisible(false);
          pop(light, { from: 0.9, peak: 1.1, up: 100 });
        }
        choice.actionTapToChange(target);
      };
      group.add(tap(place, `upgrade${target}`, choose));
    }
  };
  return shownAs('Upgrade', {
    show() {
      void bring(group, ['improving']).then((isThere) => isThere && draw());
      group.show();
    },
    hide: () => group.hide(),
  });
}
