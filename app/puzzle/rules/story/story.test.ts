import { describe, expect, test } from 'vitest';
import { shaped } from '../../../kit/rules/shape.ts';
import { getObjects, titleOf } from './location-data.ts';
import { NEW_RECORD } from './player-record.ts';
import { Profile } from './profile.ts';
import { eveningOf, getTasksNow, offersOf, type TasksData } from './tasks.ts';
import { TasksTable } from './tasks-table.ts';
import { convertTimeInDay, toClock } from './time-texts.ts';
import { boosterUnlocked } from './trades.ts';
import { schedule } from './typing.ts';

/** Opens the profile of a player with this stored record, on a clock that the test moves. */
function open(stored: object = {}) {
  let [now, saves] = [1_000_000, 0];
  const profile = new Profile(
    shaped(NEW_RECORD, stored),
    () => now,
    () => (saves += 1),
  );
  const { dataBD } = profile;
  const wait = (seconds: number) => {
    for (let i = 0; i < seconds; i += 1) {
      now += 1;
      profile.updateTimeLives();
    }
  };
  const play = (isWin: boolean, selectedBusters = [false, false, false]) => {
    profile.startLevel({ level: dataBD.level, selectedBusters });
    profile.firstMove();
    profile.endLevel({ isWin });
    if (isWin) profile.winLevel(50);
  };
  return { profile, dataBD, wait, play, saves: () => saves, sleep: (seconds: number) => (now += seconds) };
}

const at = (day: number, complete = '', steps = ''): TasksData => ({
  day,
  progress: { complete, steps, time: '' },
});

describe('lives', () => {
  test('a lost level costs one, which comes back at once, and the next after half an hour', () => {
    const { profile, dataBD, wait, play } = open();
    play(false);
    expect(dataBD.lives.now).toBe(4);
    wait(1);
    expect(dataBD.lives).toMatchObject({ now: 5, waitTime: 1_001_801 });
    play(false);
    play(false);
    play(true);
    expect(dataBD.lives.now).toBe(3);
    wait(1799);
    expect([dataBD.lives.now, profile.timeHard]).toEqual([3, 1]);
    wait(1);
    expect(dataBD.lives.now).toBe(4);
  });

  test('a player who comes back has all lives, and the wait goes on', () => {
    const { profile, dataBD, sleep } = open({
      lives: { now: 2, waitTime: 1_001_200 },
      unlimite_time: 1_000_300,
    });
    expect([dataBD.lives.now, profile.timeHard, profile.timeLifeUnlimite]).toEqual([5, 1200, 300]);
    sleep(1000);
    expect([profile.timeHard, profile.timeLifeUnlimite]).toEqual([200, 0]);
  });

  test.each([
    // the wait's end, seconds asleep → lives and the next wait
    [1500, 1499, 0, 1],
    [1500, 1500, 1, 1800],
    [1500, 3500, 2, 1600],
    [1500, 10_800, 5, 1800],
    [31_536_000, 1, 0, 1800],
  ])('with none left and %i s to wait, %i s of sleep bring %i', (end, asleep, lives, next) => {
    const { profile, dataBD, play, sleep } = open({ lives: { waitTime: 1_000_000 + end } });
    for (let level = 0; level < 5; level += 1) play(false);
    sleep(asleep);
    profile.updateTimeLives();
    expect([dataBD.lives.now, profile.timeHard]).toEqual([lives, next]);
  });

  test('for five hours levels can be played without lives, which never fall below 0', () => {
    const { profile, dataBD, play, wait } = open({
      lives: { waitTime: 1_009_000 },
      resources: { money: 1500 },
    });
    for (let level = 0; level < 6; level += 1) play(false);
    expect([dataBD.lives.now, profile.canPlay]).toEqual([0, false]);
    expect(profile.buy('lives5hours')).toBe(true);
    expect(dataBD).toMatchObject({ unlimite_time: 1_018_000, lives: { now: 0 }, resources: { money: 0 } });
    expect([profile.canPlay, profile.buy('lives5')]).toEqual([true, false]);
    wait(1);
    expect(profile.timeLifeUnlimite).toBe(17_999);
  });

  test('the first move of a play is booked once, with the boosters chosen for it', () => {
    const { profile, dataBD, play } = open({ resources: { start_busters: '2,0,1' } });
    play(false, [true, false, true]);
    expect(dataBD).toMatchObject({ lives: { now: 4 }, resources: { start_busters: '1,0,0' } });
    const log = console.error;
    console.error = () => {};
    expect(profile.firstMove()).toBe(false);
    console.error = log;
    expect(dataBD.lives.now).toBe(4);
  });
});

