// One tree on one hill, four times a year.
import { blurred } from '../../../kit/finish.ts';
import { chance } from '../../../kit/random.ts';
import { contactShadow, downs } from '../../../kit/scenery/land.ts';
import { tree } from '../../../kit/scenery/plants.ts';
import { cloud, sky, sun } from '../../../kit/scenery/sky.ts';
import type { Draw } from '../../../kit/sheet.ts';
import { circle, ellipse, layers } from '../../../kit/svg.ts';

interface Look {
  sky: [string, string];
  ground: [string, string];
  leaf: string;
  /** What is in the air and on the ground. */
  falling?: string;
}

const seasons = {
  winter: {
    sky: ['#8fc3ee', '#eaf6ff'],
    ground: ['#ffffff', '#bfe0f5'],
    leaf: '#dceffb',
    falling: '#ffffff',
  },
  spring: {
    sky: ['#7fd0fa', '#ffeef6'],
    ground: ['#b5e86a', '#6cc24a'],
    leaf: '#ff9fc9',
    falling: '#ffc3dd',
  },
  summer: { sky: ['#2fa8f5', '#c9f0ff'], ground: ['#a4e64b', '#4fae38'], leaf: '#3fae3a' },
  autumn: {
    sky: ['#9fc3dc', '#ffe9c4'],
    ground: ['#e8c45a', '#c98d38'],
    leaf: '#f0812a',
    falling: '#e8602a',
  },
} satisfies Record<string, Look>;

export const season: Draw<[name: keyof typeof seasons]> = (width, height, name) => {
  const look: Look = seasons[name];
  const random = chance(6);
  const flakes = Array.from({ length: 26 }, () => {
    const [x, y] = [random() * width, random() * height];
    return look.falling === '#ffffff'
      ? circle(x, y, random.between(1.6, 3.6), look.falling)
      : ellipse(x, y, 4, 2.2, look.falling ?? '', random() * 180);
  });
  const scene = layers(
    sky(width, height, [0, look.sky[0]], [0.7, look.sky[1]]),
    name === 'summer'
      ? sun(width * 0.14, height * 0.2, height * 0.085, { reach: width, rays: 0.4 })
      : cloud(width * 0.04, height * 0.08, width * 0.28, 2),
    cloud(width * 0.72, height * 0.14, width * 0.24, 5),
    downs(width, height * 0.66, height, height * 0.06, look.ground, { seed: 2, hills: 3 }),
  );
  return layers(
    blurred(scene, height * 0.012, [0, 0, width, height]),
    contactShadow(width / 2, height * 0.9, height * 0.6, 0.3),
    tree(width / 2, height * 0.92, height * 0.84, look.leaf, { seed: 3 }),
    look.falling && flakes,
  );
};
