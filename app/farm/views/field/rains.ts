// Rain that falls over the field.
import Phaser from 'phaser';
import type { Stage } from '../../rules/stage.ts';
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
