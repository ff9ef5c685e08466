// Rain that falls over the field, and the rainbow that turns above it.
import Phaser from 'phaser';
import { Pane } from '../../../kit/screen/Pane.ts';
import type { Stage } from '../../rules/stage.ts';
import { bring } from '../pieces/bring.ts';
import { turn } from '../pieces/endless.ts';
import type { Layer } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

const SLANT = Math.PI / 18;
/** A shower over an upright window: half its width, milliseconds between drops, most drops at a time. */
const SHOWER = { half: 300, each: 5, drops: 400 };

export function rains(screen: Screen, land: Layer): Stage['farm']['rains'] {
  const { scale } = screen.page;
  let { half } = SHOWER;
  const drops = screen.add.particles(260, 0, 'rainDrop', {
    speedX: { min: -5, max: 5 },
    speedY: { min: 300, max: 500 },
    scale: { min: 0.2, max: 0.5 },
    lifespan: 1600,
    emitting: false,
    // The shower is tilted, but all its drops start from a level line.
    emitCallback: (drop: Phaser.GameObjects.Particles.Particle) => {
      drop.x = Phaser.Math.FloatBetween(-half, half);
      drop.y = -drop.x * Math.tan(SLANT);
    },
  });
  drops.setRotation(SLANT);
  land.add(drops);
  screen.place(drops, () => {
    half = Math.max(SHOWER.half, scale.realWidth / 2);
    const wider = half / SHOWER.half;
    drops.frequency = SHOWER.each / wider;
    drops.maxAliveParticles = SHOWER.drops * wider;
    // The drops start above the window, however high that is.
    drops.setPosition(260 + 40 * wider, -400 - Math.ceil(scale.realHeight - 960));
  });
  return { rainOn: () => void drops.start(), rainOff: () => void drops.stop() };
}

const RAINBOW = ['rainbow'];
const RADIUS = 505;

/**
 * A turning ring, of which only the upper half shows. Its picture is loaded for each rainbow, and the ring
 * goes on from the angle at which it stopped.
 */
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
      if (!(await bring(sky, RAINBOW)) || !isOn) return;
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
