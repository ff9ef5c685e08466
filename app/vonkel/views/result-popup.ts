// The popup at the end of a duel: who has won, and both counts.
import { fitLine } from '../../kit/screen/fit-line.ts';
import { pulse } from '../../kit/screen/motions.ts';
import { Panel } from '../../kit/screen/panel.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import type { Duel, Outcome } from '../rules/duel.ts';
import { Lang } from '../session.ts';
import { outcomeText } from '../texts.ts';
import { confetti } from './confetti.ts';
import { COUNTDOWN, OK, RESULT, RESULT_TITLE } from './lettering.ts';
import { portrait } from './portrait.ts';

/** Width for a line inside the panel's frame. */
const ROOM = 356;
/** Width for a count, between a face and the colon. */
const COUNT_ROOM = 52;
/** How long the panel has to arrive before the confetti, in milliseconds. */
const CONFETTI_AFTER = 250;
const CHEERS = { peak: 1.1, each: 250 };

export function openResultPopup(state: State, duel: Duel, outcome: Outcome, onClose: () => void): Panel {
  const face = (x: number, frame: number, isWinner: boolean) => {
    const framed = portrait(state, x, 277, frame);
    if (isWinner) pulse(framed, CHEERS);
    return framed;
  };
  return new Panel(state, {
    onClose,
    build(panel) {
      const { add } = state;
      const write = (x: number, y: number, text: string, style: typeof RESULT) =>
        state.write(x, y, text, style).setOrigin(0.5);
      const caption = write(504, 369, Lang.pvpScoresOk, OK);
      panel.add(
        add.image(292, 87, 'pvpSearchDesk').setOrigin(0),
        write(504, 120, Lang.pvpScoresR, RESULT_TITLE),
        fitLine(write(504, 196, outcomeText(Lang, outcome), RESULT), ROOM),
        face(397, duel.imgFrame, outcome === 'won'),
        face(607, duel.imgFrame2, outcome === 'lost'),
        state.write(500, 253, ':', COUNTDOWN),
        fitLine(write(470, 288, String(duel.rightA1), RESULT), COUNT_ROOM),
        fitLine(write(541, 288, String(duel.rightA2), RESULT), COUNT_ROOM),
        tap(add.image(505, 374, 'pvpOkBtn'), 'pvpOkBtn', () => panel.close()),
        caption,
      );
      if (outcome !== 'won') return;
      const scraps = confetti(state, 397, 250);
      panel.add(scraps);
      state.time.delayedCall(CONFETTI_AFTER, () => panel.isOpen && scraps.explode());
    },
  });
}
