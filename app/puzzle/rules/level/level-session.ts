// One play of a level: it draws the heroes, deals the field, carries out chains and tells how it ended.
import { oneOf, type Random, whole } from '../../../kit/rules/chance.ts';
import { isEnoughToMatch } from '../chain/can-be-matched.ts';
import type { FieldAction } from '../field/actions.ts';
import { Damage } from '../field/damage.ts';
import { FieldData, MIN_MATCHED_PIECES } from '../field/field-data.ts';
import { Filler } from '../field/filler.ts';
import { BlockerData, type FrontTileData } from '../field/front-tile.ts';
import { Pieces } from '../field/pieces.ts';
import { openSwitches } from '../field/switches.ts';
import { HERO_KINDS, type HeroKind, heroOf } from '../tables/specials.ts';
import { COLOURS } from '../tables/tiles.ts';
import { EnemyData } from './enemy.ts';
import { LevelData } from './level-data.ts';
import { LevelState } from './level-state.ts';
import type { LevelRecord } from './record.ts';

/** The player's own book, which knows of lives and of levels won. */
export interface Bookkeeping {
  firstMove(): void;
  /** Tells whether it has taken that down. */
  endLevel(end: { doneMoves: number; isWin: boolean }): boolean;
}

export class LevelSession {
  readonly levelData: LevelData;
  readonly gameState: LevelState;
  readonly fieldData = new FieldData();
  /** The hero of each colour. */
  readonly curChars: ReadonlyMap<number, number>;
  isGameEnded = false;
  private readonly filler: Filler;
  private readonly enemy: EnemyData | undefined;
  private lastMatchID = 0;

  constructor(
    record: LevelRecord,
    private readonly random: Random,
    private readonly book: Bookkeeping,
  ) {
    this.levelData = new LevelData(record, random);
    this.curChars = drawHeroes(record, random);
    this.gameState = new LevelState(this.levelData, () => book.firstMove());
    this.enemy = record.enemies?.[0] && new EnemyData(record.enemies[0]);
    const pieces = new Pieces(this.fieldData, this.levelData, this.curChars);
    this.filler = new Filler(this.fieldData, (pos) => pieces.createPiece(pos));
    pieces.fill();
  }

  /** What has happened since the last time, for the screen to play. */
  takeActions(): FieldAction[] {
    return this.fieldData.actionsStack.handle();
  }

  canMove(): boolean {
    return !this.checkGameEnd();
  }

  checkGameEnd(): boolean {
    return this.gameState.isWin || this.gameState.isDefeat;
  }

  /** Carries out a chain, and answers false when it is too short. Bombs go off by force, however few. */
  match(chain: readonly FrontTileData[], force = false): boolean {
    if (!force && !isEnoughToMatch(chain)) return false;
    this.lastMatchID += 1;
    const damage = new Damage(this.fieldData, this.lastMatchID);
    const { actionsStack } = this.fieldData;
    actionsStack.addAction({ actionType: 'long_match', blows: damage.strike(chain) });
    for (const tile of chain) tile.release();
    this.melt();
    this.refill();
    actionsStack.addAction({ actionType: 'post_actions' });
    this.throwBlocker();
    this.count(damage);
    return true;
  }

  /** A move that ends the level by what it broke is not counted; one that ends it by pieces is. */
  private count({ broken, taken }: Damage): void {
    for (const cid of broken) this.gameState.collect(cid);
    if (!this.checkGameEnd()) this.gameState.doMove();
    for (const cid of taken) this.gameState.collect(cid);
  }

  private melt(): void {
    const freed = openSwitches(this.fieldData);
    if (freed.length > 0) this.fieldData.actionsStack.addAction({ actionType: 'melt', freed });
  }

  private refill(): void {
    this.filler.fill();
    if (!this.fieldData.isThereAnyGroups()) this.recolour();
  }

  /** No colour has enough pieces for a chain: the new ones get other colours, and if that doesn't help, some others do. */
  private recolour(): void {
    const { fieldData, levelData } = this;
    const isNew = new Set(fieldData.actionsStack.newPieces);
    const fresh = fieldData.freePieces.filter((tile) => isNew.has(tile));
    for (let tries = 0; tries < MOST_TRIES && !fieldData.isThereAnyGroups(); tries += 1) {
      for (const tile of fresh) tile.ownData = { cid: levelData.getRndPieceCID() };
    }
    if (fieldData.isThereAnyGroups()) return;
    const tiles = fieldData.freePieces.slice(0, MIN_MATCHED_PIECES);
    const cid = levelData.getRndPieceCID();
    for (const tile of tiles) tile.ownData = { cid };
    fieldData.actionsStack.addAction({ actionType: 'recolour', tiles });
  }

  private throwBlocker(): void {
    const thrown = this.enemy?.madeMove();
    const targets = this.fieldData.tiles.filter((tile) => !tile.hasBlocker() && !tile.cdData.disturbing);
    if (!thrown || targets.length === 0) return;
    const frontTileData = oneOf(this.random, targets);
    const blocker = new BlockerData(thrown);
    frontTileData.blocker = blocker;
    this.fieldData.actionsStack.addAction({ actionType: 'throw_blocker', frontTileData, blocker });
  }

  /** Bought after a defeat: the play goes on, and its end is told anew. */
  addMoves(count: number): void {
    this.gameState.addMoves(count);
    this.isGameEnded = false;
  }

  /** Told once, unless the book refuses it. */
  end(): void {
    if (this.isGameEnded) return;
    const { gameState } = this;
    this.isGameEnded = this.book.endLevel({ doneMoves: gameState.getDoneMoves(), isWin: gameState.isWin });
  }
}

const MOST_TRIES = 100;

/** All five are drawn in every play, also those that the level names. */
function drawHeroes({ specTiles }: LevelRecord, random: Random): Map<number, number> {
  const kinds = Object.keys(HERO_KINDS) as HeroKind[];
  const drawn = COLOURS.map((colour) => heroOf(kinds[whole(random, 0, 3)]!, colour));
  return new Map(
    COLOURS.map((colour, i) => {
      const named = specTiles[colour];
      return [colour, named === undefined || named === 'r' ? drawn[i]! : Number(named)];
    }),
  );
}
