// The free packages that drawings and letters come from. Only `readFrom` reads their files,
// so that the notices page names the makers of everything that is in a picture.
import { readFileSync } from 'node:fs';

export interface Notice {
  title: string;
  authors: string;
  address: string;
  licence: string;
  licenceAddress: string;
  /** The licence's own text, where it has to travel with the work. */
  licenceText?: string;
  /** What we changed, where the licence wants it told. */
  changes?: string;
}

const openFont = (title: string, authors: string, folder: string) => ({
  title,
  authors,
  address: `https://fontsource.org/fonts/${folder}`,
  licence: 'SIL Open Font License 1.1',
  licenceAddress: 'https://openfontlicense.org',
  licenceFile: `node_modules/@fontsource/${folder}/LICENSE`,
});

const openNoto = (script: string) =>
  openFont(`Noto Sans ${script}`, 'The Noto Project Authors', `noto-sans-${script.toLowerCase()}`);

const sources = {
  '@iconify-json/noto': {
    title: 'Noto Emoji',
    authors: 'Google LLC',
    address: 'https://github.com/googlefonts/noto-emoji',
    licence: 'Apache License 2.0',
    licenceAddress: 'https://www.apache.org/licenses/LICENSE-2.0',
    licenceFile: 'art/kit/licences/apache-2.0.txt',
    changes: 'The drawings were outlined, shaded, recoloured and put into larger pictures.',
  },
  '@iconify-json/game-icons': {
    title: 'Icons from game-icons.net',
    // Only the makers of the icons in use. The farm's credits name them, too.
    authors: 'Lorc, Delapouite, Skoll, Caro Asercion and Lord Berandas',
    address: 'https://game-icons.net',
    licence: 'Creative Commons Attribution 3.0',
    licenceAddress: 'https://creativecommons.org/licenses/by/3.0/',
    changes: 'The icons were coloured, outlined, shaded and put into larger pictures.',
  },
  'flag-icons': {
    title: 'flag-icons',
    authors: 'Panayiotis Lipiridis',
    address: 'https://github.com/lipis/flag-icons',
    licence: 'MIT License',
    licenceAddress: 'https://opensource.org/license/mit',
    licenceFile: 'node_modules/flag-icons/LICENSE',
  },
  'world-atlas': {
    title: 'World Atlas TopoJSON, from Natural Earth',
    authors: 'Mike Bostock; map data in the public domain',
    address: 'https://github.com/topojson/world-atlas',
    licence: 'ISC License',
    licenceAddress: 'https://opensource.org/license/isc-license-txt',
    licenceFile: 'node_modules/world-atlas/LICENSE',
  },
  '@fontsource/rubik': openFont('Rubik', 'The Rubik Project Authors', 'rubik'),
  '@fontsource/neucha': openFont('Neucha', 'Jovanny Lemonad', 'neucha'),
  '@fontsource/roboto': openFont('Roboto', 'The Roboto Project Authors', 'roboto'),
  '@fontsource/roboto-condensed': openFont('Roboto Condensed', 'Google Inc.', 'roboto-condensed'),
  '@fontsource/tektur': openFont('Tektur', 'The Tektur Project Authors', 'tektur'),
  '@fontsource/nunito': openFont('Nunito', 'The Nunito Project Authors', 'nunito'),
  '@fontsource/baloo-bhaijaan-2': openFont(
    'Baloo Bhaijaan 2',
    'The Baloo 2 Project Authors',
    'baloo-bhaijaan-2',
  ),
  '@fontsource/zcool-kuaile': openFont('ZCOOL KuaiLe', 'The ZCOOL KuaiLe Project Authors', 'zcool-kuaile'),
  '@fontsource/m-plus-rounded-1c': openFont(
    'M PLUS Rounded 1c',
    'The Rounded M+ Project Authors',
    'm-plus-rounded-1c',
  ),
  '@fontsource/jua': openFont('Jua', 'The BM JUA Project Authors', 'jua'),
  '@fontsource/mitr': openFont('Mitr', 'Cadson Demak', 'mitr'),
  '@fontsource/noto-sans-devanagari': openNoto('Devanagari'),
  '@fontsource/noto-sans-georgian': openNoto('Georgian'),
  '@fontsource/noto-sans-thai': openNoto('Thai'),
};

export type Source = keyof typeof sources;

const root = new URL('../../', import.meta.url);

export function readFrom(source: Source, file: string): Buffer {
  return readFileSync(new URL(`node_modules/${source}/${file}`, root));
}

/** The entries of the notices page for pictures and letters, with the licences that have to travel along. */
export function artNotices(): Notice[] {
  return Object.values<Notice & { licenceFile?: string }>(sources).map(({ licenceFile, ...notice }) => ({
    ...notice,
    ...(licenceFile && { licenceText: readFileSync(new URL(licenceFile, root), 'utf8') }),
  }));
}
