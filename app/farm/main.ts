// The farm.
import '@fontsource/nunito/latin-900.css';
import '@fontsource/nunito/latin-ext-900.css';
import '@fontsource/nunito/cyrillic-900.css';
import '@fontsource/nunito/vietnamese-900.css';
import { openGame } from '../kit/page/open.ts';
import { NEEDS } from './assets.ts';
import { language } from './session.ts';
import { Game } from './states/Game.ts';
import { Preloader } from './states/Preloader.ts';

await language.setLanguage();

void openGame({
  design: { width: 540, height: 960, shape: 'window', counts: 'design units' },
  fonts: ['900 40px Nunito'],
  states: { Preloader, Game },
  needs: NEEDS,
});
