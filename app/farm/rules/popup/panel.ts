// How everything opens that lies over the farm: taps rest for a moment, the HUD makes room, a sound tells of it.
import type { Game } from '../game.ts';
import type { PanelSound, SoundKey } from '../tables/sounds.ts';
import type { HudFamily } from '../ui/ui.ts';

/** Milliseconds, or until somebody lifts the block. */
type Rest = number | 'until lifted';

export interface PanelPlan {
  /** Its sounds are this name with "Open" and "Close". */
  sound: PanelSound;
  hide(): void;
  /** What of the HUD makes room; all of it unless told. */
  hud?: HudFamily;
  /** Fly-ins that are still seen above it. */
  above?: readonly ('Coin' | 'Diamond' | 'Key' | 'Level' | 'Seed' | 'Unit')[];
  /** The farm behind it grows dark, unless it brings a picture of its own. */
  blackout?: boolean;
  /** Where the close button stands; "none" if the panel has its own way out. */
  closeButton?: 'usual' | 'thin' | 'none';
  /** How long taps rest when it opens. */
  rest?: Rest;
}

export class Panel {
  constructor(
    private readonly game: Game,
    private readonly plan: PanelPlan,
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

  /** Left by another way than its close button, it may have another sound, or none. */
  close({ sound = `${this.plan.sound}Close`, rest }: { sound?: SoundKey | null; rest?: Rest } = {}): void {
    const { audio, picker, ui } = this.game;
    this.giveWay(rest);
    ui[`show${this.plan.hud ?? 'AllDefaultUi'}`]();
    picker.showPicker();
    if (sound) audio.playSound(sound);
  }

  /** What follows needs the room: the HUD stays away. */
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
