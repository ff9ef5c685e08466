// The sounds of the brain-teaser: a farmer who speaks without words, and the things in his puzzles.
import { beep, burst, pump } from './kit/effects/machines.ts';
import { creak, glass, squelch, wood } from './kit/effects/materials.ts';
import { chestOfCoins, coin, coins, fanfare } from './kit/effects/rewards.ts';
import { click, plop, pop, whoosh } from './kit/effects/touch.ts';
import { listed } from './kit/page.ts';
import { cow, dog, donkey, oink, pig, purringKitten, sheep } from './kit/voices/farm-animals.ts';
import { aha, hurrah, mumble, noNo, ohDear, thanks, yes } from './kit/voices/people.ts';
import { backwards, blend, repeat } from './kit/wave.ts';

/** The folder of a sound, by the two letters that follow "audio" in its key. */
const FOLDERS: Record<string, string> = {
  Bn: 'game/bonus/',
  Fr: 'menu/friends/',
  Gm: 'game/',
  Mn: 'menu/ui/',
  Pg: 'game/piggy/',
  Rg: 'game/right/',
  Ts: 'game/tips/',
  Ui: 'game/ui/',
  Wr: 'game/wrong/',
};

/** `audioTsShow` lies in `game/tips/tsShow.mp3`, `audioLvl5Sheep` in `game/levels/5/lvl5Sheep.mp3`. */
function fileOf(key: string): string {
  const lowered = (name: string) => name.charAt(0).toLowerCase() + name.slice(1);
  const name = key.replace(/^audio/, '');
  if (name === key) return `assets/audio/sunduk/${lowered(key.replace(/^sound/, ''))}.mp3`;
  const [isLevel, level] = /^Lvl(\d*)/.exec(name) ?? [];
  const folder = isLevel ? `game/levels/${level && `${level}/`}` : FOLDERS[name.slice(0, 2)];
  return `assets/audio/${folder}${lowered(name)}.mp3`;
}

/** A wooden board swings on its ropes. */
const board = (hz: number) => blend([whoosh(0.4), 0.8], [wood(hz), 0.6, 0.35]);

export const sounds = listed(fileOf, {
  tap: { audioGmTap: () => click(1300) },
  small: {
    audioUiBack: () => plop(430),
    audioUiHeart: () => plop(760),
    audioUiMoney: () => coin(4),
    audioUiReplen: () => coins(16, 0.8, 3),
    audioTsShow: () => whoosh(0.4),
    audioTsClose: () => backwards(whoosh(0.4)),
    audioMnMenuShow: () => board(220),
    audioMnMenuClose: () => board(180),
    audioLvlShow: () => blend([whoosh(0.3), 0.5], [pop(300), 1, 0.2]),
    audioBnAward: () => coins(26, 1.3),
    audioBnShake: () => repeat(21, 0.23, (turn) => coins(5, 0.12, 1 + turn)),
    audioPgShow: () => blend([creak(), 0.4], [pig(1.25), 1, 0.4]),
    audioPgTap: () => glass(4),

    audioLvl0Balloon: burst,
    audioLvl0Ketchup: () => squelch(8),
    audioLvl0Pump: pump,
    audioLvl5Sheep: () => sheep(1.05),
    audioLvl17Beep: () => beep(),
    audioLvl31Pig: () => oink(1.1),
  },
  answer: {
    audioRgFarmer: hurrah,
    audioWrFarmer: ohDear,
    audioTsFarmerTip: aha,
    audioTsFarmerSpeak: () => mumble(12),
    audioFrNo: noNo,
    audioFrNoFriends: () => mumble(7, 88, 4),
    audioFrOvertake: () => mumble(8, 130, 9),
    audioFrRequest: yes,
    audioFrShare: thanks,
    audioFrRollback: () => mumble(9, 100, 12),

    uiReplen: chestOfCoins,
    soundCat2: purringKitten,
    soundDog: () => dog(),
    soundCow: () => cow(),
    soundDonkey: () => donkey(),
  },
  big: { winner: fanfare },
});
