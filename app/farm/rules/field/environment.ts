import { Module } from '../module.ts';

export class Environment extends Module {
  startEnvironmentSounds(): void {}
}
