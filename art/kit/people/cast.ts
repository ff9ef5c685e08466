// Who there is. Another person is another record here.
import type { HairStyle } from './hair.ts';
import type { Outfit } from './outfits.ts';

export interface Person {
  skin: string;
  eyes: string;
  hair: string;
  hairStyle: HairStyle;
  /** If the hair's own darker tone does not show on the skin. */
  brows?: string;
  lips?: string;
  lashes?: true;
  moustache?: true;
  /** A full one, from ear to ear. */
  beard?: true;
  glasses?: true;
  strawHat?: true;
  outfit: Outfit;
  /** Sleeves and what covers the chest. */
  jacket: string;
  /** Lapels, or the dungarees. */
  trim: string;
  shirt: string;
  /** If they are neither jeans nor of the suit's cloth. */
  trousers?: string;
  /** Tie, handkerchief, bows and hat ribbon. */
  accent: string;
}

export const cast = {
  max: {
    skin: '#ffcfa3',
    eyes: '#3f8a4c',
    hair: '#8a3b1e',
    hairStyle: 'quiff',
    outfit: 'suit',
    jacket: '#7b45ee',
    trim: '#2c1a72',
    shirt: '#ffffff',
    accent: '#ffc61f',
  },
  lola: {
    skin: '#c98352',
    eyes: '#5a3214',
    hair: '#2b1b3d',
    hairStyle: 'bob',
    lips: '#d8345f',
    lashes: true,
    outfit: 'suit',
    jacket: '#ff4f86',
    trim: '#a81652',
    shirt: '#fff3d6',
    accent: '#35d0c4',
  },
  otto: {
    skin: '#ffdcc0',
    eyes: '#3b78c9',
    hair: '#e9edf7',
    hairStyle: 'parted',
    brows: '#aeb6cc',
    moustache: true,
    glasses: true,
    outfit: 'suit',
    jacket: '#1597b5',
    trim: '#0b4a68',
    shirt: '#ffffff',
    accent: '#ff5247',
  },
  jon: {
    skin: '#ffc794',
    eyes: '#4a7a3a',
    hair: '#b5612a',
    hairStyle: 'parted',
    strawHat: true,
    outfit: 'dungarees',
    jacket: '#e8473f',
    trim: '#2f6fd6',
    shirt: '#e8473f',
    accent: '#e8473f',
  },
  kate: {
    skin: '#ffd2ad',
    eyes: '#3f8a4c',
    hair: '#d9742a',
    hairStyle: 'braids',
    lips: '#d8455f',
    lashes: true,
    strawHat: true,
    outfit: 'dungarees',
    jacket: '#ffd23b',
    trim: '#3f86e0',
    shirt: '#ffd23b',
    accent: '#ff5a7a',
  },
  tim: {
    skin: '#ffc9a0',
    eyes: '#2f7fd0',
    hair: '#f2b230',
    hairStyle: 'spikes',
    brows: '#b9731a',
    outfit: 'hoodie',
    jacket: '#2f8df2',
    trim: '#1b5fc0',
    shirt: '#1b5fc0',
    accent: '#ffd23b',
  },
  nina: {
    skin: '#e9a878',
    eyes: '#6a3d1c',
    hair: '#4a2230',
    hairStyle: 'ponytail',
    lips: '#c93a55',
    lashes: true,
    outfit: 'hoodie',
    jacket: '#ff5147',
    trim: '#c92a3c',
    shirt: '#c92a3c',
    accent: '#ffffff',
  },
} satisfies Record<string, Person>;

export type CastName = keyof typeof cast;
export const everybody = Object.keys(cast) as CastName[];
