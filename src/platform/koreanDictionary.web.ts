import type { KoreanDictionary } from './koreanDictionary';

/** The browser uses the dictionary that is built into the client. */
export const koreanDictionary = (): KoreanDictionary | null => null;
