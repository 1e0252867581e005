import { contentPreferenceSnapshot } from '../../../core/cantonesePreference';
import type { UiLocale } from '../../../core/language';
import {
  getPracticalCourseCatalog,
  learnableThemes,
  lessonsOfTheme,
} from '../../../courses/scenario/catalog';
import { loadPracticalLesson } from '../../../courses/scenario/lessons';
import type { PracticalLesson } from '../../../courses/scenario/records';
import type { RadioEpisode, RadioEpisodeWord, RadioQuestion } from '../../../platform/radioMedia';
import { placeOfWord } from './wordPlaces';

/** What lists show of an episode before its lesson is loaded. */
export interface RadioProgramme {
  id: string;
  channel: string;
  channelTitle: string;
  level: string;
  title: string;
  lineCount: number;
}

/** Here lessons of the first edition of the course still play. */
const PLAYS_OLDER = new Set(['ja', 'en', 'th']);
const MOST_QUESTIONS = 3;

/** Every lesson of a published theme that has lines; empty until the course's outline is loaded. */
export function radioCatalog(language: string, locale: UiLocale): RadioProgramme[] {
  const catalog = getPracticalCourseCatalog(language, locale);
  const programmes = (catalog ? learnableThemes(catalog) : []).flatMap((theme) =>
    lessonsOfTheme(theme)
      .filter(({ lines, older }) => lines > 0 && (!older || PLAYS_OLDER.has(language)))
      .map(({ id, title, difficulty, lines }) => ({
        id,
        channel: theme.id,
        channelTitle: theme.title,
        level: difficulty,
        title,
        lineCount: lines,
      })),
  );
  return [...new Map(programmes.map((programme) => [programme.id, programme])).values()];
}

function linesOf({ turns = [], items = [], target, translation }: PracticalLesson['body']) {
  const lines = [...turns, ...items].map((line) => ({ text: line.target, translation: line.translation }));
  return lines.length > 0 || !target ? lines : [{ text: target, translation: translation ?? '' }];
}

function episodeOf(language: string, lesson: PracticalLesson, programme: RadioProgramme): RadioEpisode {
  const lines = linesOf(lesson.body);
  const words = lesson.vocabulary.map(
    ({ id, term, reading, meaning, passageCue }): RadioEpisodeWord => ({
      id,
      term,
      reading,
      meaning,
      contentLocale: lesson.contentLocale,
      form: passageCue,
    }),
  );
  const questions = lesson.questions
    .slice(0, MOST_QUESTIONS)
    .map(({ prompt, options, answer, explanation, wordID }): RadioQuestion => {
      const word = words.find(({ id }) => id === wordID);
      const line = word ? lines.findIndex(({ text }) => placeOfWord(text, word, language)) : -1;
      return { prompt, options, answer, explanation, replayLine: line < 0 ? undefined : line };
    })
    .filter(({ options, answer }) => options[answer] !== undefined);
  const { id, channel, channelTitle, level, title } = programme;
  return { id, channel, channelTitle, level, title, lines, words, questions };
}

const episodes = new Map<string, Promise<RadioEpisode>>();

async function fetchEpisode(language: string, id: string, locale: UiLocale): Promise<RadioEpisode> {
  const lesson = await loadPracticalLesson(language, id, locale);
  const programme = radioCatalog(language, locale).find((one) => one.id === id);
  const episode = programme && episodeOf(language, lesson, programme);
  if (!episode?.lines.length) throw new Error(`${id} is no episode`);
  return episode;
}

/** The whole episode in the interface language. A failure is not kept: the next call tries again. */
export function loadEpisode(language: string, id: string, locale: UiLocale): Promise<RadioEpisode> {
  const place = [language, id, locale, language === 'yue' && contentPreferenceSnapshot()].join(' ');
  const held = episodes.get(place) ?? fetchEpisode(language, id, locale);
  episodes.set(place, held);
  held.catch(() => episodes.delete(place));
  return held;
}
