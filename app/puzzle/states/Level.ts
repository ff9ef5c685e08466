// The screen of a level, from its goals to its end.
import { attempt } from '../../kit/outside/attempt.ts';
import { State } from '../../kit/screen/state.ts';
import { GREETINGS } from '../assets.ts';
import { videoOf } from '../editions.ts';
import { loadLevel } from '../levels/levels.ts';
import { CHAPTER } from '../levels/written.ts';
import { player } from '../player.ts';
import { getPossibleMove } from '../rules/chain/possible-move.ts';
import type { TilePos } from '../rules/field/places.ts';
import { bonusMoneyGame } from '../rules/level/bonus-money.ts';
import { LevelSession } from '../rules/level/level-session.ts';
import { FULL_CHARGE } from '../rules/specials/rewards.ts';
import { eveningOf } from '../rules/story/tasks.ts';
import type { LevelEnd, LevelStart } from '../screen-data.ts';
import { languageGame, mobileMode } from '../session.ts';
import { soundSettingsOf } from '../sound-settings.ts';
import type { GoalLeft } from '../views/GoalsPanel.ts';
import { HelperDialog } from '../views/HelperDialog.ts';
import { MOVES_SHEETS, openOutOfMoves } from '../views/island/out-of-moves.ts';
import { ChargeRing } from '../views/level/ChargeRing.ts';
import { Enemy } from '../views/level/Enemy.ts';
import { Field } from '../views/level/Field.ts';
import { showGoals } from '../views/level/goals-before-start.ts';
import { Harvest } from '../views/level/Harvest.ts';
import { Lesson } from '../views/level/Lesson.ts';
import { LevelPanel } from '../views/level/LevelPanel.ts';
import { Playback } from '../views/level/Playback.ts';
import { Stroke } from '../views/level/Stroke.ts';
import { type Script, ScriptRunner } from '../views/level/script.ts';
import { noSteps, praise, victory } from '../views/level/shouts.ts';
import { type SettingsPlace, settingsPlate } from '../views/settings-plate.ts';

const MUSIC = { key: 'gametheme3', volume: 0.85 };
const HINT_AFTER = 4000;
const HINT_EACH = 350;
/** Milliseconds until the firework of a win begins, and between its parts. */
const AFTER_WIN = 2500;
const PAUSE = 300;
const DELAY_AFTER_FAIL = 2000;

/** Where the settings are, and which way their menu opens. */
const ABOVE_FIELD: SettingsPlace = {
  corner: ({ width, height }, screen) => ({ x: screen.width - width / 5, y: 1.15 * height }),
  way: 'down',
};
const BESIDE_FIELD: SettingsPlace = {
  corner: ({ width, height }, screen) => ({ x: 1.3 * width, y: screen.height - height / 8 }),
  way: 'right',
};

/** Chain lengths that play a sound in levels with an enemy. */
const SCARES = [6, 10, 15];

export class Level extends State {
  private start!: LevelStart;
  /** The rules of this play. Language and layout, which last for the whole visit, are in `session.ts`. */
  private session!: LevelSession;
  private field!: Field;
  private panel!: LevelPanel;
  private ring!: ChargeRing;
  private harvest!: Harvest;
  private stroke!: Stroke;
  private playback!: Playback;
  private scripts!: ScriptRunner;
  private lesson: Lesson | undefined;
  private idle = 0;
  private scare = 0;
  private hasBoughtMoves = false;
  /** True until the jingle is over and the music can begin. */
  private awaitsMusic = false;

  create(start: LevelStart): void {
    const { level, record } = start;
    this.start = start;
    this.lesson = undefined;
    this.idle = 0;
    this.scare = 0;
    this.hasBoughtMoves = false;
    this.awaitsMusic = false;
    player.startLevel(start);
    this.session = new LevelSession(record, level, Math.random, player);
    this.session.takeActions();
    this.build();
    const { sounds, music } = this.page;
    // A level starts without music; the player can turn it on in the settings.
    music.isOn = false;
    void sounds.load('startlevel').then(() => sounds.play('startlevel'));
    this.scripts.play(this.open());
    void this.lookAhead();
  }

