// The trail that follows the player's finger.
import { Module } from '../module.ts';
import { PointerTrails } from './pointer-trails.ts';

export class Pointer extends Module {
  readonly pointerTrails = new PointerTrails(this.game);
}
