// The island, between the levels: the player starts the next level, or spends stars on the story's tasks.
import type Phaser from 'phaser';
import { attempt } from '../../kit/outside/attempt.ts';
import { settings } from '../../kit/outside/settings.ts';
import { State } from '../../kit/screen/state.ts';
import { islandNow, islandSoon } from '../assets.ts';
import { isSocial, opensWithAd, platform, runTestMenu, runTestSystem, videoOf } from '../editions.ts';
import { loadLevel } from '../levels/levels.ts';
import { player } from '../player.ts';
import { getObjects, titleOf } from '../rules/story/location-data.ts';
import { eveningOf, isFirstMorning, type Offer, offersOf } from '../rules/story/tasks.ts';
import { boosterUnlocked } from '../rules/story/trades.ts';
import type { LevelEnd, LevelStart as Start } from '../screen-data.ts';
import { inLanguage, languageGame, texts } from '../session.ts';
import { applySoundSettings, soundSettingsOf } from '../sound-settings.ts';
import { HelperDialog } from '../views/HelperDialog.ts';
import { offerBooster, showNewBooster } from '../views/island/booster.ts';
import { type IslandButton, notebookButton, startButton } from '../views/island/buttons.ts';
import { openComic } from '../views/island/comic.ts';
import { openHelp } from '../views/island/help.ts';
import { LevelStart } from '../views/island/LevelStart.ts';
import { Location } from '../views/island/Location.ts';
import { openLevelFailed } from '../views/island/level-failed.ts';
import { openLevelWon } from '../views/island/level-won.ts';
import { Notebook } from '../views/island/Notebook.ts';
import { openNoMoreTasks } from '../views/island/no-more-tasks.ts';
import { openOutOfLives } from '../views/island/out-of-lives.ts';
import { livesPlate, moneyPlate, starPlate } from '../views/island/plates.ts';
import { openSketch } from '../views/island/sketch.ts';
import { settingsPlate } from '../views/settings-plate.ts';

/** The last level at which the notebook offers tasks. */
const MAX_LEVEL2 = 100;
const MUSIC = { day: 'location-theme2', evening: 'nightjungle2', volume: 0.85 };

/** A player whose unlimited lives last for so many seconds sees no ad before a level. */
const SPARED = 10;

/** How long the player sees what the first star has changed before the parrot speaks, in milliseconds. */
const FIRST_LOOK = 1500;

/** The day's title that was shown last: each floats over the island once in a visit. */
let runTextDay = '';

/** False until a level has ended in this visit. In the app, that first end shows no ad. */
let hasEndedLevel = false;

export class Island extends State {
  private location!: Location;
  /** Plates, buttons and the parrot, which are hidden under some windows. */
  private over!: Phaser.GameObjects.Container;
  private cog!: Phaser.GameObjects.Container;
  private start!: IslandButton;
  private notebook!: IslandButton;
  private parrot: HelperDialog | null = null;

  create(end: Partial<LevelEnd>): void {
    const { level } = player.dataBD;
    if (!end.result) player.recordStepLearning(false);
    this.parrot = null;
    applySoundSettings(this.page);
    // There is no music until the first level is won.
    if (level > 1) this.playMusic();
    else this.page.music.stop();
    this.location = new Location(this, this.scenery);
    this.announceDay();
    this.over = this.add.container(0, 0);
    this.showPlates();
    if (!runTestSystem) {
      this.showButtons();
      this.tellWhatIsNext();
    }
    this.greet(end, this.unlockBooster());
    this.showExtras(end);
    void this.page.pictures.load(this.scene.key, islandSoon());
  }

  // ---- the island and what lies over it

  private get scenery() {
    const { tasksData } = player.dataBD;
    return { things: getObjects(tasksData), evening: eveningOf(tasksData), isHome: tasksData.day > 1 };
  }

  private playMusic(): void {
    const key = eveningOf(player.dataBD.tasksData) ? MUSIC.evening : MUSIC.day;
    this.page.music.play(key, { volume: MUSIC.volume });
  }

