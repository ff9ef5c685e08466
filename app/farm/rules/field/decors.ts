// What stands and lives around the field. Nothing that was once won leaves again.
import { Module } from '../module.ts';

/** The cat and the dog come; the others were always there and take on their second look. */
export type Decor =
  'decorCat' | 'decorDog' | 'decorFountain' | 'decorHandcart' | 'decorLorry' | 'decorMailbox';

export class Decors extends Module {
  readonly state = { ...this.game.saved.farm.decors };

  addAvailableDecors(): void {
    this.game.stage.farm.decors.updateData(this.state);
  }

  applyDecor(decor: Decor): void {
    this.state[decor] = true;
    this.addAvailableDecors();
  }

  actionTapCat(): void {
    this.game.task.taskAims.eventDispatch('petTheCat', 1);
    this.game.audio.playSound('decorPetCat');
  }

  actionTapDog(): void {
    this.game.task.taskAims.eventDispatch('petTheDog', 1);
    this.game.audio.playSound('decorPetDog');
  }
}
