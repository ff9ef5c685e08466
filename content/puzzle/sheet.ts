// Draws many levels on one sheet, as they look when they open, for a designer's eye.
import sharp from 'sharp';
import { seededRandom } from '../../app/kit/rules/chance.ts';
import { toRecord, type WrittenLevel } from '../../app/puzzle/levels/written.ts';
import { COLS, ROWS, type Side } from '../../app/puzzle/rules/field/places.ts';
import { open } from './plays.ts';

const CELL = 22;
const WIDTH = COLS * CELL + 24;
const HEIGHT = ROWS * CELL + 40;
const ACROSS = 10;

const COLOURS = ['', '#f5cf3d', '#3fae4a', '#3d8ee0', '#a04fd0', '#e0443a', '#ffffff', '#111111'];
const THINGS: Record<number, [fill: string, letter: string]> = {
  102: ['#b98046', 'S'],
  104: ['#7a4a1e', 'C'],
  116: ['#d9bd77', 'N'],
  148: ['#5cb8f2', 'I'],
  151: ['#e8862e', 'O'],
};
const FLOORS: Record<number, string> = { 6: '#5b3f86', 7: '#77707f', 147: '#a06a35' };
const WALLS: Record<number, string> = {
  25: '#35d04a',
  26: '#222',
  114: '#b6e36a',
  115: '#222',
  146: '#dff3ff',
  145: '#222',
};

export async function drawSheet(
  levels: readonly { level: number; written: WrittenLevel }[],
  file: string,
): Promise<void> {
  const rows = Math.ceil(levels.length / ACROSS);
  const drawn = levels.map(({ level, written }, i) => {
    const [x, y] = [(i % ACROSS) * WIDTH + 12, Math.floor(i / ACROSS) * HEIGHT + 20];
    return `<g transform="translate(${x} ${y})">${drawLevel(level, written)}</g>`;
  });
  const [width, height] = [Math.min(levels.length, ACROSS) * WIDTH, rows * HEIGHT];
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" font-family="sans-serif">
    <rect width="100%" height="100%" fill="#dfe9dc"/>${drawn.join('')}</svg>`;
  await sharp(Buffer.from(svg)).png().toFile(file);
}

function drawLevel(level: number, written: WrittenLevel): string {
  const { fieldData } = open(level, toRecord(level, written), seededRandom(level));
  const goals = Object.entries(written.goals).map(([sign, count]) => `${sign}${count}`);
  const parts = [
    `<text x="0" y="-5" font-size="12" font-weight="bold">${level}  ${goals.join(' ')}  ·${written.moves}</text>`,
  ];
  for (const cell of fieldData.backTiles.flat()) {
    const [x, y] = [cell.pos.col * CELL, cell.pos.row * CELL];
    const floor = FLOORS[cell.cid];
    if (floor)
      parts.push(`<rect x="${x}" y="${y}" width="${CELL - 1}" height="${CELL - 1}" fill="${floor}"/>`);
    if (cell.substrate)
      parts.push(`<rect x="${x}" y="${y}" width="${CELL - 1}" height="${CELL - 1}" fill="#c5ecff"/>`);
    const tile = fieldData.front(cell.pos);
    if (!tile) continue;
    const [fill, letter] = THINGS[tile.cid] ?? [COLOURS[tile.getPieceCID()], tile.isSimplePiece() ? '' : '✹'];
    const [middleX, middleY] = [x + CELL / 2, y + CELL / 2];
    parts.push(
      THINGS[tile.cid]
        ? `<rect x="${x + 2}" y="${y + 2}" width="${CELL - 5}" height="${CELL - 5}" rx="3" fill="${fill}"/>`
        : `<circle cx="${middleX}" cy="${middleY}" r="6.5" fill="${fill}"/>`,
      `<text x="${middleX}" y="${middleY + 4}" font-size="11" text-anchor="middle">${letter}</text>`,
    );
    if (tile.blocker) {
      const ring = tile.blocker.immortal ? '#9fe0ff' : '#fff';
      parts.push(
        `<circle cx="${middleX}" cy="${middleY}" r="8.5" fill="none" stroke="${ring}" stroke-width="3"/>`,
      );
    }
  }
  for (const cell of fieldData.backTiles.flat()) {
    const [x, y] = [cell.pos.col * CELL, cell.pos.row * CELL];
    const lines: Record<Side, string> = {
      top: `M${x} ${y}h${CELL}`,
      right: `M${x + CELL} ${y}v${CELL}`,
      bottom: `M${x} ${y + CELL}h${CELL}`,
      left: `M${x} ${y}v${CELL}`,
    };
    for (const [side, line] of Object.entries(lines)) {
      const wall = cell.getWall(side as Side);
      if (wall) parts.push(`<path d="${line}" stroke="${WALLS[wall.cid]}" stroke-width="4"/>`);
    }
  }
  return parts.join('');
}