  private announceDay(): void {
    const title = titleOf(player.dataBD.tasksData, languageGame === 'en');
    if (!title || title === runTextDay) return;
    runTextDay = title;
    void this.page.pictures.load(this.scene.key, [title]).then((came) => {
      if (came && this.isHere) this.location.announce(title);
    });
  }

  private showPlates(): void {
    const { lives, resources } = player.dataBD;
    const left = () => ({ now: lives.now, wait: player.timeHard, unlimited: player.timeLifeUnlimite });
    if (!runTestSystem) this.over.add([livesPlate(this, left), moneyPlate(this, player)]);
    this.cog = settingsPlate(this, {
      sound: soundSettingsOf(this.page),
      corner: ({ width, height }, screen) => ({ x: screen.width - width / 10, y: 1.37 * height }),
      exit: this.hasExit ? () => void this.page.leave() : undefined,
    });
    this.over.add([
      starPlate(
        this,
        () => resources.stars,
        () => openHelp(this),
      ),
      this.cog,
    ]);
  }

  /** Only this app's own edition has a hub to return to, and a back key leads there without a button. */
  private get hasExit(): boolean {
    return platform === 'SP' && !this.page.shell.hasBackKey;
  }

  private showButtons(): void {
    this.notebook = notebookButton(this, () => this.openNotebook());
    this.start = startButton(this, player.dataBD.level, () => void this.chooseLevel());
    this.over.add([this.notebook.root, this.start.root]);
  }

  private onDisplayAllButtons(areShown: boolean): void {
    const { over, tweens } = this;
    over.setVisible(areShown);
    if (areShown) tweens.add({ targets: over, alpha: { from: 0, to: 1 }, duration: 300 });
  }

  // ---- the parrot

  private tellWhatIsNext(): void {
    const { level, tasksData } = player.dataBD;
    if (level === 1) {
      this.onDisplayAllButtons(false);
      openComic(this, () => {
        player.recordStepLearning(true);
        this.onDisplayAllButtons(true);
        this.point(texts.helperStart, this.start);
      });
    } else if (isFirstMorning(tasksData)) this.point(texts.helperNotebook, this.notebook);
  }

  /** Lets the parrot point at a button. Only that button and the settings can then be tapped. */
  private point(words: string, button: IslandButton): void {
    this.parrot = new HelperDialog(this, {
      words,
      dimmer: true,
      withButton: false,
      centred: true,
      arrow: () => ({ x: button.top().x, y: button.top().y - 36 * button.root.scale }),
    });
    this.over.add(this.parrot.root);
    if (this.hasExit) this.over.bringToTop(this.cog);
    this.over.bringToTop(button.root);
  }

  private dismissParrot(): void {
    this.parrot?.destroy();
    this.parrot = null;
  }

  // ---- levels

  private async chooseLevel(level = player.dataBD.level): Promise<void> {
    if (level === 1) player.recordStepLearning(true);
    this.dismissParrot();
    const record = await loadLevel(level);
    await this.page.reloadIfOutdated();
    if (!this.isPlayed) return;
    if (!record) {
      openNoMoreTasks(this, settings.links.community);
      return;
    }
    void this.page.prepare('Level');
    this.onDisplayAllButtons(false);
    const goals = record.goals.list.map((goal) => ({
      ...goal,
      cid: Number(goal.cid),
      count: Number(goal.count),
    }));
    const window = new LevelStart(this, {
      level,
      goals,
      owned: () => player.startBusters,
      onMissing: (kind) => offerBooster(this, kind, player, () => window.addLabelBuster()),
      onPlay: (selectedBusters) => this.play({ level, record, selectedBusters }),
      onClose: () => this.onDisplayAllButtons(true),
    });
  }

  private play(start: Start): void {
    if (!player.canPlay) {
      openOutOfLives(this, player);
      return;
    }
    if (opensWithAd.level && player.timeLifeUnlimite < SPARED) void this.page.showAd('interstitial');
    this.page.go('Level', start);
  }

