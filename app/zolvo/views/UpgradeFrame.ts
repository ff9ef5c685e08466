// The frame where coins make a ship better.
import type Phaser from 'phaser';
import { fitLine } from '../../kit/screen/fit-line.ts';
import { holdInMiddle, pop } from '../../kit/screen/motions.ts';
import type { Panel } from '../../kit/screen/panel.ts';
import { tap } from '../../kit/screen/tap.ts';
import { gradeOf, type ShipGrades } from '../rules/ships.ts';
import { type Line, nextPrice } from '../rules/upgrades.ts';
import type { Lang } from '../texts.ts';
import { Frame } from './Frame.ts';
import { CYAN } from './lettering.ts';

const LINES: readonly { line: Line; y: number; icon: 'upMagnet' | 'upDeff' | 'upEngine'; x: number }[] = [
  { line: 'grade1', y: 230, icon: 'upMagnet', x: 56 },
  { line: 'grade2', y: 350, icon: 'upDeff', x: 59 },
  { line: 'grade3', y: 470, icon: 'upEngine', x: 52 },
];
/** Width for the words beside the icon. */
const ROOM = 188;

interface Section {
  line: Line;
  bar: Phaser.GameObjects.Image;
  button: Phaser.GameObjects.Image;
  price: Phaser.GameObjects.Text;
  lock: Phaser.GameObjects.Image;
}

export interface UpgradeActs {
  buy: (line: Line) => Promise<void>;
  back: () => void;
}

export class UpgradeFrame extends Frame {
  private readonly coins: Phaser.GameObjects.Text;
  private readonly sections: Section[];

  constructor(
    panel: Panel,
    private readonly texts: Lang,
    /** The player's coins and the ship's grades as they are now. */
    private readonly owned: () => { money: number; grades: ShipGrades },
    private readonly acts: UpgradeActs,
  ) {
    super(panel, 'upFrame', texts.upFrame, 18);
    this.text(30, 140, texts.upCoins, 22);
    this.coins = this.text(340, 140, '', 26, CYAN).setOrigin(1, 0.5);
    this.sections = LINES.map((line) => this.section(line));
    this.backButton('upBack', texts.upBack, acts.back);
    this.show();
  }

  private section({ line, y, icon, x }: (typeof LINES)[number]): Section {
    this.picture(40, y, 'upSection');
    const sign = holdInMiddle(this.picture(x, y + 16, icon));
    fitLine(this.text(140, y + 26, this.texts[`${icon}T`], 15), ROOM);
    fitLine(this.text(140, y + 44, this.texts[`${icon}D`], 12, CYAN), ROOM);
    const button = this.picture(140, y + 54, 'upBtnGrade');
    const buy = async () => {
      button.input!.enabled = false;
      const before = this.owned().grades[line];
      await this.acts.buy(line);
      if (!button.scene) return;
      button.input!.enabled = true;
      this.show();
      if (this.owned().grades[line] !== before) pop(sign, { from: 1 });
    };
    tap(button, `upBtnGrade${line.slice(-1)}`, buy, { margin: 6 });
    return {
      line,
      button,
      bar: this.picture(57, y + 82, 'upPoints'),
      price: this.text(202, y + 73, '', 16).setOrigin(0.5),
      lock: this.picture(146, y + 53, 'upLock'),
    };
  }

  /** A grade that the coins don't reach is locked; the best one has no price. */
  private show(): void {
    const { money, grades } = this.owned();
    this.coins.setText(String(money));
    for (const { line, bar, button, price, lock } of this.sections) {
      const grade = gradeOf(grades[line]);
      const next = nextPrice(grade);
      bar.setFrame(`point000${grade}`);
      price.setText(String(next ?? ''));
      button.setVisible(next !== null && next <= money);
      price.setVisible(button.visible);
      lock.setVisible(next !== null && next > money);
    }
  }
}
