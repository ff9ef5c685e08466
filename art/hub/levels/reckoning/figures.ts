// Plane figures, as path data about the origin.
import { d, type Point, polygon } from '../../../kit/svg.ts';

/** Corners of a regular figure that stands on one of its sides. */
export function cornersOf(count: number, radius: number, turn = 0): Point[] {
  return Array.from({ length: count }, (_, i) => {
    const angle = ((i + 0.5) / count + 0.25 + turn / 360) * 2 * Math.PI;
    return [radius * Math.cos(angle), radius * Math.sin(angle)];
  });
}

export const regular = (count: number, radius: number, turn = 0): string =>
  polygon(cornersOf(count, radius, turn));

/** A slice of a disc; degrees count clockwise from the top. */
export function wedge(radius: number, from: number, to: number): string {
  const edge = (degrees: number) => {
    const angle = ((degrees - 90) * Math.PI) / 180;
    return d`${radius * Math.cos(angle)} ${radius * Math.sin(angle)}`;
  };
  return d`M0 0L${edge(from)}A${radius} ${radius} 0 ${to - from > 180 ? 1 : 0} 1 ${edge(to)}Z`;
}

/** As wide as it is high, its point at the foot. */
export const heart = (size: number): string => {
  const s = size / 2;
  return d`M0 ${s}C${-s * 1.5} ${-s * 0.1} ${-s} ${-s * 1.1} ${-s * 0.45} ${-s * 0.9}Q${-s * 0.1} ${-s * 0.8} 0 ${-s * 0.42}Q${s * 0.1} ${-s * 0.8} ${s * 0.45} ${-s * 0.9}C${s} ${-s * 1.1} ${s * 1.5} ${-s * 0.1} 0 ${s}Z`;
};
