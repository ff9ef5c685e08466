// What the farm girl says to the player, in a bubble over her head.
import { pulse } from '../../../kit/screen/motions.ts';
import { lettersOf } from '../../../kit/screen/people.ts';
import type { Stage } from '../../rules/stage.ts';
import { build, picture, say, words } from '../pieces/build.ts';
import { button } from '../pieces/button.ts';
import { ON_GREEN } from '../pieces/paper.ts';
import { fromBeside, type Layer, visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

export const popupBubbles = (screen: Screen, layer: Layer) =>
  visitor<Stage['popup']['popupBubbles']>(screen, layer, {
    name: 'Bubble',
    ...fromBeside(screen, 'popupBubbles'),
    sheets: [
      'farmGirl',
      ...(screen.farm.ports.social.sendsMessages ? ['network'] : []),
      ...(screen.farm.ports.social.contest ? ['contest'] : []),
    ],
    leaveUnseen: () => screen.farm.popup.popupBubbles.actionTapClose(),
    build(group) {
      const texts = screen.language.texts.game.popup.popupBubbles;
      const { popupBubbles: girl } = screen.farm.popup;
      const { bubble, question, yes } = build(group, {
        bubble: picture(0, 0, 'popupMoreAtlas', 'popupBubbleBubble'),
        close: button(460, 34, ['popupMoreAtlas', 'popupBubbleClose'], 'bubbleClose', () =>
          girl.actionTapClose(),
        ),
        yes: button(
          248,
          370,
          ['popupMoreAtlas', 'popupBubbleButton'],
          'bubbleSuper',
          () => girl.actionTapSuper(),
          { label: words(1, -5, 50, { text: texts.button, edge: ON_GREEN, room: 250 }) },
        ),
        question: words(248, 160, 46, { room: [410, 230] }),
      });
      pulse(yes, { each: 250, ease: 'Linear' });
      return {
        goOpenTest: () => void say(question, texts.openTestTitle),
        goGetMessages(firstName) {
          const [before, after] = texts.getMessagesHiName;
          const name = lettersOf(firstName);
          const hello = name ? `${before} ${name}${after}` : texts.getMessagesHi;
          build(group, {
            hello: words(248, 64, 40, { text: hello, room: 380 }),
            kate: words(248, 124, 26, { text: texts.getMessagesKate, room: [380, 60] }),
            please: words(248, 190, 26, { text: texts.getMessagesPlease, room: [380, 60] }),
            reward: words(222, 262, 46, { text: texts.getMessagesReward, room: 280 }),
            gem: picture(394, 262, 'popupMoreAtlas', 'popupBubbleDiamond', { by: 'middle' }),
          });
        },
        goShowRating: () =>
          void build(group, {
            request: words(248, 164, 50, { text: texts.showRatingTitle, room: [410, 230] }),
          }),
        goYandexLand() {
          bubble.setTexture('popupYandexAtlas', 'bubble');
          build(group, {
            task: words(248, 68, 40, { text: texts.yandexLandTask, room: [380, 84] }),
            prize: words(248, 132, 46, { text: texts.yandexLandStation, room: 420 }),
            station: picture(170, 160, 'popupYandexAtlas', 'station', { scale: 0.8 }),
          });
        },
        goYandexWin() {
          bubble.setTexture('popupYandexAtlas', 'bubble');
          build(group, {
            title: words(248, 52, 40, { text: texts.yandexWinTitle, room: 350 }),
            station: picture(170, 72, 'popupYandexAtlas', 'station', { scale: 0.8 }),
            prize: words(248, 264, 30, { text: texts.yandexWinPrize, room: [400, 92] }),
          });
        },
      };
    },
  });
