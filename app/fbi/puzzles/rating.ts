// Not a puzzle: the player rates the game by waking one to five stars on a washing line. Many stars lead to
// the store, few to an e-mail to us; the player may skip either.
import { fitWords } from '../../kit/screen/fit-words.ts';
import { pop, slide } from '../../kit/screen/motions.ts';
import { tap } from '../../kit/screen/tap.ts';
import { type AfterRating, likesGame, openAppInStore, openEmail, reportRating } from '../services/ratings.ts';
import { system } from '../services/system.ts';
import { UserData } from '../user-data.ts';
import { letters } from '../views/lettering.ts';
import type { Puzzle } from './puzzle.ts';

/** Where the stars hang. */
const PEGS = [
  [100, 244],
  [176, 251],
  [252, 253],
  [328, 251],
  [404, 244],
] as const;
const ASLEEP = 0;
const AWAKE = 1;
/** The buttons' `x`. "Not now" stands in the middle until the other button joins it. */
const BUTTONS = { middle: 252, left: 130, right: 375 };
const BUTTON = { y: 653, width: 240, height: 86, caption: { y: -6, width: 204, height: 38 } };

export const rating: Puzzle = (level) => {
  const { host } = level;
  let given = 0;
  level.put('lvl777Desk', 46, 214);
  const stars = PEGS.map(([x, y], i) => {
    const star = level.put('lvl777Star', x, y, ASLEEP).setOrigin(0.5, 0);
    return level.tap(star, () => give(i + 1), { name: `lvl777Star${i + 1}` });
  });
  const no = button('lvl777NotNowBtn', BUTTONS.middle, () => leave('close'));
  const yes = button('lvl777YesBtn', BUTTONS.right, () => {
    if (likesGame(given)) openAppInStore(host.page.shell);
    else openEmail(host.page.shell);
    leave(likesGame(given) ? 'store' : 'write');
  });
  no.label(level.text('N'));
  yes.face.setVisible(false);
  return { completeLevel() {} };

  /** Wakes so many stars. The player may change the number until a button is tapped. */
  function give(count: number): void {
    if (given === 0) {
      slide(no.face, { x: BUTTONS.left });
      pop(yes.face.setVisible(true), { delay: 150 });
    }
    given = count;
    stars.forEach((star, i) => {
      star.setFrame(String(i < count ? AWAKE : ASLEEP));
      if (i >= count) return;
      // The star swings on its peg.
      host.tweens.killTweensOf(star);
      level.move(star.setAngle(i % 2 ? 14 : -14), 900, { angle: 0, delay: i * 60, ease: 'Elastic.easeOut' });
    });
    level.say(level.text(likesGame(count) ? 'RG' : 'RB'));
    const toStore = system.environment === 'ios' ? 'AS' : 'GP';
    yes.label(level.text(likesGame(count) ? toStore : 'E'));
  }

  function leave(then: AfterRating): void {
    if (given > 0) {
      UserData.rateLevel('rate', given);
      reportRating(given, then);
    }
    for (const { face } of [no, yes]) face.destroy();
    level.solved();
    host.tapToClose();
  }

  function button(key: string, x: number, onTap: () => void) {
    const { y, width, height, caption } = BUTTON;
    const words = host.write(0, caption.y, '', letters(30)).setOrigin(0.5);
    const face = host.add.container(x, y, [host.add.image(0, 0, key), words]).setSize(width, height);
    level.add(tap(face, key, onTap));
    return { face, label: (text: string) => fitWords(words.setFontSize(30).setText(text), caption) };
  }
};
