// One round, from its start screen to its result. The rules play the round, the views show it; this state
// passes on what the player does, and brings in menu, shop and guide when their time has come.
import { attempt } from '../../kit/outside/attempt.ts';
import { withGameService } from '../../kit/outside/game-service.ts';
import { settings } from '../../kit/outside/settings.ts';
import { STEP, StepClock } from '../../kit/rules/steps.ts';
import { State } from '../../kit/screen/state.ts';
import { withDots } from '../../kit/screen/waiting.ts';
import { AFTER_PLAY, outworn } from '../assets.ts';
import { DeviceAPI } from '../leaderboard.ts';
import {
  BONUS,
  FRIENDS_BONUS,
  type GuideDialog,
  LEVEL_LOADS,
  LEVEL_UP,
  RATE_APP,
  roundDialog,
  startReport,
  videoReport,
} from '../rules/guide.ts';
import type { Kind } from '../rules/items.ts';
import { explainsLevels, levelOf, nextLevelPrice } from '../rules/levels.ts';
import { type Goal, goalsOf, type Track } from '../rules/missions.ts';
import { Round, type RoundEvents } from '../rules/round.ts';
import { formatTime } from '../rules/times.ts';
import { session } from '../session.ts';
import { friendsBonus } from '../texts.ts';
import { Controls } from '../views/Controls.ts';
import { refreshCoins } from '../views/coin-counter.ts';
import { Field } from '../views/Field.ts';
import { Hud } from '../views/Hud.ts';
import { LevelPanel } from '../views/LevelPanel.ts';
import { write } from '../views/lettering.ts';
import { openMissions } from '../views/missions.ts';
import { RightMenu } from '../views/RightMenu.ts';
import { openRatings } from '../views/ratings.ts';
import { openResult } from '../views/result.ts';
import { StartVeil } from '../views/StartVeil.ts';
import type { Offer } from '../views/StoneCat.ts';
import { openShop } from '../views/shop.ts';
import { Talk } from '../views/Talk.ts';

const MUSIC = { volume: 0.7 };

export class MainMenu extends State {
  round!: Round;
  private clock!: StepClock;
  private field!: Field;
  private hud!: Hud;
  private controls!: Controls;
  private veil!: StartVeil;
  private menu!: RightMenu;
  private levelPanel!: LevelPanel;
  /** Resolves when villain, catcher and kittens can be shown, a little after the first screen. */
  private castComes!: Promise<void>;
  /** Kittens rescued before this round, and before the last one. */
  private kitty = 0;
  private oldkitty = 0;
  private goals!: Record<Track, Goal>;
  /** The guide's dialogs: the one that runs, then those that wait. */
  private talks: (() => void)[] = [];
  private isLeft = false;
  /** Whether the start booster has been offered for this round. */
  private hasBeenOffered = false;
  /** Whether the statue has paid for the player's friends. */
  private hasThankedFriends = false;

  create(): void {
    const { data } = session;
    this.page.pictures.free('MainMenu', outworn());
    this.isLeft = false;
    this.hasBeenOffered = false;
    this.hasThankedFriends = false;
    this.talks = [];
    this.oldkitty = data.old_kitty;
    this.clock = new StepClock();
    this.setRound();
    this.build();
    this.checkMissions();
    this.page.music.play('soundGame', MUSIC);
    this.explainLevels();
    this.setTraning(roundDialog(data.round, false));
  }

  override update(_time: number, passed: number): void {
    const { round, clock, controls } = this;
    for (let due = clock.due(passed); due > 0; due--) round.step(controls.held);
    const rests = round.isPaused || round.isHeld;
    this.field.show(round, rests ? 0 : clock.ahead * STEP);
    this.hud.show(round);
  }

  /** Sets up the round, and again before play if the player buys a level or takes the start booster. */
  private setRound(hasStartBooster = false): void {
    const { data } = session;
    this.kitty = data.kitty;
    const difficult = levelOf(this.kitty);
    this.round = new Round(
      { round: data.round, difficult, gear: data, random: Math.random, hasStartBooster },
      this.roundEvents(),
    );
  }

