// The three tips that the farmer sells at the foot of a level, and what he says when one is tapped.
import {
  HINT,
  NO_MONEY,
  NO_SENSORS,
  needsPhone,
  SKIP,
  SOLUTION,
  type Telling,
  type Tip,
  tipPrices,
} from '../../rules/tips.ts';
import { canPayByVideo, watchVideo } from '../../services/ads.ts';
import { report } from '../../services/reports.ts';
import { system } from '../../services/system.ts';
import { session } from '../../session.ts';
import { UserData } from '../../user-data.ts';
import { FarmerTalk } from '../../views/FarmerTalk.ts';
import { TipRow } from '../../views/TipRow.ts';
import type { LevelScreen } from './screen.ts';

/** Puzzles whose answers or pictures reach so far down that the tips can't be lifted. */
const WITHOUT_ROOM = [1, 2, 5, 8, 9, 10, 13, 14, 17, 35, 40];
/** How long the farmer shakes his head, in milliseconds. */
const REFUSES = 1000;

export class Tips {
  /** How many tips were sold in this level. */
  spent = 0;
  readonly row: TipRow;
  private readonly talk: FarmerTalk;
  /** The skip belongs to this level, also when the player is elsewhere by the time a video pays for it. */
  private readonly level = UserData.game.currentLevel;
  private readonly prices = tipPrices(UserData.game.level, system.platform);
  /** True when the farmer has promised to solve the puzzle as soon as he has left. */
  private solves = false;

  constructor(private readonly screen: LevelScreen) {
    const { texts, page, puzzle } = screen;
    this.row = new TipRow(screen, {
      banner: texts.tipsBanner,
      prices: this.prices,
      used: session.usedTips,
      lift: WITHOUT_ROOM.includes(puzzle) ? 0 : 0.2,
      buy: (tip) => void this.buy(tip),
    });
    this.talk = new FarmerTalk(screen, { tapToC: texts.tapToC, play: (sound) => screen.play(sound) });
    this.offerVideo();
    screen.onLeave(page.ads.listen(() => this.offerVideo()));
  }

  get isOpen(): boolean {
    return this.talk.isOpen;
  }

  /** True from the farmer's coming until he is out of sight; `isOpen` ends already when he turns to go. */
  get isHere(): boolean {
    return this.talk.isHere;
  }

  /** Gives the hint that a push message promised, for nothing. */
  giveHint(): void {
    session.pushed = '';
    this.sell(HINT);
  }

  /** Where no phone can be shaken or turned, the farmer offers to solve a puzzle that needs it. */
  checkNoWeb(): void {
    if (needsPhone(this.screen.puzzle)) this.open(NO_SENSORS);
  }

  /** Sells the skip for a video as soon as one is ready. */
  private offerVideo(): void {
    if (canPayByVideo(this.screen.page) && !session.usedTips[SKIP]) this.row.sellSkip(true);
  }

  private async buy(tip: Tip): Promise<void> {
    const { screen, row } = this;
    if (this.isOpen) return;
    if (tip === SKIP && canPayByVideo(screen.page)) {
      await this.sellForVideo();
    } else if (tip === SKIP && row.sellsSkipByVideo) {
      // The video is gone: the player has to see the price in coins first.
      row.sellSkip(false);
      screen.page.ignoreSecondTap();
    } else if (UserData.spendCoins(this.prices[tip])) {
      screen.topBar.countCoins(-this.prices[tip], 10);
      this.sell(tip);
    } else {
      this.open(NO_MONEY);
    }
  }

  private async sellForVideo(): Promise<void> {
    const { screen, row } = this;
    row.enable(SKIP, false);
    report('monetization', { ads: 'tips' });
    if (await watchVideo(screen.page)) this.sell(SKIP);
    else if (row.isHere) row.enable(SKIP, true);
  }

  /** Lets the farmer tell a tip that is sold. With the skip, the level counts as solved from now on. */
  private sell(tip: Tip): void {
    this.spent += 1;
    if (tip === SKIP) this.screen.keepSolved(this.level);
    // By the time a video pays, the player may have left, or solved the puzzle.
    if (!this.row.isHere || this.screen.isSolved) return;
    session.usedTips[tip] = 1;
    this.row.markUsed(tip);
    this.open(tip);
  }

  private open(telling: Telling): void {
    this.row.hide();
    this.talk.open(() => this.tell(telling));
  }

  private tell(telling: Telling): void {
    const { talk } = this;
    if (telling === NO_MONEY) {
      this.sayNoMoney();
      return;
    }
    this.solves = telling === SKIP || telling === NO_SENSORS;
    talk.say(this.words(telling), {
      gesture: 'hints',
      size: telling === NO_SENSORS ? 30 : 40,
      onEnd: () => talk.awaitTap(() => this.close()),
    });
  }

  private words(telling: Exclude<Telling, typeof NO_MONEY>): string {
    const { texts, puzzle, solution } = this.screen;
    const [hint, answer] = texts.tips[puzzle]!;
    return {
      [HINT]: hint,
      [SOLUTION]: answer + (solution.secret ?? ''),
      [SKIP]: texts.tipsSolution,
      [NO_SENSORS]: texts.tipsNoWeb,
    }[telling];
  }

  /** The farmer says that the player lacks coins, and shakes his head before and after. */
  private sayNoMoney(): void {
    const { talk, screen } = this;
    talk.refuse();
    screen.later(REFUSES, () => {
      const onEnd = () =>
        talk.offer(screen.texts.tipsYes, () => {
          talk.refuse();
          screen.later(REFUSES, () => this.close());
        });
      talk.say(screen.texts.tipsNoMoney, { onEnd });
    });
  }

  private close(): void {
    const { screen } = this;
    screen.topBar.showCoins(UserData.game.coins);
    if (!screen.isSolved) this.row.show(500);
    this.talk.close(() => {
      if (this.solves && !screen.isSolved) {
        screen.block(true);
        screen.solution.completeLevel();
      }
      screen.score.tipHeard();
    });
  }
}
