// Rain that falls over the field, and the rainbow that turns above it.
import { Pane } from '../../../kit/screen/Pane.ts';
import type { Stage } from '../../rules/stage.ts';
import { turn } from '../pieces/endless.ts';
import type { Layer } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

export function rains(screen: Screen, land: Layer): Stage['farm']['rains'] {
  const drops = screen.add.particles(300, 0, 'rainDrop', {
    x: { min: -300, max: 300 },
    speedX: { min: -5, max: 5 },
    speedY: { min: 300, max: 500 },
    scale: { min: 0.2, max: 0.5 },
    lifespan: 1600,
    frequency: 5,
    maxAliveParticles: 400,
    emitting: false,
  });
  drops.setAngle(10);
  land.add(drops);
  // It falls from above the window, however high that is.
  screen.place(drops, () => void drops.setY(-400 - Math.ceil(screen.page.scale.realHeight - 960)));
  return { rainOn: () => void drops.start(), rainOff: () => void drops.stop() };
}

const RAINBOW = ['rainbow'];
const RADIUS = 505;

/** A ring of which only the upper half is seen. It brings its picture, and goes on from where it stopped. */
export function rainbows(screen: Screen, land: Layer): Stage['farm']['rainbows'] {
  const { pictures } = screen.page;
  const sky = new Pane(screen, { x: -245, y: -193, width: 2 * RADIUS, height: RADIUS }, []);
  land.add(sky);
  let angle = 0;
  let isOn = false;
  const clear = () => {
    for (const ring of [...sky.list] as Phaser.GameObjects.Image[]) {
      ({ angle } = ring);
      screen.tweens.killTweensOf(ring);
      ring.destroy();
    }
  };
  return {
    async rainbowOn() {
      isOn = true;
      await pictures.load(sky, RAINBOW);
      if (!isOn || !sky.scene) return;
      clear();
      const ring = screen.add.image(260, 312, 'rainbowRainbow').setAngle(angle);
      sky.add(ring);
      turn(ring, -10_000);
    },
    rainbowOff() {
      isOn = false;
      clear();
      pictures.free(sky, RAINBOW);
    },
  };
}
