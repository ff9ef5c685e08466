// The farm girl holds out a card with what she offers for a video.
import { stars } from '../../../kit/screen/motions.ts';
import type { Stage } from '../../rules/stage.ts';
import { build, type Maker, picture, words } from '../pieces/build.ts';
import { plated, videoOffer } from '../pieces/button.ts';
import { INK, ON_GREEN, ON_RED } from '../pieces/paper.ts';
import { type Layer, visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

type Girl = Stage['popup']['popupFreeups'] & Stage['popup']['popupGotimes'];

export const girlWithCard =
  (name: 'popupFreeups' | 'popupGotimes', card: Record<string, Maker>) => (screen: Screen, layer: Layer) =>
    visitor<Girl>(screen, layer, {
      name: '',
      spot: name,
      middle: [377, 887],
      sheets: ['girlWithCard'],
      build(group) {
        const texts = screen.language.texts.game.popup[name];
        const { free, loading } = build(group, {
          girl: picture(0, 0, 'popupLastAtlas', 'girlbg'),
          ...card,
          title: words(380, 346, 40, { text: texts.title, edge: ON_RED, room: 326 }),
          hint: words(380, 650, 23, { text: texts.hint, colour: INK, room: [340, 86] }),
          loading: words(380, 755, 30, { text: texts.noAds, colour: INK, room: 350 }),
          free: plated(380, 758, ['popupLastAtlas', 'button'], {
            icon: picture(-110, -36, 'popupLastAtlas', 'ads'),
            label: words(32, -8, 48, { text: texts.ads, edge: ON_GREEN, room: 150 }),
          }),
        });
        stars(
          group,
          ['popupLastAtlas', 'star'],
          [
            [180, 200, -30, 1.3, 0.9, 0],
            [540, 230, -15, 0.9, 0.5, 200],
            [460, 70, -5, 0.5, 0.3, 400],
          ],
        );
        const offer = videoOffer(free, 'free', () => screen.farm.popup[name].actionTap(), { loading });
        return { showButton: offer.show, adEnded: offer.wait };
      },
    });
