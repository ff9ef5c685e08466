// What stands and lives around the field. Whatever was won takes on its second look, or comes.
import { tap } from '../../../kit/screen/tap.ts';
import type { Stage } from '../../rules/stage.ts';
import { build, moving, picture, reveal } from '../pieces/build.ts';
import type { Layer } from '../pieces/visitor.ts';
import type { Screen } from '../screen.ts';

export function decors(screen: Screen, land: Layer): Stage['farm']['decors'] {
  const { decorCat, decorDog, decorHouse, ...others } = build(land, {
    decorMailbox: picture(242, -188, 'decorMailboxMailbox', '0'),
    decorHouse: picture(-84, -371, 'decorHouseHouse', '0'),
    decorCat: moving(276, -118, 'decorCatCat', { name: 'cat', to: 47 }),
    decorLorry: picture(-10, -30, 'decorLorryLorry', '0'),
    decorFountain: picture(420, 18, 'decorFountainFountain', '0'),
    decorDog: moving(326, 400, 'decorDogDog', { name: 'dog', to: 47 }),
    decorHandcart: picture(-148, -98, 'decorHandcartHandcart', '0'),
  });
  tap(decorCat, 'decorCat', () => screen.farm.farm.decors.actionTapCat());
  tap(decorDog, 'decorDog', () => screen.farm.farm.decors.actionTapDog());
  return {
    updateData(won) {
      for (const [name, thing] of Object.entries(others)) {
        thing.setFrame(won[name as keyof typeof others] ? '1' : '0');
      }
      reveal(decorCat, won.decorCat);
      reveal(decorDog, won.decorDog);
    },
  };
}
