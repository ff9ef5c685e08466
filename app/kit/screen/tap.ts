// Makes a picture or a text answer to a tap.
//
//   tap(state.add.image(0, 0, 'play'), 'play', () => start());
//   tap(plot, 'plot3', () => harvest(3), { on: 'press', slides: true, area: DIAMOND });
import Phaser from 'phaser';
import type { State } from './state.ts';
import { type Finger, Grip, letGo, listen, pulled, type Touchable, type TouchChoice } from './touch.ts';

export interface TapChoice extends TouchChoice {
  /** "release", the default, acts when the finger lifts; "press" acts at the touch. */
  on?: 'release' | 'press';
  /** The thing's scale under the finger; 0.93 by default. */
  pressed?: number;
  /** With "release": called when the finger moves on, and so doesn't tap. */
  slips?: (finger: Finger) => void;
}

/** Default of `waits`, in milliseconds. A quicker second tap was meant for what lay there before. */
const WAITS = 1000;
/** How far a finger can move and still tap, in pixels of the window. */
const SLIPPED = 40;

/** Names the thing, so that tests and the console find it, and calls `onTap` once for each tap. */
export function tap<T extends Touchable>(
  thing: T,
  name: string,
  onTap: (finger: Finger) => void,
  { on = 'release', pressed = 0.93, slips, waits = WAITS, ...touch }: TapChoice = {},
): T {
  const choice = { waits, ...touch };
  if (on === 'press') {
    listen(thing, name, onTap, choice);
    return thing;
  }
  const { page } = thing.scene as State;
  const look = new Look(thing, pressed);
  const press = (finger: Finger) => {
    // If a thumb rests on the thing, the next finger takes over.
    letGo(thing);
    look.isPressed = true;
    const grip = new Grip(thing, finger, {
      moves: () => {
        if (pulled(finger) <= SLIPPED) return;
        grip.end();
        slips?.(finger);
      },
      ends: (isLifted, isOnThing) => {
        look.isPressed = false;
        if (!isLifted || !isOnThing || page.ignoresTaps) return;
        page.lastTap.renew();
        onTap(finger);
      },
    });
  };
  listen(thing, name, press, choice);
  return thing;
}

/** Draws a pressed thing smaller, about its middle. Its own place and size stay free for other motions. */
class Look {
  isPressed = false;
  private readonly matrix = new Phaser.GameObjects.Components.TransformMatrix();

  constructor(
    private readonly thing: Touchable,
    private readonly pressed: number,
  ) {
    thing.addRenderStep((renderer, _thing, context, panel, step = 0, ...rest) => {
      thing.renderWebGLStep(
        renderer,
        thing,
        context,
        this.isPressed ? this.shrink(panel) : panel,
        step + 1,
        ...rest,
      );
    }, 0);
  }

  private shrink(panel?: Phaser.GameObjects.Components.TransformMatrix) {
    const { x, y, displayWidth, displayHeight, originX, originY, rotation } = this.thing;
    const middle = new Phaser.Math.Vector2((0.5 - originX) * displayWidth, (0.5 - originY) * displayHeight)
      .rotate(rotation)
      .add({ x, y });
    if (panel) this.matrix.copyFrom(panel);
    else this.matrix.loadIdentity();
    return this.matrix
      .translate(middle.x, middle.y)
      .scale(this.pressed, this.pressed)
      .translate(-middle.x, -middle.y);
  }
}
