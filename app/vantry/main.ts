// Opens the page of the quiz show, which the settings call `ladderQuiz`.
import '../kit/fonts/roboto.css';
import { openGame } from '../kit/page/open.ts';
import { languageOf } from '../kit/rules/language.ts';
import { hearAd } from './ads.ts';
import { NEEDS } from './assets.ts';
import { GameData } from './game-data.ts';
import { network } from './network.ts';
import { GlobalSettings } from './session.ts';
import { Game } from './states/Game.ts';
import { MainMenu } from './states/MainMenu.ts';
import { Preloader } from './states/Preloader.ts';
import { LangData } from './texts.ts';

if (languageOf(navigator.language) === 'ru') LangData.setRu();
else LangData.setEn();
GlobalSettings.checkLS();
GlobalSettings.checkPlatform();
GameData.initGameData();

void openGame({
  design: { width: 960, height: 540, shape: 'lying', axis: 'cover' },
  fonts: ['bold 20px Roboto'],
  states: { Preloader, MainMenu, Game },
  needs: NEEDS,
  hearAd,
  network,
});
