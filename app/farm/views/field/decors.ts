// Things and animals around the field. One that the player has won takes on its second look, or appears.
import { tap } from '../../../kit/screen/tap.ts';
import type { Stage } from '../../rules/stage.ts';
import { bring } from '../pieces/bring.ts';
import { build, moving, picture, reveal } from '../pieces/build.ts';
import type { Layer } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

export function decors(screen: Screen, land: Layer): Stage['farm']['decors'] {
  const { decors } = screen.farm.farm;
  const { decorCat, decorHouse, kennelside, ...others } = build(land, {
    decorMailbox: picture(242, -188, 'decorMailboxMailbox', '0'),
    decorHouse: picture(-84, -371, 'decorHouseHouse', '0'),
    decorCat: moving(276, -118, 'decorCatCat', { name: 'cat', to: 47 }),
    decorLorry: picture(-10, -30, 'decorLorryLorry', '0'),
    decorFountain: picture(420, 18, 'decorFountainFountain', '0'),
    kennelside: () => screen.add.container(326, 400),
    decorHandcart: picture(-148, -98, 'decorHandcartHandcart', '0'),
  });
  tap(decorCat, 'decorCat', () => decors.actionTapCat());

  /** Loads the dog's pictures, and then shows the dog. */
  const callDog = async () => {
    if (!(await bring(kennelside, ['dog'])) || kennelside.length > 0) return;
    const { dog } = build(kennelside, { dog: moving(0, 0, 'decorDogDog', { name: 'dog', to: 47 }) });
    tap(dog, 'decorDog', () => decors.actionTapDog());
  };

  return {
    updateData(won) {
      for (const [name, thing] of Object.entries(others)) {
        thing.setFrame(won[name as keyof typeof others] ? '1' : '0');
      }
      reveal(decorCat, won.decorCat);
      if (won.decorDog) void callDog();
    },
  };
}
