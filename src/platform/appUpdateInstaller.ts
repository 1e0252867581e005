import { hostModule, onHostEvent } from './hostModule';

export interface AppUpdateInstaller {
  supported: boolean;
  /** Resolves to the path of the package; rejects with the code E_CANCELLED or E_APK_INVALID. */
  download(url: string, versionCode: number): Promise<string>;
  /** Resolves to "permission" when the learner has to allow installing first. */
  install(path: string): Promise<string>;
  cancel(): void;
}

export interface UpdateProgress {
  received: number;
  total: number;
}

export const appUpdateInstaller = (): AppUpdateInstaller | null =>
  hostModule<AppUpdateInstaller>('AppUpdateInstaller');

export function onUpdateProgress(listener: (progress: UpdateProgress) => void): () => void {
  const module = appUpdateInstaller();
  return module ? onHostEvent(module, 'AppUpdateDownload', listener) : () => {};
}
