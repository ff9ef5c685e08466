// The farmer in the lesson: he says what went wrong, and gives the three tips for nothing, one at a time.
import { HINT, SKIP, SOLUTION, type Tip } from '../../rules/tips.ts';
import { report } from '../../services/reports.ts';
import type { FarmerGesture } from '../../views/Farmer.ts';
import { FarmerTalk } from '../../views/FarmerTalk.ts';
import { TipRow } from '../../views/TipRow.ts';
import type { LevelScreen } from './screen.ts';

interface Step {
  words: 'tutNewWrong' | 'tutNewTip1' | 'tutNewTip2' | 'tutNewTip3';
  sound: 'audioTsFarmerTip' | 'audioTsFarmerSpeak';
  gesture: FarmerGesture;
  /** Called when the farmer has left. */
  after: () => void;
}

/** The hand points at a button from above. */
const HAND = { x: { [HINT]: -10, [SOLUTION]: 86, [SKIP]: 182 }, y: -170, reach: 30 };
/** The step of the lesson that a tapped tip is reported as. */
const REPORTED = { [HINT]: '5', [SOLUTION]: '7', [SKIP]: '9' };

export class Lesson {
  spent = 0;
  readonly row: TipRow;
  private readonly talk: FarmerTalk;
  private hand: Phaser.GameObjects.Image | null = null;

  constructor(private readonly screen: LevelScreen) {
    const { texts } = screen;
    this.row = new TipRow(screen, {
      banner: texts.tipsBanner,
      prices: null,
      used: [],
      lift: 0.2,
      buy: (tip) => this.give(tip),
    });
    for (const tip of [HINT, SOLUTION, SKIP] as const) this.row.enable(tip, false);
    this.talk = new FarmerTalk(screen, {
      tapToC: texts.tapToC,
      close: true,
      play: (sound) => screen.play(sound),
    });
  }

  get isOpen(): boolean {
    return this.talk.isOpen;
  }

  /** Called when the player has tapped the wrong thing: the farmer explains it, and offers the hint. */
  tipTutor(): void {
    this.screen.later(500, () =>
      this.explain({
        words: 'tutNewWrong',
        sound: 'audioTsFarmerTip',
        gesture: 'hints',
        after: () => this.tipTutorShow(HINT),
      }),
    );
  }

  /** Offers one tip, and points at it. */
  tipTutorShow(tip: Tip): void {
    const { screen, row } = this;
    row.show(500);
    screen.later(500, () => {
      row.enable(tip, true);
      this.hand = screen.add.image(HAND.x[tip], HAND.y, 'lvl0Hand').setOrigin(0);
      row.row.add(this.hand);
      const bob = { y: HAND.y + HAND.reach, duration: 500, ease: 'Sine.easeInOut', yoyo: true, repeat: -1 };
      screen.tweens.add({ targets: this.hand, ...bob });
    });
  }

  private give(tip: Tip): void {
    const { screen, row } = this;
    const { solution } = screen;
    report('trainingNew', { step: REPORTED[tip] });
    row.markUsed(tip);
    this.hand?.destroy();
    const speaks = { sound: 'audioTsFarmerSpeak', gesture: 'speaks' } as const;
    const steps: Record<Tip, Step> = {
      [HINT]: { ...speaks, words: 'tutNewTip1', after: () => solution.justPump?.() },
      [SOLUTION]: { ...speaks, words: 'tutNewTip2', after: () => solution.justKetchup?.() },
      [SKIP]: {
        ...speaks,
        words: 'tutNewTip3',
        after: () => {
          screen.block(true);
          solution.completeLevel();
        },
      },
    };
    this.explain(steps[tip]);
  }

  private explain({ words, sound, gesture, after }: Step): void {
    const { screen, talk } = this;
    talk.open(() => {
      screen.play(sound);
      talk.say(screen.texts[words], {
        gesture,
        onEnd: () => talk.awaitTap(() => talk.close(after)),
      });
    });
  }
}
