// Opens the page of the space shooter.
import { openGame } from '../kit/page/open.ts';
import { languageOf } from '../kit/rules/language.ts';
import { NEEDS } from './assets.ts';
import './page.css';
import { network } from './network.ts';
import { GameData, Settings } from './session.ts';
import { Authorization } from './states/Authorization.ts';
import { Game } from './states/Game.ts';
import { MainMenu } from './states/MainMenu.ts';
import { Preloader } from './states/Preloader.ts';

Settings.userLang = languageOf(navigator.language);
GameData.login();

void openGame({
  design: { width: 375, height: 667, shape: 'square', counts: 'window pixels' },
  fonts: ['20px Conv_Neuropol_Medium'],
  states: { Authorization, Preloader, MainMenu, Game },
  needs: NEEDS,
  network,
});
