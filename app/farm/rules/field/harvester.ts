import { Module } from '../module.ts';

export class Harvester extends Module {
  readonly state = {
    ...this.game.saved.farm.harvester,
    active: true,
    /** The cart is loaded. */
    fullness: false,
    /** It drives. */
    smoke: false,
    type: 'units' as 'units' | 'seeds',
  };

  addCurrentHarvester(): void {}

  fillUpHarvester(): void {}

  toggleCart(): void {}
}
