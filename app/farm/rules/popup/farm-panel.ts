// Opens and closes a panel over the farm: taps are ignored for a moment, the HUD makes room, a sound plays.
import type { Game } from '../game.ts';
import type { PanelSound, SoundKey } from '../tables/sounds.ts';
import type { HudFamily } from '../ui/ui.ts';

/** How long taps are ignored: milliseconds, or until `block.hideOverlap` is called. */
type Rest = number | 'until lifted';

export interface FarmPanelPlan {
  /** The panel's sounds are this name with "Open" and "Close". */
  sound: PanelSound;
  hide(): void;
  /** The part of the HUD that makes room; all of it by default. */
  hud?: HudFamily;
  /** Flying rewards that stay visible above the open panel; none by default. */
  above?: readonly ('Coin' | 'Diamond' | 'Key' | 'Level' | 'Seed' | 'Unit')[];
  /** True by default: the farm behind the panel grows dark. False for a panel with its own background. */
  blackout?: boolean;
  /** Where the close button stands; "none" if the panel has its own way out. */
  closeButton?: 'usual' | 'thin' | 'none';
  /** How long taps are ignored when the panel opens; a short moment by default. */
  rest?: Rest;
}

export class FarmPanel {
  constructor(
    private readonly game: Game,
    private readonly plan: FarmPanelPlan,
  ) {}

  open(show: () => void, sound: SoundKey = `${this.plan.sound}Open`): void {
    const { audio, picker, popup, ui } = this.game;
    const { hud = 'AllDefaultUi', above = [], blackout = true, closeButton, rest } = this.plan;
    this.rest(rest);
    picker.hidePicker();
    for (const kind of above) picker[`show${kind}Pickers`]();
    ui[`hide${hud}`]();
    if (blackout) popup.popupBlackouts.showBlackout();
    show();
    const close = () => this.close();
    if (closeButton === 'thin') ui.uiCloses.showCloseThin(close);
    else if (closeButton !== 'none') ui.uiCloses.showClose(close);
    audio.playSound(sound);
  }

  /** Closes the panel. `sound` replaces the usual one, or is null for silence. */
  close({ sound = `${this.plan.sound}Close`, rest }: { sound?: SoundKey | null; rest?: Rest } = {}): void {
    const { audio, picker, ui } = this.game;
    this.giveWay(rest);
    ui[`show${this.plan.hud ?? 'AllDefaultUi'}`]();
    picker.showPicker();
    if (sound) audio.playSound(sound);
  }

  /** Closes the panel without bringing the HUD back, since what follows needs the room. */
  giveWay(rest?: Rest): void {
    const { popup, ui } = this.game;
    this.rest(rest);
    ui.uiCloses.clearDispatcher();
    ui.uiCloses.hideClose();
    this.plan.hide();
    if (this.plan.blackout ?? true) popup.popupBlackouts.hideBlackout();
  }

  private rest(rest?: Rest): void {
    if (rest === 'until lifted') this.game.block.showOverlap();
    else this.game.block.showOverlapDelay(rest);
  }
}
