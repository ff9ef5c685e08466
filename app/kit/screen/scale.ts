// How the design size of a page maps onto the pixels of the screen.

export interface ViewBox {
  width: number;
  height: number;
}

export interface Place {
  x: number;
  y: number;
  scale: number;
}

/** What a page draws into, by its window. */
const SHAPES = {
  /** As high as the window, and at most three quarters as wide. */
  upright: ({ width, height }: ViewBox) => ({ width: Math.min(width, Math.round(height * 0.75)), height }),
  /** All of an upright window; of a wide one a square. */
  square: ({ width, height }: ViewBox) => ({ width: Math.min(width, height), height }),
  /** All of an upright window; in a wide one a column of the design's own shape. */
  column: (window: ViewBox, design: ViewBox) =>
    window.width > window.height ? fitted(window, design) : window,
  /** All of a wide window. Of an upright one the player sees but the sign that asks him to turn it. */
  lying: ({ width, height }: ViewBox) => ({
    width: Math.max(width, height),
    height: Math.min(width, height),
  }),
  /** All of the window, whichever way it is held. */
  window: (window: ViewBox) => window,
  /** The design's own shape, as large as the window allows. */
  fitted,
};

export type Shape = keyof typeof SHAPES;

function fitted(window: ViewBox, { width, height }: ViewBox): ViewBox {
  const scale = Math.min(window.width / width, window.height / height);
  return { width: width * scale, height: height * scale };
}

export interface Design extends ViewBox {
  shape: Shape;
  /** Which of the two axis ratios `scaleRatio` is: with the smaller one the whole design fits, with the larger one it covers the screen. */
  axis?: 'fit' | 'cover';
  /**
   * The device's own pixels unless told. A page that counts in its design's fills the box, also when that pulls it
   * out of shape; in its design's units it keeps its shape, and has more of them where the window is longer.
   */
  counts?: 'window pixels' | 'design pixels' | 'design units';
}

/** The scale record. Real sizes are in the pixels that the page counts. */
export class Scale {
  readonly width: number;
  readonly height: number;
  realWidth = 0;
  realHeight = 0;
  /** Panels are scaled by this. */
  scaleRatio = 1;
  /** Backgrounds are scaled by this: the design covers the screen. */
  scaleRatioMax = 1;
  /** Counted pixels for each of the window's. */
  devicePixelRatio = 1;
  /** What the page draws into, in the window's pixels. */
  box: ViewBox = { width: 0, height: 0 };
  /** The canvas's own pixels for each counted one. */
  zoom = { x: 1, y: 1 };

  constructor(private readonly design: Design) {
    ({ width: this.width, height: this.height } = design);
  }

  /** Takes the window's size, and how many of the device's pixels each of its pixels has. */
  updateScaleRatio(window: ViewBox, devicePixelRatio: number): void {
    const { shape, counts, axis } = this.design;
    const box = SHAPES[shape](window, this.design);
    const canvas = { width: box.width * devicePixelRatio, height: box.height * devicePixelRatio };
    const unit = Math.min(box.width / this.width, box.height / this.height);
    const real = {
      'window pixels': box,
      'design pixels': this.design,
      'design units': { width: box.width / unit, height: box.height / unit },
      'device pixels': canvas,
    }[counts ?? 'device pixels'];
    this.box = box;
    this.zoom = { x: canvas.width / real.width, y: canvas.height / real.height };
    this.devicePixelRatio = real.height / box.height;
    ({ width: this.realWidth, height: this.realHeight } = real);
    const ratios = [real.width / this.width, real.height / this.height];
    this.scaleRatioMax = Math.max(...ratios);
    this.scaleRatio = axis === 'cover' ? this.scaleRatioMax : Math.min(...ratios);
  }

  get orientation(): 'portrait' | 'landscape' {
    return this.realWidth < this.realHeight ? 'portrait' : 'landscape';
  }

  /** Where a panel drawn at the design size stands whole and in the middle of the screen. */
  scaleToFit(): Place {
    return this.centred(Math.min(this.realWidth / this.width, this.realHeight / this.height));
  }

  /** Where a background drawn at the design size covers the screen, its middle in the screen's. */
  scaleToCover(): Place {
    return this.centred(this.scaleRatioMax);
  }

  private centred(scale: number): Place {
    return {
      scale,
      x: this.realWidth / 2 - (this.width * scale) / 2,
      y: this.realHeight / 2 - (this.height * scale) / 2,
    };
  }
}
