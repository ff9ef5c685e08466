// Fits a drawn level to its plan, by the number of pieces that it wants and of moves that it gives.
import { seededRandom } from '../../app/kit/rules/chance.ts';
import { toRecord, type WrittenLevel } from '../../app/puzzle/levels/written.ts';
import { isFeast, winsPlanned } from './plan.ts';
import { byChains, movesFor, PLAYS, playSome, winsWith } from './plays.ts';

export interface Fitted {
  written: WrittenLevel;
  chains: number[];
}

const TRIES = 4;
const TRIAL_PLAYS = 20;
/** The fewest and the most moves of a level: two to four minutes on a bus. */
const SHORTEST = 7;
const LONGEST = 24;
/** Percent by which a level may miss its plan. */
const NEAR = 8;
/** The fewest pieces of a colour that make a goal, and the fewest for each move that are fun. */
const FEWEST = 6;
const A_MOVE = 1.2;
/** The most plays of a hundred that may end without a win, for example because the field is stuck. */
const STUCK = 3;

const isColour = (sign: string): boolean => 'ygbpr'.includes(sign);

/** Returns the level with its moves, and its plays; `undefined` when it can't be made to fit. */
export function fitLevel(level: number, drawn: WrittenLevel): Fitted | undefined {
  const planned = winsPlanned(level);
  const wish = 11 + Math.floor(seededRandom(level)() * (isFeast(level) ? 5 : 9));
  let written = drawn;
  let trial: number[] = [];
  for (let tries = 0; tries < TRIES; tries += 1) {
    trial = playSome(level, toRecord(level, written), 0, TRIAL_PLAYS);
    const moves = movesFor(planned, trial);
    const isFixed = !Object.keys(written.goals).some(isColour);
    if (isFixed && (moves > LONGEST + 3 || moves < SHORTEST - 2)) return undefined;
    if (isFixed || Math.abs(moves - wish) <= 2) break;
    written = { ...written, goals: scaled(written.goals, wish / moves) };
    trial = [];
  }
  const chains = [...trial, ...playSome(level, toRecord(level, written), trial.length, PLAYS)].sort(byChains);
  const moves = movesFor(planned, chains);
  const fits =
    moves >= SHORTEST &&
    moves <= LONGEST &&
    Math.abs(winsWith(moves, chains) - planned) <= NEAR &&
    chains.filter((taken) => taken === Number.POSITIVE_INFINITY).length <= STUCK &&
    !isDull(written, moves, isFeast(level) ? 2 * A_MOVE : A_MOVE);
  return fits ? { written: { ...written, moves }, chains } : undefined;
}

/** True when a level wants only colours, and hardly any pieces of them. */
function isDull({ goals }: WrittenLevel, moves: number, aMove: number): boolean {
  const wanted = Object.values(goals).reduce((sum, count) => sum + count, 0);
  return Object.keys(goals).every(isColour) && wanted < moves * aMove;
}

/** Changes how many pieces of each colour are wanted. The things on the field are still all wanted. */
const scaled = (goals: WrittenLevel['goals'], by: number): WrittenLevel['goals'] =>
  Object.fromEntries(
    Object.entries(goals).map(([sign, count]) => [
      sign,
      isColour(sign) ? Math.max(FEWEST, Math.round(count * Math.min(2, Math.max(0.5, by)))) : count,
    ]),
  );