  private build(): void {
    const { data, lang, language, sky } = session;
    this.field = new Field(this, sky, data.look);
    this.hud = new Hud(this, data, () => this.pauseBtnPress());
    this.castComes = this.field.bringCast();
    this.controls = new Controls(
      this,
      (side) => this.round.press(side),
      () => this.changeCatDirection(),
    );
    this.veil = new StartVeil(this);
    this.veil.open(lang.TAP_TO_START, 300, () => this.startGame());
    this.menu = new RightMenu(this, lang, language === 'ru', {
      shop: () => this.btnShopClick(),
      missions: () => this.btnMissionsClick(),
      ratings: () => openRatings(this, { lang, data, social: session.social, invite: () => this.invite() }),
      back: () => this.page.leave(),
      sound: () => this.btnSoundClick(),
      resume: () => this.btnMenuClick(),
    });
    this.menu.isMute = !data.soundEnabled;
    this.levelPanel = new LevelPanel(this, lang, () => this.toggleLevelOffer(), session.social?.photo);
    this.levelPanel.show(this.kitty);
  }

  /** Answers what happens in the round with pictures and sounds. */
  private roundEvents(): RoundEvents {
    const { sounds } = this.page;
    const { data } = session;
    return {
      villain: (pose, window) => this.field.cast?.moveVillain(pose, window),
      catcher: (pose) => {
        this.field.cast?.moveCatcher(pose);
        if (pose !== 'catch') return;
        // Two sounds: the kitten says thanks, and it will bring a coin when the round is over.
        sounds.play('soundKitten');
        sounds.play('coinpush');
        this.field.hero.hop();
      },
      thrown: (flyer) => {
        this.field.cast?.add(flyer);
        if (flyer.kind === 'kitten') sounds.play('soundKitten');
      },
      bounced: (kitten, by) => {
        this.field.cast?.squash(kitten);
        this.field.hero.bounce(by);
        sounds.play('soundTrampoline');
      },
      falls: () => {
        this.field.cast?.gloat();
        if (!sounds.isPlaying('soundDie')) sounds.play('soundDie');
      },
      caught: (gift) => {
        // A caught coin is also reported to `coin`, which plays its sound.
        if (gift === 'coin') return;
        sounds.play(gift === 'bomb' ? 'soundDie' : 'coinpush');
        if (gift !== 'bomb') return;
        this.field.hero.explode();
        this.field.cast?.gloat();
      },
      coin: () => {
        data.gold += 1;
        if (this.round.gameEnded) data.keepRound(this.round.result);
        refreshCoins(this);
        sounds.play('coinpush');
      },
      timeIsUp: () => void this.page.pictures.load('MainMenu', AFTER_PLAY),
      fieldIsClear: () => this.fieldIsClear(),
      statuePours: () => {
        const { land } = this.field;
        land.statue.lower();
        land.turnToPlayer();
        const { wayToCoins } = this.round;
        if (wayToCoins) this.controls.beckon(wayToCoins);
      },
      ends: () => this.statueFriendsBonus(),
    };
  }

  // ---- before play

  private startGame(): void {
    if (!this.veil.isOpen) return;
    session.data.old_kitty = session.data.kitty;
    this.veil.close();
    this.lowerStatue();
    this.levelPanel.group.destroy();
    this.hud.open();
    this.controls.show(true);
    this.menu.leave(() => this.prePlayCheck());
  }

  private prePlayCheck(): void {
    if (this.hasBeenOffered) this.setTraning(startReport(this.round.bonusTime));
    else if (session.data.prePlayCheck(session.showGameADS)) void this.startEngine();
    else this.setTraning(LEVEL_LOADS);
  }

  private async startEngine(): Promise<void> {
    const { round } = this;
    if (round.bonusTime) this.page.music.play('soundGame');
    await withDots(this, this.castComes);
    round.startEngine();
  }

  private toggleLevelOffer(): void {
    const { statue } = this.field.land;
    if (statue.isMoving) return;
    if (statue.isUp) {
      this.lowerStatue();
      return;
    }
    // In front, so that the statue's button lies above the veil that starts the round.
    this.levelPanel.group.add(statue.group);
    statue.raise(() => this.levelOffer());
  }

