// Celebrates a new level: the farm girl jumps up behind the banner, and confetti flies.
import { pop, pulse, slide, stars } from '../../../kit/screen/motions.ts';
import type { Stage } from '../../rules/stage.ts';
import { build, picture, say, words } from '../pieces/build.ts';
import { button } from '../pieces/button.ts';
import { turn } from '../pieces/endless.ts';
import { ON_GREEN, ON_RED } from '../pieces/paper.ts';
import { type Layer, visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

const SCRAPS = ['', 1, 2, 3, 4, 5].map((colour) => `popupLevelEmit${colour}`);

export function popupLevels(screen: Screen, layer: Layer): Stage['popup']['popupLevels'] {
  const { sharesLevels } = screen.farm.ports.social;
  return visitor<Stage['popup']['popupLevels']>(screen, layer, {
    name: 'Level',
    spot: 'popupLevels',
    middle: [250, 115],
    sheets: sharesLevels ? ['levelUp', 'levelUpLight', 'network'] : ['levelUp', 'levelUpLight'],
    build(group) {
      const texts = screen.language.texts.game.popup.popupLevels;
      const { light } = build(group, {
        light: picture(250, 40, 'popupCommonAtlas', 'popupLevelLight', { by: 'middle' }),
      });
      turn(light, 5000);
      group.add([confetti(screen, 140, -400), confetti(screen, 354, 400)]);
      const { badge, girl, level, ok } = build(group, {
        girl: picture(106, -150, 'popupCommonAtlas', 'popupLevelGirl'),
        banner: picture(0, 0, 'popupCommonAtlas', 'popupLevelDecor'),
        title: words(254, 52, 50, { text: texts.title, edge: ON_RED, room: 330 }),
        badge: picture(250, 161, 'popupCommonAtlas', 'popupLevelBadge', { by: 'middle' }),
        level: words(250, 159, 44, { edge: ['#1f4f9a', 5] }),
        ok: button(
          250,
          320,
          ['popupCommonAtlas', 'popupLevelButton'],
          'levelOk',
          () => screen.farm.popup.popupLevels.actionTapOk(),
          { label: words(0, -6, 50, { text: texts.ok, edge: ON_GREEN, room: 220 }) },
        ),
      });
      stars(
        group,
        ['popupCommonAtlas', 'popupLevelStar'],
        [
          [440, 230, -30, 1.3, 0.9, 0],
          [90, 180, -15, 0.9, 0.5, 300],
          [210, 0, 45, 0.9, 0.5, 400],
          [100, -150, -5, 0.5, 0.3, 100],
          [380, -260, 25, 0.5, 0.3, 200],
        ],
      );
      slide(girl, { y: -226 }, { ms: 250, beyond: 10, back: 200, ease: 'Linear' });
      pulse(badge, { each: 150, beats: 1, delay: 500, ease: 'Linear' });
      const ask = () => void pulse(ok, { each: 250, delay: 100, ease: 'Linear' });
      pop(ok, { peak: 1.1, delay: 700, onEnd: ask });
      return {
        changeLevel: (reached) => void say(level, String(reached)),
        ...(sharesLevels ? addCheck(screen, group) : { checkMarkOn() {}, checkMarkOff() {} }),
        hideCheckGroup() {},
      };
    },
  });
}

/** Adds a check box that shares the new level with the network. It shows what the player chose last time. */
function addCheck(screen: Screen, group: Layer) {
  const { popupLevels: levels } = screen.farm.popup;
  const { check: caption } = screen.language.texts.game.popup.popupLevels;
  const { mark } = build(group, {
    check: button(176, 440, ['popupMoreAtlas', 'popupLevelCheckBorder'], 'levelCheck', () =>
      levels.actionTapCheck(),
    ),
    mark: picture(176, 440, 'popupMoreAtlas', 'popupLevelCheckMark', { by: 'middle' }),
    caption: words(212, 440, 34, { text: caption, by: 'left', room: 200 }),
  });
  mark.setVisible(levels.state.check);
  return {
    checkMarkOn: () => void pop(mark.setVisible(true), { from: 0 }),
    checkMarkOff: () => void mark.setVisible(false),
  };
}

const confetti = (screen: Screen, x: number, sideways: number) =>
  screen.add.particles(x, 50, 'popupCommonAtlas', {
    frame: SCRAPS,
    speedX: { min: Math.min(0, sideways), max: Math.max(0, sideways) },
    speedY: { min: -700, max: -500 },
    rotate: { min: 0, max: 360 },
    scale: { start: 1, end: 0.6 },
    gravityY: 1000,
    lifespan: 800,
    frequency: 50,
    stopAfter: 30,
  });
