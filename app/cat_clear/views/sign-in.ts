// The offer to sign in to VK and play with friends there, made before the first round.
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import type { LangData } from '../texts.ts';
import { enterVk } from '../vk.ts';
import { write } from './lettering.ts';

const BUTTONS = {
  vkAuth: { x: 480, y: 488, size: 31 },
  vkNotNow: { x: 850, y: 488, size: 24 },
} as const;

/** Resolves when the player has signed in, or has declined. */
export async function askToSignIn(state: State, lang: LangData): Promise<void> {
  await state.page.pictures.load(state.scene.key, ['dormant']);
  const group = state.add.container();
  const offer = (name: keyof typeof BUTTONS, onTap: () => void) => {
    const { x, y, size } = BUTTONS[name];
    const words = write(state, x, y - 4 - size * 0.68, lang[name], size);
    group.add([tap(state.add.image(x, y, name), name, onTap), words]);
  };
  await new Promise<void>((resolve) => {
    offer('vkAuth', async () => {
      group.setVisible(false);
      if (await hasEntered()) resolve();
      else group.setVisible(true);
    });
    offer('vkNotNow', resolve);
  });
  group.destroy();
}

const hasEntered = (): Promise<boolean> =>
  enterVk().then(
    () => true,
    (reason) => {
      console.info('Not available here:', reason);
      return false;
    },
  );
