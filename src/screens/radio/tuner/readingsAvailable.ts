import type { RadioEpisode, RadioEpisodeWord } from '../../../platform/radioMedia';

/** Whether a word has a reading that differs from its spelling. */
export const tellsReading = ({ reading, term }: RadioEpisodeWord): boolean =>
  reading !== '' && reading !== term;

export const readingsAvailable = (episode?: RadioEpisode): boolean =>
  episode?.words.some(tellsReading) ?? false;
