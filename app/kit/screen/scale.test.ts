import { expect, test } from 'vitest';
import { portraitBox, Scale } from './scale.ts';

test.each([
  // box, pixel ratio → real size, panel ratio, background ratio
  [{ width: 360, height: 640 }, 3, [1080, 1920, 2, 2]],
  [{ width: 800, height: 360 }, 1, [360, 800, 0.6667, 0.8333]],
  [{ width: 390, height: 844 }, 3, [1170, 2532, 2.1667, 2.6375]],
])('a portrait page in %o at pixel ratio %d', (box, pixelRatio, expected) => {
  const scale = new Scale(540, 960);
  scale.updateScaleRatio(box, pixelRatio);
  const { realWidth, realHeight, scaleRatio, scaleRatioMax } = scale;
  [realWidth, realHeight, scaleRatio, scaleRatioMax].forEach((value, i) => {
    expect(value).toBeCloseTo(expected[i]!, 3);
  });
});

test('a fitted panel stands whole in the middle', () => {
  const scale = new Scale(540, 960);
  scale.updateScaleRatio({ width: 768, height: 1024 }, 1);
  const place = scale.scaleToFit();
  expect(place.scale).toBeCloseTo(1024 / 960);
  expect(place.x).toBeCloseTo((768 - 576) / 2);
  expect(place.y).toBeCloseTo(0);
});

test('a wide window gives a portrait page a centred box, an upright one all of itself', () => {
  expect(portraitBox({ width: 1600, height: 800 })).toEqual({ width: 600, height: 800 });
  expect(portraitBox({ width: 390, height: 844 })).toEqual({ width: 390, height: 844 });
});
