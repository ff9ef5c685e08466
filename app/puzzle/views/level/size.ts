// The size of a level on the screen: on a phone the board is as high as the screen, on larger screens it
// leaves room for the panel.
import type { Scale } from '../../../kit/screen/scale.ts';
import { mobileMode } from '../../session.ts';

/** The ground's whole picture. */
export const WHOLE = { sheet: 'jungleOfTablets', width: 1920, height: 1080 };
/** The middle of that picture: phones show no more of it, and load no more. */
const MIDDLE = { sheet: 'jungle', width: 860, height: 430 };

/** The width of the board with the animals beside it, which every window shows whole. */
const SEATS = 620;
/** The room for the board and the animals with air around them, and with the panel above. */
const ROOM = { width: 740, height: 522 };

/** The height of the ground that the window shows: more than `MIDDLE` in a small, nearly square window. */
const shown = (SEATS * Math.min(innerWidth, innerHeight)) / Math.max(innerWidth, innerHeight);

/** The picture of the ground that is drawn; decided once, like the layout. */
export const GROUND = mobileMode && shown <= MIDDLE.height ? MIDDLE : WHOLE;

export function levelSize({ realWidth, realHeight, scaleRatio }: Scale): number {
  const phone = scaleRatio < 0.95 ? scaleRatio / 0.5 : 1;
  const tablet = Math.max(1, Math.min(realWidth / ROOM.width, realHeight / ROOM.height));
  return Math.min(mobileMode ? phone : tablet, realWidth / SEATS);
}
