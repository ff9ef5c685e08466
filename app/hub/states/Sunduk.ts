// The chest screen: nine chests, energy in most of them, and the next pet of the collection.
import type Phaser from 'phaser';
import type { Pet } from '../../kit/rules/pets.ts';
import { type ChestContent, ChestGrid } from '../../kit/screen/ChestGrid.ts';
import { fitLine } from '../../kit/screen/fit-line.ts';
import { holdInMiddle, pop } from '../../kit/screen/motions.ts';
import { tap } from '../../kit/screen/tap.ts';
import { app } from '../app.ts';
import { ChestVisit, type Prize } from '../rules/chest-visit.ts';
import { startLevelState } from '../rules/levels.ts';
import * as save from '../save.ts';
import { GlobalSettings, Settings } from '../session.ts';
import { showBackground } from '../views/background.ts';
import { beckon } from '../views/beckon.ts';
import { CAPTION, PRIZE } from '../views/lettering.ts';
import { PetOffer } from '../views/PetOffer.ts';
import { wayOn } from '../views/way-on.ts';
import { HubState } from './HubState.ts';

/** Width that the line below the chests may take on their panel. */
const CAPTION_ROOM = 486;
/** How far the veil covers the chests, from 0 to 1: the player still makes out what they have won. */
const VEILED = 0.6;

/** The second chance: a video for three more chests, and the words that decline it. */
interface Offer {
  button: Phaser.GameObjects.Image;
  /** Lies over the chests, so that none opens before the player has decided. */
  veil: Phaser.GameObjects.Image;
  decline: Phaser.GameObjects.Text;
}

export class Sunduk extends HubState {
  protected readonly firstEnergy = save.ENERGY.inChests;
  private visit!: ChestVisit;
  private chests!: ChestGrid;
  private pet!: PetOffer;
  private offer: Offer | null = null;
  private caption!: Phaser.GameObjects.Text;
  private panel!: Phaser.GameObjects.Container;

  create(): void {
    this.offer = null;
    GlobalSettings.statusCase = 1;
    app.appMetricaReportEvent('Box', { Type: 'Action', action: 'Open' });
    this.visit = new ChestVisit({
      caseCount: save.chestScreens(),
      owned: save.ownedPets(),
      random: Math.random,
    });

    showBackground(this, 'ostr1');
    this.panel = this.add.container();
    this.place(this.panel, () => {
      const { scaleRatio, realWidth, realHeight } = this.page.scale;
      this.panel.setScale(scaleRatio).setPosition(realWidth / 2, realHeight / 2 + 60 * scaleRatio);
    });
    const bar = this.add.container();
    this.hang(bar);
    this.showTopBar(bar);
    this.panel.add(this.add.image(0, 0, 'sunduk_bg').setScale(0.9));
    this.caption = this.write(2, 230, this.texts.openChests, CAPTION).setOrigin(0.5);
    this.panel.add(fitLine(this.caption, CAPTION_ROOM));
    const petBanner = this.worded('super_win_prize_ru', 'super_win_prize');
    this.pet = new PetOffer(this, this.panel, petBanner);
    this.pet.show(this.visit.petOnOffer);
    const won = this.worded('win_prize_ru', 'win_prize');
    const look = { won, pet: petBanner, prize: 'energy_prize', count: PRIZE };
    this.chests = new ChestGrid(this, this.panel, look, (chest) => this.openChest(chest));
  }

  /** While the offer stands, a watched video opens three more chests. Otherwise it pays energy. */
  override takeReward(service: string, amount?: number): void {
    if (!this.offer) {
      super.takeReward(service, amount);
      return;
    }
    this.endOffer();
    app.appMetricaReportEvent(service, { rewardvideo: 'RewardCase' });
  }

  private openChest(chest: number): void {
    // A fast tap can reach a chest before the veil lies over it.
    if (this.offer) return;
    this.page.sounds.play('uiReplen');
    const prize = this.visit.open(chest);
    this.chests.open(chest, contentOf(prize));
    if ('pet' in prize) this.winPet(prize.pet);
    else this.addEnergy(prize.energy);
    if (this.visit.next === 'reveal' || (this.visit.next === 'offer' && !this.offerMore())) this.no_chanse();
  }

