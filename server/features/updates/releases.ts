import type { Call } from '../../call';

interface Release {
  versionName: string;
  versionCode: number;
  notes: string[];
  sizeMb?: number;
  downloadUrl?: string;
  forceUpdate?: boolean;
}

let offered: Partial<Release> = {};

/** For test runs; an empty release takes the offer back. */
export const offerRelease = (release: Partial<Release>): void => {
  offered = release;
};

export const latest = ({ input }: Call) =>
  (offered.versionCode ?? 0) > input.number('versionCode', 0)
    ? { hasUpdate: true, ...offered }
    : { hasUpdate: false };