  private lowerStatue(): void {
    const { land } = this.field;
    land.statue.lower();
    land.takeBackStatue();
  }

  private levelOffer(): Offer {
    return {
      label: session.lang.GUI_START_STATUE_LABEL,
      size: 17,
      price: nextLevelPrice(this.kitty),
      sign: this.add.image(514, 240, 'coin').setScale(0.7),
      take: () => this.buyLevel(),
    };
  }

  private buyLevel(): boolean {
    const isTop = nextLevelPrice(this.kitty) === 0;
    if (!isTop && !session.data.lvlUp()) return false;
    this.setRound();
    this.lowerStatue();
    this.levelPanel.show(this.kitty);
    refreshCoins(this);
    this.explainLevels();
    return true;
  }

  private explainLevels(): void {
    if (explainsLevels(this.oldkitty, this.kitty)) this.setTraning(LEVEL_UP);
  }

  // ---- in play

  private changeCatDirection(): void {
    if (this.round.movementEnable) this.field.hero.calm();
    this.round.changeCatDirection();
  }

  private pauseBtnPress(): void {
    const { round, controls, menu, veil } = this;
    if (!round.canPause) return;
    round.pause();
    controls.show(false);
    menu.rest(() => veil.open(session.lang.TAP_TO_CONT, 270, () => this.btnMenuClick()));
  }

  private btnMenuClick(): void {
    const { round, controls, menu, veil } = this;
    if (!veil.isOpen) return;
    veil.close();
    menu.leave(() => {
      round.resume();
      controls.show(true);
    });
  }

  // ---- the menu's windows

  private btnShopClick(): void {
    const { data, lang } = session;
    const dress = (kind: Kind) => {
      void this.field.hero.dress(data.look);
      if (kind === 'batut') this.round.setRescureDelay();
    };
    openShop(this, { data, lang, dress });
  }

  private btnMissionsClick(): void {
    const { data, lang } = session;
    openMissions(this, {
      data,
      lang,
      goals: () => this.goals,
      claim: (id) => {
        this.menu.hasMission = false;
        data.missionSet(id);
        refreshCoins(this);
        this.unlockAchievement(id);
      },
      claimed: () => this.checkMissions(),
    });
  }

  private checkMissions(): void {
    const { data } = session;
    this.goals = goalsOf(data.mission, { ...data.deeds, kittens: this.kitty });
    this.menu.hasMission = Object.values(this.goals).some(({ met }) => met);
  }

  private btnSoundClick(): void {
    const { data } = session;
    const { sounds } = this.page;
    data.soundEnabled = !data.soundEnabled;
    this.menu.isMute = !data.soundEnabled;
    if (data.soundEnabled) sounds.resume('off');
    else sounds.pause('off');
  }

  // ---- after play

  private fieldIsClear(): void {
    session.data.keepRound(this.round.result);
    if (this.round.round === 0) this.setTraning(BONUS);
    else this.statueBonus();
  }

  private statueBonus(): void {
    const { land } = this.field;
    this.round.statueBonus();
    land.turnToStatue();
    land.statue.raise(() => ({
      label: session.lang.STATUE_ADS_LABEL,
      size: 16,
      sign: this.add.image(480, 244, 'adsPlay'),
      take: () => this.doubleCoins(),
    }));
  }

  /** Returns false when no video is ready: the offer then stands until its time is over. */
  private doubleCoins(): boolean {
    if (!this.page.ads.isReady('rewarded')) return false;
    void this.watchVideo();
    return true;
  }

  private async watchVideo(): Promise<void> {
    const { statue } = this.round;
    statue.hold();
    if ((await this.page.showAd('rewarded')) === 'paid') statue.double();
    this.setTraning(videoReport(statue.bonusGold));
  }

  /** Players who have signed in to the social network get a coin for each friend who plays, too. */
  private statueFriendsBonus(): void {
    const { social, lang } = session;
    if (!social || this.hasThankedFriends) {
      this.finalGame();
      return;
    }
    this.hasThankedFriends = true;
    const { land } = this.field;
    this.round.statueFriendsBonus(social.friends);
    land.turnToStatue();
    land.statue.raise(() => ({
      label: friendsBonus(lang, social.friends),
      size: 16,
      sign: write(this, 472, 227, lang.STATUE_FRIENDS_LABEL_5, 20),
      take: () => {
        this.round.statue.hold();
        this.invite();
        this.setTraning(FRIENDS_BONUS);
        return true;
      },
    }));
  }

