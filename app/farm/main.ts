// Opens the page of the idle farm, as soon as its words are loaded.
import { openGame } from '../kit/page/open.ts';
import { NEEDS } from './assets.ts';
import { network, platform } from './network.ts';
import './page.css';
import { reportAd } from './services/reports.ts';
import { language } from './session.ts';
import { Game } from './states/Game.ts';
import { Preloader } from './states/Preloader.ts';
import { FONTS } from './views/lettering.ts';

void language.setLanguage(navigator.language, platform).then(() =>
  openGame({
    design: { width: 540, height: 960, shape: 'window', counts: 'design units' },
    fonts: FONTS,
    speech: language.speech,
    states: { Preloader, Game },
    needs: NEEDS,
    adRetries: 'each kind',
    hearAd: reportAd,
    network,
  }),
);
