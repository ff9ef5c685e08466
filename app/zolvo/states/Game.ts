// The screen of a flight: the finger leads the ship, and the coins are counted at the end.
import type Phaser from 'phaser';
import { StepClock } from '../../kit/rules/steps.ts';
import type { Panel } from '../../kit/screen/panel.ts';
import { State } from '../../kit/screen/state.ts';
import type { Area, Spot } from '../rules/bodies.ts';
import { Flight } from '../rules/flight.ts';
import { SHIPS } from '../rules/ships.ts';
import * as save from '../save.ts';
import { GameData, Settings } from '../session.ts';
import { type Lang, textsOf } from '../texts.ts';
import { shakeCamera, stopShake } from '../views/camera-shake.ts';
import { openControls } from '../views/controls-frame.ts';
import { Field } from '../views/Field.ts';
import { openFrame } from '../views/Frame.ts';
import { Hud } from '../views/Hud.ts';
import { openPause } from '../views/pause-frame.ts';
import { ResultFrame } from '../views/ResultFrame.ts';
import { Sky } from '../views/Sky.ts';

const CONTROLS_SHOWN = 3000;

export class Game extends State {
  flight!: Flight;
  private clock!: StepClock;
  private sky!: Sky;
  private field!: Field;
  private hud!: Hud;
  private plate: Panel | null = null;
  private result: ResultFrame | null = null;
  /** The finger or mouse that leads the ship. */
  private finger!: Phaser.Input.Pointer;

  create(): void {
    const { currentShip: ship, ships } = GameData;
    this.finger = this.input.activePointer;
    this.plate = null;
    this.result = null;
    this.clock = new StepClock();
    this.flight = new Flight(
      // The flight starts at the sky's scale; only a change of the window gives it the smaller `scaleRatio`.
      { ship, grades: ships[ship], area: this.area(this.page.scale.scaleRatioMax), random: Math.random },
      {
        waveStarts: () => this.playMusic(),
        explodes: (what, x, y, scale) => {
          this.playExplosion();
          this.field.explode(what, x, y, scale);
          if (what !== 'asteroid') shakeCamera(this);
        },
        crystalTaken: (crystal) => this.field.glitter(crystal),
        boosterTaken: (kind) => this.hud.tell(this.texts.booster[kind]!),
        shipLost: () => GameData.putScore(this.flight),
        ends: () => this.initResultFrame(),
      },
    );
    this.sky = new Sky(this, Math.random);
    this.field = new Field(this, this.flight, SHIPS[ship].picture);
    this.hud = new Hud(this, this.flight, () => this.initPauseFrame());
    this.listenToShift();
    if (Settings.platform === 'tlg') save.rememberFirstFlight();
  }

  override update(_time: number, passed: number): void {
    const aim = this.aim();
    for (let due = this.clock.due(passed); due > 0; due--) {
      this.flight.step(aim);
      this.sky.step();
    }
    this.sky.show(this.clock.ahead);
    this.field.show(this.clock.ahead);
    this.hud.show();
    this.result?.step(passed);
  }

  override gameResized(): void {
    // The flight comes first: the panels take their size from it.
    this.flight.resize(this.area(this.page.scale.scaleRatio));
    super.gameResized();
  }

  private get texts(): Lang {
    return textsOf(Settings.userLang);
  }

  private area(ratio: number): Area {
    const { realWidth: width, realHeight: height } = this.page.scale;
    return { width, height, ratio };
  }

  /** Where the finger is, or was last. Of several fingers the latest leads; a mouse leads without a click. */
  private aim(): Spot {
    const { activePointer, manager } = this.input;
    const [latest] = manager.pointers
      .filter(({ isDown }) => isDown)
      .sort((one, other) => other.downTime - one.downTime);
    if (latest) this.finger = latest;
    else if (!activePointer.wasTouch) this.finger = activePointer;
    const { x, y } = this.finger;
    return { x: x / this.page.zoom, y: y / this.page.zoom };
  }

  /** The ship fires by itself. Once Shift has been pressed, the ship fires only while Shift is down. */
  private listenToShift(): void {
    const fire = (isFire: boolean) => () => {
      if (!this.flight.isPauseGlobal) this.flight.isFire = isFire;
    };
    this.input.keyboard?.on('keydown-SHIFT', fire(true)).on('keyup-SHIFT', fire(false));
  }

  private initPauseFrame(): void {
    const home = () => this.page.go('MainMenu');
    void this.page.prepare('MainMenu');
    this.hold(() => openPause(this, this.texts, { on: () => this.flyOn(), home }));
  }

  /** Shows which keys fly the ship, for a moment. */
  async initTutorialFrame(): Promise<void> {
    await this.page.pictures.load('Game', ['dormant']);
    if (!this.isHere) return;
    this.hold(() => {
      this.time.delayedCall(CONTROLS_SHOWN, () => this.flyOn());
      return openControls(this, this.texts);
    });
  }

  private hold(openPlate: () => Panel): void {
    // Nothing opens over a lost ship: its results are about to come.
    if (this.flight.isPauseGlobal || this.flight.isDead) return;
    this.flight.isPauseGame(true);
    stopShake(this);
    this.plate = openPlate();
    this.field.frames.add(this.plate.root);
  }

  private flyOn(): void {
    if (!this.plate) return;
    this.plate.close();
    this.plate = null;
    this.flight.isPauseGame(false);
  }

  private initResultFrame(): void {
    this.hud.hide();
    const goHome = () => {
      void this.page.showAd('rewarded');
      this.page.go('MainMenu');
    };
    openFrame(this, {
      build: (panel) => {
        this.result = new ResultFrame(panel, this.texts, this.flight, goHome);
      },
    });
    void this.page.prepare('MainMenu');
  }

  private playExplosion(): void {
    const { sounds } = this.page;
    if (Settings.sound.sfx && !sounds.isPlaying('explode')) sounds.play('explode');
  }

  /** Starts the music from its beginning, at each wave. */
  private playMusic(): void {
    const { music } = this.page;
    if (!Settings.sound.music) return;
    music.stop();
    music.play('music');
  }
}
