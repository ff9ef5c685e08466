// The result screen of a round: kittens, scores and coins, the magic chest, and the buttons that lead on.
import { fitLine } from '../../kit/screen/fit-line.ts';
import { pop, pulse } from '../../kit/screen/motions.ts';
import { Panel } from '../../kit/screen/panel.ts';
import type { State } from '../../kit/screen/state.ts';
import { AFTER_PLAY } from '../assets.ts';
import type { RoundResult } from '../rules/round.ts';
import type { GameData } from '../save.ts';
import type { LangData } from '../texts.ts';
import { Chest } from './Chest.ts';
import { coinCounter } from './coin-counter.ts';
import { rolling } from './game-window.ts';
import { write } from './lettering.ts';
import { type HitArea, spot } from './spot.ts';

export interface ResultPlan {
  result: RoundResult;
  isBest: boolean;
  data: GameData;
  lang: LangData;
  acts: {
    again: () => void;
    missions: () => void;
    ratings: () => void;
    shop: () => void;
    share: () => void;
  };
}

const small = (x: number, y: number): HitArea => [x + 6, y + 4, 66, 66];

export function openResult(state: State, { result, isBest, data, lang, acts }: ResultPlan): Panel {
  return new Panel(state, {
    sheets: AFTER_PLAY,
    leaveUnseen: null,
    ...rolling,
    build: (panel) => {
      panel.add(
        state.add.image(0, 0, 'final').setOrigin(0),
        write(state, 125, 37, result.kittens, 28),
        write(state, 400, 35, lang.FINAL_SCORE_LABEL + result.score, 36),
        fitLine(write(state, 700, 140, lang.FINAL_BEST_LABEL + data.score, 30), 278),
        coinCounter(state, 850, 37, 28, data),
        spot(state, small(569, 208), 'btnFinalHome', acts.again),
        spot(state, small(682, 208), 'btnFinalMissions', acts.missions),
        spot(state, small(794, 208), 'btnFinalRatings', acts.ratings),
        spot(state, [557, 306, 306, 77], 'btnFinalPlayAgain', acts.again),
        write(state, 710, 320, lang.FINAL_PA_BTN, 30),
        spot(state, [563, 418, 180, 67], 'btnFinalShop', acts.shop),
        write(state, 651, 428, lang.FINAL_SHOP_BTN, 30),
        spot(state, small(793, 418), 'btnFinalShare', acts.share),
        new Chest(state, data, lang).group,
      );
      if (!isBest) return;
      const badge = state.add.image(650, 67, lang.NEW_BEST);
      panel.add(badge);
      pop(badge, {
        from: 3,
        peak: 0.9,
        up: 260,
        delay: 400,
        onEnd: () => pulse(badge, { peak: 1.08, each: 500 }),
      });
    },
  });
}
