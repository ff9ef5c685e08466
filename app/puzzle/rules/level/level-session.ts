// One play of a level: it draws the heroes, deals the field, carries out chains and tells how it ended.
import { type Random, whole } from '../../../kit/rules/chance.ts';
import { isEnoughToMatch } from '../chain/can-be-matched.ts';
import { LongMatch } from '../chain/long-match.ts';
import { getPossibleMove, shuffle } from '../chain/possible-move.ts';
import type { FieldAction } from '../field/actions.ts';
import { Damage, progressChest } from '../field/damage.ts';
import { Deal } from '../field/deal.ts';
import { FieldData } from '../field/field-data.ts';
import { Filler } from '../field/filler.ts';
import type { FrontTileData } from '../field/front-tile.ts';
import { openSwitches } from '../field/switches.ts';
import { type SpecialKind, Specials } from '../specials/create-special.ts';
import { giftFor, START_GIFTS } from '../specials/gifts.ts';
import { Rewards } from '../specials/rewards.ts';
import { HERO_KINDS, HEROES, type HeroKind, heroOf } from '../tables/specials.ts';
import { CHEST_TILE, COLOURS } from '../tables/tiles.ts';
import { EnemyData } from './enemy.ts';
import { LevelData } from './level-data.ts';
import { LevelState } from './level-state.ts';
import type { LevelRecord, TutorialStep } from './record.ts';

/** The player's book, in which a level notes its first move and its end. */
export interface Bookkeeping {
  firstMove(): void;
  /** Returns whether the end was noted. */
  endLevel(end: { doneMoves: number; isWin: boolean }): boolean;
}

/** The specials that each of the three start boosters puts on the field. */
const BUSTERS: readonly (readonly SpecialKind[])[] = [
  ['converter'],
  ['random_bomb2', 'random_bombCub'],
  ['black_bomb'],
];
const STRONGEST = 15;
const WEAKEST = 7;

/** The last level in which a win doesn't turn the moves left into bombs. */
const LVL_OPEN_BONUS_BOMBS = 3;

export class LevelSession {
  readonly levelData: LevelData;
  readonly gameState: LevelState;
  readonly fieldData = new FieldData();
  readonly longMatch = new LongMatch(this.fieldData);
  readonly rewards = new Rewards();
  /** Steps of the tutorial that are still to come. */
  readonly learning: TutorialStep[];
  /** The hero of each colour. */
  readonly curChars: Map<number, number>;
  isGameEnded = false;
  private readonly filler: Filler;
  private readonly specials: Specials;
  private readonly enemy: EnemyData | undefined;
  private lastMatchID = 0;

  constructor(
    record: LevelRecord,
    /** The level's number in the order of play. */
    private readonly level: number,
    private readonly random: Random,
    private readonly book: Bookkeeping,
  ) {
    this.levelData = new LevelData(record, random);
    this.curChars = drawHeroes(record, random);
    this.gameState = new LevelState(this.levelData, () => book.firstMove());
    this.enemy = record.enemies?.[0] && new EnemyData(record.enemies[0]);
    this.learning = [...(record.learning ?? [])];
    this.filler = new Filler(this.fieldData, this.levelData);
    this.specials = new Specials(this.fieldData, this.levelData, random);
    new Deal(this.fieldData, this.levelData, this.curChars).fill();
    this.checkPossibleMoves();
  }

  /** Returns what has happened since the last call, for the screen to play. */
  takeActions(): FieldAction[] {
    return this.fieldData.actionsStack.handle();
  }

  /** Puts the chosen start boosters on the field, and the gifts that the level opens with. */
  onStartSpecAdd(selectedBusters: readonly boolean[]): void {
    const kinds = BUSTERS.flatMap((specials, i) => (selectedBusters[i] ? specials : []));
    for (const kind of kinds) this.give(kind, STRONGEST);
    for (const gift of START_GIFTS[this.level] ?? []) this.specials.createSpecTile(gift, STRONGEST);
    this.checkPossibleMoves();
  }

  /** Puts this hero in the place of the one with the same colour. */
  setChar(hero: number): void {
    this.curChars.set(HEROES[hero]!.pieceCID, hero);
  }

