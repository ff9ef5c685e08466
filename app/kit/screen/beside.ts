// Lets the dark of a veil go on beside the page, where the window is wider than the page.
import Phaser from 'phaser';
import { pageGlobals } from './state.ts';

const { POST_RENDER } = Phaser.Core.Events;

/** A veil over the whole page, and the colour of a veil that is a picture. */
type Veil = Phaser.GameObjects.Rectangle | (Phaser.GameObjects.Image & Paint);
type Paint = Pick<Phaser.GameObjects.Rectangle, 'fillAlpha' | 'fillColor'>;

/** All veils that are there, whether they show or not. */
const veils = new Set<Veil>();
let shown = '';

/** Darkens the window beside the page as the veil darkens the page, until the veil is gone. */
export function darkenBeside(veil: Veil): void {
  veils.add(veil);
  veil.once(Phaser.GameObjects.Events.DESTROY, () => veils.delete(veil));
  veil.scene.game.events.off(POST_RENDER, darken).on(POST_RENDER, darken);
}

/** Runs after each frame: by then one screen's veil has made way for the next one's, and nothing flashes. */
function darken(): void {
  const { box } = pageGlobals.gc!.page.scale;
  const shadows = box.width < innerWidth ? [...veils].map(shadowOf).filter(Boolean).join() : '';
  if (shadows !== shown) document.body.style.boxShadow = shown = shadows;
}

function shadowOf({ alpha, fillAlpha, fillColor, visible }: Veil): string {
  const darkness = visible ? Math.round(255 * alpha * fillAlpha) : 0;
  const colour = (256 * fillColor + darkness).toString(16).padStart(8, '0');
  return darkness ? `0 0 0 100vmax #${colour}` : '';
}
