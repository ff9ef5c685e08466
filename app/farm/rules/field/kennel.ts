import { Module } from '../module.ts';

export class Kennel extends Module {
  readonly state = { ...this.game.saved.farm.kennel };
}
