// Offers rain for a video, or more rain while it is falling already.
import type { Stage } from '../../rules/stage.ts';
import { countdown } from '../../texts/sentences.ts';
import { build, picture, say, words } from '../pieces/build.ts';
import { plated, videoOffer } from '../pieces/button.ts';
import { INK, ON_GREEN, ON_RED, paper } from '../pieces/paper.ts';
import { type Layer, visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

const TILTED = { angle: 18, edge: ON_RED } as const;

export const popupClouds = (screen: Screen, layer: Layer) =>
  visitor<Stage['popup']['popupClouds']>(screen, layer, {
    name: 'Cloud',
    keeps: ['updateCloud'],
    spot: 'popupClouds',
    middle: [239, 277],
    sheets: ['rain'],
    build(group) {
      const texts = screen.language.texts.game.popup.popupClouds;
      const title = paper(group, {
        name: 'popupCloud',
        above: [-140, -348, 'popupCommonAtlas'],
        title: [240, 18, 44, texts.title],
        stars: [
          [430, -150, -30, 1.3, 0.9, 0],
          [190, -240, -15, 0.9, 0.5, 400],
          [50, -110, -5, 0.5, 0.3, 200],
        ],
      });
      const { hint, left, loading, view, ...shown } = build(group, {
        cloud: picture(134, 178, 'popupCommonAtlas', 'popupCloudCloud'),
        badge: picture(272, 182, 'popupCommonAtlas', 'popupCloudNotification'),
        hours: words(315, 212, 33, { text: texts.cloud, ...TILTED }),
        unit: words(309, 237, 20, { text: texts.cloudHours, ...TILTED, room: 60 }),
        hint: words(240, 128, 30, { colour: INK, room: [400, 76] }),
        left: words(240, 312, 30, { edge: ['#1f4f9a', 5], room: 380 }),
        loading: words(243, 433, 30, { text: texts.adsLoad, colour: INK, room: 380 }),
        view: plated(242, 443, ['popupCommonAtlas', 'popupCloudButton'], {
          icon: picture(-35, -99, 'popupCommonAtlas', 'popupCloudIcon'),
        }),
      });
      const { label } = build(view, {
        label: words(3, -5, 34, { text: texts.view, edge: ON_GREEN, room: 262 }),
      });
      const offer = videoOffer(view, 'makeRain', () => screen.farm.popup.popupClouds.actionView(), {
        loading,
      });
      let isRaining = false;
      return {
        updateCloud({ displayTime, multiplier }) {
          const [before, after] = texts.hint;
          if (isRaining) say(left, countdown(screen.language, displayTime));
          else say(hint, `${before} ${multiplier}${after}`);
        },
        setToRain() {
          isRaining = true;
          for (const part of [shown.badge, shown.hours, shown.unit]) part.setVisible(false);
          say(title, texts.titleRun);
          say(hint, texts.hintRun);
          say(label, texts.viewRun);
          say(left, countdown(screen.language, screen.farm.popup.popupClouds.state.displayTime));
        },
        showView: offer.show,
        adEnded: offer.wait,
      };
    },
  });
