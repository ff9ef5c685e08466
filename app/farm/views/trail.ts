// A white line that follows the finger over the farm, and shrinks when it rests.
import type { Stage } from '../rules/stage.ts';
import type { Spot } from './field/plots.ts';
import type { Screen } from './screen.ts';

const LONGEST = 10;
/** In the window's pixels. */
const THICK = 10;
/** The finger has moved when it is so far away, in the canvas's pixels. */
const STEP = 10;

export function pointer(screen: Screen): Stage['pointer'] {
  const line = screen.add.graphics();
  const { page } = screen;
  let trail: Spot[] = [];

  const follow = (finger: Phaser.Input.Pointer) => {
    const { x, y } = finger.positionToCamera(screen.cameras.main) as Phaser.Math.Vector2;
    const last = trail.at(-1);
    if (!finger.isDown) trail.shift();
    else if (!last || Math.hypot(x - last.x, y - last.y) > STEP / page.zoom) trail.push({ x, y });
    else trail.shift();
    trail = trail.slice(-LONGEST);
  };
  const draw = () => {
    const thickness = THICK * page.scale.devicePixelRatio;
    line.clear();
    for (let k = trail.length - 2; k >= 0; k--) {
      const [from, to] = [trail[k + 1]!, trail[k]!];
      line.lineStyle((thickness * k) / trail.length, 0xffffff).lineBetween(from.x, from.y, to.x, to.y);
    }
  };
  return {
    pointerTrails: {
      showTrail: () => void line.setVisible(true),
      hideTrail: () => void line.setVisible(false),
      updateTrail() {
        const { activePointer } = screen.input;
        if (trail.length === 0 && !activePointer.isDown) return;
        follow(activePointer);
        draw();
      },
    },
  };
}
