// A contest on Yandex Games: whoever brings a rainbow in its time takes part in the draw for a speaker.

/** Its times as in "2027-03-01T12:00Z". */
interface Round {
  start: string;
  end: string;
  /** Until then the winners read that they have won. */
  finish: string;
  winners: readonly string[];
}

export interface Contest {
  rounds: readonly Round[];
  /** Address of its terms. */
  terms: string;
  /** The player, as the network knows him. */
  player: string;
  /** He came by the contest's own link. */
  isInvited: boolean;
}

const lies = (now: number, from: string, to: string): boolean =>
  Date.parse(from) <= now && now < Date.parse(to);

export const isOpen = ({ rounds }: Contest, now: number): boolean =>
  rounds.some(({ start, end }) => lies(now, start, end));

/** What the farm girl has to say of it. Whoever has won hears of that first. */
export function newsOf(contest: Contest, now: number): 'goYandexWin' | 'goYandexLand' | null {
  const { isInvited, player, rounds } = contest;
  if (rounds.some(({ end, finish, winners }) => lies(now, end, finish) && winners.includes(player))) {
    return 'goYandexWin';
  }
  return isInvited || isOpen(contest, now) ? 'goYandexLand' : null;
}
