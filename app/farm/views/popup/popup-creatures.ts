// The goat stands beside the boards and tells what they are for.
import type { Stage } from '../../rules/stage.ts';
import { build, picture, words } from '../pieces/build.ts';
import { fromBeside, type Layer, visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

export const popupCreatures = (screen: Screen, layer: Layer) =>
  visitor<Stage['popup']['popupCreatures']>(screen, layer, {
    name: 'Creature',
    ...fromBeside(screen, 'popupCreatures'),
    sheets: ['improving'],
    letsTapsThrough: true,
    build(group) {
      const { hint, title } = screen.language.texts.game.popup.popupCreatures;
      build(group, {
        creature: picture(60, 50, 'popupCommonAtlas', 'popupCreatureCreature'),
        bubble: picture(222, 44, 'popupCommonAtlas', 'popupCreatureBubble'),
        title: words(356, 86, 24, { text: title, room: 200 }),
        hint: words(356, 134, 18, { text: hint, room: [200, 64] }),
      });
      return {};
    },
  });
