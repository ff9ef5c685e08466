// A tile on the field: a piece, an obstacle or a special, perhaps under a blocker.
import { type Scheme, schemeOf } from '../tables/specials.ts';
import { BLACK_BOMB_CID, getObject, ROUNDER, type TileRecord } from '../tables/tiles.ts';
import type { TilePos } from './places.ts';

export interface OwnData {
  cid: number;
  hp?: number;
  movable?: boolean;
  matchable?: boolean;
  /** Of a special: its colour and its level. */
  pieceCID?: number;
  lvl?: number;
}

/** Hit points that can be lost once in a match at most. */
class Toughness {
  private lastMatchID: number | undefined;

  constructor(public hp: number) {}

  lose(points: number, matchID: number): void {
    if (this.lastMatchID === matchID || this.hp < 1) return;
    this.lastMatchID = matchID;
    this.hp = Math.max(0, this.hp - points);
  }

  /** Protects the hit points for the rest of this match. */
  spare(matchID: number): void {
    this.lastMatchID = matchID;
  }
}

export class BlockerData {
  private readonly toughness: Toughness;
  readonly cid: number;

  constructor({ cid, hp = 1 }: { cid: number; hp?: number }) {
    this.cid = cid;
    this.toughness = new Toughness(hp);
  }

  get hp(): number {
    return this.toughness.hp;
  }

  get immortal(): boolean {
    return getObject(this.cid).immortal === true;
  }

  lose(points: number, matchID: number): void {
    if (!this.immortal) this.toughness.lose(points, matchID);
  }
}

export class FrontTileData {
  blocker: BlockerData | undefined;
  /** `isUnder`: a bomb of the chain that hits this tile. `matchInitiator`: the bomb that made it join. */
  isUnder: FrontTileData | undefined;
  matchInitiator: FrontTileData | undefined;
  /** Earlier `ownData`, kept while a chain has changed the tile; the newest is last. */
  private readonly changes: OwnData[] = [];
  private readonly toughness: Toughness | undefined;

  constructor(
    public ownData: OwnData,
    public pos: TilePos,
  ) {
    if (this.cdData.type === 'nearer') this.toughness = new Toughness(ownData.hp ?? 1);
  }

  get cid(): number {
    return this.ownData.cid;
  }

  get cdData(): TileRecord {
    return getObject(this.cid);
  }

  /** Only obstacles have hit points. */
  get hp(): number | undefined {
    return this.toughness?.hp;
  }

  get movable(): boolean {
    return this.ownData.movable ?? this.cdData.type !== 'nearer';
  }

  get matchable(): boolean {
    const isBlackBomb = this.cid === ROUNDER && this.ownData.pieceCID === BLACK_BOMB_CID;
    return !isBlackBomb && (this.ownData.matchable ?? this.cdData.type !== 'nearer');
  }

  get isBomber(): boolean {
    return this.cdData.kind === 'bomber';
  }

  get isConverter(): boolean {
    return this.cdData.kind === 'converter';
  }

  isSimplePiece(): boolean {
    return this.cdData.type === 'piece';
  }

  /** The tile's colour in a chain. */
  getPieceCID(): number {
    return this.ownData.pieceCID ?? this.cid;
  }

  /** The cells that a special hits, seen from its own. */
  get scheme(): Scheme {
    return schemeOf(this.cid, this.getPieceCID(), this.ownData.lvl ?? 1);
  }

  hasHp(): boolean {
    return this.hp !== undefined && this.hp > 0;
  }

  hasBlocker(): boolean {
    return this.blocker !== undefined;
  }

  /** The damage of a chain that passes beside the tile. */
  affect(matchID: number): void {
    this.lose(1, matchID);
  }

  /** The damage to a tile in the chain, or hit by a bomb. */
  applyFatalDamage(matchID: number): void {
    this.lose(Number.POSITIVE_INFINITY, matchID);
  }

  /** A blocker takes the damage in place of its tile. */
  private lose(points: number, matchID: number): void {
    if (!this.blocker) this.toughness?.lose(points, matchID);
    if (!this.blocker || this.blocker.immortal) return;
    this.blocker.lose(points, matchID);
    this.toughness?.spare(matchID);
    if (this.blocker.hp < 1) this.blocker = undefined;
  }

  /** Call this when the chain is over: its changes to the tile can't be taken back any more. */
  release(): void {
    this.isUnder = undefined;
    this.matchInitiator = undefined;
    this.changes.length = 0;
  }

  change(own: Partial<OwnData>): void {
    this.changes.push(this.ownData);
    this.ownData = { ...this.ownData, ...own };
  }

  recoilChange(): void {
    this.ownData = this.changes.pop() ?? this.ownData;
  }
}
