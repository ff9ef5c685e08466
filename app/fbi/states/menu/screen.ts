// What the parts of the map's screen see of each other.
import type Phaser from 'phaser';
import type { State } from '../../../kit/screen/state.ts';
import type { Texts } from '../../texts/texts.ts';
import type { TopBar } from '../../views/TopBar.ts';

export interface MapScreen extends State {
  readonly topBar: TopBar;
  readonly texts: Texts;
  play(sound: string): void;
  /** Keeps all fingers off the map and its bar, or lets them in. */
  block(isBlocked: boolean): void;
  startLevel(level: number): void;
  /** Fetches its pictures while the player still reads or looks around. */
  expectLevel(level: number): void;
  /** A hand that points at a place of the map; gone with the next screen, or when told so. */
  point(x: number, y: number): Phaser.GameObjects.Image;
}
