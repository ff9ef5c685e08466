// The daily tasks: three of them, and the nine pins that they light.
import type { Stage } from '../../rules/stage.ts';
import { backdrop } from '../pieces/backdrop.ts';
import { build, picture, words } from '../pieces/build.ts';
import { ON_PINK } from '../pieces/paper.ts';
import { atOnce, type Layer, vanish, visitor } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';
import { taskAims } from './task-aims.ts';
import { taskLands } from './task-lands.ts';
import { taskMegas } from './task-megas.ts';

type Task = Stage['task'];
type Board = Task['taskAims'] & Task['taskBorders'] & Task['taskMegas'];

/** All parts of the board come and go together, so one view answers the calls for all of them. */
export function task(screen: Screen): Task {
  const taskPatterns = backdrop(screen, screen.add.container(), 'TaskPattern', 'meadow');
  const layer = screen.add.container();
  const board = visitor<Board>(screen, layer, {
    name: 'TaskAim',
    spot: 'task',
    sheets: ['tasks', 'portraits', ...(screen.farm.ports.social.contest ? ['contest'] : [])],
    drawsRecord: true,
    arrive: atOnce,
    leave: vanish,
    build(group) {
      drawTitle(screen, group);
      return { ...taskMegas(screen, group), ...taskAims(screen, group) };
    },
  });
  return {
    taskPatterns,
    taskLands: taskLands(screen, layer),
    taskBorders: board,
    taskMegas: board,
    taskAims: board,
  };
}

const drawTitle = (screen: Screen, group: Layer) =>
  build(group, {
    ribbon: picture(-245, -840, 'taskAtlas', 'taskBorderRibbon'),
    title: words(2, -789, 40, {
      text: screen.language.texts.game.task.taskBorders.title,
      edge: ON_PINK,
      room: 380,
    }),
    chick: picture(-71, -950, 'taskAtlas', 'taskBorderChick'),
  });
