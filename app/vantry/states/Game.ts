// A round of the quiz: the studio on the screen, and what the round means for the rest of the page.
import Phaser from 'phaser';
import { attempt } from '../../kit/outside/attempt.ts';
import { waitToRetry } from '../../kit/outside/fetch.ts';
import type { TriviaPools } from '../../kit/questions/trivia-draw.ts';
import { Clock } from '../../kit/rules/clock.ts';
import { State } from '../../kit/screen/state.ts';
import { withDots } from '../../kit/screen/waiting.ts';
import { GameData } from '../game-data.ts';
import { INVITATION } from '../network.ts';
import { setQustionsDb } from '../questions.ts';
import { cardsWon } from '../rules/ladder.ts';
import { type Ending, Round } from '../rules/round.ts';
import type { Stage } from '../rules/stage.ts';
import type { Rescue } from '../rules/talk.ts';
import * as save from '../save.ts';
import { GlobalSettings } from '../session.ts';
import { LangData } from '../texts.ts';
import { AudienceVote } from '../views/AudienceVote.ts';
import { BankDesk } from '../views/BankDesk.ts';
import { showEndScreen } from '../views/end-screen.ts';
import { FriendCall } from '../views/FriendCall.ts';
import { PrizeLadder } from '../views/PrizeLadder.ts';
import { QuestionBoard } from '../views/QuestionBoard.ts';
import { RoundBar } from '../views/RoundBar.ts';
import { RoundHost } from '../views/RoundHost.ts';
import { SpeechBubble } from '../views/SpeechBubble.ts';
import { StudioLights } from '../views/StudioLights.ts';

const { BLUR, FOCUS } = Phaser.Core.Events;

/** Mutes the page while the player is in another window. This begins with the first round. */
function mute(this: Phaser.Game): void {
  this.sound.mute = true;
}

function applySoundSetting(this: Phaser.Game): void {
  this.sound.mute = !GlobalSettings.soundEnabled;
}

/** The method that pays for a watched ad, by what the ad was for. */
const RESCUES = {
  chanse: 'buyChanseCallback',
  tips: 'buy3tipsCallback',
  time: 'buyTimeCallback',
} as const;

export class Game extends State {
  private round: Round | null = null;
  private clock!: Clock;
  /** The studio, and the bar above it. */
  private gameGroup!: Phaser.GameObjects.Container;
  private gameGroup2!: Phaser.GameObjects.Container;
  private studioLights!: StudioLights;

  create(): void {
    const pools = setQustionsDb();
    this.round = null;
    this.clock = new Clock();
    this.page.sounds.stopAll();
    const { events } = this.game;
    events.off(BLUR, mute).on(BLUR, mute, this.game);
    events.off(FOCUS, applySoundSetting).on(FOCUS, applySoundSetting, this.game);
    applySoundSetting.call(this.game);
    this.scaleToCover(this.add.image(0, 0, 'gameBackground').setOrigin(0));
    this.studioLights = new StudioLights(this);
    this.gameGroup = this.add.container();
    this.scaleToFit(this.gameGroup);
    this.gameGroup2 = this.add.container();
    this.place(this.gameGroup2, () => {
      const { x, scale } = this.page.scale.scaleToFit();
      this.gameGroup2.setScale(scale).setPosition(x, 0);
    });
    void this.initGame(this.initGameStage(), pools);
  }

  override update(_time: number, passed: number): void {
    this.clock.advance(passed);
  }

  buyChanseCallback(): void {
    this.round?.takeReward('chanse');
  }

  buyTimeCallback(): void {
    this.round?.takeReward('time');
  }

  buy3tipsCallback(): void {
    this.round?.takeReward('tips');
  }

