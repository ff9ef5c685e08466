/** The form of `pictures.json`, by which the app finds every packed picture. Lengths are texture pixels. */

export type PictureIndex = Record<string, SheetIndex>;

export interface SheetIndex {
  /** Texture pixels to a design pixel. */
  density: number;
  files: string[];
  /** Frames of each picture by its key; a single picture has one frame named "". */
  pictures: Record<string, FrameIndex[]>;
}

export interface FrameIndex {
  name: string;
  /** Which of the sheet's files. */
  file: number;
  /** Where the drawing lies in the file, its empty margins cut off. */
  box: [x: number, y: number, width: number, height: number];
  /** Where `box` belongs in the whole picture, and how large that is. */
  offset: [x: number, y: number];
  size: [width: number, height: number];
  /** The middle that stretches, in the whole picture, when the picture is a skin for many sizes. */
  stretch?: [x: number, y: number, width: number, height: number];
}
