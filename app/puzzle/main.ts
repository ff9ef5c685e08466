// Opens the match-3 and its island.
import { openGame } from '../kit/page/open.ts';
import { NEEDS } from './assets.ts';
import { platform } from './editions.ts';
import { network } from './network.ts';
import './page.css';
import { Island } from './states/Island.ts';
import { Level } from './states/Level.ts';
import { Preloader } from './states/Preloader.ts';
import { FONTS } from './views/lettering.ts';

/** The phone app of this game alone has ads of its own. */
const ownAds = async () => (platform === 'MOB' ? (await import('./phone-edition.ts')).phoneEdition : {});

void ownAds().then((ads) =>
  openGame({
    design: { width: 1000, height: 700, shape: 'lying', counts: 'window pixels' },
    fonts: FONTS,
    states: { Preloader, Island, Level },
    needs: NEEDS,
    network,
    ...ads,
  }),
);
