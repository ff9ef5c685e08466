// "Need more energy?": a panel that offers a video.
import { tap } from '../../kit/screen/tap.ts';
import type { HubTexts } from '../texts.ts';
import { COUNTER, HEADING, NOTE } from './lettering.ts';
import type { PopupLayer } from './PopupLayer.ts';

const SCALE = 1.2;
const WIDTH = 417 * SCALE;

export interface EnergyOffer {
  heading: string;
  /** Where the offer's words begin, and how high they stand once they say that there is no video. */
  x: number;
  noAdsY: number;
  /** Shows a video, or tells that there is none. */
  get: () => boolean;
  close: () => void;
}

export function showEnergyOffer(layer: PopupLayer, texts: HubTexts, offer: EnergyOffer): void {
  const { state } = layer;
  // The panel takes taps, so that none goes through to what lies beneath.
  const form = state.add.image(0, 0, 'energyForm').setOrigin(0).setScale(SCALE).setInteractive();
  const message = state.write(offer.x, 185, texts.watchVideo, NOTE);
  const getButton = tap(state.add.image(170, 245, 'getBtn').setOrigin(0), 'getBtn', () => {
    if (offer.get()) layer.leave();
    else message.setText(texts.noAds).setY(offer.noAdsY);
  });
  const close = tap(state.add.image(450, 15, 'closeBtn').setOrigin(0), 'closeBtn', offer.close, {
    on: 'press',
    margin: 12,
  });
  const caption = state
    .write(getButton.x + getButton.width / 2, 248, texts.getFree, COUNTER)
    .setOrigin(0.5, 0);
  const heading = state.write(150, 18, offer.heading, HEADING);
  layer.open([form, getButton, close, caption, heading, message], { width: WIDTH });
}
