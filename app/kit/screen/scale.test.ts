import { expect, test } from 'vitest';
import { type Design, Scale } from './scale.ts';

const upright: Design = { width: 540, height: 960, shape: 'upright' };
const lying: Design = { width: 960, height: 540, shape: 'lying', axis: 'cover' };
const column: Design = { width: 540, height: 960, shape: 'column', axis: 'cover' };
const farm: Design = { width: 540, height: 960, shape: 'window' };
const units: Design = { ...farm, counts: 'design units' };
const island: Design = { width: 1000, height: 700, shape: 'lying', counts: 'window pixels' };
const flight: Design = { width: 375, height: 667, shape: 'square', counts: 'window pixels' };
const onPhone: Design = { width: 960, height: 540, shape: 'lying', counts: 'design pixels' };
const onDesk: Design = { ...onPhone, shape: 'fitted' };

test.each<[string, Design, number[], number[], number[], [min: number, max: number]]>([
  // window and pixel ratio → box in the window, counted size, smaller and larger axis ratio
  ['an upright page', upright, [360, 640, 3], [360, 640], [1080, 1920], [2, 2]],
  ['… on a long phone', upright, [390, 844, 3], [390, 844], [1170, 2532], [2.1667, 2.6375]],
  ['… in a wide window', upright, [1600, 800, 1], [600, 800], [600, 800], [0.8333, 1.1111]],
  ['a lying page', lying, [800, 360, 3], [800, 360], [2400, 1080], [2, 2.5]],
  ['… in an upright window', lying, [360, 800, 3], [800, 360], [2400, 1080], [2, 2.5]],
  ['a column', column, [1280, 720, 1], [405, 720], [405, 720], [0.75, 0.75]],
  ['… in an upright window', column, [768, 1024, 2], [768, 1024], [1536, 2048], [2.1333, 2.8444]],
  ['the whole window', farm, [360, 780, 3], [360, 780], [1080, 2340], [2, 2.4375]],
  ['… turned', farm, [780, 360, 3], [780, 360], [2340, 1080], [1.125, 4.3333]],
  ['design units', units, [360, 780, 3], [360, 780], [540, 1170], [1, 1.2188]],
  ['… turned', units, [780, 360, 3], [780, 360], [2080, 960], [1, 3.8519]],
  ['window pixels', island, [800, 600, 2], [800, 600], [800, 600], [0.8, 0.8571]],
  ['… of a wide window', island, [2000, 700, 1], [2000, 700], [2000, 700], [1, 2]],
  ['… of an upright page', flight, [360, 640, 3], [360, 640], [360, 640], [0.9595, 0.96]],
  ['… in a wide window', flight, [844, 390, 3], [390, 390], [390, 390], [0.5847, 1.04]],
  ['a phone filled to its edges', onPhone, [844, 390, 3], [844, 390], [960, 540], [1, 1]],
  ['the same page elsewhere', onDesk, [1024, 768, 2], [1024, 576], [960, 540], [1, 1]],
])('%s', (_, design, [width, height, pixelRatio], box, real, [min, max]) => {
  const scale = new Scale(design);
  scale.updateScaleRatio({ width: width!, height: height! }, pixelRatio!);
  expect([scale.box.width, scale.box.height]).toEqual(box);
  expect([scale.realWidth, scale.realHeight]).toEqual(real);
  expect(scale.scaleRatio).toBeCloseTo(design.axis === 'cover' ? max : min, 3);
  expect(scale.scaleRatioMax).toBeCloseTo(max, 3);
  // However a page counts, its canvas has one pixel for each of the device's.
  expect(real[0]! * scale.zoom.x).toBeCloseTo(box[0]! * pixelRatio!);
  expect(real[1]! * scale.zoom.y).toBeCloseTo(box[1]! * pixelRatio!);
});

test('a fitted panel stands whole in the middle', () => {
  const scale = new Scale(upright);
  scale.updateScaleRatio({ width: 768, height: 1024 }, 1);
  const place = scale.scaleToFit();
  expect(place.scale).toBeCloseTo(1024 / 960);
  expect(place.x).toBeCloseTo((768 - 576) / 2);
  expect(place.y).toBeCloseTo(0);
});
