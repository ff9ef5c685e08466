// The host's part in the talk of a round: he says lines, asks questions and offers rescues.
import type { Clock, Scene } from '../../kit/rules/clock.ts';
import type { HostAct, Stage } from './stage.ts';

/** What a rewarded ad pays for. */
export type Rescue = 'chanse' | 'tips' | 'time';

const LETTER = 50;

export class Talk {
  bubbleVisible = true;
  /** Takes what the player says to the host's question. */
  private answer: ((yes: boolean) => void) | null = null;
  /** What the host offers for a watched ad. */
  private offered: Rescue | null = null;
  private adAsked = false;

  constructor(
    private readonly stage: Pick<Stage, 'host' | 'bubble'>,
    private readonly clock: Clock,
    private readonly showRewardedAd: (rescue: Rescue) => void,
  ) {}

  /** A line is said when nothing else is going on either. */
  *say(act: HostAct | null, line: string): Scene {
    this.speak(act, line);
    yield (goOn) => this.clock.whenQuiet(goOn);
  }

  /** Plays an act, if any, and begins a line that nobody waits for. */
  speak(act: HostAct | null, line: string): void {
    if (act) this.stage.host.play(act);
    this.type(line, (text) => this.stage.bubble.write(text));
  }

  /** Whoever talks, the host's bubble keeps him company. */
  type(line: string, write: (text: string) => void): void {
    this.bubbleVisible = true;
    this.stage.bubble.beat();
    for (let letters = 1; letters <= line.length + 1; letters++) {
      this.clock.after(letters * LETTER, () => write(line.slice(0, letters)));
    }
  }

  hideBubble(): void {
    this.bubbleVisible = false;
    this.stage.bubble.write('');
    this.stage.bubble.hide();
  }

  /** Asks for Yes or No. */
  *ask(act: HostAct | null, question: string, within?: number): Scene<boolean> {
    yield* this.say(act, question);
    this.stage.bubble.askYesNo(true);
    const yes = yield* this.hear(within);
    this.dropQuestion();
    this.stage.bubble.write('');
    return yes;
  }

  /** Offers a rescue for an ad. Yes only asks for the ad, as often as the player likes: the reward accepts. */
  *offer(rescue: Rescue, question: string, within?: number): Scene<boolean> {
    this.offered = rescue;
    return yield* this.ask('hostQuestionAny', question, within);
  }

  /** Waits for the player. Where he has only so long, silence means No. */
  *hear(within?: number): Scene<boolean> {
    let answer = false;
    yield (goOn) => {
      const hear = (yes: boolean) => {
        this.answer = null;
        answer = yes;
        goOn();
      };
      this.answer = hear;
      if (within === undefined) return;
      this.clock.after(within, () => {
        if (this.answer === hear && !this.adAsked) hear(false);
      });
    };
    return answer;
  }

  reply(yes: boolean): void {
    if (yes && this.answer && this.offered) {
      this.adAsked = true;
      this.showRewardedAd(this.offered);
    } else {
      this.answer?.(yes);
    }
  }

  /** A watched ad pays only for the offer that still stands. */
  takeReward(rescue: Rescue): void {
    if (this.offered === rescue) this.answer?.(true);
  }

  dropQuestion(): void {
    this.answer = null;
    this.offered = null;
    this.adAsked = false;
    this.stage.bubble.askYesNo(false);
  }
}
