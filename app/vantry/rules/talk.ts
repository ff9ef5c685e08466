// The host's part in the talk of a round: he says lines, asks questions and offers rescues.
import type { Clock, Coroutine } from '../../kit/rules/clock.ts';
import type { HostAct, Stage } from './stage.ts';

/** What a rewarded ad pays for: another try, new lifelines, or more time. */
export type Rescue = 'chanse' | 'tips' | 'time';

const LETTER = 50;

export class Talk {
  bubbleVisible = true;
  /** Takes the player's reply to the host's question; null while none is open. */
  private onReply: ((yes: boolean) => void) | null = null;
  /** The rescue that the host offers for an ad; null while he offers none. */
  private offered: Rescue | null = null;
  private adAsked = false;
  /** How many lines the host has begun. */
  private lines = 0;

  constructor(
    private readonly stage: Pick<Stage, 'host' | 'bubble'>,
    private readonly clock: Clock,
    private readonly showRewardedAd: (rescue: Rescue) => void,
  ) {}

  /** Says a line, and waits until this line and everything else on the clock is over. */
  *say(act: HostAct | null, line: string): Coroutine {
    this.speak(act, line);
    yield (resume) => this.clock.whenQuiet(resume);
  }

  /**
   * Plays an act of the host, if any, and begins a line without waiting for its end. A line that was still being
   * written goes silent, but takes its time all the same.
   */
  speak(act: HostAct | null, line: string): void {
    if (act) this.stage.host.play(act);
    this.lines += 1;
    const number = this.lines;
    this.type(line, (text) => {
      if (number === this.lines) this.stage.bubble.write(text);
    });
  }

  /** Writes a line letter by letter. The host's bubble appears, even if the friend on the phone talks. */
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
  *ask(act: HostAct | null, question: string, timeout?: number): Coroutine<boolean> {
    yield* this.say(act, question);
    this.stage.bubble.askYesNo(true);
    const yes = yield* this.hear(timeout);
    this.dropQuestion();
    this.stage.bubble.write('');
    return yes;
  }

  /** Offers a rescue for an ad. Yes only shows the ad, again and again if need be; its reward accepts. */
  *offer(rescue: Rescue, question: string, timeout?: number): Coroutine<boolean> {
    this.offered = rescue;
    return yield* this.ask('hostQuestionAny', question, timeout);
  }

  /** Waits for the reply. After `timeout` milliseconds no reply means No, unless the player asked for an ad. */
  *hear(timeout?: number): Coroutine<boolean> {
    let answer = false;
    yield (resume) => {
      const hear = (yes: boolean) => {
        this.onReply = null;
        answer = yes;
        resume();
      };
      this.onReply = hear;
      if (timeout === undefined) return;
      this.clock.after(timeout, () => {
        if (this.onReply === hear && !this.adAsked) hear(false);
      });
    };
    return answer;
  }

  reply(yes: boolean): void {
    if (yes && this.onReply && this.offered) {
      this.adAsked = true;
      this.showRewardedAd(this.offered);
    } else {
      this.onReply?.(yes);
    }
  }

  /** A watched ad pays only for the offer that still stands. */
  takeReward(rescue: Rescue): void {
    if (this.offered === rescue) this.onReply?.(true);
  }

  dropQuestion(): void {
    this.onReply = null;
    this.offered = null;
    this.adAsked = false;
    this.stage.bubble.askYesNo(false);
  }
}
