// Plays sounds and music, unless they are switched off. `SoundTable` lists the sounds for each event.
import { oneOf } from '../../../kit/rules/chance.ts';
import { Module } from '../module.ts';
import { type SoundKey, SoundTable } from '../tables/sounds.ts';

export class Audio extends Module {
  readonly state = { ...this.game.saved.audio };

  playSound(key: SoundKey): void {
    if (this.state.soundEnable) this.play(key);
  }

  playMusic(key: SoundKey): void {
    if (this.state.musicEnable) this.play(key);
  }

  fadeOutSound(key: SoundKey): void {
    for (const name of SoundTable[key]) this.game.ports.sounds.fadeOutSound(name);
  }

  toggleSound(): void {
    this.state.soundEnable = !this.state.soundEnable;
    if (!this.state.soundEnable) this.game.ports.sounds.stopAll();
  }

  /** Music that is already playing goes on to its end. */
  toggleMusic(): void {
    this.state.musicEnable = !this.state.musicEnable;
  }

  private play(key: SoundKey): void {
    this.game.ports.sounds.playSound(oneOf(this.game.ports.random, SoundTable[key]));
  }
}
