// A bolt holds a crate shut. The player drags the screwdriver onto it, and strokes the handle to turn it.
import { play } from '../../kit/screen/film.ts';
import { letGo } from '../../kit/screen/touch.ts';
import type { Puzzle } from './puzzle.ts';

const TURNS = 10;
const TRACK = { left: 126, right: 284, top: 212, bottom: 212 };
/** The `x` beyond which a stroke of the handle counts. */
const STROKE = 280;

export const crate: Puzzle = (level) => {
  const box = level.tap(level.put('lvl36Box', 102, 262, 'box0000'), () => level.wrongAnswer());
  const strap = level.put('lvl36Cover', 195, 366, 0);
  const bolt = level.put('lvl36Bolt', 240, 366).setVisible(false);
  const tool = level.put('lvl36Screw', 456, 462).setAngle(45);
  level.drag(tool, { drops: () => level.meets(tool, strap) && setTool() });
  let turns = 0;
  return {
    completeLevel() {
      tool.disableInteractive();
      strap.setFrame(String(TURNS));
      open();
    },
    showSolution: () => level.say(level.text('S'), 30),
  };

  function setTool(): void {
    tool.disableInteractive();
    level.move(tool, 1000, { x: 230, y: 182, angle: 0, onEnd: startScrewing });
  }

  function startScrewing(): void {
    box.disableInteractive();
    const handle = level.put('lvl36Drag', TRACK.left, TRACK.top);
    const back = () => handle.setX(TRACK.left);
    const turn = () => {
      if (handle.x <= STROKE) return;
      letGo(handle);
      back();
      turns += 1;
      strap.setFrame(String(turns));
      tool.y -= 3;
      if (turns < TURNS) return;
      handle.disableInteractive();
      open();
    };
    level.drag(handle, { moves: turn, drops: back }, { within: TRACK });
  }

  function open(): void {
    level.move(bolt.setVisible(true), 1000, { x: 90, y: 220 });
    const opens = () => {
      play(box, { name: 'box', to: 4, once: true });
      level.later(2000, () => level.rightAnswer());
    };
    const loosen = () => level.move(strap, 1000, { alpha: 0, onEnd: opens });
    level.move(tool, 1000, { x: 450, y: 180, angle: 45, onEnd: loosen });
  }
};
