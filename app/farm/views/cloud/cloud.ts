// Two clouds close over the farm while it is sold, and open again. Their pictures leave with them.
import { slide } from '../../../kit/screen/motions.ts';
import type { Stage } from '../../rules/stage.ts';
import { bring } from '../pieces/bring.ts';
import { picture } from '../pieces/build.ts';
import { shownAs } from '../pieces/shown-as.ts';
import type { Layer } from '../pieces/visitor.ts';
import { type PlaceName, spotOf } from '../places.ts';
import type { Screen } from '../screen.ts';

const SLIDE = { ms: 150, ease: 'Linear' };
const SHEETS = ['clouds'];
/** How far a cloud reaches beyond the window's middle, and the width that it covers unless it is enlarged. */
const [REACH, DRAWN] = [530, 900];

/** Makes both clouds. They are closed when the farm is first seen. */
export function cloud(screen: Screen): Stage['cloud'] {
  const { pictures, scale } = screen.page;

  const curtain = (spot: PlaceName, draw: () => Phaser.GameObjects.Image) => {
    const group: Layer = screen.add.container();
    let isClosed = true;
    const fill = () => {
      if (isClosed && group.length === 0) group.add(draw().setInteractive());
    };
    screen.place(group, () => {
      const half = scale.realWidth / 2 + REACH;
      group.copyPosition(spotOf(spot, scale, !isClosed)).setScale(Math.max(1, half / DRAWN));
    });
    fill();
    return {
      group,
      show() {
        isClosed = true;
        void bring(group, SHEETS).then(fill);
        slide(group, spotOf(spot, scale), { ...SLIDE, beyond: 10, back: 50 });
      },
      hide() {
        isClosed = false;
        slide(group, spotOf(spot, scale, true), { ...SLIDE, onEnd: leave });
      },
    };
  };
  const left = curtain('cloudLefts', () => picture(-1446, -689, 'cloudLeftCloud')(screen));
  const right = curtain('cloudRights', () => picture(0, -681, 'cloudRightCloud')(screen));
  const leave = () => {
    for (const { group } of [left, right]) {
      group.removeAll(true);
      pictures.free(group, SHEETS);
    }
    // The first time, the screen itself had loaded the sheet: free it there, too.
    pictures.free(screen.scene.key, SHEETS);
  };
  return { cloudLefts: shownAs('CloudLeft', left), cloudRights: shownAs('CloudRight', right) };
}
