// The farm: its modules in one tree, and what they do when the screen starts and at each frame.
import { Bird } from './bird/bird.ts';
import { Chest } from './chest/chest.ts';
import { Cloud } from './cloud/cloud.ts';
import { Day } from './day/day.ts';
import { Farm } from './field/farm.ts';
import { Level } from './level/level.ts';
import { Multiplier } from './multiplier.ts';
import { Picker } from './picker/picker.ts';
import { Pointer } from './pointer/pointer.ts';
import { Popup } from './popup/popup.ts';
import type { Ports } from './ports.ts';
import { type GamePayload, newFarm, payloadOf } from './record.ts';
import { Ads } from './services/ads.ts';
import { Audio } from './services/audio.ts';
import { Block } from './services/block.ts';
import { Vibro } from './services/vibro.ts';
import { Shop } from './shop/shop.ts';
import { Social } from './social/social.ts';
import type { Stage } from './stage.ts';
import { Task } from './task/task.ts';
import { Tutorial } from './tutorial/tutorial.ts';
import { Ui } from './ui/ui.ts';
import { Unit } from './unit/unit.ts';
import { Wheel } from './wheel/wheel.ts';

/** Base of `Game`: its fields must be there before the first module is made. */
class Ground {
  constructor(
    readonly ports: Ports,
    /** The record that the farm is opened with. Each module takes over its own fields when it is made. */
    readonly saved: GamePayload,
  ) {}

  get stage(): Stage {
    return this.ports.stage();
  }

  /** True when frames come fast enough for effects. */
  get isSmooth(): boolean {
    return this.ports.fps() > 24;
  }
}

export class Game extends Ground {
  readonly ads = new Ads(this);
  readonly analytics = this.ports.analytics;
  readonly audio = new Audio(this);
  readonly bird = new Bird(this);
  readonly block = new Block(this);
  readonly chest = new Chest(this);
  readonly cloud = new Cloud(this);
  readonly day = new Day(this);
  readonly farm = new Farm(this);
  readonly level = new Level(this);
  readonly multiplier = new Multiplier(this);
  readonly native = this.ports.native;
  readonly picker = new Picker(this);
  readonly pointer = new Pointer(this);
  readonly popup = new Popup(this);
  readonly shop = new Shop(this);
  readonly social = new Social(this);
  readonly task = new Task(this);
  readonly tutorial = new Tutorial(this);
  readonly ui = new Ui(this);
  readonly unit = new Unit(this);
  readonly vibro = new Vibro(this);
  readonly wheel = new Wheel(this);

  getPayload(): GamePayload {
    return payloadOf(newFarm(), this);
  }

  /** Prepares the farm for a new screen, on which each view stands as if it were shown. */
  actionInitComponents(): void {
    const { farm, popup, ports, shop, social, task, tutorial, ui, unit, wheel } = this;
    ports.enableInput(false);
    this.ads.startHoldTimeout();
    this.hidePanels();
    popup.popupOfflines.recountGameByOfflineTime();
    this.bird.birdHouses.init();
    this.chest.chestDesks.init();
    farm.decors.addAvailableDecors();
    farm.environment.startEnvironmentSounds();
    farm.harvester.addCurrentHarvester();
    farm.plots.plotArables.checkAvailable();
    farm.plots.plotUnits.plantExistingUnits();
    farm.plots.plotUnits.restoreGathers();
    farm.plots.plotUpgrades.addExistingUpgrades();
    farm.plots.plotWidgets.addExistingWidgets();
    popup.popupLevels.preparePopupLevels();
    shop.offers.prepareOffer();
    ports.social.launchFullscreen();
    social.socialRewards.addSocialRewards();
    task.taskMegas.prepareMegas();
    ui.uiClouds.startTimer();
    ui.uiEverydays.addCurrentEverydays();
    ui.uiIndicators.addCurrentIndicators();
    ui.uiLeaders.addCurrentLeaders();
    ui.uiLevels.addCurrentLevels();
    ui.uiMarkets.addCurrentMarkets();
    ui.uiShops.addCurrentShops();
    ui.uiShops.startAvailableTimer();
    ui.uiSocials.addCurrentSocials();
    ui.uiTasks.addCurrentTasks();
    // `initUnits` makes new tasks, whose size depends on the profit per second.
    farm.plots.plotWidgets.recountProfitPerSec();
    unit.unitLists.initUnits();
    wheel.wheelRolls.init();
    ports.timers.after(0, () => {
      farm.plots.plotWidgets.startRecountGlobalTimer();
      tutorial.tutorialSteps.startTutorial();
      popup.popupOfflines.openOffline();
      popup.popupBubbles.callByEvent('enterFarm');
      // The clouds were closed while the farm was prepared; now they open.
      this.cloud.turn(false);
      ports.enableInput(true);
    });
  }

  /** Called at each frame. */
  actionStateUpdate(): void {
    this.farm.plots.plotWidgets.updateGlobalProfitableLoop();
    this.pointer.pointerTrails.updateTrail();
    this.tutorial.tutorialSteps.updateTutorialChecker();
  }

  private hidePanels(): void {
    const { popup, tutorial, ui } = this;
    this.bird.hide();
    this.block.hideOverlap();
    this.chest.hide();
    this.day.hideDay();
    this.farm.plots.plotUpgrades.hideUpgrades();
    this.level.hideLevel();
    const popups = [
      popup.popupBlackouts,
      popup.popupBubbles,
      popup.popupClouds,
      popup.popupCollectSeeds,
      popup.popupCreatures,
      popup.popupFreeups,
      popup.popupGirls,
      popup.popupGotimes,
      popup.popupHarvests,
      popup.popupKennels,
      popup.popupKennelsUps,
      popup.popupLevels,
      popup.popupMarkets,
      popup.popupMarketsHints,
      popup.popupMarketsTrips,
      popup.popupOfflines,
      popup.popupSeeds,
      popup.popupSettings,
      popup.popupUpgrades,
    ];
    for (const piece of popups) piece.turn(false);
    popup.popupPlantings.hidePlanting();
    this.shop.hideShop();
    this.social.hideSocial();
    this.task.hideTask();
    tutorial.tutorialSteps.hideTutorialStep();
    tutorial.tutorialTaps.hideTutorialTap();
    tutorial.tutorialUps.hideTutorialUp();
    ui.uiCloses.hideClose();
    ui.uiLeaders.hideLeader();
    ui.uiSettings.hideSetting();
    ui.uiUnits.hide();
    this.unit.hide();
    this.wheel.hide();
  }
}
