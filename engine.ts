// The engine that all pages share: phaser without the parts that no page uses, half its size. Whoever wants another part
// adds its line here; `node_modules/phaser/src/phaser.js` tells where each one lies.
import { createHash } from 'node:crypto';
import type { Plugin } from 'vite';

/** What pages call by its name; each brings along what states have from it, such as `this.input` or `this.tweens`. */
const PARTS = {
  Animations: 'animations',
  BlendModes: 'renderer/BlendModes',
  Cameras: 'cameras/2d',
  Core: 'core',
  Events: 'events',
  Game: 'core/Game',
  GameObjects: {
    Components: 'gameobjects/components',
    Container: 'gameobjects/container/Container',
    CustomContext: 'gameobjects/customcontext/CustomContext',
    DisplayList: 'gameobjects/DisplayList',
    Events: 'gameobjects/events',
    GameObject: 'gameobjects/GameObject',
    GameObjectCreator: 'gameobjects/GameObjectCreator',
    GameObjectFactory: 'gameobjects/GameObjectFactory',
    Rectangle: 'gameobjects/shape/rectangle/Rectangle',
    UpdateList: 'gameobjects/UpdateList',
  },
  Geom: {
    Circle: 'geom/circle/Circle',
    Intersects: { RectangleToRectangle: 'geom/intersects/RectangleToRectangle' },
  },
  Input: 'input',
  Math: 'math',
  Scale: 'scale',
  Scene: 'scene/Scene',
  Scenes: 'scene',
  Textures: 'textures',
  Time: 'time',
  TintModes: 'renderer/TintModes',
  Tweens: 'tweens',
};

/** What `this.add` can make. */
const MAKERS = [
  'container/Container',
  'graphics/Graphics',
  'image/Image',
  'layer/Layer',
  'nineslice/NineSlice',
  'particles/ParticleEmitter',
  'shape/arc/Arc',
  'shape/rectangle/Rectangle',
  'sprite/Sprite',
  'text/Text',
  'tilesprite/TileSprite',
];

/** Phaser's own switches: what they stand for is left out. */
const OFF = ['CANVAS_RENDERER', 'WEBGL_DEBUG', 'PLUGIN_CAMERA3D', 'PLUGIN_FBINSTANT'];

type Parts = { [name: string]: string | Parts };

const written = (parts: Parts | string): string =>
  typeof parts === 'string'
    ? `require('../src/${parts}')`
    : `{ ${Object.entries(parts).map(([name, part]) => `${name}: ${written(part)}`)} }`;

const entry = `
${MAKERS.map((maker) => `require('../src/gameobjects/${maker}Factory');`).join('\n')}
module.exports = Object.assign(${written(PARTS)}, require('../src/const'));
`;

/** Takes the place of the file that phaser is imported by. While we develop, Vite keeps what it made under this name. */
export const engine: Plugin = {
  name: `engine-${createHash('sha1').update(entry).digest('hex')}`,
  load: { filter: { id: /phaser\/dist\/phaser\.esm\.js$/ }, handler: () => entry },
};

export const engineSwitches = { define: Object.fromEntries(OFF.map((part) => [`typeof ${part}`, 'false'])) };
