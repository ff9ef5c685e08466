// The story's tasks: which the notebook offers, what a paid step changes, and how much of the day is left.
import { count } from '../../../kit/rules/shape.ts';
import { type Task, TasksTable } from './tasks-table.ts';

export interface Progress {
  /** Ids of the day's finished tasks, "1;2;3". */
  complete: string;
  /** Tasks that are begun and not finished, with the steps paid: "8:1". */
  steps: string;
  time: string;
}

export interface TasksData {
  day: number;
  progress: Progress;
}

/** The next step of a task. */
export interface Step {
  id: number;
  /** How many steps of the task are paid, and how many it has. */
  done: number;
  steps: number;
  price: number;
}

/** A row of the notebook. */
export interface Offer extends Step {
  task: Task;
  /** The sketch that this step shows; only a task's last step has one. */
  sketch: Task['sketch'];
}

/**
 * Unfinished tasks of the first group that has any. None after the last day, nor where the next task isn't
 * written yet: it has no title.
 */
export function offersOf(tasksData: TasksData): Offer[] {
  const { day, progress } = tasksData;
  const left = tasksOf(day)
    .map((task, i) => ({ id: i + 1, task }))
    .filter(({ id }) => !isComplete(progress, id));
  return left
    .filter(({ task }) => task.group === left[0]!.task.group && task.title[0])
    .map(({ id, task }) => {
      const done = stepsDone(tasksData, id);
      const steps = stepsOf(task);
      const price = task.stars[done] ?? task.stars.at(-1)!;
      return { id, task, done, steps, price, sketch: done + 1 === steps ? task.sketch : undefined };
    });
}

/** Notes a paid step in the record. The last step of a day begins the next day. */
export function recordStep(tasksData: TasksData, { id, done, steps }: Step): void {
  const { day, progress } = tasksData;
  const others = entriesOf(progress.steps).filter((entry) => Number.parseInt(entry, 10) !== id);
  const isFinished = done + 1 === steps;
  progress.steps = [...others, ...(isFinished ? [] : [`${id}:${done + 1}`])].join(';');
  if (!isFinished) return;
  progress.complete = [...entriesOf(progress.complete), id].join(';');
  if (tasksOf(day).every((_, i) => isComplete(progress, i + 1))) {
    tasksData.day = day + 1;
    Object.assign(progress, { complete: '', steps: '', time: '' });
  }
}

/** How many tasks of the day are left. Before the first is done, the result is one too low. */
export const getTasksCountEnd = ({ day, progress }: TasksData): number =>
  tasksOf(day).length - progress.complete.split(';').length;

/** How bright the island is in the evening, when one or two tasks of the day are left; undefined before. */
export const eveningOf = (tasksData: TasksData): number | undefined =>
  ({ 2: 0.7, 1: 0.65 })[getTasksCountEnd(tasksData)];

/** True on the first morning, before any task is done. */
export const isFirstMorning = ({ day, progress }: TasksData): boolean => day === 1 && !progress.complete;

/** A day's tasks as the player's record keeps them. */
export const getTasksNow = (day: number) =>
  tasksOf(day).map((task, i) => {
    const steps = stepsOf(task);
    const [sketch = '', text_sketch = ''] = task.sketch ?? [];
    const perStep = steps > 1 && task.stars.length > 1;
    return {
      id_task: String(i + 1),
      ava: task.ava,
      sketch: steps > 1 && sketch ? [...Array<string>(steps - 1).fill(''), sketch] : sketch,
      text_sketch,
      title: task.title[0],
      desc: task.desc?.[0] ?? '',
      stars: perStep ? task.stars.map(String) : String(task.stars[0]),
      coins: '0',
      steps: String(steps),
      timer: '0',
      group: String(task.group),
    };
  });

const tasksOf = (day: number): readonly Task[] => TasksTable[day - 1] ?? [];
const stepsOf = ({ steps, stars }: Task): number => steps ?? stars.length;

const entriesOf = (list: string): string[] => (list ? list.split(';') : []);

export const isComplete = ({ complete }: Progress, id: number): boolean =>
  entriesOf(complete).includes(String(id));

/** How many steps of an open task are paid: never all, even if a damaged record says so. */
export function stepsDone({ day, progress }: TasksData, id: number): number {
  const task = tasksOf(day)[id - 1];
  const entry = entriesOf(progress.steps).find((text) => Number.parseInt(text, 10) === id);
  return task && entry ? Math.min(count()(entry.split(':')[1]), stepsOf(task) - 1) : 0;
}
