// Throws coins up from the middle of the screen. They fall out of sight.
import type { State } from '../../kit/screen/state.ts';

export function showerCoins(screen: State, coins: number): void {
  const flight = {
    speedX: { min: -200, max: 200 },
    speedY: { min: -800, max: -600 },
    gravityY: 800,
    lifespan: 5000,
    frequency: 50,
    stopAfter: coins,
  };
  screen.scaleToCover(screen.add.container(0, 0, [screen.add.particles(270, 480, 'bnCoins', flight)]));
}
