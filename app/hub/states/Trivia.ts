// The bonus trivia: a host asks fifteen questions, and the points become energy.
import type Phaser from 'phaser';
import { bindQuestions } from '../../kit/questions/questions.ts';
import { POOLS, type TriviaPools } from '../../kit/questions/trivia-draw.ts';
import { popOut } from '../../kit/screen/motions.ts';
import { tap } from '../../kit/screen/tap.ts';
import { app } from '../app.ts';
import { TriviaGame } from '../rules/trivia-game.ts';
import * as save from '../save.ts';
import { GlobalSettings } from '../session.ts';
import { beckon } from '../views/beckon.ts';
import { Host } from '../views/Host.ts';
import { SpeechBubble } from '../views/SpeechBubble.ts';
import { TriviaBoard } from '../views/TriviaBoard.ts';
import { wayOn } from '../views/way-on.ts';
import { TriviaStage } from './TriviaStage.ts';

/** The answers appear one by one: milliseconds from the question to the first, and from each to the next. */
const ANSWERS = { after: 500, each: 100 };
/** How long the player reads the rules before the start button appears, in milliseconds. */
const READING = 3000;
/** How long the host's congratulation stays after her bow, in milliseconds. */
const LAST_WORDS = 2000;

export class Trivia extends TriviaStage {
  private round!: TriviaGame;
  private host!: Host;
  private bubble!: SpeechBubble;
  private board!: TriviaBoard;
  private close!: Phaser.GameObjects.Image;

  create(): void {
    const pools = bindQuestions(GlobalSettings.userLang, ...POOLS);
    const newcomer = save.count('trivia_tutorial') === 1;
    this.setStage();
    this.close = this.add.image(472, 64, 'trivia_close').setOrigin(0);
    tap(this.close, 'trivia_close', () => this.leave(), { on: 'press' });
    this.bar.add(this.close);
    this.bubble = new SpeechBubble(this, this.panel);
    this.host = new Host(this, this.panel);
    this.board = new TriviaBoard(this, this.panel, (answer) => this.selectAnswer(answer));
    this.board.showAnswers(!newcomer);
    this.bubble.say(newcomer ? this.texts.welcome : this.texts.letUsPlay);
    this.host.play('greet', () => void this.begin(pools, newcomer));
  }

  private async begin(pools: Promise<TriviaPools>, newcomer: boolean): Promise<void> {
    const { host } = this;
    const loaded = await pools;
    // The player may have left during the greeting, and even have come back to a new `host`.
    if (host !== this.host || !this.isPlayed) return;
    this.round = new TriviaGame(loaded, Math.random);
    this.bubble.hide();
    if (newcomer) this.explainRules();
    else this.newQuestion();
  }

  private explainRules(): void {
    const { rules, rulesOfTrivia, start } = this.texts;
    app.appMetricaReportEvent('Trivia', { action: 'Tutorial' });
    this.close.setVisible(false);
    this.board.explain(rules, rulesOfTrivia);
    this.later(READING, () => {
      const x = GlobalSettings.userLang === 'ru' ? 193 : 235;
      const button = wayOn(this, { words: start, x, y: 652, hangs: true }, 'textChanse2', () => {
        popOut(button);
        this.close.setVisible(true);
        this.board.showAnswers(true);
        save.keep('trivia_tutorial', 2);
        app.appMetricaReportEvent('Trivia', { action: 'TutorialComplete' });
        this.newQuestion();
      });
      this.panel.add(button);
      beckon(button);
    });
  }

  private newQuestion(): void {
    if (this.round.over) {
      this.congratulate();
      return;
    }
    const { vo, ot_1, ot_2, ot_3, ot_4 } = this.round.ask();
    this.board.clear(this.texts.questionCount(this.round.step));
    this.board.ask(vo);
    this.playEffect('tsShow');
    for (const [i, answer] of [ot_1, ot_2, ot_3, ot_4].entries()) {
      this.later(ANSWERS.after + i * ANSWERS.each, () => {
        this.board.showAnswer(i + 1, answer);
        this.playEffect('bbDesks');
        if (i === 3) this.board.listen(true);
      });
    }
  }

  private selectAnswer(answer: number): void {
    const verdict = this.round.answer(answer);
    if (verdict === 'wrong') {
      this.board.mark(answer, 'wrong');
      this.playEffect('trivia_wrong');
      this.host.play('beSorry');
      return;
    }
    if (this.round.over) this.win(this.round.points);
    this.board.mark(answer, 'right');
    this.board.listen(false);
    this.playEffect('trivia_right');
    if (verdict === 'point') {
      this.bubble.say(this.texts.point);
      this.board.score(this.round.points, answer);
    }
    this.host.play('cheer', () => {
      this.bubble.hide();
      this.newQuestion();
    });
  }

  private congratulate(): void {
    this.board.clear();
    this.board.showAnswers(false);
    this.bubble.say(this.texts.wonEnergy(this.round.points));
    this.board.harvest(this.round.points);
    void this.page.prepare('TriviaWin');
    this.host.play('bow', () =>
      this.later(LAST_WORDS, () => {
        app.appMetricaReportEvent('Trivia', { action: 'TutorialComplete' });
        this.page.go('TriviaWin');
      }),
    );
  }

  /** Goes back to the menu, where energy that is already won arrives. */
  private leave(): void {
    if (GlobalSettings.winTrivia > 0) this.payOut();
    this.page.go('MainMenu');
  }
}
