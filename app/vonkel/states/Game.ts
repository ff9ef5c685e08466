// A level: one question after the other in a notebook, against the clock.
import type Phaser from 'phaser';
import { Clock } from '../../kit/rules/clock.ts';
import { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { withDots } from '../../kit/screen/waiting.ts';
import { picturesOf } from '../assets.ts';
import type { LevelQuestion } from '../rules/question.ts';
import { Round } from '../rules/round.ts';
import { gameData, Lang, questions, showAdBetween } from '../session.ts';
import { scoreText } from '../texts.ts';
import { TITLE } from '../views/lettering.ts';
import { Owl } from '../views/Owl.ts';
import { QuestionBlock } from '../views/QuestionBlock.ts';
import { flyRightMark } from '../views/right-mark.ts';
import { CORNER, showButtons, showRoom } from '../views/room.ts';
import { TimeTrough } from '../views/TimeTrough.ts';
import { openWinPopup } from '../views/win-popup.ts';

export class Game extends State {
  private clock!: Clock;
  private round!: Round;
  private gameGroup!: Phaser.GameObjects.Container;
  private questTitleTxt!: Phaser.GameObjects.Text;
  private timeTrough!: TimeTrough;
  private owl!: Owl;
  /** The question on the board. Null while its pictures load: no time passes then. */
  private qBlockOne: QuestionBlock | null = null;

  create(): void {
    this.qBlockOne = null;
    this.clock = new Clock();
    this.round = new Round({
      currentRound: gameData.currentRound,
      questions: questions.level,
      clock: this.clock,
      random: Math.random,
      playSound: (sound) => this.page.sounds.play(sound),
      timeIsUp: () => {
        this.timeTrough.ring();
        this.owl.starts();
      },
      winRound: (seconds, lives) => gameData.winRound(seconds, lives),
    });
    this.gameGroup = showRoom(this, 'game');
    this.gameGroup.add(this.add.image(140, 22, 'gameNotebook').setOrigin(0));
    this.owl = new Owl(this, this.gameGroup);
    this.timeTrough = new TimeTrough(this, this.gameGroup, { x: 346, y: 113, screen: 'game' });
    this.questTitleTxt = this.write(364, 61, '', TITLE).setOrigin(0.5);
    this.gameGroup.add(this.questTitleTxt);
    this.showMenuBtns();
    void this.newQuestion();
    void this.fetchAhead();
  }

  override update(_time: number, passed: number): void {
    if (this.qBlockOne) this.clock.advance(passed);
    this.timeTrough.show(this.round.timeBar);
  }

  /** If the map can't load, a level that isn't won yet goes on. */
  override onLoadFailed(): boolean {
    return !this.round.scoreLine;
  }

  private showMenuBtns(): void {
    const sound = this.add.image(0, 110, 'gameSoundBtn');
    const showSound = () => {
      this.page.sounds.isOn = gameData.sound;
      sound.setFrame(gameData.sound ? '1' : '0');
    };
    const switchSound = () => {
      gameData.switchSound();
      showSound();
    };
    showSound();
    showButtons(this, [
      tap(this.add.image(0, 0, 'gameMenuBtn'), 'gameMenuBtn', () => this.page.go('LevelSelect'), CORNER),
      tap(sound, 'gameSoundBtn', switchSound, CORNER),
    ]);
  }

  private async newQuestion(): Promise<void> {
    const { round } = this;
    const { question, currentQuestion, options } = round;
    this.questTitleTxt.setText(`${Lang.gameQuestion} ${currentQuestion}`);
    if (!(await withDots(this, this.fetchPictures(question)))) return;
    this.page.ignoreSecondTap();
    this.qBlockOne = new QuestionBlock(this, this.gameGroup, question, options, (answer) =>
      this.selectAnswer(answer),
    );
  }

  private selectAnswer(answer: number): void {
    const verdict = this.round.selectAnswer(answer);
    if (verdict === 'wrong') {
      this.owl.starts();
      this.qBlockOne?.drop(answer);
    }
    if (verdict === 'won') this.popupWinGame();
    if (verdict !== 'right') return;
    this.owl.laughs();
    if (this.qBlockOne) flyRightMark(this, this.qBlockOne.placeOf(answer), this.questTitleTxt);
    this.qBlockOne?.destroy();
    this.qBlockOne = null;
    void this.newQuestion();
  }

  private popupWinGame(): void {
    const score = scoreText(Lang, this.round.scoreLine!);
    const { currentRound, share } = gameData;
    const tellFriends = share && (() => share(Lang.winShare(currentRound)));
    openWinPopup(this, { title: Lang.winGameTitle, score, share: tellFriends }, () => {
      this.page.go('LevelSelect', { won: gameData.currentRound });
      void showAdBetween(this.page);
      this.page.analytics.report('RoundVonkel', { Round: gameData.currentRound });
    });
  }

  /** Loads a question's pictures, however often the connection fails. False if the player has left. */
  private fetchPictures(question: LevelQuestion): Promise<boolean> {
    const { round, page, scene } = this;
    const isHere = () => round === this.round && this.isHere;
    return page.pictures.loadWithRetry(scene.key, picturesOf(question), isHere);
  }

  /** Loads the later questions' pictures while the player thinks about the first. */
  private async fetchAhead(): Promise<void> {
    for (const question of questions.level) if (!(await this.fetchPictures(question))) return;
  }
}
