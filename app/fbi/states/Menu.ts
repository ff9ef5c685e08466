// The map: pins lead to the levels.
import { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { levelOf } from '../levels.ts';
import { getLevel } from '../puzzles/all.ts';
import { session } from '../session.ts';
import { UserData } from '../user-data.ts';
import { letters } from '../views/lettering.ts';

export class Menu extends State {
  create(): void {
    session.usedTips = [0, 0, 0, 0];
    const map = this.add.container();
    for (let puzzle = 0; puzzle <= 40; puzzle++) {
      const [x, y] = [60 + (puzzle % 5) * 105, 60 + Math.floor(puzzle / 5) * 100];
      const level = levelOf(puzzle);
      const pin = this.add.image(x, y, 'mapPin', getLevel(puzzle) ? '1' : '2');
      map.add([pin, this.write(x, y, String(puzzle), letters(30)).setOrigin(0.5)]);
      if (getLevel(puzzle)) tap(pin, `mapPin${level}`, () => this.play(level));
    }
    this.scaleToFit(map);
  }

  private play(level: number): void {
    UserData.game.currentLevel = level;
    UserData.saveData();
    this.page.go('Game');
  }
}
