// The switches for music and sounds. No button of the menu opens this frame.
import { fitLine } from '../../kit/screen/fit-line.ts';
import type { Panel } from '../../kit/screen/panel.ts';
import { tap } from '../../kit/screen/tap.ts';
import type { Lang } from '../texts.ts';
import { Frame } from './Frame.ts';

const SWITCHES = [
  { sound: 'music', text: 'settingsMusic', y: 180 },
  { sound: 'sfx', text: 'settingsSfx', y: 250 },
] as const;
/** Pictures of VK's buttons on phones. They don't answer to taps. */
const SOCIAL = [
  { text: 'settingsVkLogin', picture: 'settingsVkLog', y: 350 },
  { text: 'settingsVkGames', picture: 'settingsVkBtn', y: 410 },
  { text: 'settingsVkGroup', picture: 'settingsVkBtn', y: 470 },
] as const;

export class SettingsFrame extends Frame {
  /** Each tap changes a flag in `sound` at once. The cross restores both flags as they were. */
  constructor(
    panel: Panel,
    texts: Lang,
    sound: { music: boolean; sfx: boolean },
    social: boolean,
    close: () => void,
  ) {
    super(panel, 'settingsFrame', texts.settingsFrame);
    const before = { ...sound };
    for (const { sound: key, text, y } of SWITCHES) {
      this.text(50, y, texts[text], 22);
      const look = () => (sound[key] ? 'settingsOn' : 'settingsOff');
      const knob = this.picture(255, y - 18, look());
      tap(knob, key, () => {
        sound[key] = !sound[key];
        knob.setTexture(look());
      });
    }
    for (const { text, picture, y } of social ? SOCIAL : []) {
      this.picture(88, y, picture);
      fitLine(this.text(188, y + 21, texts[text], 15).setOrigin(0.5), 170);
    }
    tap(this.picture(14, 598, 'settingsCancel'), 'settingsCancel', () => {
      Object.assign(sound, before);
      close();
    });
    tap(this.picture(295, 598, 'settingsSave'), 'settingsSave', close);
  }
}
