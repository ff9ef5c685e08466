// Checks stored records against a shape, which is a record of defaults. What is missing or wrong is filled in
// from the shape; members that the shape doesn't name stay.
//
//   const shape = { level: 1, rate: { stars: 0 }, slots: places(3, () => ''), friends: [] as string[] };
//
// A list may hold anything, and so may a record that is empty in the shape. In place of a default there may
// be a function: it gets the stored value (`undefined` for a missing one) and returns the one to use.

type Rule<Value> = (stored: unknown) => Value;

/** The record that a shape describes. */
export type Shaped<Shape> =
  Shape extends Rule<infer Value>
    ? Value
    : Shape extends readonly unknown[]
      ? Shape
      : Shape extends object
        ? { [Key in keyof Shape]: Shaped<Shape[Key]> }
        : Shape;

/** Returns the stored record, with everything that is missing or wrong filled in. */
export function shaped<Shape>(shape: Shape, stored?: unknown): Shaped<Shape> {
  return sound(shape, stored) as Shaped<Shape>;
}

function sound(shape: unknown, stored?: unknown): unknown {
  if (typeof shape === 'function') return shape(stored);
  if (shape === null) return stored ?? null;
  if (Array.isArray(shape)) return Array.isArray(stored) ? stored : shape.map((part) => sound(part));
  if (typeof shape === 'object') return { ...(isRecord(stored) && stored), ...members(shape, stored) };
  if (typeof shape === 'number') return numberIn(stored) ?? shape;
  if (typeof shape === 'bigint') return wholeIn(stored) ?? shape;
  return typeof stored === typeof shape ? stored : shape;
}

function members(shape: object, stored: unknown): object {
  const found: Record<string, unknown> = isRecord(stored) ? stored : {};
  return Object.fromEntries(Object.entries(shape).map(([key, part]) => [key, sound(part, found[key])]));
}

/** A rule for a list with a fixed number of places, each of a shape of its own. */
export function places<Shape>(count: number, shapeAt: (place: number) => Shape): Rule<Shaped<Shape>[]> {
  return (stored) => {
    const found: unknown[] = Array.isArray(stored) ? stored : [];
    return Array.from({ length: count }, (_, place) => shaped(shapeAt(place), found[place]));
  };
}

/** A rule for a whole number from 0 up; `usual` is the default. */
export const count =
  (usual = 0): Rule<number> =>
  (stored) => {
    const number = numberIn(stored);
    return Number.isSafeInteger(number) && number! >= 0 ? number! : usual;
  };

/** A rule for one of these texts; the first is the default. */
export const enumOf =
  <Text extends string>(...texts: [Text, ...Text[]]): Rule<Text> =>
  (stored) =>
    texts.find((text) => text === stored) ?? texts[0];

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Reads a number, which may also be stored as a text of digits. */
function numberIn(stored: unknown): number | undefined {
  const isNumeric = typeof stored === 'number' || typeof stored === 'bigint' || isDigits(stored);
  const number = isNumeric ? Number(stored) : Number.NaN;
  return Number.isFinite(number) ? number : undefined;
}

/** Reads a whole number of any size, to the last digit; it may also be stored as a text. */
export function wholeIn(stored: unknown): bigint | undefined {
  if (typeof stored === 'bigint') return stored;
  return Number.isInteger(stored) || isDigits(stored) ? BigInt(stored as number | string) : undefined;
}

const isDigits = (value: unknown): value is string => typeof value === 'string' && /^-?\d+$/.test(value);
