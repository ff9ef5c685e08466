// Organs that work inside us day and night, and take it with good humour.
import { thingFace } from '../../../kit/animals/on-things.ts';
import { clayThing } from '../../../kit/package-art.ts';
import { at, layers } from '../../../kit/svg.ts';
import { indoors } from '../places/rooms.ts';
import { before } from './modelled.ts';

const flesh = '#e8685f';

/** Where each organ has its face, or its faces, and how wide each face is, as shares of the organ's size. */
const faces: Record<string, readonly (readonly [x: number, y: number, width: number])[]> = {
  liver: [[0.36, 0.5, 0.42]],
  'heart-organ': [[0.5, 0.62, 0.44]],
  kidneys: [
    [0.2, 0.27, 0.26],
    [0.8, 0.27, 0.26],
  ],
  stomach: [[0.6, 0.46, 0.4]],
};

export const organ = before<string>(
  indoors('laboratory', 1),
  (size, name) =>
    layers(
      clayThing(name, size, flesh),
      faces[name]!.map(([x, y, width]) =>
        at(size * x, size * y, thingFace({ lid: flesh, mood: 'glad', change: { mouth: 0.5 }, line: 4.4 }), {
          scale: (size * width) / 90,
        }),
      ),
    ),
  { size: 0.8, foot: 0.92 },
);
