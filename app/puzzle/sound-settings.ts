// Switches music and sounds, and saves what the player wants. A level starts without music all the same;
// `applySoundSettings` brings the player's choice back on the island.
import type { Page } from '../kit/page/page.ts';
import { testing } from './editions.ts';
import { player } from './player.ts';
import { testers } from './session.ts';
import type { SoundSettings } from './views/settings-plate.ts';

export const soundSettingsOf = ({ music, sounds }: Page): SoundSettings => {
  const { settings } = player.dataBD;
  const keep = () => player.save({ event: 'saveSettings', ...settings });
  return {
    get hasMusic() {
      return music.isOn;
    },
    get hasSounds() {
      return sounds.isOn;
    },
    turnMusic() {
      music.isOn = !music.isOn;
      settings.music = music.isOn ? 1 : 0;
      if (testing) testers.modeSpeedMatch = !testers.modeSpeedMatch;
      keep();
    },
    turnSounds() {
      sounds.isOn = !sounds.isOn;
      settings.sounds = sounds.isOn ? 1 : 0;
      keep();
    },
  };
};

export function applySoundSettings({ music, sounds }: Page): void {
  const { settings } = player.dataBD;
  music.isOn = settings.music === 1;
  sounds.isOn = settings.sounds === 1;
}
