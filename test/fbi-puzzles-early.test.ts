import { playPuzzles } from './fbi-puzzles.ts';

playPuzzles({ from: 1, to: 20 });
