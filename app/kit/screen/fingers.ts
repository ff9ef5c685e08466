// Ends touches that something has interrupted.
import Phaser from 'phaser';

/**
 * Takes away the fingers that came down before the time `until`, as a phone does when something covers the
 * page. The engine still knows where they were, so that things that follow a finger stay there.
 */
export function takeFingersAway({ input }: Phaser.Game, until = performance.now()): void {
  const fingers = input.pointers.filter(({ isDown, downTime }) => isDown && downTime <= until);
  for (const finger of fingers) {
    // The mouse has the id 0 and is always there.
    const active = finger.id === 0;
    Object.assign(finger, { active, isDown: false, primaryDown: false, buttons: 0, wasCanceled: true });
  }
  if (fingers.length > 0) input.updateInputPlugins(Phaser.Input.TOUCH_CANCEL, fingers);
}
