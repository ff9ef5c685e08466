// The farm girl, who rises from below when she has something to say.
import type { Stage } from '../../rules/stage.ts';
import { build, picture } from '../pieces/build.ts';
import { fromBeside, type Layer, visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

export const popupGirls = (screen: Screen, layer: Layer) =>
  visitor<Stage['popup']['popupGirls']>(screen, layer, {
    name: 'Girl',
    ...fromBeside(screen, 'popupGirls'),
    sheets: ['farmGirl'],
    letsTapsThrough: true,
    build(group) {
      build(group, { girl: picture(0, 0, 'popupMoreAtlas', 'popupGirlGirl') });
      return {};
    },
  });
