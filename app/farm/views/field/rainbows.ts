// The rainbow over the field: a turning ring, of which only the upper half shows. Its picture is loaded for each
// rainbow, and the ring goes on from the angle at which it stopped.
import type Phaser from 'phaser';
import { Pane } from '../../../kit/screen/Pane.ts';
import type { Stage } from '../../rules/stage.ts';
import { bring } from '../pieces/bring.ts';
import { turn } from '../pieces/endless.ts';
import type { Layer } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

const RAINBOW = ['rainbow'];
const RADIUS = 505;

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
