// Two beams of light that swing over the stage from above.
import type { State } from '../../kit/screen/state.ts';

/** `at`: the beam's place, as a share of the screen's width. `hold`: the x in its picture that lies there. */
const LEFT = { at: 0.2, hold: 20, swing: 40 };
const RIGHT = { at: 0.8, hold: 240, swing: -40 };
const ABOVE = 70;

export function showBeams(state: State, left: string, right: string): void {
  hang(state, left, LEFT);
  hang(state, right, RIGHT);
}

function hang(state: State, picture: string, { at, hold, swing }: typeof LEFT): void {
  const beam = state.add.image(0, 0, picture);
  beam.setOrigin(hold / beam.width, 0);
  state.place(beam, () => {
    const { realWidth, scaleRatio } = state.page.scale;
    beam.setScale(scaleRatio).setPosition(at * realWidth, -ABOVE);
  });
  state.tweens.add({
    targets: beam,
    angle: swing,
    duration: 1000,
    ease: 'Sine.easeInOut',
    yoyo: true,
    repeat: -1,
  });
}
