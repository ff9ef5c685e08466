// Bakes a sound: turns an entry of a page's list into a finished MP3, and measures the sound.
import { finishEffect, type Measures, measure } from '../kit/loudness.ts';
import type { PageSound } from '../kit/page.ts';
import { type Loop, renderSong } from '../kit/song.ts';
import type { Wave } from '../kit/wave.ts';
import { toMp3 } from './mp3.ts';

export interface Baked {
  mp3: Uint8Array;
  loop?: Loop;
  measures: Measures;
}

export async function bake(sound: PageSound): Promise<Baked> {
  const { channels, loop } = await render(sound);
  return { mp3: await toMp3(channels), loop, measures: measure(channels, sound.class) };
}

async function render(sound: PageSound): Promise<{ channels: Wave[]; loop?: Loop }> {
  if (sound.class === 'music') return renderSong(sound.recipe());
  return { channels: [finishEffect(await sound.recipe(), sound.class)] };
}
