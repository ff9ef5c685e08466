// How large a level is drawn: on a phone the board is as high as the screen, on larger ones it leaves room for the plate.
import type { Scale } from '../../../kit/screen/scale.ts';
import { mobileMode } from '../../session.ts';

/** The ground's whole picture. */
export const WHOLE = { sheet: 'jungleOfTablets', width: 1920, height: 1080 };
/** A phone shows no more of it, and loads no more. */
const MIDDLE = { sheet: 'jungle', width: 860, height: 430 };

/** The board with the animals beside it: every window shows so much. */
const SEATS = 620;
/** The same with air round it, and with the plate above. */
const ROOM = { width: 740, height: 522 };

/** A small window that is nearly square shows more than the middle. */
const shown = (SEATS * Math.min(innerWidth, innerHeight)) / Math.max(innerWidth, innerHeight);

/** What is drawn of the ground; decided once, as the layout is. */
export const GROUND = mobileMode && shown <= MIDDLE.height ? MIDDLE : WHOLE;

export function levelSize({ realWidth, realHeight, scaleRatio }: Scale): number {
  const phone = scaleRatio < 0.95 ? scaleRatio / 0.5 : 1;
  const tablet = Math.max(1, Math.min(realWidth / ROOM.width, realHeight / ROOM.height));
  return Math.min(mobileMode ? phone : tablet, realWidth / SEATS);
}
