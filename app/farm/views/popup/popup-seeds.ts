// The popup that tells how much the player's seeds add to all profits.
import type { Stage } from '../../rules/stage.ts';
import { build, levelOut, say, words } from '../pieces/build.ts';
import { INK, paper } from '../pieces/paper.ts';
import { type Layer, visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

export const popupSeeds = (screen: Screen, layer: Layer) =>
  visitor<Stage['popup']['popupSeeds']>(screen, layer, {
    name: 'Seed',
    keeps: ['updateSeed'],
    spot: 'popupSeeds',
    middle: [242, 274],
    sheets: ['seedBonus'],
    build(group) {
      const texts = screen.language.texts.game.popup.popupSeeds;
      paper(group, {
        name: 'popupSeed',
        above: [-110, -300],
        title: [243, -36, 46, texts.title],
        stars: [
          [212, -130, -30, 1.3, 0.9, 0],
          [114, -216, -15, 0.9, 0.5, 300],
          [438, -126, 45, 0.9, 0.5, 400],
          [10, -96, -5, 0.5, 0.3, 100],
          [370, -198, 25, 0.5, 0.3, 200],
        ],
      });
      const name = (y: number, text: string) =>
        words(60, y, 20, { text, by: 'left', colour: INK, room: 265 });
      const sum = (y: number) => words(420, y, 26, { by: 'right', colour: INK, room: 90 });
      const hint = (y: number, text: string) => words(243, y, 26, { text, colour: INK, room: 400 });
      const { bonus, total, moreSeeds, wayToSeeds } = build(group, {
        bonusName: name(145, texts.bonus),
        bonus: sum(145),
        totalName: name(178, texts.total),
        total: sum(178),
        moreSeeds: hint(240, texts.hint1),
        wayToSeeds: hint(276, texts.hint2),
      });
      levelOut([moreSeeds, wayToSeeds]);
      return {
        updateSeed(state) {
          say(bonus, `${state.bonus}%`);
          say(total, `${state.total.short}%`);
        },
      };
    },
  });
