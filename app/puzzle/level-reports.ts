// Reports each won level to the edition's own service: analytics, a web counter or friends in a chat.
import { settings } from '../kit/outside/settings.ts';
import type { FacebookInstant } from '../kit/outside/social/facebook-instant.ts';
import { reachGoal } from '../kit/outside/web-counter.ts';
import type { Page } from '../kit/page/page.ts';
import { platform } from './editions.ts';

const GOALS = [1, 2, 3, 4, 5, 10, 25, 50, 100, 250, 500];

const REPORT: Readonly<Record<string, (page: Page, level: number) => unknown>> = {
  MOB: async (page, level) => (await import('./phone-edition.ts')).reportLevel(page, level),
  YA: (_, level) => GOALS.includes(level) && reachGoal(settings.counters.matchThree, `lvl${level}`),
  FB: async ({ network }, level) => {
    const text = ` I went through level ${level}! Try to catch me!`;
    (network as Partial<FacebookInstant>).update?.({
      template: 'MY_LEVEL',
      cta: 'Play',
      strategy: 'IMMEDIATE',
      text: { default: text, localizations: {} },
      image: await titlePicture(),
    });
  },
};

/** `level` is the one after the won level. */
export const reportWonLevel = async (page: Page, level: number): Promise<void> => {
  await REPORT[platform]?.(page, level);
};

/** The picture of every shared post, as a data URL. */
export async function titlePicture(): Promise<string> {
  const { dataUrlOf } = await import('../kit/outside/social/facebook-instant.ts');
  return dataUrlOf('title_EN-0.webp');
}
