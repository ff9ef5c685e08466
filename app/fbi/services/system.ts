// Where this page runs.
import { systemInfo } from '../rules/platform.ts';

export const system = systemInfo(location.search, window.Capacitor?.isNativePlatform() ?? false);
