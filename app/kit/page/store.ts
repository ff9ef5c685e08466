// The key-value store that all pages share: texts by key, kept on the device.
import { wholeIn } from '../rules/shape.ts';

/** What a browser's storage offers of what we need; it may throw at any call. */
export type Shelf = Pick<Storage, 'getItem' | 'setItem'>;

/** Reads and writes without ever throwing: when the device refuses, the game plays on from memory. */
export class Store {
  private readonly memory = new Map<string, string>();
  /** What the page goes by: the text of each key as it was first read, or last written here. */
  private readonly known = new Map<string, string | null>();
  private hasMadeWay = false;

  constructor(
    private readonly shelf: () => Shelf,
    private readonly hasFocus = () => true,
  ) {}

  read(key: string): string | null {
    if (this.memory.has(key)) return this.memory.get(key) ?? null;
    try {
      const text = this.shelf().getItem(key);
      if (!this.known.has(key)) this.known.set(key, text);
      return text;
    } catch {
      return null;
    }
  }

  /** False when the device refuses: the text then lasts as long as the page. */
  write(key: string, value: string | number | bigint): boolean {
    const text = String(value);
    if (this.hasMadeWay || (!this.hasFocus() && this.makesWay())) return false;
    try {
      this.shelf().setItem(key, text);
      this.known.set(key, text);
      this.memory.delete(key);
      return true;
    } catch {
      this.memory.set(key, text);
      return false;
    }
  }

  /**
   * Whether another tab has written what this page goes by. From then on nothing is written here: it would be older.
   * The tab that the player is in never asks, and its word counts.
   */
  makesWay(): boolean {
    try {
      const shelf = this.shelf();
      this.hasMadeWay ||= [...this.known].some(([key, text]) => shelf.getItem(key) !== text);
    } catch {
      // Who can't read doesn't know better.
    }
    return this.hasMadeWay;
  }

  /** The stored text; a missing one is written with its default at once. */
  readOr(key: string, whenMissing: string | number | bigint): string {
    const stored = this.read(key);
    if (stored !== null) return stored;
    this.write(key, whenMissing);
    return String(whenMissing);
  }

  /** The stored whole number. A missing key is written with its default; a text that holds no number only counts as it. */
  readWhole(key: string, whenMissing: number): number {
    const number = Number.parseInt(this.readOr(key, whenMissing), 10);
    return Number.isSafeInteger(number) ? number : whenMissing;
  }

  /** The same for a number of any size, to the last digit. */
  readExact(key: string, whenMissing: bigint): bigint {
    return wholeIn(this.readOr(key, whenMissing)) ?? whenMissing;
  }
}

export const deviceStore = new Store(
  () => localStorage,
  () => globalThis.document?.hasFocus() ?? true,
);
