// The map: pins lead to the levels, and the player's marker climbs from one to the next.
import type Phaser from 'phaser';
import { attempt } from '../../kit/outside/attempt.ts';
import { ScrollList } from '../../kit/screen/ScrollList.ts';
import { State } from '../../kit/screen/state.ts';
import { levelSheets, mapSheets } from '../assets.ts';
import { FriendsData } from '../friends.ts';
import { arrive, crossOver, isPin, type Journey, journeyDue, pinOf } from '../rules/journey.ts';
import { LAST_LEVEL, LEVELS_ON_A_MAP, MAPS, mapOf } from '../rules/progress.ts';
import { showInterstitial } from '../services/ads.ts';
import { tagPlayer } from '../services/push.ts';
import { system } from '../services/system.ts';
import { session } from '../session.ts';
import { Lang } from '../texts/texts.ts';
import { UserData } from '../user-data.ts';
import { LevelMap, MAP } from '../views/LevelMap.ts';
import { belowNotch } from '../views/safe-area.ts';
import { MAP_BAR, TopBar } from '../views/TopBar.ts';
import { Traveller } from '../views/Traveller.ts';
import { SOFT } from '../views/transitions.ts';
import { Veil } from '../views/Veil.ts';
import { depart } from './depart.ts';
import { offerDailyReward } from './menu/daily-reward.ts';
import { FriendsRace } from './menu/FriendsRace.ts';
import { talkOfRating } from './menu/rating.ts';
import type { MapScreen } from './menu/screen.ts';
import { followHand, sayFarewell, welcome } from './menu/welcome.ts';

const FADE = 300;
/** At this level the network offers to put a shortcut to the game on the phone. */
const ASKS_FOR_SHORTCUT = 3;
/**
 * Where the map is scrolled to at first: `top` pixels from its top for pins above the fifth, else `foot`
 * pixels from its foot. The first map and the others differ.
 */
const FIRST_SIGHT = { first: { top: 0, foot: 0 }, others: { top: 125, foot: 234 } };
/** How far the marker keeps from the upper edge of the screen, where the bar hangs, and from the lower. */
const IN_SIGHT = { above: 170, below: 140 };

export class Menu extends State implements MapScreen {
  topBar!: TopBar;
  private friends!: FriendsRace;
  private list!: ScrollList;
  private map!: LevelMap;
  private frBlock!: Veil;

  get texts() {
    return Lang.str;
  }

  create(): void {
    const { game } = UserData;
    this.forgetOtherMaps();
    session.usedTips = [0, 0, 0, 0];
    UserData.putUser();
    attempt(FriendsData.updateFriends);
    if (game.level === ASKS_FOR_SHORTCUT) this.page.network.suggestShortcut();
    tagPlayer('lvl', game.level);
    // An iPhone reports motion only after a tap that asks for it, which has to come before the first shake.
    if (system.platform === 'mobile') this.page.shell.askForMotion();
    this.input.on('pointerdown', () => this.play('audioGmTap'));
    const journey = journeyDue(game, session);
    this.friends = new FriendsRace(this);
    this.showMap(journey);
    this.topBar = new TopBar(this, game, { back: () => this.page.leave() }, MAP_BAR);
    this.frBlock = new Veil(this, 'frBlock').setVisible(false);
    new Veil(this, 'mapFade', 1).lift(FADE);
    this.friends.placeOn(this.map);
    const marker = new Promise<void>((resolve) => this.placeMarker(journey, resolve));
    const isNew = welcome(this);
    const leaves = this.checkPush();
    // A video from the last level may pay only now: the map opens anew, and shows what that has brought.
    this.onLeave(this.page.ads.listen(({ type }) => type === 'reward' && this.page.go('Menu')));
    showInterstitial(this.page);
    if (isNew || leaves) return;
    const present = new Promise<void>((resolve) => offerDailyReward(this, resolve));
    // The farmer waits until the marker rests and the daily reward is taken.
    void Promise.all([marker, present]).then(() => {
      this.hearFarmer();
      // Load the next level now: most players go on with it.
      this.expectLevel(Math.min(game.level, LAST_LEVEL));
    });
  }

  play(sound: string): void {
    if (UserData.settings.sounds === 1) this.page.sounds.play(sound);
  }

  block(isBlocked: boolean): void {
    this.frBlock.setVisible(isBlocked);
  }

  startLevel(level: number): void {
    UserData.game.currentLevel = level;
    // While the map is blocked, it is the farmer who sends the player, and no tap can stop the departure.
    void depart(this, 'Game', !this.frBlock.visible);
  }

