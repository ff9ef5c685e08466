// A contest on Yandex Games: players who light a rainbow while it runs take part in the draw for a speaker.

/** A round of the contest. Times are written as in "2027-03-01T12:00Z". */
interface Round {
  start: string;
  end: string;
  /** From `end` until this time, the winners read that they have won. */
  finish: string;
  winners: readonly string[];
}

export interface Contest {
  rounds: readonly Round[];
  /** Address of the contest's terms. */
  terms: string;
  /** The player's id in the network. */
  player: string;
  /** True if the player came by the contest's own link. */
  isInvited: boolean;
}

const lies = (now: number, from: string, to: string): boolean =>
  Date.parse(from) <= now && now < Date.parse(to);

export const isOpen = ({ rounds }: Contest, now: number): boolean =>
  rounds.some(({ start, end }) => lies(now, start, end));

/** Returns what the farm girl tells of the contest, or null. A winner hears of the prize first. */
export function newsOf(contest: Contest, now: number): 'goYandexWin' | 'goYandexLand' | null {
  const { isInvited, player, rounds } = contest;
  if (rounds.some(({ end, finish, winners }) => lies(now, end, finish) && winners.includes(player))) {
    return 'goYandexWin';
  }
  return isInvited || isOpen(contest, now) ? 'goYandexLand' : null;
}
