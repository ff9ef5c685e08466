// A group that stays on the screen. It slides in to its place from beside the screen, and leaves at once.
// While it can't be seen, the endless motions in it rest.
import Phaser from 'phaser';
import { type Motion, slide, stop } from '../../../kit/screen/motions.ts';
import type { Seen } from '../../rules/module.ts';
import { type PlaceName, spotOf } from '../places.ts';
import type { Screen } from '../screen.ts';

const SLIDE = { ms: 150, back: 50, ease: 'Linear' };
/** How far the group slides beyond its place before it comes back, for each axis that it moves along. */
const BEYOND = 10;

export class Group extends Phaser.GameObjects.Container {
  /** Shows and hides the group where it stands. */
  readonly seen: Seen;
  private isHere = true;
  private isShown = true;
  private readonly endless: Motion[] = [];

  constructor(
    readonly screen: Screen,
    private spot: PlaceName,
  ) {
    super(screen);
    screen.add.existing(this);
    screen.place(this, () => this.settle());
    const see = (isShown: boolean) => {
      this.isShown = isShown;
      this.look();
    };
    this.seen = { iconShow: () => see(true), iconHide: () => see(false) };
  }

  /** Slides in to its place, or to `spot`, which is its place from then on. */
  show(spot = this.spot): void {
    this.spot = spot;
    this.isHere = true;
    this.look();
    const to = this.find();
    const ways = Number(to.x !== this.x) + Number(to.y !== this.y);
    slide(this, to, { ...SLIDE, beyond: BEYOND * Math.sqrt(ways) });
  }

  hide(): void {
    this.isHere = false;
    this.look();
    this.settle();
  }

  /** Takes over endless motions in the group, which rest while it can't be seen. */
  lives(...motions: Motion[]): void {
    this.endless.push(...motions);
    if (!this.visible) for (const motion of motions) motion.pause();
  }

  private settle(): void {
    stop(this);
    this.copyPosition(this.find());
  }

  private find(): { x: number; y: number } {
    return spotOf(this.spot, this.screen.page.scale, !this.isHere);
  }

  private look(): void {
    const isSeen = this.isHere && this.isShown;
    if (isSeen === this.visible) return;
    this.setVisible(isSeen);
    for (const motion of this.endless) motion[isSeen ? 'resume' : 'pause']();
  }
}