  override update(_time: number, ms: number): void {
    this.scripts.update(ms);
    this.stroke.update(ms);
    this.field.update(ms);
    this.harvest.update(ms);
    if (this.isMatchingPossible && !this.stroke.isSelecting) this.hintWhenIdle(ms);
    if (this.awaitsMusic && !this.page.sounds.isPlaying('startlevel')) this.playMusic();
  }

  /** True while the field is at rest and it is the player's turn. */
  get isMatchingPossible(): boolean {
    return !this.scripts.isPlaying && !this.session.checkGameEnd();
  }

  private get goals(): GoalLeft[] {
    const { gameState, levelData } = this.session;
    return levelData.goalsList.map((goal) => {
      const cid = Number(goal.cid);
      return { ...goal, cid, count: gameState.getLeftGoalCount(cid) };
    });
  }

  private build(): void {
    const { session } = this;
    this.scripts = new ScriptRunner();
    this.field = new Field(this, session.fieldData, eveningOf(player.dataBD.tasksData));
    this.ring = new ChargeRing(this);
    this.field.root.add(this.ring.root);
    const enemy = session.levelData.cdData.enemies ? new Enemy(this, this.field) : undefined;
    this.panel = new LevelPanel(this, this.start.level, this.goals);
    this.panel.showMoves(session.gameState.getLeftMoves());
    settingsPlate(this, {
      sound: soundSettingsOf(this.page),
      ...(mobileMode ? BESIDE_FIELD : ABOVE_FIELD),
      exit: () => this.exit(),
    });
    this.harvest = new Harvest(this, this.field, this.panel);
    this.playback = new Playback(this, {
      field: this.field,
      enemy,
      collect: (cid, from) => this.harvest.collect(cid, from),
      tellShuffle: () => noSteps(this),
      spendMove: () => this.panel.spendMove(),
      hasEnded: () => session.checkGameEnd(),
    });
    this.stroke = new Stroke(this, {
      field: this.field,
      session,
      canMatch: () => this.isMatchingPossible,
      begins: () => this.lesson?.hide(),
      changes: (length) => {
        this.showCharge(length);
        this.scareEnemy(length);
      },
      ends: (matched, length) => this.endStroke(matched, length),
      dims: () => this.lesson === undefined,
    });
  }

  /**
   * Loads, while the level is played, the windows that may follow it and the next chapter of levels: so the
   * player also goes on without a connection.
   */
  private async lookAhead(): Promise<void> {
    const { pictures } = this.page;
    const isPlayed = () => this.isPlayed;
    attempt(() => loadLevel(player.dataBD.level + CHAPTER));
    await pictures.loadWithRetry(this.scene.key, MOVES_SHEETS, isPlayed);
    await pictures.loadWithRetry('Island', GREETINGS, isPlayed);
  }

  // ---- the road through a level

  private *open(): Script {
    let isRead = false;
    showGoals(this, this.goals, () => {
      isRead = true;
    });
    yield () => isRead;
    this.awaitsMusic = true;
    this.session.onStartSpecAdd(this.start.selectedBusters);
    yield* this.playback.play(this.session.takeActions());
    this.learn();
  }

  /** The next step of the tutorial, if there is one. */
  private learn(): void {
    const [step] = this.session.learning;
    if (step?.type === 'message') {
      const words = languageGame === 'en' ? step.value_EN : step.value;
      new HelperDialog(this, {
        words,
        dimmer: true,
        onEnd: () => this.learnNext(),
        onStroke: (finger) => {
          // Only a lesson's own chain counts: in free play, whoever sweeps the words away must not lose a move.
          if (this.session.learning[0]?.type !== 'move') return;
          this.stroke.begin(finger, { x: finger.downX, y: finger.downY });
        },
      });
    }
    if (step?.type === 'move') this.teach(step.value.map(([col, row]): TilePos => ({ col, row })));
  }

  /** Teaches the chain in these cells, or goes on to the next step if the chain isn't possible. */
  private teach(cells: readonly TilePos[]): void {
    const { longMatch } = this.session;
    longMatch.lesson = cells;
    if (getPossibleMove(longMatch)) {
      this.lesson = new Lesson(this, this.field, this.start.level, cells);
    } else {
      longMatch.lesson = [];
      this.learnNext();
    }
  }

  private learnNext(): void {
    if (this.session.learning.shift()?.type === 'message') player.recordStepLearning(true);
    this.learn();
  }