  private greet(
    { result, level = 0, money = 0 }: Partial<LevelEnd>,
    notice?: (onClose?: () => void) => void,
  ) {
    if (result === 'won') {
      this.onDisplayAllButtons(false);
      openLevelWon(this, money, { onClose: () => this.afterWin(), watch: this.doubling(money), notice });
      return;
    }
    if (result === 'lost' && !runTestSystem) {
      openLevelFailed(this, level, {
        repeat: () => void this.chooseLevel(),
        close: () => this.showAdAfterLevel(),
      });
    }
    notice?.();
  }

  private afterWin(): void {
    this.onDisplayAllButtons(true);
    this.showAdAfterLevel();
    if (platform === 'SP') return;
    attempt(async () => (await import('../level-reports.ts')).reportWonLevel(this.page, player.dataBD.level));
  }

  private showAdAfterLevel(): void {
    if (opensWithAd.level) return;
    if (hasEndedLevel || platform !== 'SP') void this.page.showAd('interstitial');
    hasEndedLevel = true;
  }

  private doubling(money: number): (() => Promise<boolean>) | undefined {
    const watch = videoOf(this.page);
    return (
      watch &&
      (async () => {
        const isPaid = await watch();
        if (isPaid) player.earn(money);
        return isPaid;
      })
    );
  }

  /** Gives the player the booster that opens with this level; returns the function that shows it. */
  private unlockBooster(): ((onClose?: () => void) => void) | undefined {
    const kind = boosterUnlocked(player.dataBD.level, player.startBusters);
    if (kind === undefined) return undefined;
    player.addBusters([0, 1, 2].map((other) => (other === kind ? 1 : 0)));
    return (onClose) => showNewBooster(this, kind, onClose);
  }

  // ---- tasks

  private openNotebook(): void {
    if (this.parrot) player.recordStepLearning(true);
    this.dismissParrot();
    const { level, tasksData } = player.dataBD;
    const offers = offersOf(tasksData);
    if (level > MAX_LEVEL2 || offers.length === 0) {
      openNoMoreTasks(this, settings.links.community);
      return;
    }
    const isLesson = isFirstMorning(tasksData);
    const notebook = new Notebook(this, {
      offers,
      isLesson,
      onStart: (offer) => {
        if (isLesson) player.recordStepLearning(true);
        const isPaid = player.payStep(offer);
        notebook.window.close();
        if (isPaid) this.tell(offer);
        else openHelp(this);
      },
    });
  }

  /** Shows the sketch of a finished task, then what the step has changed on the island. */
  private tell({ sketch }: Offer): void {
    if (!sketch) {
      void this.changeIsland();
      return;
    }
    const [name, ...line] = sketch;
    const { music } = this.page;
    const isSilenced = player.dataBD.level > 1 && music.isOn;
    if (isSilenced) music.isOn = false;
    this.onDisplayAllButtons(false);
    openSketch(this, { sketch: name, line: inLanguage(line) }, () => {
      if (isSilenced) music.isOn = true;
      this.onDisplayAllButtons(true);
      void this.changeIsland().then((hasChanged) => {
        if (!hasChanged || player.dataBD.level !== 2) return;
        this.later(FIRST_LOOK, () => this.point(texts.helperNext, this.start));
      });
    });
  }

  /** Shows what is new on the island. False when the player has left before its pictures had loaded. */
  private async changeIsland(): Promise<boolean> {
    const { pictures } = this.page;
    if (!(await pictures.loadWithRetry(this.scene.key, islandNow(), () => this.isPlayed))) return false;
    this.location.change(this.scenery);
    this.announceDay();
    this.playMusic();
    void pictures.load(this.scene.key, islandSoon());
    return true;
  }

  /** Loads and shows what only other editions and testers see on the island. */
  private showExtras(end: Partial<LevelEnd>): void {
    if (!runTestMenu && !runTestSystem && !isSocial) return;
    attempt(async () => {
      const { showExtras } = await import('./other-editions.ts');
      await showExtras({
        island: this,
        over: this.over,
        end,
        chooseLevel: (level) => void this.chooseLevel(level),
      });
    });
  }
}
