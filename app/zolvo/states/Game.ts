// One flight.
import { State } from '../../kit/state.ts';
import { Flight } from '../rules/flight.ts';
import { SHIPS } from '../rules/ships.ts';
import { StepClock } from '../rules/steps.ts';
import { GameData, Settings } from '../session.ts';
import { textsOf } from '../texts.ts';
import { Field } from '../views/Field.ts';
import { Hud } from '../views/Hud.ts';
import { Sky } from '../views/Sky.ts';

export class Game extends State {
  flight!: Flight;
  private clock!: StepClock;
  private sky!: Sky;
  private field!: Field;
  private hud!: Hud;

  create(): void {
    const { currentShip: ship, ships } = GameData;
    const { realWidth: width, realHeight: height, scaleRatioMax: ratio } = this.page.scale;
    this.clock = new StepClock();
    this.flight = new Flight(
      { ship, grades: ships[Number(ship)] ?? {}, area: { width, height, ratio }, random: Math.random },
      {
        waveStarts() {},
        explodes: (what, x, y, scale) => this.field.explode(what, x, y, scale),
        boosterTaken: (kind) => this.hud.tell(textsOf(Settings.userLang).booster[kind]!),
        ends: () => this.page.go('MainMenu'),
      },
    );
    this.sky = new Sky(this, Math.random);
    this.field = new Field(this, this.flight, SHIPS[ship].picture);
    this.hud = new Hud(this, this.flight, () => {});
  }

  override update(_time: number, passed: number): void {
    const { activePointer } = this.input;
    const aim = { x: activePointer.x / this.page.zoom, y: activePointer.y / this.page.zoom };
    for (let due = this.clock.due(passed); due > 0; due--) {
      this.flight.step(aim);
      this.sky.step();
    }
    this.sky.show(this.clock.ahead);
    this.field.show(this.clock.ahead);
    this.hud.show();
  }
}
