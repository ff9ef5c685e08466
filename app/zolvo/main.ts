// The space shooter.
import { languageOf } from '../kit/language.ts';
import { openGame } from '../kit/open-page.ts';
import { NEEDS } from './assets.ts';
import './page.css';
import { GameData, Settings } from './session.ts';
import { Authorization } from './states/Authorization.ts';
import { Game } from './states/Game.ts';
import { MainMenu } from './states/MainMenu.ts';
import { Preloader } from './states/Preloader.ts';

Settings.userLang = languageOf(navigator.language);
await GameData.initPlatform();

void openGame({
  design: { width: 375, height: 667, counts: 'window pixels' },
  fonts: ['20px Conv_Neuropol_Medium'],
  states: { Authorization, Preloader, MainMenu, Game },
  needs: NEEDS,
});
