// The land itself. In a wide window it goes on at both sides.
import { build, picture } from '../pieces/build.ts';
import type { Layer } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';
import { isWide } from '../wide.ts';

const [LEFT, TOP] = [-910, -605];
const BESIDE = ['landBeside'];

export function land(screen: Screen, farm: Layer): void {
  const { pictures, scale } = screen.page;
  build(farm, {
    far: picture(LEFT, TOP, 'environmentBgBg', 'far'),
    near: picture(LEFT, TOP, 'environmentBgBg', 'near'),
  });
  const beside = screen.add.container();
  farm.add(beside);
  const goOn = () => {
    if (!isWide(scale) || beside.length > 0) return;
    build(beside, {
      left: picture(LEFT, TOP, 'environmentBgBeside', 'left'),
      right: picture(LEFT, TOP, 'environmentBgBeside', 'right'),
    });
  };
  screen.place(beside, () => {
    if (isWide(scale)) {
      void pictures.load(beside, BESIDE).then(() => beside.scene && goOn());
    } else {
      beside.removeAll(true);
      pictures.free(beside, BESIDE);
    }
  });
}
