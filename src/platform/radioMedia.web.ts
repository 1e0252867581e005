import type { RadioMedia } from './radioMedia';

/** Background radio with notifications is the phone's. */
export const radioMedia = (): RadioMedia | null => null;
