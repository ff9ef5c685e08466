// A level: the board with its puzzle, and the farmer's verdict on each answer.
import type Phaser from 'phaser';
import { State } from '../../kit/screen/state.ts';
import { scenery } from '../assets.ts';
import { puzzleOf } from '../levels.ts';
import { MotionHandler } from '../motion.ts';
import { getLevel } from '../puzzles/all.ts';
import { BOARD, type Host, Level } from '../puzzles/level.ts';
import type { Solution } from '../puzzles/puzzle.ts';
import { finishLevel } from '../rules/progress.ts';
import { session } from '../session.ts';
import { Lang } from '../texts/texts.ts';
import { UserData } from '../user-data.ts';
import { letters } from '../views/lettering.ts';
import { TopBar } from '../views/TopBar.ts';
import { Veil } from '../views/Veil.ts';
import { cheer, sigh } from '../views/verdicts.ts';

/** Upper edge of the board, in design pixels. */
const TOP = 168;
const DARK = 0.6;

export class Game extends State implements Host {
  readonly motion = new MotionHandler();
  private topBar!: TopBar;
  private level!: Level;
  private solution!: Solution;
  private grpLevel!: Phaser.GameObjects.Container;
  private gmBlackout!: Veil;
  private gmBlock!: Veil;
  private isSolved = false;

  get texts() {
    return Lang.str;
  }

  get isWatching(): boolean {
    return UserData.game.lifes > 0;
  }

  create(): void {
    this.isSolved = false;
    this.scaleToCover(this.add.image(0, 0, 'gmBg').setOrigin(0));
    scenery.change();
    this.topBar = new TopBar(this, UserData.game, {
      back: () => this.leave('Menu'),
      coins: () => this.solution.checkOrder?.(),
    });
    this.showPuzzle();
    this.gmBlackout = new Veil(this, 'gmBlackout', DARK).setVisible(false);
    this.gmBlock = new Veil(this, 'gmBlock');
    this.arrive();
  }

  rightAnswer(ownSolution = false): void {
    if (this.isSolved) return;
    this.isSolved = true;
    this.gmBlackout.setVisible(true);
    const popup = cheer(this);
    this.time.delayedCall(500, () => this.page.sounds.play('audioRgFarmer'));
    this.time.delayedCall(2000, () => {
      popup.destroy();
      this.gmBlackout.setVisible(false);
      if (!ownSolution) this.showSolution();
    });
  }

  wrongAnswer(): void {
    this.gmBlackout.setVisible(true);
    const popup = sigh(this);
    this.time.delayedCall(300, () => this.page.sounds.play('audioWrFarmer'));
    this.time.delayedCall(1500, () => {
      popup.destroy();
      this.gmBlackout.setVisible(false);
    });
  }

  tapToClose(): void {
    this.gmBlock.setVisible(true);
    this.time.delayedCall(1000, () => {
      const line = this.write(268, 840, this.texts.tapToC, letters(30)).setOrigin(0.5).setAlpha(0);
      this.scaleToFit(this.add.container(0, 0, [line]));
      this.tweens.add({ targets: line, alpha: 1, duration: 300, ease: 'Sine.easeIn' });
      this.gmBlock.once('pointerdown', () => this.endLevel());
    });
  }

  private showPuzzle(): void {
    const puzzle = puzzleOf(UserData.game.currentLevel);
    this.level = new Level(this, puzzle);
    this.level.setPosition(-BOARD.width / 2, -BOARD.height / 2);
    this.grpLevel = this.add.container(0, 0, [this.level]);
    this.place(this.grpLevel, () => {
      const { scale } = this.page.scale.scaleToFit();
      this.grpLevel
        .setScale(scale)
        .setPosition(this.page.scale.realWidth / 2, (TOP + BOARD.height / 2) * scale);
    });
    this.solution = getLevel(puzzle)!(this.level);
  }

  /** The board pops up, and the top bar's things one after the other; then the player may act. */
  private arrive(): void {
    const { scale } = this.grpLevel;
    this.topBar.arrive((sound) => this.page.sounds.play(sound));
    this.grpLevel.setScale(0);
    const soft = { ease: 'Sine.easeInOut' };
    this.tweens.chain({
      targets: this.grpLevel,
      delay: 300,
      tweens: [
        { scale: scale + 0.1, duration: 350, ...soft },
        { scale, duration: 150, ...soft },
      ],
    });
    this.time.delayedCall(1700, () => this.gmBlock.setVisible(false));
  }

  private showSolution(): void {
    this.level.solved();
    this.solution.showSolution?.();
    this.tapToClose();
  }

  private endLevel(): void {
    const { first } = finishLevel(UserData.game, session, 0);
    UserData.saveData();
    this.leave(first ? 'Menu' : 'Menu');
  }

  private leave(state: string): void {
    this.gmBlock.setVisible(true);
    new Veil(this, 'gmFade').fade(1, 300, () => this.page.go(state));
  }
}
