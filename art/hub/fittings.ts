// The top bar and the energy popup with texts where the app writes them: for looking only, they never ship.
import { textsOf } from '../../app/hub/texts.ts';
import { colours } from '../kit/colour.ts';
import { appText } from '../kit/lettering.ts';
import { at, layers } from '../kit/svg.ts';
import { closeButtonPicture, roundButtonPicture } from '../kit/widgets.ts';
import { bolt } from './chests.ts';
import { energyPanel, getButton } from './popups.ts';
import { barCounters, barPlate, gem, soundButton, star } from './top-bar.ts';

export function barInUse(
  width: number,
  _height: number,
  level: string,
  crystals: string,
  energy: string,
): string {
  return layers(
    barPlate(width, 60),
    barCounters(),
    at(47, 10, star(34, 34, 0, 0)),
    at(200, 10, star(34, 34, 0, 0)),
    at(360, 5, bolt(36, 45)),
    at(246 + 11 * crystals.length, 14, gem(30, 30)),
    appText(level, 85, 17, 21),
    appText(crystals, 240, 17, 21),
    appText(energy, 400, 17, 21),
    at(438, 14, roundButtonPicture(34, 34, colours.green, 'plus')),
    at(485, 0, soundButton(53, 55, true)),
  );
}

export function energyPanelInUse(
  _width: number,
  _height: number,
  language: 'ru' | 'en',
  ready: boolean,
): string {
  const texts = textsOf(language);
  return layers(
    energyPanel(500, 300),
    at(170, 245, getButton(142, 42)),
    at(450, 15, closeButtonPicture(40, 40)),
    appText(texts.getFree, 197, 248, 21),
    appText(texts.needEnergy, 150, 18, 25),
    ready
      ? appText(texts.watchVideo, 225, 185, 19, '#b4331f')
      : texts.noAds.split('\n').map((line, i) => appText(line, 225, 170 + i * 23, 19, '#b4331f')),
  );
}
