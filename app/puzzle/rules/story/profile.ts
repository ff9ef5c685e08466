// The player while he is here: his lives and their clock, his start boosters, and the book of the level he plays.
import { boostersIn, MOST_LIVES, type PlayerRecord } from './player-record.ts';
import { getTasksNow, recordStep, type Step } from './tasks.ts';
import { GOODS, type Goods } from './trades.ts';

/** What has changed a record, in the words of the makers' game server. */
export type Deed = { event: string } & Readonly<Record<string, string | number>>;

type Keep = (record: PlayerRecord, deed?: Deed) => void;

/** The play of a level, from its start to its end. */
interface Run {
  level: number;
  selectedBusters: readonly boolean[];
  hasMoved: boolean;
}

export class Profile {
  /** How many of each start booster the player has. */
  startBusters: number[] = [];
  dataBD!: PlayerRecord;
  /** Hear of each purchase, and of each level that is won; coins are those that the player has then. */
  onTrade: (goods: Goods) => void = () => {};
  onLevelUp: (level: number, coins: number) => void = () => {};
  private run: Run | undefined;

  constructor(
    dataBD: PlayerRecord,
    /** Seconds since 1970. */
    private readonly time: () => number,
    public keep: Keep,
  ) {
    this.become(dataBD);
  }

  /** Whoever comes back finds all his lives, unless told. */
  become(dataBD: PlayerRecord, lives = MOST_LIVES): void {
    this.dataBD = dataBD;
    this.startBusters = boostersIn(dataBD.resources.start_busters);
    dataBD.tasksData.tasks = getTasksNow(dataBD.tasksData.day);
    dataBD.lives.now = lives;
  }

  save(deed?: Deed): void {
    this.keep(this.dataBD, deed);
  }

  // ---- lives

  /** Whether a level can be started. */
  get canPlay(): boolean {
    return this.dataBD.lives.now > 0 || this.timeLifeUnlimite > 0;
  }

  /** Seconds until the next life; 0 while none is on its way. */
  get timeHard(): number {
    return this.until(this.dataBD.lives.waitTime);
  }

  /** Seconds in which levels need no life. */
  get timeLifeUnlimite(): number {
    return this.until(this.dataBD.unlimite_time);
  }

  /**
   * Once a second, but not while the phone sleeps: whatever has become due meanwhile comes now. A life that is taken
   * while none is on its way comes back at once, and starts the wait.
   */
  updateTimeLives(): void {
    const { lives } = this.dataBD;
    const now = this.time();
    const latest = now + lives.maxWait;
    if (lives.waitTime > latest) {
      // The clock was ahead when the wait began.
      lives.waitTime = latest;
      this.save();
    }
    if (lives.now >= MOST_LIVES || lives.waitTime > now) return;
    while (lives.now < MOST_LIVES && lives.waitTime <= now) {
      lives.now += 1;
      lives.waitTime += lives.maxWait;
    }
    if (lives.waitTime <= now) lives.waitTime = latest;
    this.save({ event: 'getData' });
  }

  // ---- the book of a level

  startLevel({ level, selectedBusters }: Omit<Run, 'hasMoved'>): void {
    this.run = { level, selectedBusters, hasMoved: false };
  }

  /** It costs a life, and the boosters that were chosen. Tells whether it was taken down. */
  firstMove(): boolean {
    const { run, dataBD } = this;
    if (!run) return refuse('Вы не начинали уровень');
    if (run.hasMoved) return refuse('Первый ход этой игры уже был сделан ранее');
    run.hasMoved = true;
    this.addBusters(run.selectedBusters.map((isChosen) => (isChosen ? -1 : 0)));
    dataBD.lives.now = Math.max(0, dataBD.lives.now - 1);
    this.save({ event: 'minLive', busters: dataBD.resources.start_busters });
    return true;
  }

  /** A level that is won gives its life back. */
  endLevel({ isWin }: { isWin: boolean }): boolean {
    if (!this.run) return refuse('Вы не начинали уровень');
    const { lives } = this.dataBD;
    if (isWin) lives.now = Math.min(MOST_LIVES, lives.now + 1);
    return true;
  }

  winLevel(money: number, left_steps = 0): void {
    const { resources } = this.dataBD;
    resources.money += money;
    resources.stars += 1;
    this.dataBD.level += 1;
    this.save({ ...this.endOfLevel('levelUp'), left_steps, money, victory: 1 });
    this.onLevelUp(this.dataBD.level, resources.money);
  }

  /** `progress`: how much of its goals was reached, in percent. */
  loseLevel(progress: number): void {
    this.save({ ...this.endOfLevel('GameOver'), victory: 0, progress_to_victory: progress });
  }

  private endOfLevel(status: string): Deed {
    return { event: 'completeLevel', status, level: this.run?.level ?? this.dataBD.level };
  }

  /** A video has doubled what a win brought. */
  earn(money: number): void {
    this.dataBD.resources.money += money;
    this.save({ event: 'moneyLevelX2', money_plus: money });
  }

  // ---- what coins and stars buy

  get coins(): number {
    return this.dataBD.resources.money;
  }

  /** Takes the coins and gives the goods; false, and nothing has changed, where there are too few. */
  buy(goods: Goods): boolean {
    const { resources, lives } = this.dataBD;
    const { price, busters, hasLives, unlimited, event } = GOODS[goods];
    if (resources.money < price) return false;
    resources.money -= price;
    if (busters) this.addBusters(busters);
    if (hasLives) lives.now = MOST_LIVES;
    if (unlimited) this.dataBD.unlimite_time = this.time() + unlimited;
    this.save({ event, ...(busters && { busters: resources.start_busters }) });
    this.onTrade(goods);
    return true;
  }

  /** Pays the next step of a task with stars; false where there are too few. */
  payStep(step: Step): boolean {
    const { resources, tasksData } = this.dataBD;
    if (resources.stars < step.price) return false;
    resources.stars -= step.price;
    recordStep(tasksData, step);
    tasksData.tasks = getTasksNow(tasksData.day);
    this.save({ event: 'completeTask', task: step.id });
    return true;
  }

  /** Stored with the next save. */
  addBusters(counts: readonly number[]): void {
    counts.forEach((count, kind) => {
      this.startBusters[kind] = Math.max(0, this.startBusters[kind]! + count);
    });
    this.dataBD.resources.start_busters = this.startBusters.join(',');
  }

  private until(moment: number): number {
    return Math.max(0, moment - this.time());
  }
}

function refuse(message: string): false {
  console.error(message);
  return false;
}
