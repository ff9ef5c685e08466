// Opens the page of the cat rescue.
import '../kit/fonts/rubik.css';
import { openGame } from '../kit/page/open.ts';
import { State } from '../kit/screen/state.ts';
import { NEEDS } from './assets.ts';
import { network } from './network.ts';
import { MainMenu } from './states/MainMenu.ts';
import { Preloader } from './states/Preloader.ts';

/**
 * A touch screen whose shorter side has fewer pixels than this is a phone's. The game fills all of it, even
 * if that stretches the cats a little.
 */
const PHONE_BELOW = 500;
const isPhone = navigator.maxTouchPoints > 0 && Math.min(screen.width, screen.height) < PHONE_BELOW;

/** Empty, and opened by nothing: rounds are played in `MainMenu`. */
class Game extends State {}

void openGame({
  design: { width: 960, height: 540, shape: isPhone ? 'lying' : 'fitted', counts: 'design pixels' },
  fonts: ['900 30px Rubik'],
  states: { Preloader, MainMenu, Game },
  needs: NEEDS,
  network,
});
