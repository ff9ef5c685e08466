// The listeners to one kind of event.

export class Listeners<Event = void> {
  private readonly all = new Set<(event: Event) => void>();

  /** Adds a listener, and returns a function that removes it. */
  add(listener: (event: Event) => void): () => void {
    this.all.add(listener);
    return () => this.all.delete(listener);
  }

  get none(): boolean {
    return this.all.size === 0;
  }

  tell(event: Event): void {
    for (const listener of [...this.all]) listener(event);
  }
}
