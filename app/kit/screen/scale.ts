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

/** For each shape of a page, the box that it draws into in a given window. */
const SHAPES = {
  /** As high as the window; the width is at most three quarters of the height. */
  upright: ({ width, height }: ViewBox) => ({ width: Math.min(width, Math.round(height * 0.75)), height }),
  /** All of an upright window; a square in a wide one. */
  square: ({ width, height }: ViewBox) => ({ width: Math.min(width, height), height }),
  /** All of an upright window; in a wide one, a column of the design's own shape. */
  column: (window: ViewBox, design: ViewBox) =>
    window.width > window.height ? fitted(window, design) : window,
  /** All of a wide window. In an upright one, a sign that asks to turn the phone covers the page. */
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
  /** Whether the design, scaled by `scaleRatio`, fits into the screen (the default) or covers it. */
  axis?: 'fit' | 'cover';
  /**
   * The unit that the page counts in; the device's own pixels by default. A page that counts in
   * design pixels fills the box, even if that pulls it out of shape. In design units it keeps its
   * shape, and a longer window has more of them.
   */
  counts?: 'window pixels' | 'design pixels' | 'design units';
}

/** How the page is scaled to its window. Real sizes are in the pixels that the page counts. */
export class Scale {
  readonly width: number;
  readonly height: number;
  realWidth = 0;
  realHeight = 0;
  /** The scale of panels. */
  scaleRatio = 1;
  /** The scale of backgrounds, with which the design covers the screen. */
  scaleRatioMax = 1;
  /** Pixels that the page counts for each pixel of the window. */
  devicePixelRatio = 1;
  /** The box that the page draws into, in the window's pixels. */
  box: ViewBox = { width: 0, height: 0 };
  /** Canvas pixels for each pixel that the page counts. */
  zoom = { x: 1, y: 1 };

  constructor(private readonly design: Design) {
    ({ width: this.width, height: this.height } = design);
  }

  /** Measures everything anew. `devicePixelRatio`: the device's pixels for each pixel of the window. */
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

  /** Place and scale for a panel drawn at the design size: whole, in the middle of the screen. */
  scaleToFit(): Place {
    return this.centred(Math.min(this.realWidth / this.width, this.realHeight / this.height));
  }

  /** Place and scale for a background drawn at the design size: centred, and covering the screen. */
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
