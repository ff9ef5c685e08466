// The sounds around the farm: its music, and now and then an animal.
import { Module } from '../module.ts';
import type { SoundKey } from '../tables/sounds.ts';

const THEMES = ['envGamethemeOne', 'envGamethemeTwo'] as const;
const ANIMALS = ['envBird', 'envChicken', 'envCow', 'envGoose', 'envHorse'] as const;

export class Environment extends Module {
  /** Called whenever the screen starts. The music plays again; themes and animals just go on. */
  startEnvironmentSounds(): void {
    this.game.audio.playMusic('gameStart');
    this.playInTurn('themes', 2000, THEMES);
    this.playInTurn('animals', 5000, ANIMALS);
  }

  /** Plays the sounds one after the other. While sound is off, their turns pass unheard. */
  private playInTurn(name: string, milliseconds: number, sounds: readonly SoundKey[]): void {
    let turn = 0;
    this.game.ports.timers.every(name, milliseconds, () => {
      this.game.audio.playSound(sounds[turn++ % sounds.length]!);
    });
  }
}
