// Finds the things of the story that stand on the island now.
import { CAMPFIRE, type Condition, OBJ_LOCATION } from './objects-table.ts';
import { isComplete, stepsDone, type TasksData } from './tasks.ts';

export interface Displayed {
  img: string;
  x: number;
  y: number;
  z: number;
  burns: boolean;
}

/** The things that stand on the island now, the furthest back first. */
export function getObjects(tasksData: TasksData): Displayed[] {
  const { day } = tasksData;
  return OBJ_LOCATION.filter(([, , , , , first, last, on, off]) => {
    if (first > day || last < day) return false;
    return (first < day || isMet(on, tasksData)) && !(last <= day && isMet(off, tasksData));
  })
    .map(([name, img, x, y, z]) => ({ img, x, y, z, burns: name === CAMPFIRE }))
    .sort((a, b) => a.z - b.z);
}

/** The day on which the story first shows this picture. */
export const firstDayOf = (img: string): number =>
  Math.min(...OBJ_LOCATION.filter(([, shown]) => shown === img).map(([, , , , , firstDay]) => firstDay));

/** The picture with the day's title. There is none on the first day, or once the day's first task is done. */
export const titleOf = ({ day, progress }: TasksData, isEnglish: boolean): string | undefined =>
  day > 1 && day <= LAST_TITLE && !isComplete(progress, 1)
    ? `text_day${day}${isEnglish ? '_EN' : ''}`
    : undefined;

const LAST_TITLE = 7;

function isMet(condition: Condition, tasksData: TasksData): boolean {
  if (condition === 0) return true;
  const [id, steps = Number.POSITIVE_INFINITY] = String(condition).split(':').map(Number);
  return isComplete(tasksData.progress, id!) || stepsDone(tasksData, id!) >= steps;
}
