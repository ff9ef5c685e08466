// Shrinks and trims pictures that are bare pixels.

/** Red, green, blue, alpha in rows; colours not multiplied by alpha. */
export interface Pixels {
  width: number;
  height: number;
  data: Uint8Array;
}

/** A picture without its empty margins, and where it lay in the whole. */
export interface Trimmed extends Pixels {
  left: number;
  top: number;
}

/**
 * Shrinks a picture by a whole `factor`: each new pixel is the mean of a square of old ones.
 * `width` and `height` are the new size.
 */
export function shrink(fine: Uint8Array, width: number, height: number, factor: number): Uint8Array {
  if (factor === 1) return fine;
  const data = new Uint8Array(width * height * 4);
  const row = width * factor * 4;
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      for (let channel = 0; channel < 4; channel++) {
        let sum = 0;
        const first = y * factor * row + x * factor * 4 + channel;
        for (let dy = 0; dy < factor; dy++)
          for (let dx = 0; dx < factor; dx++) sum += fine[first + dy * row + dx * 4]!;
        data[(y * width + x) * 4 + channel] = Math.round(sum / factor ** 2);
      }
    }
  }
  return data;
}

/** Divides colours by alpha. The renderer multiplies them by it; stored that way, edges would turn dark. */
export function straighten(pixels: Uint8Array): Uint8Array {
  const data = new Uint8Array(pixels);
  for (let i = 0; i < data.length; i += 4) {
    const alpha = data[i + 3]!;
    if (alpha === 0 || alpha === 255) continue;
    for (let channel = i; channel < i + 3; channel++) {
      data[channel] = Math.min(255, Math.round((data[channel]! * 255) / alpha));
    }
  }
  return data;
}

/** Highest alpha that counts as invisible: the last breath of a blur. */
const INVISIBLE = 2;

/** Cuts off the empty margins of a picture. */
export function trim({ width, height, data }: Pixels): Trimmed {
  let [left, top, right, bottom] = [width, height, 0, 0];
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (data[(y * width + x) * 4 + 3]! <= INVISIBLE) continue;
      left = Math.min(left, x);
      right = Math.max(right, x + 1);
      top = Math.min(top, y);
      bottom = y + 1;
    }
  }
  // An empty frame, such as the end of a firework, keeps one empty pixel.
  if (right === 0) return { width: 1, height: 1, left: 0, top: 0, data: new Uint8Array(4) };
  const cut = {
    width: right - left,
    height: bottom - top,
    data: new Uint8Array((right - left) * (bottom - top) * 4),
  };
  for (let y = 0; y < cut.height; y++) {
    const from = ((top + y) * width + left) * 4;
    cut.data.set(data.subarray(from, from + cut.width * 4), y * cut.width * 4);
  }
  return { ...cut, left, top };
}
