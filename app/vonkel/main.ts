// Opens the page of the level quiz.
import '../kit/fonts/roboto.css';
import '../kit/fonts/rubik.css';
import { openGame } from '../kit/page/open.ts';
import { NEEDS } from './assets.ts';
import { network } from './network.ts';
import { platform } from './session.ts';
import { Game } from './states/Game.ts';
import { LevelSelect } from './states/LevelSelect.ts';
import { Preloader } from './states/Preloader.ts';
import { Pvp } from './states/Pvp.ts';

void openGame({
  design: { width: 960, height: 540, shape: 'lying', axis: 'cover' },
  fonts: ['900 50px Rubik', 'bold 22px Roboto'],
  states: { Preloader, LevelSelect, Game, Pvp },
  lazyStates: { MainMenu: async () => (await import('./states/MainMenu.ts')).MainMenu },
  needs: NEEDS,
  adService: platform === 'mobile' ? 'IronSource' : undefined,
  network,
});
