// The harvester: a tractor that takes the harvest to the market and brings seeds back.
import { Module } from '../module.ts';

export class Harvester extends Module {
  readonly state = {
    ...this.game.saved.farm.harvester,
    active: true,
    /** True while the cart is loaded. */
    fullness: false,
    /** True while the tractor drives. */
    smoke: false,
    type: 'units' as 'units' | 'seeds',
  };

  private get view() {
    return this.game.stage.farm.harvester;
  }

  addCurrentHarvester(): void {
    this.change({ active: false });
    this.game.popup.popupMarkets.resume();
  }

  makeGold(): void {
    this.change({ gold: true });
  }

  rideInFor(type: 'units' | 'seeds'): void {
    this.view.moveIn();
    this.change({ active: true, smoke: true, type });
    this.game.audio.playSound('harvesterRideIn');
  }

  rideOut(): void {
    this.view.moveOut();
    this.change({ smoke: true });
    this.game.audio.playSound('harvesterRideOut');
  }

  fillUpHarvester(): void {
    if (!this.state.fullness) this.change({ fullness: true });
  }

  cleanUpHarvester(): void {
    this.change({ fullness: false });
  }

  /** Shakes the cart when something falls into it or leaves it. */
  toggleCart(): void {
    this.view.toggleCart();
  }

  actionArriveAtStand(): void {
    this.change({ smoke: false });
  }

  actionArriveAtTo(): void {
    this.change({ active: false, smoke: false });
  }

  private change(to: Partial<Harvester['state']>): void {
    Object.assign(this.state, to);
    this.view.updateData(this.state);
  }
}
