// Lets volunteers test levels: the game server names the levels, and counts wins and attempts.
import { retry } from '../kit/outside/fetch.ts';
import { oneOf } from '../kit/rules/chance.ts';
import { testing, user_id } from './editions.ts';
import { askGame } from './game-server.ts';
import { player } from './player.ts';
import type { LevelEnd } from './screen-data.ts';

interface Standing {
  run: number | string;
  training: number | string;
  /** Level numbers, joined by commas. */
  levels_testing: string;
  stars: number | string;
  total_attempts: number | string;
  version: number | string;
}

/** Kept for the whole visit: the next training level, and the first version that the server has named. */
const visit = { testLvlTraning: 1, versionTestSystem: '' };

export class TestingSystem {
  /** Whether testing is open. */
  run = true;
  /** Whether the tester has finished the training levels. */
  training = false;
  arrLevelsTest: number[] = [];
  stars = 0;
  total_attempts = 0;
  version = '';

  async getInfoTestingSystem(): Promise<void> {
    const standing = await askGame<Standing>('php/getData', { user_id, event: 'getInfoSystemTesting' });
    this.run = Number(standing.run) === 1;
    this.training = Number(standing.training) === 1;
    this.arrLevelsTest = standing.levels_testing.split(',').map(Number).filter(Boolean);
    this.stars = Number(standing.stars);
    this.total_attempts = Number(standing.total_attempts);
    this.version = String(standing.version);
    visit.versionTestSystem ||= this.version;
    player.dataBD.resources.stars = this.stars;
  }

  /** True when the server has changed to another version since the page was opened. */
  get isOutdated(): boolean {
    return this.version !== visit.versionTestSystem;
  }

  get testLvlTraning(): number {
    return visit.testLvlTraning;
  }

  /** The level that the tester plays next; undefined while there is nothing to test. */
  takeLevel(): number | undefined {
    return this.training ? this.getNumLvlTest() : visit.testLvlTraning++;
  }

  private getNumLvlTest(): number | undefined {
    return this.arrLevelsTest.length > 0 ? oneOf(Math.random, this.arrLevelsTest) : undefined;
  }
}

/** Reports how the last level went, then asks the server how the testing stands until an answer comes. */
export async function askForStanding(end: Partial<LevelEnd>): Promise<TestingSystem> {
  const standing = new TestingSystem();
  if (end.result && end.result !== 'left') await reportLevel(end as LevelEnd).catch(console.info);
  await retry(() => standing.getInfoTestingSystem());
  return standing;
}

async function reportLevel({
  result,
  level,
  money = 0,
  movesLeft = 0,
  progress = 0,
}: LevelEnd): Promise<void> {
  const end: Record<string, string | number> =
    result === 'won'
      ? { status: testing ? 'levelUp' : 'VictoryTesting', left_steps: movesLeft, money, victory: 1 }
      : { status: testing ? 'GameOver' : 'GameOverTesting', progress_to_victory: progress, victory: 0 };
  await askGame('php/getData', { user_id, event: 'completeLevel', level, ...end });
}
