// The pictures and sounds that each screen loads.
import type { Needs } from '../kit/page/page.ts';
import { SKIES, session } from './session.ts';

/** Sheets of the cat in sneakers number `obuv` (0 is none): one for waiting, one for moving in play. */
export const catIn = (obuv: number): [waits: string, moves: string] => [`cat${obuv}`, `cat${obuv}Moves`];

export const NEEDS: Record<string, Needs> = {
  Preloader: { sheets: ['loading'] },
  MainMenu: {
    get sheets() {
      const { sky, data } = session;
      return [sky, catIn(data.look.obuv)[0], 'cloths', 'land', 'statue', 'menu', 'counters', 'dusk'];
    },
    sounds: ['soundGame', 'soundKitten', 'soundTrampoline', 'soundDie', 'coinpush'],
  },
};

/** Sheets for play, loaded while the player looks at the start screen. */
export const inPlay = (): string[] => [catIn(session.data.look.obuv)[1], 'figures', 'blasts'];
/** Sheets for the result, loaded while the last kittens are in the air. */
export const AFTER_PLAY = ['result', 'chest'];

/** Sheets of the last round that the next one doesn't show. */
export const outworn = (): string[] => {
  const shown = [...(NEEDS.MainMenu?.sheets ?? []), ...inPlay()];
  return [...SKIES, ...[0, 1, 2, 3].flatMap(catIn), ...AFTER_PLAY].filter((sheet) => !shown.includes(sheet));
};
