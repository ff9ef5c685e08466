// The ratings window. Its list is empty for players who haven't signed in to VK.
import { fitLine } from '../../kit/screen/fit-line.ts';
import type { Panel } from '../../kit/screen/panel.ts';
import { portrait } from '../../kit/screen/people.ts';
import { ScrollList } from '../../kit/screen/ScrollList.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { DeviceAPI, type ScoreLine } from '../leaderboard.ts';
import type { SocialFeatures } from '../session.ts';
import type { LangData } from '../texts.ts';
import { openWindow } from './game-window.ts';
import { write } from './lettering.ts';

const LIST = { x: 243, y: 125, width: 476, height: 400 };
const ROW = 95;

export interface RatingsPlan {
  lang: LangData;
  data: { gold: number; score: number };
  social: SocialFeatures | null;
  invite: () => void;
}

export function openRatings(state: State, { lang, data, social, invite }: RatingsPlan): Panel {
  const picture = (x: number, y: number, key: string) => state.add.image(x, y, key).setOrigin(0);
  return openWindow(state, {
    sheets: ['grounds'],
    ground: 'ratings',
    title: lang.RATINGS_FRIENDS_LBL,
    titled: [36, 33],
    data,
    back: 'btnRatingBack',
    build: (panel, title) => {
      const [above, below] = lang.RATINGS_YOUR_PLACE_LBL.split(/\n+/);
      const place = write(state, 840, 259, DeviceAPI.fbiRank, 46);
      let list: ScrollList | null = null;
      const show = (lines: readonly ScoreLine[]) => {
        list?.group.destroy();
        list = new ScrollList(state, LIST, { gap: 10 });
        for (const line of lines) list.add(state.add.container(0, 0, row(state, line)), ROW);
        if (social) list.add(state.add.container(0, 0, invitation(state, lang, invite)), ROW);
        panel.add(list.group);
      };
      let shown: keyof SocialFeatures['best'] = 'world';
      const turn = () => {
        if (!social) return;
        shown = shown === 'world' ? 'friends' : 'world';
        title.setText(shown === 'world' ? lang.RATINGS_WORLD_LBL : lang.RATINGS_FRIENDS_LBL);
        place.setText(placeIn(social.best, shown, data.score));
        show(social.best[shown]);
      };
      panel.add(
        picture(237, 125, 'scrollRatingBg'),
        tap(picture(55, 236, 'globalRatingBtn'), 'globalRatingBtn', turn),
        picture(732, 160, 'yourPlace'),
        write(state, 840, 200, above!, 26),
        write(state, 840, 340, below!, 26),
        place,
      );
      if (social) turn();
      else show(DeviceAPI.highScoresInfo);
    },
  });
}

/** The player's place, such as "7". Beyond the end of the world's list it is the list's length: ">50". */
function placeIn(best: SocialFeatures['best'], shown: keyof SocialFeatures['best'], score: number): string {
  const before = best[shown].filter(({ money }) => money > score).length;
  const isKnown = shown === 'friends' || before < best.world.length;
  return isKnown ? String(before + 1) : `>${before}`;
}

function row(state: State, { name, photo, money }: ScoreLine) {
  return [
    state.add.image(0, 0, 'scrollRatingDesk').setOrigin(0),
    portrait(state, 26, 17, photo, 60, { isRound: true }),
    state.add.image(17, 8, 'deskMask').setOrigin(0),
    fitLine(write(state, 110, 29, name, 20, 'left'), 230),
    write(state, 350, 21, money, 30, 'left'),
  ];
}

/** The list's last row, which invites friends. */
function invitation(state: State, lang: LangData, invite: () => void) {
  return [
    state.add.image(0, 0, 'scrollRatingDesk').setOrigin(0),
    fitLine(write(state, 110, 29, lang.RATINGS_LITTLE, 20, 'left'), 170),
    tap(state.add.image(372, 44, 'btnEquip'), 'inviteFriends', invite),
    fitLine(write(state, 372, 29, lang.RATINGS_LITTLE_INVITE, 20), 130),
  ];
}
