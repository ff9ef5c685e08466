// The settings: sound, music, vibration and language.
import { withShowAndHide } from '../module.ts';
import { FarmPanel } from './farm-panel.ts';

/** The button that was tapped. "fromInfo" leads back from the credits. */
export type SettingKey = 'sound' | 'music' | 'vibro' | 'lang' | 'policy' | 'info' | 'en' | 'ru' | 'fromInfo';

export class PopupSettings extends withShowAndHide('Setting', ({ popup }) => popup.popupSettings) {
  readonly state = { active: true };
  private readonly panel = new FarmPanel(this.game, { sound: 'setting', hide: () => this.hideSetting() });

  openSettingsPopupWithDelay(milliseconds: number): void {
    this.game.ports.timers.after(milliseconds, () => this.openSettingsPopup());
  }

  openSettingsPopup(): void {
    const { audio, vibro } = this.game;
    this.panel.open(() => {
      this.view.setSoundMusicVibro(audio.state.soundEnable, audio.state.musicEnable, vibro.state.vibroEnable);
      this.showSetting();
    });
  }

  /** Applies a setting. The view itself has already changed its crosses and pages. */
  actionButtonTap(key: SettingKey): void {
    const { audio, block, vibro } = this.game;
    if (key === 'sound') audio.toggleSound();
    else if (key === 'music') audio.toggleMusic();
    else if (key === 'vibro') vibro.toggleVibro();
    else if (key !== 'policy') block.showOverlapDelay();
    if (key === 'en' || key === 'ru') this.changeLang(key);
  }

  private changeLang(code: 'en' | 'ru'): void {
    const { ports, ui } = this.game;
    if (code === ports.language.getCode()) return;
    ui.uiCloses.executeDispatcher();
    ports.language.changeLanguageByCode(code);
  }
}
