// The field and everything around it: plots, animals, buildings, the tractor and the weather.
import { Module } from '../module.ts';
import { Decors } from './decors.ts';
import { Environment } from './environment.ts';
import { Harvester } from './harvester.ts';
import { Kennel } from './kennel.ts';
import { Nests } from './nests.ts';
import { Plots } from './plots/plots.ts';
import { Rainbows } from './rainbows.ts';
import { Rains } from './rains.ts';

export class Farm extends Module {
  readonly decors = new Decors(this.game);
  readonly environment = new Environment(this.game);
  readonly harvester = new Harvester(this.game);
  readonly kennel = new Kennel(this.game);
  readonly nests = new Nests(this.game);
  readonly plots = new Plots(this.game);
  readonly rainbows = new Rainbows(this.game);
  readonly rains = new Rains(this.game);
}
