// The bar on top of every hub screen: level, crystals, energy, the plus and the sound button.
import type Phaser from 'phaser';
import { film } from '../../kit/screen/film.ts';
import { fitLine } from '../../kit/screen/fit-line.ts';
import { pop, pulse, slide } from '../../kit/screen/motions.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { COUNTER, GAINED } from './lettering.ts';
import { LOCKED } from './tints.ts';

/** Scale of the bar's plate, and of most that stands on it. */
const SCALE = 1.13;
/** Where each counter's text begins, and the width that the text has. */
const FIELDS = {
  level: { x: 85, room: 72 },
  crystals: { x: 240, room: 62 },
  energy: { x: 400, room: 36 },
};
/** The gem stands this far `after` the number of crystals. */
const GEM = { after: 19, y: 29 };
const GAIN = { peak: 1.3, each: 120, beats: 2 };
/** The energy sign. */
const BOLT = { x: 378, y: 27, scale: 1.4 };
/** Energy that was won shows below the bar for `reads` milliseconds, then rises into its sign within `ms`. */
const RISE = { from: 92, to: 48, reads: 450, ms: 300 };
/** From this number on, energy is as good as endless and too long to write: a sign shows in its place. */
const ENDLESS = 1_000_000;

export interface TopBarFigures {
  level: string;
  crystals: string;
  energy: string;
}

export interface TopBarActs {
  /** What the plus button does. Without it, the button is locked. */
  plus?: () => void;
  /** Switches the sound on or off, and returns whether it is on now. */
  turnSound: () => boolean;
}

export class TopBar {
  private readonly level: Phaser.GameObjects.Text;
  private readonly gem: Phaser.GameObjects.Image;
  private readonly crystals: Phaser.GameObjects.Text;
  private readonly bolt: Phaser.GameObjects.Image;
  private readonly energy: Phaser.GameObjects.Text;
  private readonly endless: Phaser.GameObjects.Image;

  constructor(
    private readonly state: State,
    private readonly panel: Phaser.GameObjects.Container,
    figures: TopBarFigures,
    soundIsOn: boolean,
    acts: TopBarActs,
  ) {
    const picture = (x: number, y: number, key: string, scale = 1) =>
      state.add.image(x, y, key).setOrigin(0).setScale(scale);
    const counter = ({ x }: { x: number }) => state.write(x, 17, '', COUNTER);

    const plate = state.add.nineslice(0, 0, 'barPlate').setOrigin(0).setScale(SCALE);
    // The plate reaches both sides of the window, unless the window is wider than the page.
    state.place(plate, () => {
      const { box, width, realWidth, scaleRatio } = state.page.scale;
      const wide = box.width < innerWidth ? width : realWidth / scaleRatio;
      plate.setX((width - wide) / 2).setSize(wide / SCALE, plate.height);
    });
    const counters = picture(0, 0, 'up_menu', SCALE);
    const star = film(state, 47, 10, 'star', { to: 99 }).setOrigin(0);
    const still = picture(200, 10, 'star');
    this.gem = state.add.image(0, GEM.y, 'gem');
    this.bolt = state.add.image(BOLT.x, BOLT.y, 'energy_prize').setScale(BOLT.scale);
    this.level = counter(FIELDS.level);
    this.crystals = counter(FIELDS.crystals);
    this.energy = counter(FIELDS.energy);
    this.endless = picture(FIELDS.energy.x, 17, 'endless');
    const plus = picture(438, 14, 'plus', SCALE);
    if (acts.plus) tap(plus, 'plus', acts.plus, { margin: 12 });
    else plus.setTint(LOCKED);
    const sound = picture(485, 0, 'soundBtn', 1.15).setFrame(soundIsOn ? '0' : '1');
    tap(sound, 'soundBtn', () => sound.setFrame(acts.turnSound() ? '0' : '1'), { on: 'press', margin: 2 });

    const signs = [star, still, this.gem, this.bolt];
    panel.add([plate, counters, ...signs, this.level, this.crystals, this.energy, this.endless, plus, sound]);
    this.showLevel(figures.level);
    this.showCrystals(figures.crystals);
    this.showEnergy(figures.energy);
  }

  showLevel(level: string): void {
    fitFigure(this.level.setText(level), FIELDS.level.room);
  }

  showCrystals(crystals: string): void {
    if (this.crystals.text && this.crystals.text !== crystals) pulse(this.gem, GAIN);
    const { x, displayWidth } = fitFigure(this.crystals.setText(crystals), FIELDS.crystals.room);
    this.gem.setX(x + displayWidth + GEM.after);
  }

  showEnergy(energy: string): void {
    const endless = Number(energy) >= ENDLESS;
    fitFigure(this.energy.setText(energy), FIELDS.energy.room).setVisible(!endless);
    this.endless.setVisible(endless);
  }

  /** Shows energy that was won, also where the counter only has the sign for endless energy. */
  welcomeEnergy(won: number): void {
    if (won <= 0) return;
    const sum = this.state.write(BOLT.x, RISE.from, `+${won}`, GAINED).setOrigin(0.5);
    this.panel.add(sum);
    pop(sum, { from: 0.3 });
    const arrive = () => {
      sum.destroy();
      pulse(this.bolt, GAIN);
    };
    slide(sum, { y: RISE.to }, { ms: RISE.ms, delay: RISE.reads, ease: 'Sine.easeIn', onEnd: arrive });
  }
}

/** Writes a number smaller if it is too long for its room, and keeps it in the middle of the line. */
function fitFigure(text: Phaser.GameObjects.Text, room: number): Phaser.GameObjects.Text {
  const { scale, height } = fitLine(text, room);
  return text.setY(17 + (height * (1 - scale)) / 2);
}
