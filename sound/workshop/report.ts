// Reports on sounds without hearing them: their measures in a table, and what is wrong with them.
import { LOUDNESS } from '../kit/loudness.ts';
import type { MadePage, MadeSound } from './build-pages.ts';

/** Names the measures that are off: a player would hear too little, too much or a crackle. */
export function faults({ class: soundClass, measures }: MadeSound): string[] {
  const { loudness, peak, phoneLoss } = measures;
  const isOff = {
    loudness: Math.abs(loudness - LOUDNESS[soundClass]) > 0.5,
    peak: peak > -1.5,
    phone: phoneLoss > (soundClass === 'music' ? 3 : 4),
  };
  return Object.entries(isOff).flatMap(([name, off]) => (off ? [name] : []));
}

export function report({ page, sounds }: MadePage): string {
  const heading = [
    page,
    'class',
    'length',
    'size',
    'LUFS',
    'peak',
    'lost on a phone',
    'colour, kHz',
    'faults',
  ];
  const rows = sounds.map((sound) => {
    const { seconds, loudness, peak, phoneLoss, colour } = sound.measures;
    return [
      sound.key,
      sound.class,
      `${seconds.toFixed(2)} s`,
      `${(sound.bytes / 1024).toFixed(1)} KB`,
      loudness.toFixed(1),
      `${peak.toFixed(1)} dB`,
      `${phoneLoss.toFixed(1)} dB`,
      colour.map((kilohertz) => kilohertz.toFixed(1)).join(' > '),
      faults(sound).join(', '),
    ];
  });
  const table = [heading, ...rows];
  const widths = heading.map((_, column) => Math.max(...table.map((row) => row[column]!.length)));
  return table
    .map((row) =>
      row
        .map((cell, i) => cell.padEnd(widths[i]!))
        .join('  ')
        .trimEnd(),
    )
    .join('\n');
}
