// The screen of a duel, which has to be won to reach the next levels.
import type Phaser from 'phaser';
import type { Person } from '../../kit/outside/social/network.ts';
import type { TriviaQuestion } from '../../kit/questions/banks.ts';
import { Clock } from '../../kit/rules/clock.ts';
import { fitLine } from '../../kit/screen/fit-line.ts';
import { fitWords } from '../../kit/screen/fit-words.ts';
import { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { Duel, type DuelEvents, FACES, type Outcome } from '../rules/duel.ts';
import { captionSize } from '../rules/question.ts';
import { gameData, Lang, platform, questions } from '../session.ts';
import { showAnswers } from '../views/answers.ts';
import { Duellist } from '../views/Duellist.ts';
import { question as lettering, TITLE } from '../views/lettering.ts';
import { openResultPopup } from '../views/result-popup.ts';
import { CORNER, showButtons, showRoom } from '../views/room.ts';
import { SearchPopup } from '../views/SearchPopup.ts';
import { TimeTrough } from '../views/TimeTrough.ts';

const WORDS = { width: 520, height: 80 };
/** Width for the title, inside the board's frame. */
const TITLE_ROOM = 364;
/** OK's players duel with drawn faces. */
const HAS_PHOTOS = platform !== 'ok';

export class Pvp extends State implements DuelEvents {
  private clock!: Clock;
  private duel!: Duel;
  private pvpGroup!: Phaser.GameObjects.Container;
  private questTitleTxt!: Phaser.GameObjects.Text;
  private timeTrough!: TimeTrough;
  private player!: Duellist;
  private opponent!: Duellist;
  private popupSearch!: SearchPopup;
  private qBlockOne: Phaser.GameObjects.Container | null = null;
  private isOver = false;

  create(): void {
    this.qBlockOne = null;
    this.isOver = false;
    this.clock = new Clock();
    this.duel = new Duel(
      {
        dbPvp: questions.dbPvp,
        clock: this.clock,
        random: Math.random,
        playSound: (sound) => this.page.sounds.play(sound),
        winPvpRound: () => gameData.winPvpRound(),
      },
      this,
    );
    this.pvpGroup = showRoom(this, 'pvp');
    this.pvpGroup.add(this.add.image(147, 24, 'pvpNotebook').setOrigin(0));
    this.questTitleTxt = this.write(364, 66, '', TITLE).setOrigin(0.5);
    this.pvpGroup.add(this.questTitleTxt);
    this.showNumber();
    this.timeTrough = new TimeTrough(this, this.pvpGroup, { x: 371, y: 128, screen: 'pvp' });
    this.player = new Duellist(this, this.pvpGroup, 'player', this.duel.imgFrame, this.photo);
    this.opponent = new Duellist(this, this.pvpGroup, 'opponent');
    showButtons(this, [
      tap(this.add.image(0, 0, 'gameMenuBtn'), 'gameMenuBtn', () => this.page.go('LevelSelect'), CORNER),
    ]);
    this.duel.start();
  }

  override update(_time: number, passed: number): void {
    this.clock.advance(passed);
    this.timeTrough.show(this.duel.timeBar);
  }

  /** If the map can't load, a duel that isn't over yet goes on. */
  override onLoadFailed(): boolean {
    return !this.isOver;
  }

  searches(): void {
    const { imgFrame, imgFrame2 } = this.duel;
    const photos = { photo: this.photo, photo2: this.friend?.photo };
    this.popupSearch = new SearchPopup(this, { imgFrame, imgFrame2, count: FACES, ...photos });
  }

  dots(count: number): void {
    this.popupSearch.showDots(count);
  }

  opponentFound(): void {
    this.popupSearch.find();
    this.opponent.reveal(this.duel.imgFrame2, this.friend);
  }

  /** The player's photo, if they have come through VK. */
  private get photo(): string | undefined {
    return HAS_PHOTOS ? gameData.userData?.photo : undefined;
  }

  /** Then the opponent bears the face of a friend. Undefined if there are too few friends. */
  private get friend(): Person | undefined {
    return HAS_PHOTOS ? gameData.inviteFriendsData[this.duel.imgFrame2] : undefined;
  }

  countsDown(to: number): void {
    this.popupSearch.countDown(to);
  }

  asks({ vo, ot_1, ot_2, ot_3, ot_4 }: TriviaQuestion): void {
    const { duel } = this;
    this.popupSearch.close();
    this.qBlockOne?.destroy();
    this.showNumber();
    this.showCounts();
    this.opponent.thinks();
    const words = this.write(488, 270, vo, lettering(22, WORDS.width)).setOrigin(0.5);
    const answers = showAnswers(this, {
      captions: [ot_1, ot_2, ot_3, ot_4],
      sizeOf: (caption) => captionSize(caption, 'duel'),
      onAnswer: (answer) => duel.selectAnswer(answer),
    });
    this.qBlockOne = this.add.container(0, 0, [fitWords(words, WORDS), ...answers]);
    this.pvpGroup.add(this.qBlockOne);
    this.page.ignoreSecondTap();
  }

  opponentIsReady(): void {
    this.opponent.isReady();
  }

  answered({ player, opponent }: { player: boolean; opponent: boolean }): void {
    this.player.answered(player);
    this.opponent.answered(opponent);
  }

  ends(outcome: Outcome): void {
    this.isOver = true;
    this.qBlockOne?.destroy();
    this.showCounts();
    const { duel, friend } = this;
    const hasWon = outcome === 'won';
    openResultPopup(this, duel, outcome, () => {
      this.page.go('LevelSelect', hasWon ? { won: gameData.currentRound } : {});
      void this.page.showAd('interstitial');
      if (friend) gameData.tellFriend?.(friend, hasWon, `${duel.rightA1}:${duel.rightA2}`);
    });
  }

  private showCounts(): void {
    this.player.showCount(this.duel.rightA1);
    this.opponent.showCount(this.duel.rightA2);
  }

  private showNumber(): void {
    const { currentQuestion, qCount } = this.duel;
    fitLine(this.questTitleTxt.setText(`${Lang.gameQuestion} ${currentQuestion}/${qCount}`), TITLE_ROOM);
  }
}
