// The screen of the bird houses.
import { Module, shell } from '../module.ts';
import { FarmPanel } from '../popup/farm-panel.ts';
import { BirdHouses } from './bird-houses.ts';

export class Bird extends Module {
  readonly birdHouses = new BirdHouses(this.game);
  readonly birdPatterns = shell(this.game, '', ({ bird }) => bird.birdPatterns);
  private readonly panel = new FarmPanel(this.game, {
    sound: 'bird',
    above: ['Key'],
    blackout: false,
    hide: () => this.hide(),
  });

  open(): void {
    this.panel.open(() => {
      this.birdHouses.show();
      this.birdPatterns.show();
    });
  }

  hide(): void {
    this.birdHouses.hide();
    this.birdPatterns.hide();
  }
}
