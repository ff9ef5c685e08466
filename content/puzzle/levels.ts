// npm run levels                   checks all levels, plays each a hundred times, tells what has changed
// npm run levels -- set 41..80     gives them the moves that win as often as planned, and keeps the figures
// npm run levels -- draw 41..60,75 draws them anew by the plan
// npm run levels -- look 41..80    draws them on one sheet, .cache/levels.png
import { LEVELS, readLevels, writeLevels } from './chapters.ts';
import { drawLevel } from './draw.ts';
import { DIFFERENT, differences, drawingOf, faultsOfLevel, faultsOfLevels } from './faults.ts';
import { type Figures, figuresOf, readFigures, writeFigures } from './figures.ts';
import type { Fitted } from './fit.ts';
import { winsPlanned } from './plan.ts';
import { movesFor } from './plays.ts';
import { drawSheet } from './sheet.ts';
import { FIRST_DRAWN } from './themes.ts';
import { playAll } from './worker-pool.ts';

/** Percent by which a level may miss its plan: a single move can make that difference. */
const NEAR = 12;

const kept = readFigures();
const [task = 'check', range = ''] = process.argv.slice(2);
const levels = readLevels();
const numbers = (range || `1..${LEVELS}`).split(',').flatMap((part) => {
  const [from, to = from] = part.split('..').map(Number);
  return Array.from({ length: to! - from! + 1 }, (_, i) => from! + i);
});
const chosen = numbers.flatMap((level) => {
  const written = levels[level - 1];
  return written ? { level, written } : [];
});

const tell = ({ level, moves, wins, planned }: Figures): string =>
  `  level ${level}: ${moves} moves win ${wins} % (planned: ${planned} %)`;

async function check(): Promise<void> {
  const faults = faultsOfLevels(levels);
  for (const { level, fault } of faults) console.log(`  level ${level} ${fault}`);
  const played = await playAll(chosen);
  const now = chosen.map(({ level, written }, i) => figuresOf(level, written, played[i]!.chains));
  const far = now.filter(({ wins, planned }) => Math.abs(wins - planned) > NEAR);
  const changed = now.filter((figures) => figures.wins !== kept[figures.level - 1]?.wins);
  for (const figures of far) console.log(tell(figures));
  for (const figures of changed) console.log(`${tell(figures)}, before: ${kept[figures.level - 1]?.wins} %`);
  console.log(
    `${levels.length} levels, ${faults.length} faults, ${far.length} far from their plan, ${changed.length} changed`,
  );
  process.exitCode = faults.length + far.length + changed.length > 0 ? 1 : 0;
}

async function set(): Promise<void> {
  const played = await playAll(chosen);
  for (const [i, { level, written }] of chosen.entries()) {
    const { chains } = played[i]!;
    keep(level, { written: { ...written, moves: movesFor(winsPlanned(level), chains) }, chains });
  }
  writeLevels(levels);
  writeFigures(kept);
}

function keep(level: number, { written, chains }: Fitted): void {
  levels[level - 1] = written;
  kept[level - 1] = figuresOf(level, written, chains);
  console.log(tell(kept[level - 1]!));
}

/** Draws each level again until it has no fault, differs from its neighbours and fits its plan. */
async function draw(): Promise<void> {
  const attempts = new Map<number, number>();
  let open = numbers.filter((level) => level >= FIRST_DRAWN && level < LEVELS);
  for (const level of open) delete levels[level - 1];
  const seen = new Set(levels.flatMap((written) => (written ? drawingOf(written) : [])));
  while (open.length > 0) {
    for (const level of open) {
      let attempt = attempts.get(level) ?? 0;
      do levels[level - 1] = drawLevel(level, attempt++);
      while (!isGood(level, seen));
      seen.add(drawingOf(levels[level - 1]!));
      attempts.set(level, attempt);
    }
    const drafts = open.map((level) => ({ level, written: levels[level - 1]!, isDraft: true }));
    const fitted = await playAll(drafts);
    open = open.filter((level, i) => {
      const fits = fitted[i];
      if (fits) keep(level, fits);
      return !fits;
    });
    console.log(`${open.length} to be drawn again`);
    writeLevels(levels);
  }
  writeFigures(kept);
}

function isGood(level: number, seen: ReadonlySet<string>): boolean {
  const written = levels[level - 1]!;
  const neighbours = [levels[level - 2], levels[level]].filter((neighbour) => neighbour !== undefined);
  return (
    faultsOfLevel(level, written).length === 0 &&
    neighbours.every((neighbour) => differences(neighbour, written) >= DIFFERENT) &&
    !seen.has(drawingOf(written))
  );
}

const TASKS: Record<string, () => Promise<void>> = {
  check,
  set,
  draw,
  look: () => drawSheet(chosen, '.cache/levels.png'),
};
const run = TASKS[task];
if (!run) throw new Error(`There is no task “${task}”, only ${Object.keys(TASKS).join(', ')}.`);
await run();