test('a won level is in the record at its end, and its firework only adds coins', () => {
  const { profile, dataBD, saves } = open({ resources: { money: 100 } });
  profile.startLevel({ level: 1, selectedBusters: [] });
  profile.endLevel({ isWin: true });
  expect([saves(), dataBD]).toMatchObject([1, { level: 2, resources: { money: 150, stars: 1 } }]);
  profile.winLevel(63);
  expect([saves(), dataBD]).toMatchObject([2, { level: 2, resources: { money: 163, stars: 1 } }]);
});

test('a price is paid where the coins are just enough, and three boosters come for it', () => {
  const { profile, dataBD } = open({ resources: { money: '900' } });
  expect(profile.buy('bust3')).toBe(false);
  expect(profile.buy('bust2')).toBe(true);
  expect(dataBD.resources).toMatchObject({ money: 0, start_busters: '0,3,0' });
});

test('boosters open at levels 12, 20 and 24, for those who have none', () => {
  expect([11, 12, 13, 20, 24].map((level) => boosterUnlocked(level, [0, 0, 0]))).toEqual([
    undefined,
    0,
    undefined,
    1,
    2,
  ]);
  expect(boosterUnlocked(12, [1, 0, 0])).toBeUndefined();
});

describe('tasks', () => {
  test('the star of level 1 pays for the first task, and those of 99 levels for all', () => {
    const { profile, dataBD, play } = open();
    /** Pays as far as the stars reach. Returns the task that they are too few for. */
    const payAll = () => {
      let task = offersOf(dataBD.tasksData)[0];
      while (task && profile.payStep(task)) task = offersOf(dataBD.tasksData)[0];
      return task?.task.title[1];
    };
    play(true);
    payAll();
    const { complete } = dataBD.tasksData.progress;
    expect(complete, 'the first task has to cost 1 star: the player has no more').toBe('1');
    while (dataBD.level < 100) play(true);
    expect(payAll(), '99 levels bring 99 stars, and the tasks cost more: make one cheaper').toBeUndefined();
    expect(dataBD.tasksData.day).toBeGreaterThanOrEqual(TasksTable.length);
  });

  test('a task of several steps takes a price for each, and tells its story with the last', () => {
    const [first, last] = TasksTable[0]![7]!.stars;
    const { profile, dataBD } = open({
      resources: { stars: first! + last! },
      tasksData: { day: 1, progress: { complete: '1;2;3;4;5;6;7' } },
    });
    const pay = () => {
      const [offer] = offersOf(dataBD.tasksData);
      profile.payStep(offer!);
      const { day, progress } = dataBD.tasksData;
      return [offer!.price, offer!.sketch?.[0], day, progress.steps, progress.complete.slice(-2)];
    };
    expect(pay()).toEqual([first, undefined, 1, '8:1', ';7']);
    expect(pay()).toEqual([last, 'sketch_8', 1, '', ';8']);
    expect(pay()[2]).toBe(1);
    dataBD.resources.stars = 1;
    expect(pay()).toEqual([1, 'sketch_9', 2, '', '']);
    expect(dataBD.tasksData.tasks).toHaveLength(14);
  });

  test.each([
    // what a damaged record counts → payments until the task is complete
    ['8:99', 1],
    ['8:x', 2],
  ])('steps that read %s take stars only %i more times', (steps, payments) => {
    const { profile, dataBD } = open({
      resources: { stars: 9 },
      tasksData: { progress: { complete: '1;2;3;4;5;6;7', steps } },
    });
    for (let paid = 0; paid < payments; paid += 1) profile.payStep(offersOf(dataBD.tasksData)[0]!);
    expect(dataBD.tasksData.progress).toMatchObject({ complete: '1;2;3;4;5;6;7;8', steps: '' });
  });

  test.each([
    ['a pair is offered together', at(2, '1;2;3;4;5;6;7;8;9'), [10, 11]],
    ['and what is left of it alone', at(2, '1;2;3;4;5;6;7;8;9;10'), [11]],
    ['after the last day there is nothing', at(7), []],
  ])('%s', (_, tasksData, ids) => {
    expect(offersOf(tasksData).map(({ id }) => id)).toEqual(ids);
  });

  test.each([
    [at(1), undefined],
    [at(1, '1;2;3;4;5;6'), undefined],
    [at(1, '1;2;3;4;5;6;7'), 0.7],
    [at(1, '1;2;3;4;5;6;7;8'), 0.65],
    [at(6, '1;2;3'), undefined],
    [at(7), undefined],
  ])('the evening comes with the last two of a day: %j', (tasksData, brightness) => {
    expect(eveningOf(tasksData)).toBe(brightness);
  });

  test('each story has a line of its own, short enough to be typed', () => {
    const stories = TasksTable.flat().flatMap(({ sketch }) => (sketch ? [sketch] : []));
    for (const language of [1, 2] as const) {
      const lines = stories.map((story) => story[language]);
      expect(lines.filter((line, i) => lines.indexOf(line) < i)).toEqual([]);
      expect(lines.filter((line) => line.length > 48)).toEqual([]);
    }
  });

  test('the record keeps the day’s tasks as texts', () => {
    const stars = TasksTable[1]![8]!.stars.map(String);
    expect(getTasksNow(2)[8]).toMatchObject({ id_task: '9', stars, sketch: ['', 'sketch_18'] });
    expect(getTasksNow(6)[4]).toMatchObject({ title: '', stars: '3', steps: '3', sketch: '' });
  });
});

