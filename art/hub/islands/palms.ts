// A green island with palms and a small pier, where a cat goes fishing.
import { animalAt, animalPicture } from '../../kit/animals/herd.ts';
import { colours, lit } from '../../kit/colour.ts';
import { thing } from '../../kit/package-art.ts';
import { archedWindow, hut, jetty, pennant, tower } from '../../kit/scenery/buildings.ts';
import { boulder, contactShadow, hill, lawn, shore, strand, trail } from '../../kit/scenery/land.ts';
import { bush, flower, palm, tuft } from '../../kit/scenery/plants.ts';
import { leap, sea, wake } from '../../kit/scenery/sea.ts';
import { cloud, sky, sun } from '../../kit/scenery/sky.ts';
import { at, circle, d, ellipse, layers, path, rect } from '../../kit/svg.ts';
import { inView } from './in-view.ts';

export function palms(width: number, height: number): string {
  return layers(
    sky(width, height, [0, '#1789ea'], [0.2, '#4dbcfa'], [0.4, '#d3f5ff']),
    sun(96, 118, 40, { reach: 700 }),
    cloud(300, 66, 190, 9),
    cloud(-60, 210, 150, 5, { opacity: 0.9 }),
    cloud(420, 232, 150, 12, { opacity: 0.85 }),
    cloud(130, 44, 90, 4, { opacity: 0.7 }),
    hill(470, 392, 150, 42, '#8fd6c4'),
    hill(530, 392, 120, 62, '#7ccab8'),
    sea([0, 390, width, height - 390]),
    inView(island()),
    strand(width, height, 846, 930),
    foreground(),
  );
}

function island(): string {
  return layers(
    shore(222, 470, 410, { depth: 120 }),
    hill(250, 442, 250, 150, '#6cc9a0'),
    hill(160, 446, 200, 96, '#58c06a'),
    bush(110, 450, 110, '#3fae52', { seed: 3 }),
    bush(330, 452, 150, '#3fae52', { seed: 8 }),
    palm(262, 440, 150, { lean: 0.12, leaf: '#379c4c', seed: 5 }),
    lawn(222, 462, 330, '#86d83e', { depth: 74 }),
    trail([200, 497], [262, 440], 30),
    contactShadow(276, 456, 100),
    hut(276, 454, 92),
    palm(120, 470, 210, { lean: -0.22, seed: 4 }),
    palm(350, 474, 180, { lean: 0.24, seed: 7 }),
    bush(84, 478, 70, '#5cc63e', { seed: 13 }),
    bush(372, 480, 76, '#5cc63e', { seed: 21 }),
    flower(160, 476, 5, '#ff5f8f'),
    flower(176, 484, 5, '#ffffff'),
    flower(318, 486, 5, '#ffd23b'),
    flower(246, 488, 5, '#ff5f8f'),
    boulder(404, 484, 40, 26, '#c9b3a6', 3),
    jetty([150, 508], [126, 572], 54),
    angler(122, 552),
  );
}

/** A cat on the pier, and the fish that she waits for. */
function angler(x: number, y: number): string {
  const rod = d`M${x + 2} ${y + 14}L${x - 50} ${y - 26}`;
  return layers(
    path(rod, { stroke: '#8a5a34', strokeWidth: 3 }),
    path(d`M${x - 50} ${y - 26}Q${x - 60} ${y + 20} ${x - 54} ${y + 58}`, {
      stroke: '#ffffff',
      strokeWidth: 1.2,
    }),
    wake(x - 54, y + 62, 22),
    circle(x - 54, y + 58, 4.5, colours.red),
    animalAt(x + 14, y + 32, 0.34, 'kitten', { look: [-1, 0.6] }),
    leap(x + 80, y + 84, 40, animalPicture(40, 40, 'angelfish')),
  );
}

function foreground(): string {
  return layers(
    contactShadow(76, 934, 170, 0.25),
    sandCastle(70, 934),
    // On short screens the button below the chests reaches down to 905.
    contactShadow(404, 954, 48),
    animalAt(404, 954, 0.3, 'crab', 'glad'),
    at(452, 908, thing('spiral-shell', 28)),
    tuft(494, 946, 26, '#8fc04a', 3),
    flower(520, 944, 7, '#ff7fae'),
  );
}

function sandCastle(x: number, y: number): string {
  const sand = '#f0c27a';
  const turret = (dx: number, width: number, height: number) => {
    const top = y - height;
    const teeth = [-0.36, 0, 0.36].map((side) =>
      rect(
        [x + dx + side * width - width * 0.12, top - width * 0.16, width * 0.24, width * 0.26],
        1.5,
        lit(sand, 0.04),
      ),
    );
    return layers(tower(x + dx, y, width, height, sand, { taper: 0.12 }), teeth);
  };
  return layers(
    // The flag waves away from the words.
    pennant(x, y - 76, 46, colours.red, -34),
    turret(0, 46, 78),
    turret(-38, 36, 44),
    turret(38, 36, 50),
    archedWindow(x, y + 3, 15, '#a8703c', 1.5),
    archedWindow(x - 1, y - 48, 8, '#a8703c', 1.4),
    ellipse(x, y + 5, 66, 7, lit(sand, 0.03)),
  );
}
