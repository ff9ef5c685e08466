// What each screen shows and plays.
import type { Needs } from '../kit/page/page.ts';
import { SKIES, session } from './session.ts';

/** The cat in its sneakers: as it waits for play, and as it moves in it. */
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

/** Comes while the player looks at the start screen. */
export const inPlay = (): string[] => [catIn(session.data.look.obuv)[1], 'figures', 'blasts'];
/** Comes while the last kittens are in the air. */
export const AFTER_PLAY = ['result', 'chest'];

/** What the last round alone has shown. */
export const outworn = (): string[] => {
  const shown = [...(NEEDS.MainMenu?.sheets ?? []), ...inPlay()];
  return [...SKIES, ...[0, 1, 2, 3].flatMap(catIn), ...AFTER_PLAY].filter((sheet) => !shown.includes(sheet));
};
