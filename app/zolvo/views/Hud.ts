// The panels of a flight, in the corners of the screen.
import type Phaser from 'phaser';
import { topInset } from '../../kit/page/insets.ts';
import { fitLine } from '../../kit/screen/fit-line.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import type { Flight } from '../rules/flight.ts';
import { letters, ORANGE } from './lettering.ts';

/** The panels keep a readable size: small screens shrink them, large ones hardly let them grow. */
function panelRatio(ratio: number): number {
  if (ratio <= 1) return ratio;
  return ratio < 2 ? 1 : 1.5;
}

const RING = Array.from({ length: 34 }, (_, i) => `indicator${String(i).padStart(4, '0')}`);
const look = (key: string, number: number) => `${key}000${number}.png`;

/** Room for a booster's name in its plate. */
const NAME_ROOM = 190;
const SLIDE = 500;
const STAYS = 1000;

export class Hud {
  private readonly group: Phaser.GameObjects.Container;
  private readonly panel: Phaser.GameObjects.Container;
  private readonly plate: Phaser.GameObjects.Image;
  private readonly ring: Phaser.GameObjects.Image;
  private readonly armor: Phaser.GameObjects.Text;
  private readonly thousands: Phaser.GameObjects.Text;
  private readonly digits: Phaser.GameObjects.Text;
  private readonly pause: Phaser.GameObjects.Image;
  private readonly lamp: Phaser.GameObjects.Image;
  private readonly info: Phaser.GameObjects.Container;
  private readonly infoPlate: Phaser.GameObjects.Image;
  private readonly name: Phaser.GameObjects.Text;
  private score = -1;

  constructor(
    private readonly state: State,
    private readonly flight: Flight,
    onPause: () => void,
  ) {
    const { add } = state;
    this.plate = add.image(0, 0, 'gameGuiPanel').setOrigin(0);
    this.ring = add.image(46, 42, 'gameGuiIndicator').setVisible(false);
    this.armor = state.write(48, 44, '', letters(14, ORANGE)).setOrigin(0.5);
    this.thousands = state.write(138, 41, '', letters(26)).setOrigin(1, 0.5);
    this.digits = state.write(194, 42, '', letters(20)).setOrigin(1, 0.5);
    this.panel = add.container(0, 0, [this.plate, this.ring, this.armor, this.thousands, this.digits]);
    this.pause = tap(add.image(0, 0, 'gameGuiPause').setOrigin(1, 0), 'gameGuiPause', onPause, {
      on: 'press',
    });
    this.lamp = add.image(0, 0, 'gameGuiAttack').setOrigin(1);
    this.infoPlate = add.image(0, 0, 'gameGuiInfo').setOrigin(0);
    this.name = state.write(130, 42, '', letters(14, ORANGE)).setOrigin(0.5);
    this.info = add.container(0, 0, [this.infoPlate, this.name]);
    this.group = add.container(0, 0, [this.panel, this.pause, this.lamp, this.info]);
    // The panels keep still when the camera shakes.
    this.group.setScrollFactor(0, 0, true);
    state.place(this.group, () => this.fit());
  }

  private fit(): void {
    const { realWidth, realHeight, devicePixelRatio } = this.state.page.scale;
    const ratio = panelRatio(this.flight.area.ratio);
    const top = topInset(devicePixelRatio);
    this.panel.setScale(ratio).setPosition(0, top);
    this.pause.setScale(ratio).setPosition(realWidth, top);
    this.lamp.setScale(ratio).setPosition(realWidth, realHeight);
    this.info.setScale(ratio).setPosition(realWidth, top + this.pause.displayHeight);
  }

  show(): void {
    const { armor, score, warns, isFire, gunSeconds, isPauseGlobal } = this.flight;
    const warned = warns ? 2 : 1;
    this.plate.setFrame(look('gameGuiPanel', warned));
    this.pause.setFrame(look('gameGuiPause', warned));
    this.infoPlate.setFrame(look('gameGuiInfo', warned));
    this.lamp.setFrame(look('gameGuiAttack', (warns ? 3 : 1) + (isFire ? 1 : 0)));
    this.ring.setVisible(gunSeconds !== null).setFrame(RING[gunSeconds ?? 0]!);
    this.pause.input!.enabled = !isPauseGlobal;
    this.armor.setText(`${armor}%`);
    if (score !== this.score) this.showScore(score);
  }

  /** The name of a booster slides in, and out again. */
  tell(name: string): void {
    fitLine(this.name.setText(name), NAME_ROOM);
    const { realWidth } = this.state.page.scale;
    const { tweens } = this.state;
    const shown = realWidth - this.infoPlate.width * this.info.scale;
    tweens.killTweensOf(this.info);
    tweens.chain({
      targets: this.info,
      tweens: [
        { x: shown, duration: SLIDE, ease: 'Sine.easeInOut' },
        { x: realWidth, delay: STAYS, duration: SLIDE, ease: 'Sine.easeInOut' },
      ],
    });
  }

  hide(): void {
    this.group.setVisible(false);
  }

  /** Thousands stand large beside the last three digits. */
  private showScore(score: number): void {
    this.score = score;
    const digits = String(score);
    this.digits.setText(digits.slice(-3));
    if (score < 1000) return;
    this.thousands.setText(digits.slice(0, -3)).setX(this.digits.x - this.digits.width - 2);
  }
}
