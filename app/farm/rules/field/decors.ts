// Animals and things around the field. What was once won stays for good.
import { Module } from '../module.ts';

/** The cat and the dog appear when they are won; the other decors are always there and change their look. */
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
