// "Need more energy?": a panel that offers a video.
import { shake } from '../../kit/screen/motions.ts';
import type { Panel } from '../../kit/screen/panel.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import type { HubTexts } from '../texts.ts';
import { HEADING, NOTE, POPUP_BUTTON } from './lettering.ts';
import { openPopup } from './popup.ts';

const SCALE = 1.2;
const WIDTH = 417 * SCALE;

export interface EnergyOffer {
  heading: string;
  /** Left edge of the message, and its upper edge once it says that there is no video. */
  x: number;
  noAdsY: number;
  /** Shows a video. Returns false if there is none. */
  get: () => boolean;
  close: () => void;
  darkens?: boolean;
}

export const openEnergyOffer = (state: State, texts: HubTexts, offer: EnergyOffer): Panel =>
  openPopup(state, { width: WIDTH, darkens: offer.darkens }, (panel) => draw(panel, texts, offer));

function draw(panel: Panel, texts: HubTexts, { heading, x, noAdsY, get, close }: EnergyOffer): void {
  const { state } = panel;
  const message = state.write(x, 185, texts.watchVideo, NOTE);
  const getButton = tap(
    state.add.image(170, 245, 'getBtn').setOrigin(0),
    'getBtn',
    () => {
      if (get()) panel.close();
      else shake(message.setText(texts.noAds).setY(noAdsY));
    },
    { margin: 12 },
  );
  const cross = state.add.image(450, 15, 'closeBtn').setOrigin(0);
  panel.add(
    state.add.image(0, 0, 'energyForm').setOrigin(0).setScale(SCALE),
    getButton,
    tap(cross, 'closeBtn', close, { on: 'press', margin: 12 }),
    state.write(getButton.x + getButton.width / 2, 248, texts.getFree, POPUP_BUTTON).setOrigin(0.5, 0),
    state.write(150, 18, heading, HEADING),
    message,
  );
}
