// How the design size of a page maps onto the pixels of the screen.

/** Which of the two axis ratios a page scales its panels by: the whole design fits, or it covers the screen. */
export type AxisChoice = 'fit' | 'cover';

export interface ViewBox {
  width: number;
  height: number;
}

export interface Place {
  x: number;
  y: number;
  scale: number;
}

/** The scale record. Real sizes are device pixels, which are also the canvas's own. */
export class Scale {
  realWidth = 0;
  realHeight = 0;
  /** Panels are scaled by this. */
  scaleRatio = 1;
  /** Backgrounds are scaled by this: the design covers the screen. */
  scaleRatioMax = 1;
  devicePixelRatio = 1;

  constructor(
    readonly width: number,
    readonly height: number,
    private readonly axis: AxisChoice = 'fit',
  ) {}

  /** Takes the box that the page draws into, in window pixels. A portrait page's shorter side is always its width. */
  updateScaleRatio(box: ViewBox, devicePixelRatio: number): void {
    const shorter = Math.min(box.width, box.height) * devicePixelRatio;
    const longer = Math.max(box.width, box.height) * devicePixelRatio;
    const portrait = this.width < this.height;
    this.devicePixelRatio = devicePixelRatio;
    this.realWidth = portrait ? shorter : longer;
    this.realHeight = portrait ? longer : shorter;
    const ratios = [this.realWidth / this.width, this.realHeight / this.height];
    this.scaleRatioMax = Math.max(...ratios);
    this.scaleRatio = this.axis === 'cover' ? this.scaleRatioMax : Math.min(...ratios);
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

/** A portrait page stands in the middle of a wide window, at most three quarters as wide as high. */
export function portraitBox(window: ViewBox): ViewBox {
  return { width: Math.min(window.width, Math.round(window.height * 0.75)), height: window.height };
}
