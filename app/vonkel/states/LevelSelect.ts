// The level map: a bookcase with a book for each level, eight on a page.
import type Phaser from 'phaser';
import { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { LevelMap } from '../rules/level-map.ts';
import { gameData, Lang } from '../session.ts';
import { Books } from '../views/Books.ts';
import { ENERGY, SCORE, TITLE } from '../views/lettering.ts';
import { CORNER, showButtons, showRoom } from '../views/room.ts';

const ARROW = { margin: 12 };
/** How visible an arrow is when there is no further page, from 0 to 1. */
const AT_THE_END = 0.4;

export class LevelSelect extends State {
  private map!: LevelMap;
  private books!: Books;
  private arrows!: Record<'left' | 'right', Phaser.GameObjects.Image>;

  create({ won }: { won?: number }): void {
    const { add } = this;
    const { data } = gameData;
    this.map = new LevelMap(data, Math.random);
    const board = showRoom(this, 'levelselect');
    this.arrows = {
      left: tap(add.image(145.5, 270, 'levelselectLeft'), 'levelselectLeft', () => this.turn(-1), ARROW),
      right: tap(add.image(814.5, 270, 'levelselectRight'), 'levelselectRight', () => this.turn(1), ARROW),
    };
    board.add([
      add.image(129, 59, 'levelselectDesk').setOrigin(0),
      this.write(480, 42, Lang.levelselect, TITLE).setOrigin(0.5),
      this.write(480, 504, `${Lang.levelselectScores} ${data.scores}`, SCORE).setOrigin(0.5),
      ...Object.values(this.arrows),
    ]);
    this.books = new Books(this, board, won, (level) => this.open(level));
    this.showPage();
    const { books } = this;
    void this.page.afterAd().then(() => books.stampNewStar());
    const energy = this.write(0, 179, '', ENERGY).setOrigin(0.5);
    gameData.onEnergy = () => energy.scene && energy.setText(String(data.energy));
    gameData.onEnergy();
    showButtons(this, [
      tap(add.image(0, 0, 'menuMenuBtn'), 'menuMenuBtn', () => this.page.leave(), CORNER),
      add.image(0, 129, 'menuEnergyBtn'),
      energy,
    ]);
  }

  /** If a level can't load, the player can try again or choose another one. */
  override onLoadFailed(): boolean {
    this.books.putBack();
    return true;
  }

  private turn(pages: 1 | -1): void {
    this.map.turn(pages);
    this.showPage();
  }

  private showPage(): void {
    this.books.show(this.map.shown);
    if (this.map.isLastPage) void this.books.showKeepsakes();
    this.arrows.left.setAlpha(this.map.isFirstPage ? AT_THE_END : 1);
    this.arrows.right.setAlpha(this.map.isLastPage ? AT_THE_END : 1);
  }

  private open(level: number): void {
    const screen = this.map.opens(level);
    if (!screen) return;
    gameData.currentRound = level;
    this.books.take(level);
    this.page.go(screen);
  }
}