  /** How much of all goals is done, in percent; chests count as far as they are open. */
  get progress(): number {
    const { goalsList } = this.levelData;
    const shares = goalsList.map(({ cid, count }) =>
      Number(cid) === CHEST_TILE
        ? progressChest(this.fieldData)
        : 100 * (1 - this.gameState.getLeftGoalCount(Number(cid)) / Number(count)),
    );
    return shares.reduce((sum, share) => sum + share, 0) / shares.length;
  }

  checkGameEnd(): boolean {
    return this.gameState.isWin || this.gameState.isDefeat;
  }

  /** Carries out the drawn chain if it is long enough and fits the lesson; returns whether it did. */
  release(): boolean {
    const { longMatch } = this;
    const matched = !this.checkGameEnd() && longMatch.isRightMatch() && isEnoughToMatch(longMatch.tiles);
    const { tiles } = longMatch;
    longMatch.clear(matched);
    if (matched) {
      longMatch.lesson = [];
      this.match(tiles);
    }
    return matched;
  }

  private match(chain: readonly FrontTileData[]): void {
    const { actionsStack } = this.fieldData;
    this.lastMatchID += 1;
    const damage = new Damage(this.fieldData, this.lastMatchID);
    const blows = damage.strike(chain);
    for (const tile of chain) tile.release();
    actionsStack.addAction({ actionType: 'long_match', blows });
    this.melt();
    this.filler.fill();
    this.count(damage);
    this.rewards.collect(blows);
    if (!this.checkGameEnd()) this.giveEarned();
    actionsStack.addAction({ actionType: 'post_actions' });
    this.enemy?.madeMove(this.fieldData, this.random);
    if (!this.gameState.isWin) this.checkPossibleMoves();
  }

  /**
   * A move that wins by breaking something doesn't count as a move: as the first one, it also costs no life and
   * no booster. One that wins by its pieces does count.
   */
  private count({ broken, taken }: Damage): void {
    for (const cid of broken) this.gameState.collect(cid);
    if (!this.checkGameEnd()) this.gameState.doMove();
    for (const cid of taken) this.gameState.collect(cid);
  }

  private melt(): void {
    const freed = openSwitches(this.fieldData);
    if (freed.length > 0) this.fieldData.actionsStack.addAction({ actionType: 'melt', freed });
  }

  private giveEarned(): void {
    const { kinds, count } = this.rewards.take();
    for (const kind of kinds) this.give(kind, count);
  }

  private give(earned: SpecialKind, chain: number): void {
    const gift = giftFor(this.level, this.gameState.getDoneMoves(), earned, chain);
    if (gift) this.specials.createSpecTile(gift.kind, gift.count);
  }

  private checkPossibleMoves(): void {
    const { fieldData, longMatch, random } = this;
    if (getPossibleMove(longMatch)) return;
    const tiles = shuffle(fieldData, longMatch, random);
    fieldData.actionsStack.addAction({ actionType: 'shuffle', tiles, isSilent: !this.gameState.firstMove });
  }

  /**
   * After a win: sets off all bombs, then turns the moves left into line bombs, across and down in turn, and
   * sets these off, too.
   */
  celebrate(): void {
    this.setOffBombs();
    if (this.level <= LVL_OPEN_BONUS_BOMBS) return;
    const left = this.gameState.getLeftMoves();
    for (let placed = 0; placed < left; placed += 1) {
      this.specials.createSpecTile(placed % 2 === 0 ? 'random_gorizont' : 'random_vertical', WEAKEST);
      this.gameState.takeMoves(1);
    }
    if (left > 0) this.setOffBombs();
  }

  private setOffBombs(): void {
    const chain = this.longMatch.takeAllBombs();
    this.longMatch.clear(true);
    if (chain.length > 0) this.match(chain);
  }

  /** Adds moves bought after a defeat: the level goes on, and `end` reports once more. */
  addMoves(count: number): void {
    this.gameState.addMoves(count);
    this.isGameEnded = false;
  }

  /** Reports the end to the book. Further calls do nothing, unless the book has refused. */
  end(): void {
    if (this.isGameEnded) return;
    const { gameState } = this;
    this.isGameEnded = this.book.endLevel({ doneMoves: gameState.getDoneMoves(), isWin: gameState.isWin });
  }
}

/** Draws a hero for each colour: in every play all five, even where the level names the hero. */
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
