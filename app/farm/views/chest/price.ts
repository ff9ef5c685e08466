// The price of the next chest, as its button shows it.
import type { ChestPrices } from '../../rules/chest/chest-desks.ts';
import type { ChestType } from '../../rules/tables/chests.ts';
import { build, picture, words } from '../pieces/build.ts';
import { greyOut } from '../pieces/grey-out.ts';
import type { Layer } from '../pieces/visitor.ts';

export interface Price {
  in: 'ads' | 'key' | 'coin' | 'diamond' | 'nothing';
  text: string;
  /** True when the player can't pay the price. */
  isTooMuch?: boolean;
}

/** Where a price stands, counted from the button's middle. */
export interface Face {
  /** The sign before the words, placed by its upper left corner. */
  sign?: readonly [x: number, y: number, frame: string];
  words: readonly [x: number, y: number, size: number, room: number];
}

const ON_LIME = ['#778A00', 4] as const;

export function priceOf(
  chest: ChestType,
  { coinsEnable, coinsPrice, diamondsPrice, keys }: ChestPrices,
): Price {
  if (chest === 'gold') return { in: 'diamond', text: String(diamondsPrice) };
  if (keys) return { in: 'key', text: String(keys) };
  return { in: 'coin', text: coinsPrice.short, isTooMuch: !coinsEnable };
}

export function writePrice(
  button: Layer,
  { text, isTooMuch }: Price,
  { sign, words: [x, y, size, room] }: Face,
): void {
  if (sign) build(button, { sign: picture(sign[0], sign[1], 'chestAtlas', sign[2]) });
  build(button, { price: words(x, y, size, { text, edge: ON_LIME, room }) });
  if (isTooMuch) greyOut(button);
}
