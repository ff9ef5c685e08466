// Offers the daily reward on the map, when one is due.
import { DAILY_COINS, isRewardDue, takeReward } from '../../rules/daily-reward.ts';
import { now } from '../../session.ts';
import { UserData } from '../../user-data.ts';
import { DailyRewardPanel } from '../../views/DailyRewardPanel.ts';
import type { MapScreen } from './screen.ts';

/** Milliseconds in which the player sees the map before the reward covers it. */
const COMES_AFTER = 500;

/** `onGone` is called once the reward has been taken, and at once when none is due. */
export function offerDailyReward(screen: MapScreen, onGone = () => {}): void {
  const { ed } = UserData;
  if (!isRewardDue(ed, now())) {
    onGone();
    return;
  }
  screen.later(COMES_AFTER, () => {
    new DailyRewardPanel(screen, {
      texts: screen.texts,
      rewards: DAILY_COINS,
      day: ed.day,
      play: (sound) => screen.play(sound),
      take: () => {
        const coins = takeReward(ed, now());
        UserData.saveEd();
        UserData.addCoins(coins);
        screen.topBar.countCoins(coins, 10);
      },
      onClose: onGone,
    });
  });
}
