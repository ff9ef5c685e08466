// The player's level at the upper left. A tap on it wakes the statue, which sells the next level.
import type Phaser from 'phaser';
import { Bar } from '../../kit/screen/bar.ts';
import { portrait } from '../../kit/screen/people.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { levelOf, levelProgress } from '../rules/levels.ts';
import type { LangData } from '../texts.ts';
import { write } from './lettering.ts';

export class LevelPanel {
  readonly group: Phaser.GameObjects.Container;
  private readonly label: Phaser.GameObjects.Text;
  private readonly bar: Bar;

  constructor(
    state: State,
    private readonly lang: LangData,
    toggleOffer: () => void,
    /** Address of the player's own picture, where the social network knows it. */
    photo = '',
  ) {
    const panel = state.add.image(40, 30, 'GUIstart').setOrigin(0);
    this.label = write(state, 160, 48, '', 18);
    this.bar = new Bar(state.add.image(101, 84, 'GUIstartProgress').setOrigin(0));
    this.group = state.add.container(0, 0, [
      tap(panel, 'GUIstart', toggleOffer, { pressed: 1 }),
      this.bar.picture,
      this.label,
    ]);
    if (photo) void this.showPhoto(state, photo);
  }

  private async showPhoto(state: State, photo: string): Promise<void> {
    const came = await state.page.pictures.load(state.scene.key, ['dormant']);
    if (!came || !this.group.scene) return;
    this.group.add([
      portrait(state, 46, 44, photo, 50, { isRound: true }),
      state.add.image(40, 30, 'GUIstartMask').setOrigin(0),
    ]);
  }

  show(kitty: number): void {
    this.label.setText(`${levelOf(kitty)} ${this.lang.GUI_START_LABEL}`);
    this.bar.length = this.bar.full * levelProgress(kitty);
  }
}
