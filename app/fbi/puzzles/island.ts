// A sheep on an island needs a ship. The player taps SOS on a Morse key, in the rhythm of the sheep's hops.
import type { Puzzle } from './puzzle.ts';

/** S, O and S: the lamp that each letter lights, and the milliseconds between the taps that follow it. */
const LETTERS = [
  { lamp: [58, 392, 1], pace: 1000 },
  { lamp: [120, 392, 0], pace: 500 },
  { lamp: [182, 392, 1], pace: 0 },
] as const;
/** Taps in each letter. */
const SIGNS = 3;
const STARTS_AFTER = 2500;
const SHEEP_STANDS = 284;

export const island: Puzzle = (level) => {
  level.put('lvl17Island', 46, 184);
  const sheep = level.film('lvl17Sheep', 142, SHEEP_STANDS, { name: 'bla', to: 25 });
  const boat = level.put('lvl17Boat', 326, 445).setAlpha(0);
  const lamps = LETTERS.map(({ lamp: [x, y, frame] }) =>
    level.put('lvl17Btns', x, y, frame).setVisible(false),
  );
  let taps = 0;
  const key = level.tap(level.put('lvl17Sos', 62, 446), () => {
    level.play('audioLvl17Beep');
    taps += 1;
  });
  let signs = 0;
  let pace = 500;
  level.later(STARTS_AFTER, () => level.later(pace, listen));
  return {
    completeLevel() {
      lamps.forEach((lamp, i) => {
        level.later((i + 1) * 500, () => lamp.setVisible(true));
      });
      level.later(2000, () => level.rightAnswer());
    },
    showSolution() {
      level.say(level.text('S'), 30);
      level.move(key, 1000, { alpha: 0, ease: 'Sine.easeIn' });
      const sail = () => level.move(boat, 1500, { x: 240, y: 400, ease: 'Sine.easeOut' });
      level.move(boat, 1000, { alpha: 1, ease: 'Sine.easeIn', onEnd: sail });
    },
  };

  /**
   * Runs at each beat. One tap since the last beat is a sign; none or several begin the letter anew. The next
   * beat is set before the pace changes, so a new pace counts only from the beat after it.
   */
  function listen(): void {
    const next = level.later(pace, listen);
    level.move(sheep.setY(SHEEP_STANDS), 110, { y: SHEEP_STANDS - 14, ease: 'Sine.easeOut', yoyo: true });
    signs = taps === 1 ? signs + 1 : signs - (signs % SIGNS);
    taps = 0;
    const letter = signs / SIGNS - 1;
    const sent = LETTERS[letter];
    if (!sent) return;
    lamps[letter]!.setVisible(true);
    pace = sent.pace;
    if (signs < SIGNS * LETTERS.length) return;
    next.remove();
    level.rightAnswer();
  }
};
