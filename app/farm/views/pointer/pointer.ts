// A white ribbon that follows the finger over the farm, and shrinks when it rests.
import type Phaser from 'phaser';
import type { Stage } from '../../rules/stage.ts';
import type { Spot } from '../field/plots/positions.ts';
import type { Screen } from '../screen.ts';

const LONGEST = 10;
/** How thick the ribbon is at the finger, in the window's pixels. */
const THICK = 10;
/** The shortest way that counts as a move of the finger, in the canvas's pixels. */
const STEP = 10;

export function pointer(screen: Screen): Stage['pointer'] {
  const { page } = screen;
  const ribbon = screen.add.graphics();
  /** The oldest spot first. */
  let trail: Spot[] = [];

  const follow = (finger: Phaser.Input.Pointer) => {
    const { x, y } = screen.cameras.main.getWorldPoint(finger.x, finger.y);
    const last = trail.at(-1);
    const hasMoved = !last || Math.hypot(x - last.x, y - last.y) > STEP / page.zoom;
    if (finger.isDown && hasMoved) trail.push({ x, y });
    else trail.shift();
    trail = trail.slice(-LONGEST);
  };
  const draw = () => {
    ribbon.clear().fillStyle(0xffffff);
    const edges = edgesOf(trail, (THICK * page.scale.devicePixelRatio) / 2);
    for (const [k, [left, right]] of edges.slice(1).entries()) {
      const [oldLeft, oldRight] = edges[k]!;
      ribbon.fillTriangle(oldLeft.x, oldLeft.y, oldRight.x, oldRight.y, left.x, left.y);
      ribbon.fillTriangle(oldRight.x, oldRight.y, left.x, left.y, right.x, right.y);
    }
  };
  return {
    pointerTrails: {
      showTrail: () => void ribbon.setVisible(true),
      hideTrail: () => void ribbon.setVisible(false),
      updateTrail() {
        const { activePointer } = screen.input;
        if (trail.length === 0 && !activePointer.isDown) return;
        follow(activePointer);
        draw();
      },
    },
  };
}

/** Both edges of the ribbon at each spot. The ribbon is thickest at the finger and ends in a point. */
const edgesOf = (trail: readonly Spot[], thickness: number): [left: Spot, right: Spot][] =>
  trail.map((spot, k) => {
    const [from, to] = [trail[k - 1] ?? spot, trail[k + 1] ?? spot];
    const [x, y] = [to.x - from.x, to.y - from.y];
    const half = (thickness * k) / trail.length / (Math.hypot(x, y) || 1);
    return [
      { x: spot.x - y * half, y: spot.y + x * half },
      { x: spot.x + y * half, y: spot.y - x * half },
    ];
  });
