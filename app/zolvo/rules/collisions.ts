// Finds the collisions in each step, and what comes of them.
import type { Asteroid } from './asteroids.ts';
import type { Body } from './bodies.ts';
import type { Flight } from './flight.ts';

/** What an asteroid and the ship lose in each step that they touch: hit points and armour. */
const RUB = { asteroid: 0.5, ship: 1 };
/** The armour that a boss's shot takes. */
const BOSS_SHOT = 10;

export function checkCollide(flight: Flight): void {
  const { ship, boss, guns, asteroids, boosters, crystals } = flight;
  if (ship.alive) meetAsteroids(flight);
  for (const gun of guns) {
    for (const shot of gun.shots.all) if (shot.alive) shot.alive = !hitsAsteroid(flight, shot);
  }
  for (const booster of boosters.all) {
    if (!booster.alive || !ship.alive || !booster.touches(ship)) continue;
    booster.alive = false;
    flight.takeBooster(booster);
  }
  for (const crystal of crystals.all) {
    if (!crystal.alive || !ship.alive || !crystal.touches(ship)) continue;
    crystal.alive = false;
    flight.takeCrystal(crystal);
  }
  if (flight.bossTime) fightBoss(flight);
  else if (boss.alive) flight.endBoss();

  const { height } = flight.area;
  for (const asteroid of asteroids.all) if (asteroid.y > height) asteroid.alive = false;
  for (const crystal of crystals.all) if (crystal.y > height) crystal.alive = false;
  for (const booster of boosters.all) if (booster.top > height) booster.alive = false;
}

function meetAsteroids(flight: Flight): void {
  const { ship, asteroids, area } = flight;
  for (const asteroid of asteroids.all) {
    if (!asteroid.alive || !ship.alive || !asteroid.touches(ship)) continue;
    asteroid.hp -= RUB.asteroid;
    if (asteroid.hp <= 0) flight.burst(asteroid);
    rub(flight);
  }
  // The ship is pushed away last: one push could part it from another asteroid that it touches as well.
  for (const asteroid of asteroids.all) {
    if (asteroid.alive && asteroid.touches(ship)) ship.backOff(asteroid, area);
  }
}

function rub(flight: Flight): void {
  flight.takeBlow(RUB.ship);
  flight.warnCollide = true;
  flight.guiWarningChange(true);
}

function hitsAsteroid(flight: Flight, shot: Body): boolean {
  for (const asteroid of flight.asteroids.all) {
    if (!asteroid.alive || !asteroid.touches(shot)) continue;
    hit(flight, asteroid);
    return true;
  }
  return false;
}

function hit(flight: Flight, asteroid: Asteroid): void {
  flight.recalcScores();
  asteroid.hp -= flight.damage;
  asteroid.feel('shot');
  asteroid.showCracks();
  if (asteroid.hp <= 0) flight.burst(asteroid);
}

function fightBoss(flight: Flight): void {
  const { ship, boss, guns, area } = flight;
  for (const shot of boss.gun.shots.all) {
    if (!shot.alive || !ship.alive || !shot.touches(ship)) continue;
    shot.alive = false;
    flight.guiWarningChange(true);
    flight.takeBlow(BOSS_SHOT, true);
  }
  if (ship.alive && boss.touches(ship)) {
    ship.backOff(boss, area);
    rub(flight);
  }
  for (const gun of guns) {
    for (const shot of gun.shots.all) {
      if (!shot.alive || !boss.touches(shot)) continue;
      shot.alive = false;
      if (boss.entering || !flight.bossTime) continue;
      flight.recalcScores();
      boss.hp -= flight.damage;
      boss.feel('shot');
      if (boss.hp <= 0) flight.beatBoss();
    }
  }
}
