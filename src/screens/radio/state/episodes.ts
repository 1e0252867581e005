import { currentUiLocale } from '../../../core/currentUiLocale';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { loadPracticalCourse } from '../../../courses/scenario/catalog';
import type { RadioEpisode } from '../../../platform/radioMedia';
import { loadEpisode, type RadioProgramme, radioCatalog } from '../rules/programmes';
import { type RadioScreenState, radio, setRadio } from './radioStore';
import { renewReminders } from './reminders';

/** Fetches the list of programmes, and writes it in the interface language. */
export async function loadProgrammes(): Promise<void> {
  const language = getLearningLanguage();
  setRadio(({ programmesState }) => ({ programmesState: programmesState === 'ready' ? 'ready' : 'loading' }));
  try {
    await loadPracticalCourse(language);
    const programmes = radioCatalog(language, currentUiLocale());
    setRadio(({ stationFilter, episodeId }) => ({
      programmes,
      programmesState: 'ready',
      stationFilter:
        stationFilter || (programmes.find(({ id }) => id === episodeId) ?? programmes[0])?.channel || '',
    }));
    renewReminders();
  } catch {
    setRadio({ programmesState: 'failed' });
  }
}

/** Loads the lesson of an episode. Until the new language has come, the former text stays visible. */
export async function fetchEpisode(id: string): Promise<RadioEpisode> {
  const episode = await loadEpisode(getLearningLanguage(), id, currentUiLocale());
  setRadio(({ episodes }) => (episodes[id] === episode ? {} : { episodes: { ...episodes, [id]: episode } }));
  return episode;
}

/** The programme that was last opened or played. */
export const currentProgramme = ({ programmes, episodeId }: RadioScreenState): RadioProgramme | undefined =>
  programmes.find(({ id }) => id === episodeId) ?? programmes[0];

export const currentEpisode = (state: RadioScreenState): RadioEpisode | undefined =>
  state.episodes[currentProgramme(state)?.id ?? ''];

/** The line where a programme continues. One that was heard to its end begins again. */
export const placeToResume = (
  { history, episodeId, line }: Pick<RadioScreenState, 'history' | 'episodeId' | 'line'>,
  { id, lineCount }: RadioProgramme,
): number => {
  const heard = history[id] ?? 0;
  if (heard >= lineCount) return 0;
  // The history already counts a line that was cut off; the last programme begins again with it.
  return id === episodeId ? line : heard;
};

type Dial = Pick<RadioScreenState, 'programmes' | 'stationFilter' | 'levelFilter'>;

export const stationProgrammes = ({ programmes, stationFilter, levelFilter }: Dial): RadioProgramme[] =>
  programmes.filter(
    ({ channel, level }) =>
      (!stationFilter || channel === stationFilter) && (!levelFilter || level === levelFilter),
  );

/** Whether the dial stands on another programme than the last opened one. */
export function isTunedAway(state: RadioScreenState): boolean {
  const programme = currentProgramme(state);
  const { stationFilter, levelFilter } = state;
  return (
    !!programme &&
    ((stationFilter !== '' && programme.channel !== stationFilter) ||
      (levelFilter !== '' && programme.level !== levelFilter))
  );
}

/** The programme on the dial. */
export const tunedProgramme = (state: RadioScreenState): RadioProgramme | undefined =>
  isTunedAway(state) ? stationProgrammes(state)[0] : currentProgramme(state);

export const openQuiz = (): void =>
  setRadio({ panel: 'quiz', quizIndex: 0, quizChoice: null, quizCorrect: 0 });

/**
 * Offers a quiz at the end of an episode, but not while a menu or panel is open. The quiz is also in the episode's own
 * menu.
 */
export function offerQuiz(): void {
  const { panel, sheet } = radio();
  if (!panel && !sheet) openQuiz();
}

export const heardSeconds = (day: string): number => radio().seconds[day] ?? 0;