  expectLevel(level: number): void {
    void this.page.pictures.load('Menu', levelSheets(level));
  }

  point(x: number, y: number): Phaser.GameObjects.Image {
    const hand = this.add.image(x, y, 'mapHand').setOrigin(0);
    this.map.add(hand);
    this.tweens.add({ targets: hand, y: y + 40, duration: 500, ...SOFT, yoyo: true, repeat: -1 });
    return hand;
  }

  private hearFarmer(): void {
    sayFarewell(this);
    talkOfRating(this);
  }

  /** Frees the map that the player comes from: it was shown by this same state, which keeps its pictures. */
  private forgetOtherMaps(): void {
    for (let map = 1; map <= MAPS; map++) {
      if (map !== UserData.game.map) this.page.pictures.free('Menu', mapSheets(map));
    }
  }

  private changeMap(by: 1 | -1): void {
    UserData.game.map += by;
    this.page.go('Menu');
  }

  private showMap(journey: Journey | null): void {
    const { level, map } = UserData.game;
    this.map = new LevelMap(this, {
      number: map,
      first: LEVELS_ON_A_MAP * (map - 1) + 1,
      open: level,
      up: map < MAPS ? this.texts.mapUp : null,
      down: map > 1 ? this.texts.mapDown : null,
      praise: Lang.signs.mapPraise(5 * level),
      startLevel: (chosen) => {
        followHand();
        this.startLevel(chosen);
      },
      changeMap: (by) => this.changeMap(by),
    });
    this.list = new ScrollList(this, { x: 0, y: 0, width: MAP.width, height: MAP.height }, { overflow: 0 });
    this.list.add(this.map, MAP.height);
    const table = this.add.container(0, 0, [this.list.group]);
    this.place(table, () => {
      const { realWidth, realHeight } = this.page.scale;
      const { y } = belowNotch(this.page.scale);
      const scale = realWidth / MAP.width;
      table.setScale(scale).setY(y);
      this.list.fit({ x: 0, y: 0, width: MAP.width, height: (realHeight - y) / scale });
      // A higher window shows more of the map, but nothing below its foot.
      const { last } = this.list.ends;
      if (this.list.position > last) this.list.position = last;
    });
    const { top, foot } = map === 1 ? FIRST_SIGHT.first : FIRST_SIGHT.others;
    const startsAbove = pinOf(level, map) > 5 || (journey?.way === 'back' && journey.from > LEVELS_ON_A_MAP);
    this.list.position = startsAbove ? top : this.list.ends.last - foot;
  }

  /** `onRest` is called once the marker stands at its pin, unless the farmer then comes to talk. */
  private placeMarker(journey: Journey | null, onRest: () => void): void {
    const { game } = UserData;
    const lookAt = (y: number, milliseconds: number) => this.lookAt(y, milliseconds);
    const traveller = new Traveller(this, this.map, lookAt, FriendsData.social?.face);
    if (!journey) {
      arrive(session);
      const pin = pinOf(game.level, game.map);
      if (isPin(pin)) traveller.standAt(pin);
      onRest();
      return;
    }
    this.block(true);
    // Load the next map while the marker leaves this one.
    if (journey.way === 'out') void this.page.pictures.load('Menu', mapSheets(game.map + 1));
    traveller.travel(journey, () => {
      if (journey.way === 'out') {
        crossOver(game, session);
        this.page.go('Menu');
        return;
      }
      arrive(session);
      this.block(false);
      const { friends } = this;
      const isTalk = journey.way === 'back' ? friends.comfort() : friends.checkFriendsForOvertaking();
      if (!isTalk) onRest();
    });
  }

  /** Scrolls the map just as far as it takes to see the height `y`. */
  private lookAt(y: number, duration: number): void {
    const { list } = this;
    const { first, last } = list.ends;
    const height = MAP.height - last;
    const near = Math.min(y - IN_SIGHT.above, Math.max(y + IN_SIGHT.below - height, list.position));
    const position = Math.min(last, Math.max(first, near));
    if (duration === 0) list.position = position;
    else this.tweens.add({ targets: list, position, duration, ease: 'Sine.easeInOut' });
  }

  /**
   * If a push message has promised a hint, starts the player's level at once, unless all are solved. Returns
   * whether it does.
   */
  private checkPush(): boolean {
    const { game } = UserData;
    if (session.pushed !== 'lvltips' || game.level > LAST_LEVEL) return false;
    game.map = mapOf(game.level);
    this.startLevel(game.level);
    return true;
  }
}
