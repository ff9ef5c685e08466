// The HUD: all icons and counters around the field.
import { shake } from '../../../kit/screen/motions.ts';
import type { Stage } from '../../rules/stage.ts';
import { whenTapsRest } from '../block.ts';
import { build, picture } from '../pieces/build.ts';
import { nothing } from '../pieces/nothing.ts';
import type { Screen } from '../screen.ts';
import { sign } from './signs.ts';
import { uiChests } from './ui-chests.ts';
import { uiClouds } from './ui-clouds.ts';
import { uiIndicators } from './ui-indicators.ts';
import { uiLevels } from './ui-levels.ts';

type Ui = Stage['ui'];

const notice = (what: string, x = 58, y = 11) => ['uiAtlas', `ui${what}Notification`, x, y] as const;

/** Milliseconds that the HUD takes to come back once the farm girl has left. */
const COMES_BACK = 300;

/** The order counts: each sign lies over those before it. */
const SIGNS: { [Name in keyof Ui]: (screen: Screen) => Ui[Name] } = {
  uiChests,
  uiCloses(screen) {
    const { group, ...close } = sign(screen, 'uiCloses', {
      name: 'Close',
      icon: ['uiAtlas', 'uiCloseClose'],
      onTap: () => screen.farm.ui.uiCloses.actionClose(),
    });
    // The cross looks pale while taps are ignored: it may show before it answers.
    const { pale } = build(group, { pale: picture(0, 0, 'uiAtlas', 'uiClosePale') });
    whenTapsRest(screen, (areResting) => void pale.setVisible(areResting));
    return {
      ...close,
      showClose: () => group.show('uiCloses'),
      showCloseThin: () => group.show('uiClosesThin'),
    };
  },
  uiClouds,
  uiEverydays: (screen) =>
    sign(screen, 'uiEverydays', {
      name: 'Everyday',
      icon: ['uiAtlas', 'uiEverydayIcon'],
      notice: notice('Everyday'),
      onTap: () => screen.farm.ui.uiEverydays.actionOpenEverydayPopup(),
    }),
  uiGotimes: (screen) =>
    sign(screen, 'uiGotimes', {
      name: '',
      icon: ['popupLastAtlas', 'iconTime'],
      notice: notice('Gotime'),
      isNoticedOnce: true,
      onTap: () => screen.farm.ui.uiGotimes.actionTap(),
    }),
  uiIndicators,
  // Only some social networks have a leaderboard.
  uiLeaders: (screen) =>
    screen.farm.ports.social.hasLeaderboard
      ? sign(screen, 'uiLeaders', {
          name: 'Leader',
          icon: ['uiAtlas', 'uiLeaderIcon'],
          onTap: () => screen.farm.ui.uiLeaders.actionIconTap(),
        })
      : nothing(),
  uiLevels,
  uiMarkets(screen) {
    const { group, ...market } = sign(screen, 'uiMarkets', {
      name: 'Market',
      icon: ['uiAtlas', 'uiMarketIcon'],
      notice: notice('Market', 82, 10),
      onTap: () => screen.farm.ui.uiMarkets.actionOpenMarket(),
    });
    const { lock } = build(group, { lock: picture(78, 14, 'uiAtlas', 'uiMarketMark', { by: 'middle' }) });
    return {
      ...market,
      updateData(state) {
        lock.setVisible(state.mark);
        market.updateData(state);
      },
    };
  },
  uiSettings: (screen) =>
    sign(screen, 'uiSettings', {
      name: 'Setting',
      icon: ['uiAtlas', 'uiSettingIcon'],
      onTap: () => screen.farm.ui.uiSettings.actionOpenSettingPopup(),
    }),
  uiShops: (screen) =>
    sign(screen, 'uiShops', {
      name: 'Shop',
      icon: ['uiAtlas', 'uiShopIcon'],
      notice: notice('Shop', 82, 10),
      onTap: () => screen.farm.ui.uiShops.actionIconTap(),
    }),
  uiSocials: (screen) =>
    sign(screen, 'uiSocials', {
      name: 'Social',
      icon: ['uiAtlas', 'uiSocialIcon'],
      notice: notice('Social'),
      onTap: () => screen.farm.ui.uiSocials.actionIconTap(),
    }),
  uiTasks: (screen) =>
    sign(screen, 'uiTasks', {
      name: 'Task',
      icon: ['uiAtlas', 'uiTaskIcon'],
      notice: notice('Task'),
      onTap: () => screen.farm.ui.uiTasks.actionIconTap(),
    }),
  uiTests(screen) {
    const { icon, ...house } = sign(screen, 'uiTests', {
      name: '',
      icon: ['uiTestIcon'],
      onTap: () => screen.farm.ui.uiTests.actionTap(),
    });
    // The way back to the hub is never hidden.
    return { ...house, iconHide() {}, refuse: () => void shake(icon, { delay: COMES_BACK }) };
  },
  uiUnits(screen) {
    const { group, ...cards } = sign(screen, 'uiUnits', {
      name: '',
      icon: ['chestAtlas', 'iconCards'],
      onTap: () => screen.farm.ui.uiUnits.actionTap(),
    });
    const { news } = build(group, {
      news: picture(48, -6, 'uiAtlas', 'uiUnitNotification', { scale: 0.8, isHidden: true }),
    });
    return {
      show(hasNews) {
        news.setVisible(hasNews);
        cards.show();
      },
      hide() {
        news.setVisible(false);
        cards.hide();
      },
      iconShow(hasNews) {
        news.setVisible(hasNews);
        cards.iconShow();
      },
      iconHide() {
        news.setVisible(false);
        cards.iconHide();
      },
    };
  },
  uiUpgrades: (screen) =>
    sign(screen, 'uiUpgrades', {
      name: 'Upgrade',
      icon: ['uiAtlas', 'uiUpgradeIcon'],
      onTap: () => screen.farm.ui.uiUpgrades.actionShowUpgrades(),
    }),
  uiWheels: (screen) =>
    sign(screen, 'uiWheels', {
      name: '',
      icon: ['wheelAtlas', 'icon'],
      notice: ['wheelAtlas', 'notif', 58, 11],
      isNoticedOnce: true,
      onTap: () => screen.farm.ui.uiWheels.actionTap(),
    }),
};

export const ui = (screen: Screen): Ui =>
  Object.fromEntries(Object.entries(SIGNS).map(([name, make]) => [name, make(screen)])) as unknown as Ui;