  private initGameStage(): Stage {
    const { gameGroup: studio, studioLights: lights } = this;
    const { btnYes, btnNo, bankDeskText, btnTakeBankText, hostCallName } = LangData;
    const host = new RoundHost(this, studio, GlobalSettings.host);
    const bubble = new SpeechBubble(this, studio, { yes: btnYes, no: btnNo }, (yes) =>
      this.round?.sayYesOrNo(yes),
    );
    const board = new QuestionBoard(this, studio, (answer) => this.round?.selectAnswer(answer));
    const ladder = new PrizeLadder(this, studio, board.questionGroup);
    const bank = new BankDesk(this, studio, { prize: bankDeskText, take: btnTakeBankText }, () =>
      this.round?.takeBank(),
    );
    const audience = new AudienceVote(this, studio, () => this.round?.closeVote());
    const call = new FriendCall(this, studio, hostCallName);
    const bar = new RoundBar(this, this.gameGroup2, {
      home: () => this.round?.takeBank({ toHome: true }),
      sound: () => bar.showSound(this.onBtnSound()),
      lifeline: (lifeline) => this.round?.useLifeline(lifeline),
    });
    bar.showSound(GlobalSettings.soundEnabled);
    const { sounds } = this.page;
    return {
      host,
      bubble,
      board,
      ladder,
      bank,
      audience,
      call,
      bar,
      lights,
      play: (sound) => sounds.play(sound),
      stop: (sound) => sounds.stop(sound),
    };
  }

  private async initGame(stage: Stage, loading: Promise<TriviaPools>): Promise<void> {
    const { clock } = this;
    const pools = await loading;
    // The player may have left meanwhile, and may even have come back to a new round.
    if (clock !== this.clock || !this.isHere) return;
    this.round = new Round({
      stage,
      clock,
      pools,
      random: Math.random,
      lines: LangData,
      newcomer: !GlobalSettings.traningComplete,
      rememberNewcomer() {
        GlobalSettings.traningComplete = true;
        if (GlobalSettings.lsEnabled) save.keepTraningComplete();
      },
      hasRewardedAd: () => GlobalSettings.rewarded,
      showRewardedAd: (rescue) => void this.watchAd(rescue),
      thankFriend: () => attempt(() => this.page.network.invite(INVITATION)),
      payOut: (ending) => this.payOut(ending),
      end: (ending) => void this.end(ending),
    });
    this.round.start();
  }

  private async watchAd(rescue: Rescue): Promise<void> {
    GlobalSettings.placeReward = rescue;
    if ((await this.page.showAd('rewarded')) !== 'paid') return;
    // The video may still cover the studio: the question's time must not run behind it.
    await this.page.afterAd();
    if (this.isHere) this.pay();
  }

  private pay(): void {
    const { placeReward } = GlobalSettings;
    if (placeReward === 'round') return;
    this[RESCUES[placeReward]]();
    this.page.analytics.report('Vantry', { Applovin: placeReward });
  }

  /** Saves the prize, and the cards unless the player goes home. Also begins to load the next screen. */
  private payOut({ how, prize, step }: Ending): void {
    void this.page.prepare(how === 'home' ? 'MainMenu' : how);
    GameData.putScore(prize, step - 1);
    if (how === 'home') return;
    GameData.roundInGameAll += 1;
    if (how === 'winner') this.page.analytics.report('Vantry', { Round: step });
    for (const card of cardsWon(step)) {
      if (card === 'bank') GameData.invest.addCardsAuto(GameData.inv.bank, 1);
      else GameData.invest.addCards(GameData.inv[card], 1);
    }
  }

  private async end({ how, prize, step }: Ending): Promise<void> {
    if (how === 'home') {
      this.leave();
      return;
    }
    await withDots(this, this.fetchEnd(how));
    const happy = how === 'winner';
    const label = happy ? LangData.endLabelHappy : LangData.endLabelSad;
    const { host } = GlobalSettings;
    showEndScreen(this, { happy, label, prize, cards: cardsWon(step), host }, () => this.leave());
    void this.page.prepare('MainMenu');
  }

  /** Loads the end screen, however often the connection fails: without it the player can't go on. */
  private async fetchEnd(how: Ending['how']): Promise<void> {
    while (!(await this.page.prepare(how))) await waitToRetry();
  }

  private leave(): void {
    this.page.go('MainMenu');
    void this.page.showAd('interstitial');
  }

  /** Turns the sound off or on again; true when it is on. */
  private onBtnSound(): boolean {
    GlobalSettings.soundEnabled = !GlobalSettings.soundEnabled;
    if (GlobalSettings.lsEnabled) save.keepSound(GlobalSettings.soundEnabled);
    applySoundSetting.call(this.game);
    return GlobalSettings.soundEnabled;
  }
}
