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

/** Fetches the lesson of an episode. The former one stays in sight until the new language is there. */
export async function fetchEpisode(id: string): Promise<RadioEpisode> {
  const episode = await loadEpisode(getLearningLanguage(), id, currentUiLocale());
  setRadio(({ episodes }) => (episodes[id] === episode ? {} : { episodes: { ...episodes, [id]: episode } }));
  return episode;
}

/** The programme that was opened or played last. */
export const currentProgramme = ({ programmes, episodeId }: RadioScreenState): RadioProgramme | undefined =>
  programmes.find(({ id }) => id === episodeId) ?? programmes[0];

export const currentEpisode = (state: RadioScreenState): RadioEpisode | undefined =>
  state.episodes[currentProgramme(state)?.id ?? ''];

/** Where a programme goes on: one that was heard to its end begins anew. */
export const placeToResume = (
  { history }: Pick<RadioScreenState, 'history'>,
  programme: RadioProgramme,
): number => {
  const heard = history[programme.id] ?? 0;
  return heard < programme.lineCount ? heard : 0;
};

type Dial = Pick<RadioScreenState, 'programmes' | 'stationFilter' | 'levelFilter'>;

export const stationProgrammes = ({ programmes, stationFilter, levelFilter }: Dial): RadioProgramme[] =>
  programmes.filter(
    ({ channel, level }) =>
      (!stationFilter || channel === stationFilter) && (!levelFilter || level === levelFilter),
  );

/** Whether the dial stands elsewhere than the programme that was opened last. */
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

/** At the end of an episode. Whoever reads or writes in a menu or panel is left alone: its own menu has the quiz too. */
export function offerQuiz(): void {
  const { panel, sheet } = radio();
  if (!panel && !sheet) openQuiz();
}

export const heardSeconds = (day: string): number => radio().seconds[day] ?? 0;
