// The space shooter.
import { languageOf } from '../kit/language.ts';
import { openPage } from '../kit/open-page.ts';
import { NEEDS } from './assets.ts';
import './page.css';
import { GameData, Settings } from './session.ts';
import { Authorization } from './states/Authorization.ts';
import { Boot } from './states/Boot.ts';
import { Game } from './states/Game.ts';
import { MainMenu } from './states/MainMenu.ts';
import { Preloader } from './states/Preloader.ts';

Settings.userLang = languageOf(navigator.language, ['ru', 'be', 'uk', 'az', 'hy', 'ka']);
await GameData.initPlatform();

const page = await openPage({
  design: { width: 375, height: 667, counts: 'window pixels' },
  fonts: ['20px Conv_Neuropol_Medium'],
  folder: './',
  states: { Boot, Authorization, Preloader, MainMenu, Game },
  needs: NEEDS,
  first: 'Boot',
});
page.shell.onBack(() => page.leave(''));
