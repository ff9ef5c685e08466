import { Module, shell } from '../module.ts';
import { BirdHouses } from './bird-houses.ts';

export class Bird extends Module {
  readonly birdHouses = new BirdHouses(this.game);
  readonly birdPatterns = shell(this.game, '', ({ bird }) => bird.birdPatterns);

  hide(): void {
    this.birdHouses.hide();
    this.birdPatterns.hide();
  }
}
