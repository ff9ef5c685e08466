// Rain that falls over the field, and the rainbow that turns above it.
import type { Stage } from '../../rules/stage.ts';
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
