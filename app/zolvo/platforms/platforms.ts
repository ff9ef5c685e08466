// Where players come from. Each platform keeps their things, grants upgrades and knows their friends in its own way.
import type { ShipNumber } from '../rules/ships.ts';
import type { Line } from '../rules/upgrades.ts';
import * as save from '../save.ts';
import { MorluneAdapter, type PlayerRecord, type ShipRecord } from './morlune.ts';
import { VkAdapter } from './vk.ts';

export interface Platform {
  /** Kept once the game may start. What the player owns is handed over as soon as it is known. */
  start(own: (things: save.Things) => void): Promise<void>;
  upgrade(ship: ShipNumber, line: Line, grade: number): Promise<boolean>;
  inviteFriend(id: number, message: string): void;
}

const local: Platform = {
  async start(own) {
    own(save.load());
  },
  upgrade: async () => true,
  inviteFriend() {},
};

const mobile: Platform = { async start() {}, upgrade: async () => false, inviteFriend() {} };

const viewer = (): [viewer_id: string, platform: string, auth_key: string] => {
  const { viewer_id = '', auth_key = '' } = VkAdapter.queryString;
  return [String(viewer_id), 'vk', String(auth_key)];
};

const vk: Platform = {
  /** Whatever fails, the game starts. */
  async start(own) {
    try {
      await VkAdapter.init();
      const [viewer_id, platform, auth_key] = viewer();
      MorluneAdapter.login(viewer_id, platform, auth_key)
        .then((record) => record && own(thingsOf(record)))
        .catch(() => VkAdapter.error('login'));
      const users = await MorluneAdapter.getHighScores(viewer_id, platform, auth_key);
      const playing = await VkAdapter.getAppUsers();
      const friends = await MorluneAdapter.getHighFriendsScores(viewer_id, platform, playing, auth_key);
      await VkAdapter.getUsersInfo(users, friends);
    } catch (reason) {
      console.info('Not available here:', reason);
    }
  },
  async upgrade(ship, line, grade) {
    const [viewer_id, platform, auth_key] = viewer();
    const number = line.replace('grade', '');
    try {
      const reply = await MorluneAdapter.upgrade(viewer_id, platform, ship, number, grade, auth_key);
      return reply.response === 'Okay';
    } catch {
      return false;
    }
  },
  inviteFriend: VkAdapter.showRequestBox,
};

function thingsOf({ money, ships, ships2, ships3 }: PlayerRecord): save.Things {
  const things = { money: Number.parseInt(money, 10) || 0, ships: save.newShips() };
  for (const [number, record] of Object.entries({ '1': ships, '2': ships2, '3': ships3 })) {
    const { grade_1, grade_2, grade_3 } = (record || {}) as Partial<ShipRecord>;
    if (grade_1 === undefined) continue;
    Object.assign(things.ships[number as ShipNumber], { grade1: grade_1, grade2: grade_2, grade3: grade_3 });
  }
  return things;
}

export const PLATFORMS = { tlg: local, vk, mobile };
