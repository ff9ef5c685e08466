// The boosters and crystals that fall for the ship to pick up. A booster's number is also that of its frame
// in the picture, and of its name in the texts. A new kind takes the next number: here, in `takeBooster`
// (`flight.ts`), in `texts.ts` and in `art/zolvo/boosters.ts`.
import { type Random, whole } from '../../kit/rules/chance.ts';
import { type Area, Body } from './bodies.ts';
import type { GunKind } from './guns.ts';

/** How many kinds there are. */
export const BOOSTERS = 13;

export const FREEZE = 4;
export const REPAIR = 6;
export const SPEED = 9;
export const FUEL = 10;
export const SHIELD = 12;

/** The first four boosters mount a gun each. */
export const BOOSTER_GUNS: readonly GunKind[] = ['rocket_DSX', 'cluster_bomb', 'ray_tiled', 'rocket_BX'];

/** Kinds that never fall, and what falls in their place. */
const INSTEAD: Record<number, number> = { 5: SHIELD, 7: SPEED, 8: SPEED, 11: SHIELD };

export function drawBooster(random: Random): number {
  const drawn = whole(random, 0, BOOSTERS - 1);
  return INSTEAD[drawn] ?? drawn;
}

const SIZE = [40, 40] as const;
const DROPPED_AT = -50;
const FALLS = 80;

export class Booster extends Body {
  kind = 0;

  drop(area: Area, random: Random): void {
    this.kind = drawBooster(random);
    const left = whole(random, 10, area.width - 40);
    const half = (SIZE[0] * area.ratio) / 2;
    this.place(left + half, DROPPED_AT + half, SIZE, area.ratio);
    this.vy = FALLS * area.ratio;
  }
}

const CRYSTAL_SIZE = [24, 24] as const;
const CRYSTAL_FALLS = 180;

/** The crystal that a burst asteroid leaves. It is worth coins when the ship catches it. */
export class Crystal extends Body {
  worth = 1;

  drop(x: number, y: number, worth: number, size: number, { ratio }: Area): void {
    this.worth = worth;
    this.place(x, y, CRYSTAL_SIZE, size * ratio);
    this.vy = CRYSTAL_FALLS * ratio;
  }
}
