// Opens the brain-teaser: forty trick puzzles along a map.
import '../kit/fonts/rubik.css';
import { openGame } from '../kit/page/open.ts';
import { codeOf } from '../kit/rules/language.ts';
import { NEEDS } from './assets.ts';
import { network } from './network.ts';
import { Bank } from './states/Bank.ts';
import { Boot } from './states/Boot.ts';
import { Game } from './states/Game.ts';
import { Menu } from './states/Menu.ts';
import { Preloader } from './states/Preloader.ts';
import { Sunduk } from './states/Sunduk.ts';
import { UserData } from './user-data.ts';

const { lang } = UserData.settings;
// The first visit takes the device's language and keeps it for all later ones.
UserData.changeLangByCode(lang === 'null' ? codeOf(navigator.language) : lang);

void openGame({
  design: { width: 540, height: 960, shape: 'column', axis: 'cover' },
  fonts: ['900 40px Rubik'],
  states: { Boot, Preloader, Menu, Game, Bank, Sunduk },
  needs: NEEDS,
  network,
});
