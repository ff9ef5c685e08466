// What the parts of the map's screen (welcome, friends, daily reward, rating) know of it.
import type Phaser from 'phaser';
import type { State } from '../../../kit/screen/state.ts';
import type { Texts } from '../../texts/texts.ts';
import type { TopBar } from '../../views/TopBar.ts';

export interface MapScreen extends State {
  readonly topBar: TopBar;
  readonly texts: Texts;
  play(sound: string): void;
  /** Keeps all taps off the map and its bar, or lets them through again. */
  block(isBlocked: boolean): void;
  startLevel(level: number): void;
  /** Loads a level's pictures while the player still reads or looks around. */
  expectLevel(level: number): void;
  /** Shows a hand that points at a place on the map, until it is destroyed or the map is left. */
  point(x: number, y: number): Phaser.GameObjects.Image;
}
