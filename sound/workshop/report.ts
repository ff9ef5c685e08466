// What can be told of a page's sounds without hearing them. An exclamation mark stands where something is off.
import { LOUDNESS } from '../kit/loudness.ts';
import type { MadePage } from './build-pages.ts';

export function report({ page, sounds }: MadePage): string {
  const rows = sounds.map(({ key, class: soundClass, bytes, measures }) => {
    const { seconds, loudness, peak, phoneLoss, colour } = measures;
    return [
      key,
      soundClass,
      `${seconds.toFixed(2)} s`,
      `${(bytes / 1024).toFixed(1)} KB`,
      flag(loudness, Math.abs(loudness - LOUDNESS[soundClass]) > 0.5),
      flag(peak, peak > -1.5),
      flag(phoneLoss, phoneLoss > (soundClass === 'music' ? 3 : 4)),
      colour.map((kilohertz) => kilohertz.toFixed(1)).join(' > '),
    ];
  });
  const table = [
    [page, 'class', 'length', 'size', 'LUFS', 'peak', 'lost on a phone', 'colour, kHz'],
    ...rows,
  ];
  const widths = table[0]!.map((_, column) => Math.max(...table.map((row) => row[column]!.length)));
  return table.map((row) => row.map((cell, i) => cell.padEnd(widths[i]!)).join('  ')).join('\n');
}

const flag = (value: number, isOff: boolean) => `${value.toFixed(1)}${isOff ? ' !' : ''}`;
