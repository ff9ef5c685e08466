// Sells a larger kennel for gems. After each purchase it is built before the player's eyes.
import type { Stage } from '../../rules/stage.ts';
import { MINUTE } from '../../rules/time-display.ts';
import { build, picture, say, words } from '../pieces/build.ts';
import { button, pulsing } from '../pieces/button.ts';
import { turn } from '../pieces/endless.ts';
import { INK, ON_GREEN, paper } from '../pieces/paper.ts';
import { type Layer, visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

const WORK = 1000;

export const popupKennelsUps = (screen: Screen, layer: Layer) =>
  visitor<Stage['popup']['popupKennelsUps']>(screen, layer, {
    name: 'KennelsUp',
    keeps: ['fillData'],
    spot: 'popupKennelsUps',
    middle: [239, 277],
    sheets: ['storage'],
    build(group) {
      const texts = screen.language.texts.game.popup.popupKennelsUps;
      const upgrade = () => screen.farm.popup.popupKennelsUps.actionButtonTap();
      paper(group, {
        name: 'popupKennelsUp',
        above: [-140, -379],
        title: [240, -14, 42, texts.title],
        stars: [
          [380, -270, -5, 0.7, 0.4, 100],
          [100, -250, -30, 1.3, 0.9, 200],
          [430, -90, 45, 1, 0.7, 300],
        ],
      });
      const work = workplace(screen, group);
      const { gain, hint, price } = build(group, {
        hint: words(236, 112, 30, { colour: INK, room: [380, 100] }),
        gain: words(240, 356, 50, { edge: ON_GREEN, room: 380 }),
        price: pulsing(
          button(238, 444, ['popupCommonAtlas', 'popupKennelsUpButton'], 'kennelUp', upgrade, {
            diamond: picture(-72, -30, 'popupCommonAtlas', 'popupKennelsUpDiamond'),
          }),
          500,
        ),
      });
      const { gems } = build(price, { gems: words(28, -6, 50, { edge: ON_GREEN, room: 110 }) });
      return {
        fillData(plus, cost, window) {
          const [before, after] = texts.hint;
          say(hint, `${before} ${window / MINUTE} ${after}`);
          say(gain, `+${plus} ${texts.minutes}`);
          say(gems, String(cost));
        },
        workIt() {
          work.setVisible(true);
          gain.setVisible(false);
          screen.time.delayedCall(WORK, () => {
            if (!work.scene) return;
            work.setVisible(false);
            gain.setVisible(true);
          });
        },
      };
    },
  });

/** Draws the work on the kennel: a saw and a hammer in a cloud of dust. */
function workplace(screen: Screen, group: Layer): Layer {
  const work = screen.add.container(236, 262).setVisible(false);
  group.add(work);
  const at = (what: string) => ['popupCommonAtlas', `popupKennelsUp${what}`] as const;
  const { dust, hammer, haze, saw } = build(work, {
    dust: picture(0, 0, ...at('DustBig'), { by: 'middle' }),
    saw: picture(-120, -110, ...at('Saw')),
    hammer: picture(106, -26, ...at('Hammer'), { by: 'middle' }),
    haze: picture(0, 0, ...at('DustSmall'), { by: 'middle' }),
  });
  turn(dust, 2500);
  turn(haze, 2500);
  const forEver = { duration: 250, yoyo: true, repeat: -1 };
  screen.tweens.add({ targets: saw, x: saw.x + 18, y: saw.y + 12, ...forEver });
  screen.tweens.add({ targets: hammer, angle: -30, ...forEver });
  return work;
}
