// Lets a counter's picture swell for a moment when something is added. More meanwhile changes nothing.
import type Phaser from 'phaser';
import { pulse } from '../../../kit/screen/motions.ts';

export function blinker(thing: Phaser.GameObjects.Image): () => void {
  let isSwollen = false;
  const onEnd = () => {
    isSwollen = false;
  };
  return () => {
    if (!isSwollen) pulse(thing, { each: 20, beats: 1, ease: 'Linear', onEnd });
    isSwollen = true;
  };
}
