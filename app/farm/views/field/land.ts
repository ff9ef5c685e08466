// The land under the farm. In a wide window it goes on at both sides, and beyond that its mirror image does.
import { bring } from '../pieces/bring.ts';
import { build, picture } from '../pieces/build.ts';
import type { Layer } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';
import { isWide, LAND_BESIDE } from '../wide.ts';

const [LEFT, TOP, WIDTH] = [-910, -605, 2340];

export function land(screen: Screen, farm: Layer): void {
  const { pictures, scale } = screen.page;
  build(farm, {
    far: picture(LEFT, TOP, 'environmentBgBg', 'far'),
    near: picture(LEFT, TOP, 'environmentBgBg', 'near'),
  });
  const beside = screen.add.container();
  farm.add(beside);
  const drawBeside = () => {
    if (!beside.scene || !isWide(scale) || beside.length > 0) return;
    const { farLeft, farRight } = build(beside, {
      left: picture(LEFT, TOP, 'environmentBgBeside', 'left'),
      right: picture(LEFT, TOP, 'environmentBgBeside', 'right'),
      farLeft: picture(LEFT - WIDTH, TOP, 'environmentBgBeside', 'left'),
      farRight: picture(LEFT + WIDTH, TOP, 'environmentBgBeside', 'right'),
    });
    for (const mirrored of [farLeft, farRight]) mirrored.setFlipX(true);
  };
  screen.place(beside, () => {
    if (isWide(scale)) {
      void bring(beside, LAND_BESIDE).then(drawBeside);
    } else {
      beside.removeAll(true);
      // In a window that was wide from the start, the screen had loaded the sheet: free it there, too.
      for (const owner of [beside, screen.scene.key]) pictures.free(owner, LAND_BESIDE);
    }
  });
}
