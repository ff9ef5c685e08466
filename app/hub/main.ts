// The hub: the page that the app opens first.
import { openPage } from '../kit/page/open.ts';
import { languageOf } from '../kit/rules/language.ts';
import { State } from '../kit/screen/state.ts';
import { app } from './app.ts';
import { NEEDS } from './assets.ts';
import './page.css';
import { network } from './network.ts';
import { rememberLadderQuizSound } from './save.ts';
import { GlobalSettings, Settings } from './session.ts';
import { Game } from './states/Game.ts';
import { Game2 } from './states/Game2.ts';
import { Game3 } from './states/Game3.ts';
import { GameTrue } from './states/GameTrue.ts';
import { MainMenu } from './states/MainMenu.ts';
import { Preloader } from './states/Preloader.ts';
import { Sunduk } from './states/Sunduk.ts';
import { Trivia } from './states/Trivia.ts';
import { TriviaWin } from './states/TriviaWin.ts';

/** The sign-in: it is still empty, and nothing opens it. */
class Auth extends State {}

GlobalSettings.userLang = languageOf(navigator.language, ['ru', 'be', 'uk', 'az', 'uz', 'kz']);
rememberLadderQuizSound();

void openPage({
  design: { width: 540, height: 960, shape: 'upright' },
  fonts: ['21px Neucha'],
  folder: 'hub/',
  states: { Preloader, MainMenu, Game, Game2, Game3, GameTrue, Trivia, TriviaWin, Sunduk, Auth },
  needs: NEEDS,
  adService: Settings.mobOs === 'and' ? 'AppLovin MAX' : 'IronSource',
  hearAd: app.hearAd,
  network,
});
