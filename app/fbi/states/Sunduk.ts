// The chests ("sunduk" in Russian) after each new level: the player opens three of nine, and one day the
// first one holds a pet for the collection.
import type Phaser from 'phaser';
import { abGroup, chestScreens, countChestScreen, ownedPets, ownPet } from '../../kit/page/collection.ts';
import { whole } from '../../kit/rules/chance.ts';
import { petCalled } from '../../kit/rules/pets.ts';
import { type ChestContent, ChestGrid } from '../../kit/screen/ChestGrid.ts';
import { fitWords } from '../../kit/screen/fit-words.ts';
import { pop, pulse } from '../../kit/screen/motions.ts';
import { PetsRow } from '../../kit/screen/PetsRow.ts';
import { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { ChestVisit, type Prize } from '../rules/chest-visit.ts';
import { turnBackForTheExit } from '../rules/journey.ts';
import { isFacebook } from '../rules/platform.ts';
import { report } from '../services/reports.ts';
import { system } from '../services/system.ts';
import { session } from '../session.ts';
import { Lang } from '../texts/texts.ts';
import { UserData } from '../user-data.ts';
import { letters } from '../views/lettering.ts';
import { belowNotch } from '../views/safe-area.ts';
import { showCountry } from '../views/show-view.ts';
import { Veil } from '../views/Veil.ts';

const PETS_Y = 129;
const COUNT = { ...letters(36), stroke: '#ee9d00', strokeThickness: 5 };
const ALL_SEEN = 1000;

export class Sunduk extends State {
  private visit!: ChestVisit;
  private chests!: ChestGrid;
  private pets!: PetsRow;
  private title!: Phaser.GameObjects.Text;
  private panel!: Phaser.GameObjects.Container;

  create(): void {
    report('Box', { Type: 'Action', action: 'Open' });
    abGroup(() => {
      const group = whole(Math.random, 0, 1) as 0 | 1;
      report('Ab', { Test: group });
      return group;
    });
    const owned = ownedPets();
    this.visit = new ChestVisit({ caseCount: chestScreens(), owned, random: Math.random });
    showCountry(this);
    this.showPanel();
    this.showCollection(owned);
    new Veil(this, 'gmFade', 1).lift();
  }

  private showPanel(): void {
    const { add } = this;
    const words = this.write(2, 230, Lang.signs.chestsOpen, letters(22)).setOrigin(0.5);
    this.panel = add.container(0, 0, [
      add.image(0, 0, 'sunduk_bg').setScale(0.9),
      fitWords(words, { width: 460, height: 30 }),
    ]);
    this.place(this.panel, () => {
      const { realWidth, realHeight } = this.page.scale;
      const { scale } = this.page.scale.scaleToFit();
      this.panel.setScale(scale).setPosition(realWidth / 2, realHeight / 2);
    });
    const { drawn } = Lang.signs;
    const look = {
      won: `win_prize${drawn}`,
      pet: `super_win_prize${drawn}`,
      prize: 'bbCoin',
      count: COUNT,
      isCentred: true,
    };
    this.chests = new ChestGrid(this, this.panel, look, (chest) => this.openChest(chest));
  }

  /** Shows the collected pets at the top, with their title on the leaves, where it can be read. */
  private showCollection(owned: ReturnType<typeof ownedPets>): void {
    this.title = this.write(277, 45, '', letters(26)).setOrigin(0.5);
    const shelf = this.add.container(0, 0, [this.add.image(277, 137, 'petShelf'), this.title]);
    this.entitle(Lang.signs.chestsCollect);
    this.pets = new PetsRow(this, shelf, PETS_Y, owned);
    this.place(shelf, () => {
      const { x, y, scale } = belowNotch(this.page.scale);
      shelf.setScale(scale).setPosition(x, y);
    });
  }

  private entitle(words: string): void {
    fitWords(this.title.setText(words), { width: 500, height: 40 });
  }

  private openChest(chest: number): void {
    if (this.visit.isOver) return;
    this.page.sounds.play('uiReplen');
    const prize = this.visit.open(chest);
    this.chests.open(chest, contentOf(prize)!);
    if ('pet' in prize) {
      const pet = petCalled(prize.pet);
      ownPet(pet);
      this.pets.light(pet);
      this.entitle(pet.key === 'cat' ? Lang.signs.chestsCat : Lang.signs.chestsPet);
    } else {
      UserData.addCoins(prize.coins);
    }
    if (this.visit.isOver) this.openPrizes();
  }

  /** Shows what the other six chests held, and then the button that leads on. */
  private openPrizes(): void {
    for (const { chest, prize } of this.visit.reveal()) this.chests.reveal(chest, contentOf(prize));
    this.page.sounds.play('winner');
    turnBackForTheExit(UserData.game, session);
    void this.page.prepare('Menu');
    this.later(ALL_SEEN, () => {
      const words = this.write(0, 0, Lang.signs.chestsNext, letters(30)).setOrigin(0.5);
      const plate = this.add.image(0, 0, 'wayOn');
      const button = this.add.container(0, 314, [plate, words]).setSize(plate.width, plate.height);
      this.panel.add(button);
      tap(button, 'textChanse3', () => this.leave(), { margin: 20 });
      pop(button, { onEnd: () => pulse(button, { peak: 1.06, each: 600 }) });
    });
  }

  private leave(): void {
    report('Box', { Type: 'Action', action: 'Close' });
    countChestScreen();
    const { ads } = this.page;
    // On Facebook the map shows one, right after this.
    if (!isFacebook(system.platform) && ads.isReady('interstitial')) void this.page.showAd('interstitial');
    this.page.go('Menu');
  }
}

const contentOf = (prize: Prize): ChestContent => {
  if (!prize) return null;
  return 'pet' in prize ? { pet: petCalled(prize.pet) } : { count: prize.coins };
};
