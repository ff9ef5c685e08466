// A clear crystal from Iceland, and other things to find one's way with at sea.
import { between, layers, path } from '../../../kit/svg.ts';
import { cloudedSea } from './grounds.ts';
import { thingOrOwn } from './small-things.ts';

const crystal = () =>
  layers(
    path('M30 22L92 14L74 40L8 50Z', between([10, 14], [90, 50], '#ffffff', '#d3f2ff')),
    path('M8 50L74 40L72 84L10 92Z', between([8, 40], [74, 92], '#b9e9fb', '#7fc4e8')),
    path('M92 14L74 40L72 84L90 56Z', between([74, 14], [90, 84], '#8fd0ee', '#4f96c8')),
    path('M30 27L32 62L14 86M32 62L84 57', { stroke: '#ffffff', strokeOpacity: 0.75, strokeWidth: 2.4 }),
    path('M50 46L66 64M44 50L60 68', { stroke: '#ffffff', strokeOpacity: 0.8, strokeWidth: 2.6 }),
  );

export const pathfinder = thingOrOwn(cloudedSea, { crystal }, { size: 0.7, foot: 0.9 });
