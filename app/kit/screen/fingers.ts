// The fingers on the screen.
import Phaser from 'phaser';

/**
 * Takes away the fingers that came down until then, as a phone does when something covers the page. Where they were
 * stays known: what follows a finger doesn't run off.
 */
export function takeFingersAway({ input }: Phaser.Game, until = performance.now()): void {
  const fingers = input.pointers.filter(({ isDown, downTime }) => isDown && downTime <= until);
  for (const finger of fingers) {
    // The mouse is always there.
    const active = finger.id === 0;
    Object.assign(finger, { active, isDown: false, primaryDown: false, buttons: 0, wasCanceled: true });
  }
  if (fingers.length > 0) input.updateInputPlugins(Phaser.Input.TOUCH_CANCEL, fingers);
}
