import { playPuzzles } from './fbi-puzzles.ts';

playPuzzles({ from: 21 });
