// Messages that reach the player while the app is closed.

export interface Push {
  /** Asks the player's permission; from then on `opened` gets the data of each message that is tapped. */
  register(opened: (data: string) => void): void;
  /** Notes something about the player, so that we can choose whom to write to. */
  sendTag(name: string, value: string): void;
}
