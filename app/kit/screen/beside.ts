// Lets the dark of a veil go on beside the page, where the window is wider than the page.
import Phaser from 'phaser';
import { pageGlobals } from './state.ts';

const { POST_RENDER } = Phaser.Core.Events;

type Rectangle = Phaser.GameObjects.Rectangle;
type Picture = Phaser.GameObjects.Image;
type Paint = Pick<Rectangle, 'fillAlpha' | 'fillColor'>;

/** All veils that are there, whether they show or not, and what each is painted with. */
const veils = new Map<Rectangle | Picture, Paint>();
let shown = '';

/**
 * Darkens the window beside the page as the veil darkens the page, until the veil is gone. Of a veil that is a
 * picture, the paint has to be told.
 */
export function darkenBeside(veil: Rectangle): void;
export function darkenBeside(veil: Picture, paint: Paint): void;
export function darkenBeside(veil: Rectangle | Picture, paint: Paint = veil as Rectangle): void {
  veils.set(veil, paint);
  veil.once(Phaser.GameObjects.Events.DESTROY, () => veils.delete(veil));
  veil.scene.game.events.off(POST_RENDER, darken).on(POST_RENDER, darken);
}

/** Runs after each frame: by then one screen's veil has made way for the next one's, and nothing flashes. */
function darken(): void {
  const { box } = pageGlobals.gc!.page.scale;
  const shadows = box.width < innerWidth ? [...veils].map(shadowOf).filter(Boolean).join() : '';
  if (shadows !== shown) document.body.style.boxShadow = shown = shadows;
}

function shadowOf([{ alpha, visible }, { fillAlpha, fillColor }]: [Rectangle | Picture, Paint]): string {
  const darkness = visible ? Math.round(255 * alpha * fillAlpha) : 0;
  const colour = (256 * fillColor + darkness).toString(16).padStart(8, '0');
  return darkness ? `0 0 0 100vmax #${colour}` : '';
}
