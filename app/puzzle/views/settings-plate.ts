// The cog and the menu that it opens: music, sounds, full screen where there is room for it, and the way out
// where the screen gives one.
import type Phaser from 'phaser';
import type { State } from '../../kit/screen/state.ts';
import { tap } from '../../kit/screen/tap.ts';
import { platform } from '../editions.ts';
import { mobileMode } from '../session.ts';
import { type Corner, keepAt } from './corner.ts';

export interface SoundSettings {
  /** Whether music and sounds are on now. */
  readonly hasMusic: boolean;
  readonly hasSounds: boolean;
  turnMusic(): void;
  turnSounds(): void;
}

export interface SettingsPlace {
  /** Where the plate's lower right corner stands. */
  corner: Corner;
  /** Which way the menu opens; downwards by default. */
  way?: 'down' | 'right';
}

export interface SettingsPlan extends SettingsPlace {
  sound: SoundSettings;
  /** Leaves the screen; returns false while that isn't possible. */
  exit?: () => unknown;
}

const SIZE = 46;
const STEP = { down: 45, right: 52 };

type Container = Phaser.GameObjects.Container;

export function settingsPlate(state: State, plan: SettingsPlan): Container {
  const { add } = state;
  const cog = add.image(0, 0, 'main', 'iconSettings');
  const plate = add.container(0, 0).setSize(SIZE, SIZE);
  const holder = add.container(SIZE / 2, SIZE / 2, [add.image(0, 0, 'main', 'backPanelSmall'), cog]);
  plate.add(holder);
  let menu: Container | null = null;
  const close = () => {
    menu?.destroy();
    menu = null;
  };
  tap(
    cog,
    'settings',
    () => {
      state.page.sounds.play('click');
      if (menu) {
        close();
        return;
      }
      menu = openMenu(state, plan, close);
      holder.add(menu);
    },
    { margin: 8, waits: 0 },
  );
  return keepAt(state, plate, plan.corner);
}

function openMenu(state: State, { sound, way = 'down', exit }: SettingsPlan, close: () => void): Container {
  const { hasMusic, hasSounds } = sound;
  const signs: [name: string, frame: string, act: () => unknown][] = [
    ['music', hasMusic ? 'iconMusic' : 'iconMusicFalse', () => sound.turnMusic()],
    ['sounds', hasSounds ? 'iconSound' : 'iconSoundFalse', () => sound.turnSounds()],
  ];
  if (way === 'down' && !mobileMode && platform !== 'FB')
    signs.push(['fullScreen', 'iconFullScreen', turnFullScreen]);
  if (exit) signs.push(['exit', 'iconExit', exit]);
  const buttons = signs.map(([name, frame, act], i) => {
    const away = (i + 1) * STEP[way];
    const sign = state.add.container(way === 'right' ? away : 0, way === 'down' ? away : 0, [
      state.add.image(0, 0, 'main', 'backPanelSmall'),
      state.add.image(0, -1, 'main', frame).setScale(0.7),
    ]);
    return tap(sign.setSize(SIZE, SIZE), name, () => {
      state.page.sounds.play('click');
      // The menu stays open while the screen can't be left yet.
      if (act() !== false) close();
    });
  });
  return state.add.container(0, 0, buttons);
}

async function turnFullScreen(): Promise<void> {
  const { fullscreenElement, documentElement } = document;
  try {
    await (fullscreenElement ? document.exitFullscreen() : documentElement.requestFullscreen());
  } catch {
    console.warn('This browser keeps the page in its window');
  }
}
