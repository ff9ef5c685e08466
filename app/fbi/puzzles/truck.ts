// A truck lacks a wheel. The player lifts the truck with the jack, and drags the round back button to it.
import type Phaser from 'phaser';
import type { Puzzle } from './puzzle.ts';

const AXLE = { x: 344, y: 526 };
const LEANS = 6;
const LIFTED = -15;

export const truck: Puzzle = (level) => {
  const { host } = level;
  const jackHead = level.put('lvl28JackUp', 303, 436);
  const jackFoot = level.put('lvl28JackDown', 290, 438);
  let vehicle = stand('lvl28Truck', LEANS);
  let wheel: Phaser.GameObjects.Image | null = null;
  const wayBack = host.borrow('gameUiBack').setName('').setVisible(false);
  host.input.on('pointerup', tryWheel);
  level.tap(jackFoot, () => {
    jackFoot.disableInteractive();
    lift(lendWheel);
  });
  return {
    completeLevel() {
      jackFoot.disableInteractive();
      lift(() => {
        wheel?.destroy();
        lendWheel();
        mount();
      });
    },
    showSolution() {
      level.move(vehicle, 1500, { angle: 0 });
      level.move(jackHead, 1500, { y: 436, onEnd: driveOff });
    },
  };

  function stand(key: string, angle: number): Phaser.GameObjects.Sprite {
    return level.put(key, 204, 480).setOrigin(0.4, 1).setAngle(angle);
  }

  /** Lets the truck wobble when the player drags the back button to it before the jack has lifted it. */
  function tryWheel({ downX, downY, x, y }: Phaser.Input.Pointer): void {
    if (!wayBack.getBounds().contains(downX, downY) || !vehicle.getBounds().contains(x, y)) return;
    host.tweens.killTweensOf(vehicle);
    level.move(vehicle.setAngle(LEANS), 90, { angle: LEANS - 4, yoyo: true, repeat: 2 });
  }

  function lift(onTop: () => void): void {
    host.input.off('pointerup', tryWheel);
    host.tweens.killTweensOf(vehicle);
    level.move(vehicle, 1000, { angle: LIFTED });
    level.move(jackHead, 1000, { y: 400, onEnd: onTop });
  }

  function lendWheel(): void {
    const twin = host.borrow('gameUiBack');
    wheel = level.drag(twin, { drops: () => level.meets(twin, vehicle) && mount() });
  }

  function mount(): void {
    const taken = wheel!;
    taken.disableInteractive();
    const [x, y] = [AXLE.x + taken.width / 2, AXLE.y + taken.height / 2];
    level.move(taken, 1000, {
      x,
      y,
      onEnd() {
        const [old, mended] = [vehicle, stand('lvl28NewWheel', LIFTED).setAlpha(0)];
        vehicle = mended;
        level.move(taken, 1000, { alpha: 0 });
        const isDone = () => {
          old.destroy();
          level.rightAnswer();
        };
        level.move(mended, 1000, { alpha: 1, onEnd: isDone });
      },
    });
  }

  function driveOff(): void {
    jackHead.destroy();
    level.move(jackFoot, 500, { alpha: 0 });
    level.move(vehicle, 1000, { x: host.page.scale.realWidth + 500, delay: 500 });
  }
};
