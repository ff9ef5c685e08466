// Windows that are too wide for an upright phone's pictures: they show wider ones, or more beside them.

/** The sheet with the land that only wide windows show, to the left and right of the farm. */
export const LAND_BESIDE = ['landBeside'];

/** The size that pictures for an upright window are drawn at. */
const [WIDTH, HEIGHT] = [760, 960];

export const isWide = ({ realWidth, realHeight }: Record<'realWidth' | 'realHeight', number>): boolean =>
  realWidth * HEIGHT > realHeight * WIDTH;
