// Calls the farmer to the map when he has something to say, and loads his pictures.
import { FarmerTalk } from '../../views/FarmerTalk.ts';
import type { MapScreen } from './screen.ts';

const PICTURES = ['farmer', 'farmerActing'];

/**
 * Blocks all taps on the map until the caller unblocks it, after the talk. If the farmer's pictures can't be
 * loaded, he stays away, and the map is unblocked at once.
 */
export async function callFarmer(
  screen: MapScreen,
  /** Milliseconds until the farmer shows. */
  delay: number,
  onCome: (talk: FarmerTalk) => void,
  alsoShown: readonly string[] = [],
): Promise<void> {
  screen.block(true);
  const came = await screen.page.pictures.load('Menu', [...PICTURES, ...alsoShown]);
  if (!screen.isPlayed) return;
  if (!came) {
    screen.block(false);
    return;
  }
  const { tapToC } = screen.texts;
  const talk = new FarmerTalk(screen, { tapToC, close: true, play: (sound) => screen.play(sound) });
  screen.later(delay, () => talk.open(() => onCome(talk)));
}
