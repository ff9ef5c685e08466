// The popup with the player's VK account, and with two communities there to join.
import type Phaser from 'phaser';
import type { Person } from '../../../kit/outside/social/network.ts';
import type { VkGroups } from '../../../kit/outside/social/vk-people.ts';
import { fitLine } from '../../../kit/screen/fit-line.ts';
import { Panel } from '../../../kit/screen/panel.ts';
import { nameOf, portrait } from '../../../kit/screen/people.ts';
import type { State } from '../../../kit/screen/state.ts';
import { tap } from '../../../kit/screen/tap.ts';
import { ACCOUNT, BUTTON, POPUP_TITLE } from '../lettering.ts';
import type { MenuTexts } from './texts.ts';

export interface Community {
  id: string;
  /** Address of the community's page. */
  page: string;
}

export interface CommunityPlan {
  texts: MenuTexts;
  /** The player; null until they have signed in. */
  me: Person | null;
  /** `vkGames` is the community for VK's games, `vkGroup` the one for this game. */
  communities: { vkGames: Community; vkGroup: Community };
  groups: VkGroups | null;
  signIn: () => void;
  signOut: () => void;
  /** Called when the player has joined a community. */
  joined: () => void;
}

const ROWS = { vkGames: 298, vkGroup: 350 } as const;

export function openCommunity(state: State, plan: CommunityPlan): Panel {
  const { texts, me, signIn, signOut } = plan;
  const { add } = state;
  return new Panel(state, {
    sheets: ['community'],
    build(panel) {
      const leave = add.image(658, 143, 'vkClose');
      const sign = add.image(522, 242, 'vkBigBtn');
      panel.add(
        add.image(258, 117, 'vkDesk').setOrigin(0),
        state.write(470, 150, texts.vkTitle, POPUP_TITLE).setOrigin(0.5),
        tap(leave, 'vkClose', () => panel.close(), { margin: 14 }),
        add.image(340, 224, 'vkAva'),
        portrait(state, 305, 189, me?.photo ?? '', 70, { isRound: true }),
        add.image(340, 224, 'vkAvaMask'),
        fitLine(state.write(522, 200, me ? nameOf(me) : '', ACCOUNT).setOrigin(0.5), 240),
        tap(sign, 'vkSign', me ? signOut : signIn),
        fitLine(state.write(522, 239, me ? texts.vkSignOut : texts.vkSignIn, BUTTON).setOrigin(0.5), 190),
      );
      for (const name of ['vkGames', 'vkGroup'] as const) {
        panel.add(state.write(290, ROWS[name], texts[name], ACCOUNT).setOrigin(0, 0.5));
        void showButton(panel, name, plan);
      }
    },
  });
}

/** Adds a community's button as soon as VK has told whether the player is a member. */
async function showButton(panel: Panel, name: keyof typeof ROWS, plan: CommunityPlan): Promise<void> {
  const { texts, me, communities, groups, signIn, joined } = plan;
  const { id, page } = communities[name];
  const { state } = panel;
  const add = (caption: string, act: () => void): void => {
    const button: Phaser.GameObjects.Image = state.add.image(572, ROWS[name], 'vkSmallBtn');
    const words = state.write(572, ROWS[name] - 3, caption, BUTTON).setOrigin(0.5);
    panel.add(tap(button, name, act), fitLine(words, 134));
  };
  if (!me || !groups) {
    add(texts.vkInvite, signIn);
    return;
  }
  const join = async () => {
    await groups.join(id);
    if (!panel.isOpen) return;
    panel.close();
    joined();
  };
  const isMember = await groups.isMember(id).catch(() => undefined);
  if (isMember === undefined || !panel.isOpen) return;
  if (isMember) add(texts.vkOpen, () => page && state.page.shell.openInAppBrowser(page));
  else add(texts.vkInvite, () => void join().catch(console.info));
}