describe('the island', () => {
  const shown = (tasksData: TasksData) => getObjects(tasksData).map(({ img }) => img.replace('.png', ''));

  test.each([
    ['a new record', at(1), ['brevno', 'lians', 'zarosly', 'rykzak_1'], ['rykzak_2', 'cat_sit']],
    ['half a shelter', at(1, '1;2;3;4;5;6;7', '8:1'), ['ykrutie_1', 'koster_2'], ['ykrutie_2', 'koster_1']],
    ['a damaged one', at(1, '1;2;3;4;5;6;7', '8:99'), ['ykrutie_1'], ['ykrutie_2']],
    ['the whole of it', at(1, '1;2;3;4;5;6;7;8'), ['ykrutie_2'], ['ykrutie_1']],
    ['two steps of a hut', at(2, '4;5;12', '13:2'), ['shalash_2', 'yashik_open'], ['shalash_1', 'shalash_3']],
    ['rain in the night', at(3), ['koster_1', 'posle_dojda'], ['koster_2']],
    ['a cabin', at(4, '1;2;3;4'), ['home_1', 'home_2', 'home_3'], ['shalash_3', 'shalash_2']],
  ])('%s', (_, tasksData, there, gone) => {
    const things = shown(tasksData);
    expect(things).toEqual(expect.arrayContaining(there));
    expect(things.filter((thing) => gone.includes(thing))).toEqual([]);
  });

  test('each day but the first begins with its title', () => {
    expect([at(1), at(2), at(2, '1'), at(8)].map((tasksData) => titleOf(tasksData, true))).toEqual([
      undefined,
      'text_day2_EN',
      undefined,
      undefined,
    ]);
  });
});

test('times are written short, and each letter of a line has its moment', () => {
  expect([299, 3600, 18_000].map(toClock)).toEqual(['04:59', '01:00:00', '05:00:00']);
  expect([43_199, 43_200, 90_000].map(convertTimeInDay)).toEqual([undefined, 1, 2]);
  expect(schedule('Ох, да!')).toEqual([70, 140, 210, 460, 580, 650, 720]);
});
