// A clear crystal from Iceland, and other things to find one's way with at sea.
import { thing } from '../../../kit/package-art.ts';
import { between, layers, path } from '../../../kit/svg.ts';
import { cloudedSea } from './grounds.ts';
import { before, modelled } from './modelled.ts';

const crystal = () =>
  layers(
    path('M30 22L92 14L74 40L8 50Z', between([10, 14], [90, 50], '#ffffff', '#d3f2ff')),
    path('M8 50L74 40L72 84L10 92Z', between([8, 40], [74, 92], '#b9e9fb', '#7fc4e8')),
    path('M92 14L74 40L72 84L90 56Z', between([74, 14], [90, 84], '#8fd0ee', '#4f96c8')),
    path('M30 22L32 62L10 92M32 62L90 56', { stroke: '#ffffff', strokeOpacity: 0.75, strokeWidth: 2.4 }),
    path('M18 58L40 55L34 70Z', { fill: '#ffffff', fillOpacity: 0.7 }),
    path('M50 46L66 64M44 50L60 68', { stroke: '#ffffff', strokeOpacity: 0.8, strokeWidth: 2.6 }),
  );

export const pathfinder = before<string>(
  cloudedSea,
  (size, name) => (name === 'crystal' ? modelled(size, crystal()) : thing(name, size)),
  { size: 0.7, foot: 0.9 },
);
