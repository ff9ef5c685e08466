// The first visit to the daily tasks: three cards tell how the tasks work.
import { pop, pulse } from '../../../kit/screen/motions.ts';
import type { Stage } from '../../rules/stage.ts';
import { build, picture, words } from '../pieces/build.ts';
import { button } from '../pieces/button.ts';
import { INK, ON_PINK } from '../pieces/paper.ts';
import { atOnce, type Layer, vanish, visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

/**
 * Builds the welcome board with its three cards and one button, and leaves its coming and going to
 * `visitor`. A tap on the button doesn't remove the board itself: it reports the close to the
 * rules. The same action is handed to `visitor` as `leaveUnseen`, so both ways end in one call.
 */
export const taskLands = (screen: Screen, layer: Layer) =>
  visitor<Stage['task']['taskLands']>(screen, layer, {
    name: 'TaskLand',
    spot: 'task',
    // This screen leads to the tasks: their sheets are loaded with it, so that they are there at once.
    sheets: ['tasksWelcome', 'tasks', 'portraits'],
    leaveUnseen: () => screen.farm.task.taskLands.actionCloseTaskLandsPopup(),
    arrive: atOnce,
    leave: vanish,
    build(group) {
      const texts = screen.language.texts.game.task.taskLands;
      const card = (x: number, text: string) =>
        words(x, -278, 20, { text, colour: INK, spacing: -3, room: [140, 80] });
      const { unlock } = build(group, {
        decor: picture(-255, -900, 'taskAtlas', 'taskLandDecor'),
        title: words(8, -628, 40, { text: texts.title, edge: ON_PINK, room: 380 }),
        cardOne: card(-173, texts.cardOne),
        cardTwo: card(2, texts.cardTwo),
        cardThree: card(175, texts.cardThree),
        unlock: button(
          0,
          -100,
          ['taskAtlas', 'taskLandButton'],
          'unlockTasks',
          () => screen.farm.task.taskLands.actionCloseTaskLandsPopup(),
          { label: words(1, -3, 34, { text: texts.button, edge: ['#D4700E', 5], room: 250 }) },
        ),
      });
      // The pulse waits for the end of the pop, since two motions on the size of one button would
      // disturb each other.
      pop(unlock, { peak: 1.1, delay: 100, onEnd: () => pulse(unlock, { delay: 50 }) });
      // The cards don't change while they are out, so there are no further calls to answer.
      return {};
    },
  });
