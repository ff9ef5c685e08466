// Windows wider than an upright phone's show more of a picture than its own file holds.

/** What the farm's land shows more there. */
export const LAND_BESIDE = ['landBeside'];

/** So much is drawn of pictures that fill an upright window. */
const [WIDTH, HEIGHT] = [760, 960];

export const isWide = ({ realWidth, realHeight }: Record<'realWidth' | 'realHeight', number>): boolean =>
  realWidth * HEIGHT > realHeight * WIDTH;
