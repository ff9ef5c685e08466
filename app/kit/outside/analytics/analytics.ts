// Reports what players do.

export interface AnalyticsParameters {
  [name: string]: string | number | boolean | AnalyticsParameters;
}

export interface Analytics {
  report(event: string, parameters?: AnalyticsParameters): void;
}
