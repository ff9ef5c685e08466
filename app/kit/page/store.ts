// The key-value store that all pages share: texts by key, kept on the device.
import { attempt } from '../outside/attempt.ts';
import { wholeIn } from '../rules/shape.ts';

/** The part of a browser's storage that the store uses. Each call may throw. */
export type Shelf = Pick<Storage, 'getItem' | 'setItem'>;

/** Reads and writes without ever throwing: when the device refuses, the game plays on from memory. */
export class Store {
  /** Texts that the device has refused. */
  private readonly memory = new Map<string, string>();
  /** The text of each key as this page first read or last wrote it: a different one is another tab's. */
  private readonly known = new Map<string, string | null>();
  private wasStale = false;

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

  /**
   * Stores a text, and returns whether that worked. A text that the device refuses lasts as long as the page.
   * When another tab has newer texts (see `isStale`), the text is dropped.
   */
  write(key: string, value: string | number | bigint): boolean {
    return this.writeTogether({ [key]: value });
  }

  /** Like `write`, for texts that are only right together: when the device refuses one, it keeps all old ones. */
  writeTogether(values: Record<string, string | number | bigint>): boolean {
    if (this.wasStale || (!this.hasFocus() && this.isStale())) return false;
    const texts = Object.entries(values).map(([key, value]) => [key, String(value)] as const);
    const before = new Map<string, string | null>();
    try {
      for (const [key, text] of texts) {
        const old = this.shelf().getItem(key);
        this.put(key, text);
        before.set(key, old);
      }
    } catch {
      for (const [key, text] of texts) this.memory.set(key, text);
      // Where there was no text, an empty one counts as none.
      for (const [key, text] of before) attempt(() => this.put(key, text ?? ''));
      return false;
    }
    for (const [key] of texts) this.memory.delete(key);
    return true;
  }

  /** Whether the device has refused a text: it would be lost with the page. */
  get hasRefused(): boolean {
    return this.memory.size > 0;
  }

  /** The text that the device has refused for this key, if it has. */
  refused(key: string): string | undefined {
    return this.memory.get(key);
  }

  /**
   * Whether another tab has changed a text that this page has read or written. From then on this
   * page writes nothing, since its own texts are older. `write` checks this only without the focus,
   * so the tab that the player is in always wins.
   */
  isStale(): boolean {
    try {
      const shelf = this.shelf();
      this.wasStale ||= [...this.known].some(([key, text]) => shelf.getItem(key) !== text);
    } catch {
      // The store can't be read, so nothing shows that another tab has written.
    }
    return this.wasStale;
  }

  /** Returns the stored text. A missing key is first written with its default. */
  readOr(key: string, whenMissing: string | number | bigint): string {
    const stored = this.read(key);
    if (stored !== null) return stored;
    this.write(key, whenMissing);
    return String(whenMissing);
  }

  /**
   * Returns the stored whole number. A missing key is first written with its default; a text that holds no
   * number counts as the default, but stays in the store.
   */
  readWhole(key: string, whenMissing: number): number {
    const number = Number.parseInt(this.readOr(key, whenMissing), 10);
    return Number.isSafeInteger(number) ? number : whenMissing;
  }

  /** Like `readWhole`, for whole numbers of any size, to the last digit. */
  readExact(key: string, whenMissing: bigint): bigint {
    return wholeIn(this.readOr(key, whenMissing)) ?? whenMissing;
  }

  /**
   * Switches these keys to the save of the player that a network names. On a shared browser each player has a save of
   * their own: the last player's is put aside under its `name` until they are back, and a new player's texts are empty.
   * Returns whether the save is another one now: the first player takes over what was there.
   */
  switchPlayer(name: string, keys: readonly string[], player: string): boolean {
    const last = this.read(`${name}_player`);
    if (!player || player === last) return false;
    const texts = (to: string, from: string) =>
      Object.fromEntries(keys.map((key) => [key + to, this.read(key + from) ?? '']));
    // A save that can't be put aside stays where it is.
    if (last && !this.writeTogether(texts(`_${last}`, ''))) return false;
    this.writeTogether({ ...(last && texts('', `_${player}`)), [`${name}_player`]: player });
    return Boolean(last);
  }

  private put(key: string, text: string): void {
    this.shelf().setItem(key, text);
    this.known.set(key, text);
  }
}

export const deviceStore = new Store(
  () => localStorage,
  () => globalThis.document?.hasFocus() ?? true,
);