  private endStroke(matched: boolean, length: number): void {
    this.idle = 0;
    if (matched) {
      praise(this, length);
      this.scripts.play(this.turn());
      return;
    }
    this.showCharge(0);
    this.lesson?.show();
  }

  private *turn(): Script {
    const { session, lesson } = this;
    // The field is ahead of the screen: a win is in the player's record before its last chain is shown.
    if (session.checkGameEnd()) session.end();
    lesson?.end();
    this.lesson = undefined;
    this.panel.showMoves(session.gameState.getLeftMoves());
    yield* this.playback.play(session.takeActions());
    this.showCharge(0);
    for (const { cid, count } of this.goals) this.panel.showGoal(cid, count);
    if (session.gameState.isWin) yield* this.win();
    else if (session.gameState.isDefeat) yield* this.lose();
    else if (lesson) this.learnNext();
  }

  /**
   * All bombs go off, and moves left become bombs, too; each bomb brings a coin. The coins are saved before
   * the player sees them come, so that leaving early loses nothing.
   */
  private *win(): Script {
    const { session, panel, page, start } = this;
    const movesLeft = session.gameState.getLeftMoves();
    session.celebrate();
    const firework = session.takeActions();
    const money = bonusMoneyGame(firework);
    player.winLevel(money, movesLeft);
    victory(this);
    void page.prepare('Island');
    page.music.stop();
    yield AFTER_WIN;
    panel.addMoneyInGoals();
    yield PAUSE;
    yield* this.playback.play(firework);
    yield () => this.harvest.isIn;
    panel.showMoves(0);
    yield PAUSE;
    this.leave({ result: 'won', level: start.level, money, movesLeft });
  }

  private *lose(): Script {
    yield DELAY_AFTER_FAIL;
    if (!this.hasBoughtMoves) player.loseLevel(this.session.progress);
    this.page.music.stop();
    this.page.sounds.play('gameover');
    const { level } = this.start;
    openOutOfMoves(this, player, {
      goals: this.goals.filter(({ count }) => count > 0),
      buyMoves: (count) => this.resume(count),
      giveUp: () => this.leave({ result: 'lost', level, progress: this.session.progress }),
      watch: videoOf(this.page),
    });
  }

  private resume(moves: number): void {
    this.hasBoughtMoves = true;
    this.session.addMoves(moves);
    this.panel.showMoves(this.session.gameState.getLeftMoves());
    this.playMusic();
  }

  /** Leaves the level. Returns false while the field isn't at rest: then the player has to wait. */
  private exit(): boolean {
    if (!this.isMatchingPossible) return false;
    this.session.end();
    this.leave({ result: 'left', level: this.start.level });
    return true;
  }

  private leave(end: LevelEnd): void {
    this.page.go('Island', end);
  }

  private playMusic(): void {
    this.awaitsMusic = false;
    this.page.music.play(MUSIC.key, { volume: MUSIC.volume });
  }

  /** Called from the console: shows the level's heroes and, unless `onlyInfo`, lets others be chosen. */
  async selectSpec(onlyInfo = false): Promise<void> {
    const { SelectSpec } = await import('../views/level/SelectSpec.ts');
    new SelectSpec(this, {
      onlyInfo,
      heroes: () => this.session.curChars,
      onSelected: (hero) => this.session.setChar(hero),
    });
  }

  // ---- what is shown beside the field

  private showCharge(more: number): void {
    this.ring.updateSolarFill((this.session.rewards.cumulateTiles + more) / FULL_CHARGE);
  }

  private scareEnemy(length: number): void {
    const scare = SCARES.filter((from) => length >= from).length;
    if (this.session.levelData.cdData.enemies && scare > this.scare) this.page.sounds.play('x');
    this.scare = scare;
  }

  /** Shows a possible chain when the player has done nothing for a while. */
  private hintWhenIdle(ms: number): void {
    this.idle += ms;
    if (this.idle < HINT_AFTER) return;
    this.idle = 0;
    const cells = getPossibleMove(this.session.longMatch) ?? [];
    cells.forEach((cell, i) => {
      this.time.delayedCall(HINT_EACH * (i + 1), () => {
        if (!this.stroke.isSelecting) this.field.tileAt(cell)?.wobble('chosen');
      });
    });
  }
}
