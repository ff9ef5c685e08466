// What a game of the bonus trivia pays: one energy for each point, twice as much for a video, and only once.

export class TriviaPayout {
  private doubled = false;

  constructor(private energy: number) {}

  double(): number {
    if (!this.doubled) this.energy *= 2;
    this.doubled = true;
    return this.energy;
  }

  /** Returns the energy to pay; a second call returns 0. */
  pay(): number {
    const paid = this.energy;
    this.energy = 0;
    return paid;
  }
}
