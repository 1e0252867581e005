import type { AppUpdateInstaller, UpdateProgress } from './appUpdateInstaller';

/** A page cannot install a package; its release address opens in a new tab instead. */
export const appUpdateInstaller = (): AppUpdateInstaller | null => null;

export const onUpdateProgress = (_listener: (progress: UpdateProgress) => void) => () => {};