  private winPet(pet: Pet): void {
    save.ownPet(pet);
    save.sendToFarm(pet);
    this.pet.show(this.visit.petOnOffer);
    this.caption.setText(this.texts.collectPets);
    app.appMetricaReportEvent('Prize', { Prize: pet.prize });
  }

  private offerMore(): boolean {
    if (!GlobalSettings.rewardedVideoLoaded) return false;
    const button = this.add.image(0, 303, this.worded('btn_chanse', 'btn_chanse_en'));
    tap(button, 'btn_chanse', () => {
      app.appMetricaReportEvent('Box', { Type: 'Action', action: 'VideoAds' });
      void this.watchVideo(button);
    });
    beckon(button);
    const veil = this.add.image(0, 0, 'sunduk_bg').setScale(0.9).setInteractive();
    // The veil darkens slowly, so that the player still sees what the third chest held.
    this.tweens.add({ targets: veil, alpha: { from: 0, to: VEILED }, duration: 1200, ease: 'Cubic.easeIn' });
    const decline = holdInMiddle(this.write(-73, 361, this.texts.noThanks, CAPTION)).setVisible(false);
    const refuse = () => {
      app.appMetricaReportEvent('Box', { Type: 'Action', action: 'No chanse' });
      this.no_chanse();
    };
    tap(decline, 'textChanse', refuse, { margin: 12 });
    this.later(3000, () => decline.scene && pop(decline.setVisible(true)));
    this.panel.add([button, veil, decline]);
    this.offer = { button, veil, decline };
    return true;
  }

  private endOffer(): void {
    for (const part of Object.values(this.offer ?? {})) part.destroy();
    this.offer = null;
  }

  /** Ends the visit: the closed chests show what they held, and the pet can be bought if none was won. */
  private no_chanse(): void {
    this.endOffer();
    const { superPrize, petOnOffer } = this.visit;
    const owned = save.ownedPets();
    if (Settings.mobOs === 'and' && superPrize && owned.has('cat') && !owned.has('dog'))
      GlobalSettings.rateGame = 1;
    if (!superPrize && petOnOffer) this.buyPet(petOnOffer);
    this.page.sounds.play('winner');
    for (const { chest, prize } of this.visit.reveal()) this.chests.reveal(chest, contentOf(prize));
    this.later(1000, () => this.showWayOn());
  }

  private buyPet(pet: Pet): void {
    const crystals = save.count('kristal');
    const buttonKey = this.worded('buy_pet', 'buy_pet_en');
    this.pet.sell(pet, this.texts, buttonKey, crystals >= pet.price, () => {
      save.keep('kristal', crystals - pet.price);
      this.topBar.showCrystals(save.shown('kristal'));
      save.ownPet(pet);
      this.goBack();
    });
  }

  private showWayOn(): void {
    const aside = GlobalSettings.userLang === 'ru' ? 0 : 60;
    const words = { words: this.texts.playOn, x: -aside, y: 340, aside };
    const button = wayOn(this, words, 'textChanse3', () => this.leave());
    this.panel.add(button);
    beckon(button);
  }

  /** Leaves the chests. Shows an ad if no video was watched here, and no request for a rating follows. */
  private leave(): void {
    const { interstitialLoaded, rateGame } = GlobalSettings;
    if (interstitialLoaded && this.visit.tries === 3 && rateGame === 0) app.showInterstitial();
    app.appMetricaReportEvent('Box', { Type: 'Action', action: 'Close' });
    save.countChestScreen();
    this.goBack();
  }

  private goBack(): void {
    const { stateSunduk } = GlobalSettings;
    if (stateSunduk === 'maingame') this.page.go(startLevelState(save.count('currentRound')));
    else this.page.go(stateSunduk === 'truefalse' ? 'GameTrue' : 'MainMenu');
  }
}

const contentOf = (prize: Prize): NonNullable<ChestContent> =>
  'pet' in prize ? prize : { count: prize.energy };
