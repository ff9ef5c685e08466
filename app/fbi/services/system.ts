// Where this page runs: the platform, and the phone's system.
import { systemInfo } from '../rules/platform.ts';

export const system = systemInfo(location.search, window.Capacitor?.isNativePlatform() ?? false);