  private invite(): void {
    session.social?.invite(session.lang.invitation);
  }

  private finalGame(): void {
    const { data, lang, share } = session;
    const { result, round } = this.round;
    const isBest = data.putScore(result);
    if (share) attempt(share);
    this.hud.hide();
    this.controls.show(false);
    DeviceAPI.fbiUpdateAsync(result.score);
    DeviceAPI.fbiSetScoreAsync(result.score);
    openResult(this, {
      result,
      isBest,
      data,
      lang,
      acts: {
        again: () => this.playAgain(),
        missions: () => this.showAdThen(() => this.btnMissionsClick()),
        // Only the menu's own button opens the list of the best players.
        ratings: () => {},
        shop: () => this.showAdThen(() => this.btnShopClick()),
        share: () => this.share(),
      },
    });
    this.setTraning(roundDialog(round, true));
  }

  /** Without an address to send, the button does nothing. */
  private share(): void {
    const { share: link } = settings.links;
    if (link) this.page.shell.share({ text: session.lang.invitation, link });
  }

  /** The next screen doesn't wait for the ad. */
  private showAdThen(next: () => void): void {
    if (this.page.ads.isReady('interstitial')) void this.page.showAd('interstitial');
    next();
  }

  private playAgain(): void {
    this.showAdThen(() => this.page.go('MainMenu'));
    if (this.isLeft) return;
    this.isLeft = true;
    this.page.music.stop();
    session.nextRound();
  }

  override onLoadFailed(): boolean {
    this.menu.refuse();
    return true;
  }

  // ---- called by the console or by our services, not by a button

  /** Takes the start booster for this round, or declines it: see `hasStartBooster` in `round.ts`. */
  btnStatueStart(isTaken = true): void {
    if (!this.veil.isOpen || this.round.gameStart) return;
    this.hasBeenOffered = true;
    this.setRound(isTaken);
  }

  /** Pays the player for sharing the game. */
  viralCallback(): void {
    session.data.viralCallback();
    refreshCoins(this);
  }

  /** Unlocks the achievement of mission `number` in the phone's game service. */
  unlockAchievement(number: number): void {
    withGameService(settings.achievements.catRescue[number - 1], (games, achievementId) =>
      games.unlockAchievement({ achievementId }),
    );
  }

  rateApp(): void {
    this.setTraning(RATE_APP);
  }

  // ---- the guide

  /** Opens a dialog of the guide, after those that are open or wait already. */
  private setTraning(dialog: GuideDialog | undefined): void {
    if (!dialog) return;
    this.talks.push(() => this.talk(dialog));
    if (this.talks.length === 1) this.talks[0]?.();
  }

  private talk(dialog: GuideDialog): void {
    const { lang, language, data } = session;
    const { scoreKittens: kittens, statue, roundTime } = this.round;
    const onLeft = (isRefused: boolean) => {
      this.talks.shift();
      if (dialog.next && !isRefused) this.takeNextStep(dialog.next);
      this.talks[0]?.();
    };
    const counts = { kittens, coins: statue.bonusCoins, time: formatTime(roundTime / 1000) };
    new Talk(this, { dialog, lang, language, counts, outfit: data.look, onLeft });
  }

  private takeNextStep(next: NonNullable<GuideDialog['next']>): void {
    if (next === 'startGame') this.startGame();
    else if (next === 'startEngine') void this.startEngine();
    else if (next === 'statueBonus') this.statueBonus();
    else if (next === 'coins') this.round.statue.endOffer();
    else if (next === 'storePage') this.openStorePage();
    else if (next === 'shop') this.showAdThen(() => this.btnShopClick());
    else if (next === 'missions') this.showAdThen(() => this.btnMissionsClick());
  }

  private openStorePage(): void {
    const { store } = settings.links;
    session.data.rated();
    if (store) this.page.shell.openSystemBrowser(store);
  }
}
