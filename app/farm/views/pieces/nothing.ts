// A view that shows nothing: it takes every call and does nothing.

export const nothing = <View extends object>(): View => new Proxy({}, { get: () => () => {} }) as View;
