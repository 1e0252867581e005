import { STUDY_DEFAULTS } from '../../core/studyDefaults';
import { useWordsSettings } from './useWordsSettings';

/** Whether a new word is played as soon as it is shown; undefined until that is known. */
export function useSpeaksNewWords(): boolean | undefined {
  const { data, isLoading } = useWordsSettings();
  if (isLoading) return undefined;
  // Settings that were never changed are on, as the settings page shows them. A guest has no settings.
  return data ? (data.autoPlayAudio ?? STUDY_DEFAULTS.autoPlayAudio) : false;
}
