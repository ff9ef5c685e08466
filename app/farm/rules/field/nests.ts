import { Module } from '../module.ts';

export class Nests extends Module {
  private get view() {
    return this.game.stage.farm.nests;
  }

  birdIn(): void {
    this.view.birdIn();
  }

  birdOut(): void {
    this.view.birdOut();
  }

  iconShow(): void {
    this.view.iconShow();
  }

  iconHide(): void {
    this.view.iconHide();
  }
}
