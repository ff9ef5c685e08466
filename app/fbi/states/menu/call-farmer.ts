// The farmer comes to the map when he has something to say; his pictures come with him.
import { FarmerTalk } from '../../views/FarmerTalk.ts';
import type { MapScreen } from './screen.ts';

const PICTURES = ['farmer', 'farmerActing'];

/** Nothing else can be tapped from now on: whoever calls him unblocks the map. Without his pictures he stays away. */
export async function callFarmer(
  screen: MapScreen,
  /** Until he shows. */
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
