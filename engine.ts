// The engine that all pages share: phaser without the parts that no page uses, half its size. To use another
// part, add a line for it here; `node_modules/phaser/src/phaser.js` shows where each one lies.
//
// If no page opens after an update of phaser, begin `entry` with `require('../src/renderer');`: its modules need
// each other, and only some orders of loading them work.
import { createHash } from 'node:crypto';
import type { Plugin } from 'vite';

/**
 * Members of `Phaser` that pages use, with their paths in phaser's `src`. Some also give states a
 * property, such as `this.input` or `this.tweens`.
 */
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

/** Phaser's build switches for features that no page uses. */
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

/**
 * Puts `entry` in place of phaser's bundle. The hash in the plugin's name makes Vite's development
 * server build phaser anew when `entry` changes.
 */
export const engine: Plugin = {
  name: `engine-${createHash('sha1').update(entry).digest('hex')}`,
  load: { filter: { id: /phaser\/dist\/phaser\.esm\.js$/ }, handler: () => entry },
};

export const engineSwitches = { define: Object.fromEntries(OFF.map((part) => [`typeof ${part}`, 'false'])) };
