// The panel of the daily reward: a crow, and six cards, of which one is today's.
import type Phaser from 'phaser';
import { fitWords } from '../../kit/screen/fit-words.ts';
import { Panel } from '../../kit/screen/panel.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import type { Texts } from '../texts/texts.ts';
import { CLOSE, DARK, letters } from './lettering.ts';
import { popsUp, SOFT } from './transitions.ts';

/**
 * Draws a card for each reward on a panel, and a button that takes today's. A card's look follows
 * from comparing its day with `day`. While building, the panel keeps the picture, coins and tick
 * of today's card, which the button's tap then animates. Once the tick has settled, the plan's
 * take is called, and the panel closes after a pause.
 */
export interface DailyRewardPlan {
  texts: Texts;
  /** The coins of each day, and which of them is today's, counted from 1. */
  rewards: readonly number[];
  day: number;
  play: (sound: string) => void;
  /** Called when the player has taken the reward, and its card has got a tick. */
  take: () => void;
  onClose: () => void;
}

const SIZE = { width: 520, height: 700 };
/**
 * Cards fill rows of three from the upper left: day 5 falls in column 1, row 1, at 72 + 130 = 202
 * and 330 + 150 = 480.
 */
const CARDS = { x: 72, y: 330, stepX: 130, stepY: 150, inRow: 3 };
/** Scale of the tick on a taken card. */
const TICK = 0.6;
/** The frames of a card. */
const LOOKS = { coming: '0', today: '1', taken: '2' };
/**
 * Milliseconds that the finished card can be looked at before the panel closes.
 */
const STAYS = 500;

export class DailyRewardPanel {
  private readonly panel: Panel;
  /** Today's card, with its coins and its tick. */
  private card!: Phaser.GameObjects.Image;
  private coins!: Phaser.GameObjects.Text;
  private tick!: Phaser.GameObjects.Image;

  constructor(
    private readonly screen: State,
    private readonly plan: DailyRewardPlan,
  ) {
    const { width, height } = SIZE;
    plan.play('audioMnMenuShow');
    this.panel = new Panel(screen, {
      ...popsUp(width, height),
      sheets: ['dailyReward'],
      // Building uses the panel it is handed, so it doesn't depend on `this.panel` being set by
      // then.
      build: (panel) => this.build(panel),
      onClose: plan.onClose,
    });
  }

  private build(panel: Panel): void {
    const { screen, plan } = this;
    const { edTitle, edCrow, edTake } = plan.texts;
    const title = screen.write(260, 74, edTitle, letters(40)).setOrigin(0.5);
    const crow = screen.write(196, 236, edCrow, letters(26, { color: DARK, wrap: 270 })).setOrigin(0.5);
    panel.add(
      screen.add.image(0, 0, 'edDesk').setOrigin(0),
      fitWords(title, { width: 380, height: 60 }),
      fitWords(crow.setLineSpacing(CLOSE / 2).setAngle(-2), { width: 270, height: 110 }),
      ...plan.rewards.map((coins, i) => this.buildCard(i + 1, coins)),
    );
    const caption = screen.write(0, 0, edTake, letters(30)).setOrigin(0.5);
    const button = screen.add.container(262, 689, [
      screen.add.image(0, 0, 'edBtn'),
      fitWords(caption, { width: 140, height: 44 }),
    ]);
    panel.add(button.setSize(174, 78));
    tap(button, 'edBtn', () => {
      // A second tap would start the animation again and report the reward twice.
      button.disableInteractive();
      this.take();
    });
  }

  private buildCard(day: number, coins: number): Phaser.GameObjects.Container {
    const { screen, plan } = this;
    const { add } = screen;
    const look = day < plan.day ? 'taken' : day === plan.day ? 'today' : 'coming';
    const card = add.image(0, 0, `ed${day}`, LOOKS[look]).setOrigin(0);
    const label = screen.write(59, 25, `${plan.texts.edDay} ${day}`, letters(22)).setOrigin(0.5);
    // A taken day shows its tick in place of its coins.
    const amount = look === 'taken' ? '' : String(coins);
    const reward = screen.write(69, 125, amount, letters(24, { color: DARK })).setOrigin(0.5);
    // Scale 0 hides the tick: on today's card until it is taken, on the coming ones for good.
    const tick = add.image(60, 84, 'edOk').setScale(look === 'taken' ? TICK : 0);
    // The tap on the button relies on these three, so one card's day must equal `plan.day`.
    if (look === 'today') Object.assign(this, { card, coins: reward, tick });
    const { x, y, stepX, stepY, inRow } = CARDS;
    const [column, row] = [(day - 1) % inRow, Math.floor((day - 1) / inRow)];
    return add.container(x + column * stepX, y + row * stepY, [card, label, reward, tick]);
  }

  private take(): void {
    const { screen, plan, card, coins, tick } = this;
    const settle = () => {
      // Runs when the tick is at its largest. The card then looks like those of past days, and the
      // tick shrinks from 0.8 to their 0.6.
      card.setFrame(LOOKS.taken);
      coins.destroy();
      plan.play('audioBnAward');
      screen.tweens.add({
        targets: tick,
        scale: TICK,
        duration: 200,
        ...SOFT,
        onComplete: () => this.leave(),
      });
    };
    screen.tweens.add({ targets: tick, scale: 0.8, duration: 500, ...SOFT, onComplete: settle });
  }

  private leave(): void {
    const { screen, plan, panel } = this;
    plan.take();
    plan.play('audioMnMenuClose');
    screen.later(STAYS, () => panel.close());
  }
}
