// The credits: the studio, and the makers of the icons.

const STUDIO = 'Pelkora';
/** The icons' licence wants their makers named where players find it. No name breaks at the end of a line. */
const ICON_MAKERS = 'Lorc, Delapouite, Skoll, Caro\u00a0Asercion, Lord\u00a0Berandas (CC\u00a0BY\u00a03.0)';

/** Returns the lines of the credits. Each argument is the caption for one role, with its colon. */
export const credits = (designer: string, developer: string, artist: string, icons: string): string[] => [
  STUDIO,
  `${designer} ${STUDIO}`,
  `${developer} ${STUDIO}`,
  `${artist} ${STUDIO}\n${icons} ${ICON_MAKERS}`,
];
