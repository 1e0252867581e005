import type { RadioEpisode, RadioEpisodeWord } from '../../../platform/radioMedia';

/** Whether a word's reading tells more than its spelling. */
export const tellsReading = ({ reading, term }: RadioEpisodeWord): boolean =>
  reading !== '' && reading !== term;

export const hasReadings = (episode?: RadioEpisode): boolean => episode?.words.some(tellsReading) ?? false;
