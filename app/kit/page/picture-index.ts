// The form of `pictures.json`: where each picture lies in the packed files. Lengths are texture pixels.

export type PictureIndex = Record<string, PictureSheet>;

/** Pictures that a screen shows together. */
export interface PictureSheet {
  /** Texture pixels for one design pixel. */
  density: number;
  files: string[];
  /** Frames of each picture by its key; a single picture has one frame named "". */
  pictures: Record<string, PictureFrame[]>;
}

export interface PictureFrame {
  name: string;
  /** Index into the sheet's `files`. */
  file: number;
  /** Where the drawing lies in the file, its empty margins cut off. */
  box: Box;
  /** Where `box` belongs in the whole picture. */
  offset: [x: number, y: number];
  /** Size of the whole picture, with its empty margins. */
  size: [width: number, height: number];
  /** The part of the whole picture that stretches, when the picture is drawn at many sizes. */
  stretch?: Box;
}

/** How to cut a file that holds several pictures; many files share one list. */
export interface CuttingList {
  density: number;
  boxes: Box[];
}

type Box = [x: number, y: number, width: number, height: number];
