// The nine plots, numbered 0 to 8.

export const PLOTS = [0, 1, 2, 3, 4, 5, 6, 7, 8] as const;

export const nine = <T>(make: (plot: number) => T): T[] => PLOTS.map(make);

/** What the record holds for a plot on which nothing grows. */
export interface Unplanted {
  plotType?: undefined;
}

export const unplanted = (): Unplanted[] => nine(() => ({}));
