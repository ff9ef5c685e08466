// The pet at the top of the chest screen: the next one to win, or to buy when the chests held none.
import type Phaser from 'phaser';
import type { Pet } from '../../kit/rules/pets.ts';
import { pop, slide } from '../../kit/screen/motions.ts';
import { showPet } from '../../kit/screen/pet.ts';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import type { HubTexts } from '../texts.ts';
import { beckon } from './beckon.ts';
import { OFFER, OR } from './lettering.ts';
import { LOCKED } from './tints.ts';

const MIDDLE = { banner: 3, pet: 1 };
const ASIDE = -167;
const BUY = { scale: 0.69, breathes: 0.64 };

export class PetOffer {
  private readonly banner: Phaser.GameObjects.Image;
  private pet: Phaser.GameObjects.Sprite | null = null;

  constructor(
    private readonly state: State,
    private readonly panel: Phaser.GameObjects.Container,
    bannerKey: string,
  ) {
    this.banner = state.add.image(MIDDLE.banner, -388, bannerKey);
    panel.add(this.banner);
  }

  /** Shows the next pet to gain. Without one, the banner goes too. */
  show(pet: Pet | null): void {
    this.pet?.destroy();
    this.pet = null;
    if (!pet) {
      this.banner.destroy();
      return;
    }
    this.pet = showPet(this.state, MIDDLE.pet, -377, pet);
    tap(this.pet, pet.key, () => this.state.page.sounds.play(pet.sound));
    this.panel.add(this.pet);
    pop(this.pet, { from: 0.5 });
  }

  /** Offers the pet for crystals. The button is locked if the player has too few. */
  sell(pet: Pet, texts: HubTexts, buttonKey: string, canPay: boolean, onBuy: () => void): void {
    slide(this.banner, { x: ASIDE });
    if (this.pet) slide(this.pet, { x: ASIDE });
    const offer = this.state.write(78, -420, texts.buyPet(pet.price), OFFER).setOrigin(0.5);
    const or = this.state.write(0, -280, texts.or, OR).setOrigin(0.5);
    const button = this.state.add.image(80, -344, buttonKey).setScale(BUY.scale);
    if (canPay) {
      tap(button, 'buy_pet', onBuy);
      beckon(button, { peak: BUY.breathes / BUY.scale, each: 100 });
    } else {
      button.setTint(LOCKED);
    }
    this.panel.add([offer, or, button]);
    for (const words of [offer, or]) pop(words, { from: 0.5, peak: 1.1 });
  }
}
