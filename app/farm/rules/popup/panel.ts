// How everything opens that lies over the farm: taps rest for a moment, the HUD makes room, a sound tells of it.
import type { Game } from '../game.ts';
import type { PanelSound, SoundKey } from '../tables/sounds.ts';
import type { HudFamily } from '../ui/ui.ts';

export interface PanelPlan {
  /** Its sounds are this name with "Open" and "Close". */
  sound: PanelSound;
  hide(): void;
  /** What of the HUD makes room; all of it unless told. */
  hud?: HudFamily;
  /** Fly-ins that are still seen above it. */
  above?: readonly ('Key' | 'Diamond' | 'Level' | 'Seed' | 'Unit')[];
  /** The farm behind it grows dark, unless it brings a picture of its own. */
  blackout?: boolean;
  /** Where the close button stands; "none" if the panel has its own way out. */
  closeButton?: 'usual' | 'thin' | 'none';
  /** How long taps rest when it opens. */
  block?: number;
}

export class Panel {
  constructor(
    private readonly game: Game,
    private readonly plan: PanelPlan,
  ) {}

  open(show: () => void): void {
    const { audio, block, picker, popup, ui } = this.game;
    const { plan } = this;
    block.showOverlapDelay(plan.block);
    picker.hidePicker();
    for (const kind of plan.above ?? []) picker[`show${kind}Pickers`]();
    ui[`hide${plan.hud ?? 'AllDefaultUi'}`]();
    if (plan.blackout ?? true) popup.popupBlackouts.showBlackout();
    show();
    const close = () => this.close();
    if (plan.closeButton === 'thin') ui.uiCloses.showCloseThin(close);
    else if (plan.closeButton !== 'none') ui.uiCloses.showClose(close);
    audio.playSound(`${plan.sound}Open`);
  }

  /** Also when it was left by another way than its close button, which may have a sound of its own, or none. */
  close(sound: SoundKey | null = `${this.plan.sound}Close`): void {
    const { audio, block, picker, popup, ui } = this.game;
    const { plan } = this;
    block.showOverlapDelay();
    ui.uiCloses.clearDispatcher();
    ui.uiCloses.hideClose();
    plan.hide();
    if (plan.blackout ?? true) popup.popupBlackouts.hideBlackout();
    ui[`show${plan.hud ?? 'AllDefaultUi'}`]();
    picker.showPicker();
    if (sound) audio.playSound(sound);
  }
}
