// The popup about the daily reward. The player has received the energy before the popup opens.
import { Panel } from '../../../kit/screen/panel.ts';
import type { State } from '../../../kit/screen/state.ts';
import { tap } from '../../../kit/screen/tap.ts';
import { BUTTON, POPUP_TITLE, PRESENT } from '../lettering.ts';
import type { MenuTexts } from './texts.ts';

export interface DayBonusPlan {
  texts: MenuTexts;
  /** Number of friends who play, too. Null in the phone app, where they add nothing. */
  friends: number | null;
  invite: () => void;
}

export function openDayBonus(state: State, { texts, friends, invite }: DayBonusPlan): Panel {
  const { add } = state;
  const hasFriends = friends !== null;
  const words = hasFriends ? `${texts.bonusTxt} + ${friends} ${texts.bonusTxt2}` : texts.bonusTxt;
  return new Panel(state, {
    sheets: ['dayBonus'],
    build(panel) {
      const leave = add.image(662, 104, 'bonusClose');
      panel.add(
        add.image(260, 80, 'bonusDesk').setOrigin(0),
        state.write(470, 112, texts.bonusTitle, POPUP_TITLE).setOrigin(0.5),
        tap(leave, 'bonusClose', () => panel.close(), { margin: 14 }),
        state.write(472, hasFriends ? 152 : 196, words, PRESENT).setOrigin(0.5, 0),
        tap(add.image(472, 340, 'bonusBtn'), 'bonusBtn', hasFriends ? invite : () => panel.close()),
        state.write(472, 336, hasFriends ? texts.bonusBtn : texts.bonusBtn2, BUTTON).setOrigin(0.5),
      );
      if (hasFriends) panel.add(state.write(472, 232, texts.bonusTxt3, PRESENT).setOrigin(0.5, 0));
    },
  });
}
