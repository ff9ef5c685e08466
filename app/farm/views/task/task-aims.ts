// The three daily tasks, a row for each.
import type { Stage } from '../../rules/stage.ts';
import type { Layer } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';
import { AimRow } from './AimRow.ts';

/**
 * Keeps the rows of the daily tasks by slot and passes each change to the row it concerns. The
 * first rows are drawn from the state of the rules while the view is built. Later changes need a
 * row in their slot, as the `!` checks nothing.
 */
type Aims = Omit<Stage['task']['taskAims'], 'showTaskAim' | 'hideTaskAim'>;

export function taskAims(screen: Screen, group: Layer): Aims {
  const rows: AimRow[] = [];
  const setNewAim: Aims['setNewAim'] = (aim, slot) => {
    // Without this the old row would stay on the board beneath the new one.
    rows[slot]?.destroy();
    rows[slot] = new AimRow(screen, aim, slot);
    group.add(rows[slot]);
  };
  const createAims: Aims['createAims'] = (aims) => aims.forEach(setNewAim);
  createAims(screen.farm.task.taskAims.state.aims);
  // Rows start to unfold at 0, 150 and 300; those set later stand there at once.
  for (const [slot, row] of rows.entries()) row.reveal(150 * slot);
  return {
    createAims,
    setNewAim,
    changeAimToComplete: (slot) => rows[slot]!.complete(),
    changeAimToWait: (slot, aim) => rows[slot]!.waitFor(aim),
    updateAimProgress: ({ task }, slot) => rows[slot]!.advance(task),
    updateAimsTimeouts(aims) {
      for (const [slot, { timeoutString }] of aims.entries()) rows[slot]!.tellTime(timeoutString);
    },
  };
}
