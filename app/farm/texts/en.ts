// English, which gives the form of every language: a new one takes these keys, and a line in `languages.ts`.
import { type UnitKind, UnitKindGrid } from '../rules/tables/unit-kinds.ts';
import { contestBubble, contestRainbow } from './contest.ts';
import { credits } from './credits.ts';
import { capital, type KindNames, names } from './kind-names.ts';

// In English, each kind's key is also its name.
const kinds = Object.fromEntries(UnitKindGrid.flat().map((kind) => [kind, kind])) as Record<
  UnitKind,
  UnitKind
>;
const small: KindNames = kinds;
const large = names(kinds, (name) => capital(name));

export const timeUnits = { d: 'd', h: 'h', m: 'm', s: 's' };

// Where a text has several pieces, its comment shows what the screen writes between them.
export const texts = {
  preloader: {
    preloaderPatterns: { title: 'TOBRINDEL' },
  },
  game: {
    bird: {
      birdHouses: {
        title: 'Build birdhouses',
        prize: 'and get rewards!',
        noAds: 'Advertising loading...',
        build: 'Build',
        take: 'Get',
        time: 'Rewards available in:',
      },
    },
    chest: {
      chestDesks: {
        title: 'Open the chests!',
        common: 'Common chest',
        gold: 'Golden chest',
        free: 'Get for free:',
        open: 'Open',
      },
      chestHints: {
        common: {
          title: 'Common chest',
          common: '45% common',
          uncommon: '35% uncommon',
          rare: '16% rare',
          legendary: '4% legendary',
        },
        gold: {
          title: 'Gold chest',
          common: '3% common',
          uncommon: '13% uncommon',
          rare: '32% rare',
          legendary: '52% legendary',
        },
      },
      chestOpens: {
        type: large,
        rare: {
          common: 'Common card',
          uncommon: 'Uncommon card',
          rare: 'Rare card',
          legendary: 'Legendary card',
        },
        more: 'Open more',
      },
    },
    day: {
      dayBorders: { title: 'Daily rewards' },
      dayRewards: {
        month: [
          'January',
          'February',
          'March',
          'April',
          'May',
          'June',
          'July',
          'August',
          'September',
          'October',
          'November',
          'December',
        ],
        tomorrow: 'Tomorrow',
      },
      // "5 gems received", "6 eggplant received"; for `time` the number counts hours.
      dayRibbons: {
        receive: 'received',
        type: { diamond: 'gems', time: 'time', seed: 'seeds', coin: 'coins' },
        units: small,
      },
    },
    level: {
      levelBars: {
        type: {
          farm: 'Open Farm',
          plant: 'Planting',
          shop: 'Farm Shop',
          cloud: 'Cloud',
          market: 'Market',
          day: 'Daily Reward',
          kennel: 'Kennel',
          diamonds: 'Gem Reward',
          coins: 'Coin Reward',
          seeds: 'Seed Reward',
          time: 'Time Skip',
        },
      },
    },
    popup: {
      popupBubbles: {
        button: 'Super!',
        getMessagesHi: 'Hi!',
        getMessagesHiName: ['Hi,', '!'], // "Hi, Ben!"
        getMessagesKate: "I'm Kate. Welcome to our farm! Boots on!",
        getMessagesPlease: 'Please allow me to send you messages',
        getMessagesReward: 'Reward +10',
        ...contestBubble,
        showRatingTitle: 'Dear friend! Please rate us and write a good review!',
        openTestTitle: 'Want to leave the farm and return to the main menu?',
        openTestReward: 'Reward +10',
        openTestTask: 'for each task',
      },
      popupClouds: {
        title: 'Make it Rain!',
        titleRun: 'Rain in Progress!',
        hint: ['View a short ad. Get', 'X profits!'], // "... Get 2X profits!"
        hintRun: 'View a short ad to extend rain by 4h!',
        cloud: '4',
        cloudHours: 'hours',
        adsLoad: 'Advertising loading...',
        view: 'Make it Rain!',
        viewRun: 'View to Extend!',
      },
      popupCollectSeeds: { title: 'Harvest time', hint: 'Farm income bonus' },
      popupCreatures: { title: 'LANDING MODE', hint: 'Plant more crops to increase your income!' },
      popupFreeups: {
        title: 'Free upgrade!',
        hint: 'Not enough coins? No problem! Watch a short video and get +10 levels for FREE!',
        ads: 'Free',
        noAds: 'Advertising loading...',
      },
      popupGotimes: {
        title: 'Rewind time!',
        hint: 'Fast forward the time 30 minutes and collect income for this period!',
        ads: 'Free',
        noAds: 'Advertising loading...',
      },
      popupHarvests: { title: 'Tap to harvest' },
      popupKennels: {
        title: 'Storage profit!',
        hint: 'While you were away, the storehouse accumulated:',
        adsLoad: 'Advertising loading...',
        multiply: 'Multiply',
        collect: 'Collect',
      },
      popupKennelsUps: {
        title: 'Improve storage',
        hint: ['Get extra profit up to', 'minutes when not playing'], // "... up to 60 minutes ..."
        minutes: 'minutes', // "+30 minutes"
      },
      popupLevels: { title: 'Level up!', ok: 'Super!', check: 'Share' },
      popupMarkets: {
        title: 'Market',
        hint: 'Harvest from the farm! Get new seeds and plant new crops!',
        held: 'You have', // the player's seeds; below stand those that a trip would bring tomorrow and now
        tomorrow: 'Tomorrow',
        now: 'Now',
        timer: 'Market will open:', // "... 7h 42m 10s"
        adsLoad: 'Advertising loading...',
        adsWatch: 'Open right now',
        harvest: 'Harvest',
      },
      popupMarketsHints: {
        title: 'Market',
        hint: 'Open 6 sites to unlock the market',
        mark: 'Harvest from the farm! Get special seeds and plant new crops',
        ok: 'OK',
      },
      popupMarketsTrips: { title: 'Market', go: 'Go to the market!' },
      popupOfflines: {
        title: 'Welcome back!',
        hint: 'Waiting for you!', // below the number of coins
        adsLoad: 'Advertising loading...',
        continue: 'Continue',
        multiply: 'Multiply',
      },
      popupPlantings: { title: 'Choose a plant' },
      popupSeeds: {
        title: 'Profit bonus details',
        bonus: 'Profit Bonus per Seed',
        total: 'Total Seed Profit Bonus',
        hint1: 'Bigger Farm = More Seeds',
        hint2: 'Get Seeds from Market',
      },
      popupSettings: {
        title: 'Settings',
        sound: 'Sound',
        music: 'Music',
        lang: 'Language',
        vibro: 'Vibration',
        policy: 'Privacy policy',
        info: 'Developer',
        selectLang: 'Choose language:',
        en: 'English',
        ru: 'Русский',
        tavoret: credits('Game designer:', 'Developer:', 'Artist:', 'Icons:'),
      },
      popupUpnotifs: { speedUp: 'Growing time', multiply: 'Income' }, // with "-50%" or "2x" below it
    },
    shop: {
      borders: { title: ['Quick Upgrades', 'Coin Upgrades', 'Seed Upgrades', 'Boosters'] },
      offers: {
        offerCoins: {
          automation: ['Automates', small, 'production'], // "Automates eggplant production"
          speedUp: 'Cut all production times -50%',
          multiplyUnit: [small, 'profits', 'x'], // "Eggplant profits 3x"
          multiplyAll: ['All profits', 'х'], // "All profits 3х"
          upgradeSeed: ['% more powerful Seeds'], // "2% more powerful Seeds"
        },
        offerSeeds: {
          multiplyAll: ['All profits', 'х'],
          upgradeSeed: ['% more powerful Seeds'],
          multiplyUnit: [small, 'profits', 'x'],
          cutPrice: ['Cut', small, 'Prices', '%'], // "Cut Eggplant Prices 20%"
          deliverBox: ['Instant delivery of', small], // "Instant delivery of 50 Eggplant"
        },
        offerUps: {
          multiplyFountain: 'Add 3X profit multiplier! Current multiplier: X', // "... X1"
          harvestTractor: 'Harvest now and keep your crops!',
          hour4Profit: 'Instant 4 hour profits',
          day7Profit: 'Instant 7 day profits',
          hour24Profit: 'Instant 24 hour profits',
        },
      },
      ribbons: { title: 'Improvement received!' },
    },
    social: {
      socialRewards: {
        title: 'Free gems',
        hint: 'Send gifts to friends',
        desc: 'The more friends playing, the more gems you can get!',
        descOpt: 'Tap on your pet friends and get rewards!',
        button: 'Invite',
      },
    },
    task: {
      taskAims: {
        waitTitle: 'New goal',
        button: 'Claim',
        // The target stands between the two pieces: "Buy 3 Seed improvements".
        tasksTitles: {
          goToMarket: ['Go to the market', 'times'],
          makeItRain: ['Control the weather', 'times'],
          buyBySeeds: ['Buy', 'Seed improvements'],
          spendDiamonds: ['Spend', 'Gems'],
          earnDiamonds: ['Earn', 'Gems'],
          earnCoins: ['Earn Coins'],
          spendCoins: ['Spend Coins'],
          earnSeeds: ['Earn', 'Seeds'],
          levelUp: ['Get a new level'],
          getDayReward: ['Get a daily prize'],
          sendGift: ['Send', 'gift to a friend'],
          petTheDog: ['Pet Dog'],
          petTheCat: ['Pet Cat'],
          upgradeUnit: ['Plant'], // "Plant 15 Corn"
          tutorial: ['Open plot 7'],
        },
        units: large,
      },
      taskBorders: { title: 'Daily tasks' },
      taskLands: {
        title: 'Daily tasks',
        cardOne: 'Complete the tasks!',
        cardTwo: 'Increasing difficulty!',
        cardThree: 'Awesome prizes!',
        button: 'Unlock',
      },
      taskMegas: {
        title: 'MEGA-GOAL',
        description: 'Complete 9 goals to activate the Rainbow!',
        hint: '3X profit multiplier!',
        ...contestRainbow,
      },
    },
    tutorial: {
      tutorialSteps: {
        step: [
          '',
          'Open the first plot',
          'Collect 20 coins',
          'Plant 5', // "Plant 5 Eggplant"
          'Open the second plot',
          'Collect 200 coins',
          'Automate production for', // "Automate production for Eggplant"
          'Tap on the cloud',
          'Open the fourth plot',
          'Open the fifth plot',
          'Open the sixth plot',
        ],
        units: large,
      },
    },
    ui: {
      uiIndicators: { profitPerSec: '/s' }, // "4.6M/s"
    },
    unit: {
      unitHeaders: {
        title: 'Your collection',
        of: 'of', // "18 of 54"
        green: 'Unlocked',
        bronze: 'Bronze',
        silver: 'Silver',
        gold: 'Gold',
        platinum: 'Platinum',
      },
      unitLists: { common: 'Common', uncommon: 'Uncommon', rare: 'Rare', legendary: 'Legendary' },
    },
    wheel: {
      wheelRolls: {
        title: 'Wheel of Fortune',
        free: 'Free spins:', // "Free spins: 2/3"
        min: 'min', // "15 min"
        noAds: 'Advertising loading...',
        button: 'Spin now',
        time: 'Spin ticket:', // above the time until the next ticket
      },
    },
  },
} as const;
