// Trees that somebody has brought down: by tooth, saw, axe or storm.

import { chance } from '../../../kit/random.ts';
import { clipped, d, downward, ellipse, layers, path } from '../../../kit/svg.ts';
import { seenIn } from '../company.ts';
import { moulded } from './specimen.ts';

const bark = () => downward('#a8714a', '#6d4330');
const wood = () => downward('#ffe3b0', '#eab876');
const grooves = 'M24 66V92M34 62V96M46 66V94M58 64V96M68 66V92M77 70V90';

function chips(): string {
  const random = chance(5);
  const places = Array.from(
    { length: 16 },
    () =>
      d`M${random.between(-6, 104)} ${random.between(92, 100)}l${random.between(5, 10)} ${random.between(-4, 4)}`,
  );
  return path(places.join(''), { stroke: '#f6cf93', strokeWidth: 4.4 });
}

/** What is left of each tree: it stands 100 units high, the trunk 64 wide. */
const trunks = {
  gnawed: () =>
    layers(
      moulded(
        path('M16 98C20 84 18 72 20 62L80 62C82 72 80 84 84 98Z', bark()),
        path('M20 62C32 54 42 40 47 20L50 14L53 20C58 40 68 54 80 62C70 70 30 70 20 62Z', wood()),
      ),
      path('M45 30l10 3M42 38l15 4M38 46l22 4M33 53l32 3M27 60l44 2', {
        stroke: '#c98a4c',
        strokeWidth: 2.4,
      }),
      chips(),
    ),
  sawn: () =>
    layers(
      moulded(
        path('M12 98C18 84 18 64 18 44H82C82 64 82 84 88 98Z', bark()),
        ellipse(50, 44, 32, 11, wood()),
      ),
      [25, 18, 11, 5].map((rx) => ellipse(50, 44, rx, rx * 0.34, { stroke: '#b9793f', strokeWidth: 1.5 })),
    ),
  chopped: () =>
    layers(
      moulded(
        path('M12 98C18 84 18 64 18 30L50 50L82 22C82 64 82 84 88 98Z', bark()),
        path('M18 30L50 50L82 22L82 34L52 64L18 44Z', wood()),
      ),
      path('M24 40L46 54M58 50L78 32', { stroke: '#c98a4c', strokeWidth: 2.4 }),
      chips(),
    ),
  broken: () =>
    moulded(
      path(
        'M12 98C18 84 18 64 18 40L26 18L31 36L38 8L44 34L52 16L57 38L66 24L70 40L78 30L82 44C82 64 82 84 88 98Z',
        wood(),
      ),
      path('M12 98C18 84 18 64 18 50L28 40L36 52L44 42L54 54L62 46L72 56L82 50C82 64 82 84 88 98Z', bark()),
    ),
};

export const gnawedTrunk = trunks.gnawed;

export const felledTree = seenIn(
  'woods',
  (how: keyof typeof trunks) => {
    const lines = how === 'gnawed' ? 'M28 74V94M40 76V96M52 76V95M64 76V96M73 74V92' : grooves;
    return layers(
      trunks[how](),
      clipped(
        path('M12 98L18 40H82L88 98Z', '#000'),
        path(lines, { stroke: '#5a3626', strokeWidth: 2.4, strokeOpacity: 0.6 }),
      ),
    );
  },
  { scale: 1.3, box: [6, 0, 88, 100] },
);
