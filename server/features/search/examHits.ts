import type { LanguageCode, UiLocale } from '../../../src/core/language';
import type { ExamHit } from '../../../src/core/records/search';
import { examLibrary } from '../../content/examPapers';
import { textIn } from '../../content/localized';
import { searchable } from '../../content/searchable';

/** Papers whose title, in the interface language, holds every word of the query. */
export function searchExams(language: LanguageCode, text: string, locale: UiLocale): ExamHit[] {
  const words = searchable(text).split(/\s+/).filter(Boolean);
  if (words.length === 0) return [];
  return examLibrary(language).papers.flatMap(({ id, file, target }) => {
    const title = textIn(file.title, locale);
    const { examFamily, examLevel } = target;
    const isMeant = words.every((word) => searchable(title).includes(word));
    return isMeant ? [{ id, title, examFamily, examLevel, year: file.year, session: file.session }] : [];
  });
}
