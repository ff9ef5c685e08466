import { Module } from '../module.ts';

export class Decors extends Module {
  readonly state = { ...this.game.saved.farm.decors };

  addAvailableDecors(): void {}
}
