import type { LanguageCode, UiLocale } from '../../core/language';
import type {
  GrammarCategory,
  GrammarChapter,
  GrammarChapterRef,
  GrammarSubcategory,
} from '../../core/records/grammar';
import type { GrammarPointFile } from '../../data/grammarFile';
import { bilingualText } from '../../i18n/bilingualText';
import { chapterLesson } from './chapterLesson';
import { grammarLanguage, grammarOutline, loadPointFile } from './outline';

// The library of a language as its authors have ordered it. The Korean one comes with the client; of the others the
// server tells, which makes them in the same way.

const LEVELS = ['beginner', 'intermediate', 'advanced'];
/** The speech levels are the one hard chapter of the first level. */
const HARDER = 'ch_kr_10706';

/** Chapters of the first Korean level are numbered within their topic, all others are named by their point. */
function chapterId(language: LanguageCode, topicId: string, place: number, pointId: string): string {
  const [, topic] = /^gs_kr_t(1\d\d)$/.exec(topicId) ?? [];
  return topic ? `ch_kr_${topic}${String(place).padStart(2, '0')}` : `ch_${language}_${pointId}`;
}

interface Library {
  tree: GrammarCategory[];
  /** By id, and by the name of its point. */
  chapters: Map<string, { ref: GrammarChapterRef; pointId: string }>;
}

const libraries = new Map<string, Library>();

function build(language: LanguageCode, locale: UiLocale): Library | null {
  const outline = grammarOutline(language);
  if (!outline) return null;
  const say = (text: { zh: string; en: string }) => bilingualText(text, locale);
  const points = new Map(outline.outline.map((point) => [point.id, point]));
  const chapters: Library['chapters'] = new Map();
  const tree = (outline.about?.library ?? []).map((category, level): GrammarCategory => {
    const subcategories = category.topics.map((topic, i): GrammarSubcategory => {
      const refs = topic.points.flatMap((pointId, place): GrammarChapterRef[] => {
        const point = points.get(pointId);
        if (!point) return [];
        const id = chapterId(language, topic.id, place + 1, pointId);
        const ref: GrammarChapterRef = {
          id,
          tags: say(point.category),
          title: say(point.title),
          titleEn: point.title.en,
          titleJa: point.name,
          summary: say(point.summary),
          sortOrder: place + 1,
          difficulty: id === HARDER ? 'intermediate' : LEVELS[level],
          subcategoryId: topic.id,
          contentLocale: locale,
        };
        for (const name of [id, `ch_${language}_${pointId}`]) chapters.set(name, { ref, pointId });
        return [ref];
      });
      return {
        id: topic.id,
        icon: null,
        ...namesOf(topic.name, say),
        sortOrder: i + 1,
        categoryId: category.id,
        description: say(topic.about),
        chapters: refs,
        contentLocale: locale,
      };
    });
    return {
      id: category.id,
      icon: 'BookOpen',
      ...namesOf(category.name, say),
      sortOrder: level + 1,
      description: say(category.about),
      languageCode: language,
      subcategories,
      contentLocale: locale,
    };
  });
  return { tree, chapters };
}

const namesOf = (name: { zh: string; en: string; ja?: string }, say: (text: typeof name) => string) => ({
  name: say(name),
  nameEn: name.en,
  nameJa: name.ja,
});

/** What was made before the outline came is not kept. */
function libraryOf(language: string, locale: UiLocale): Library {
  const code = grammarLanguage(language);
  const place = `${code} ${locale}`;
  const library = libraries.get(place) ?? (code && build(code, locale));
  if (!library) return { tree: [], chapters: new Map() };
  libraries.set(place, library);
  return library;
}

export const grammarTree = (language: string, locale: UiLocale): GrammarCategory[] =>
  libraryOf(language, locale).tree;

/** Whether its authors have begun one. */
export const hasGrammarLibrary = (language: string): boolean => grammarTree(language, 'zh-CN').length > 0;

export const grammarTopic = (
  language: string,
  topicId: string,
  locale: UiLocale,
): GrammarSubcategory | undefined =>
  grammarTree(language, locale)
    .flatMap(({ subcategories = [] }) => subcategories)
    .find(({ id }) => id === topicId);

/** The id under which the tree shows a chapter, whichever of its two names is given; null for one that it lacks. */
export const shownChapterId = (language: string, id: string): string | null =>
  libraryOf(language, 'zh-CN').chapters.get(id)?.ref.id ?? null;

/** The point that a chapter teaches. */
export const pointOfChapter = (language: string, id: string): string | null =>
  libraryOf(language, 'zh-CN').chapters.get(id)?.pointId ?? null;

/** A chapter with its lesson, made of what the author has written of its point. */
export function grammarChapter(
  language: LanguageCode,
  id: string,
  file: GrammarPointFile,
  locale: UiLocale,
): GrammarChapter | null {
  const ref = libraryOf(language, locale).chapters.get(id)?.ref;
  return ref ? { ...ref, content: JSON.stringify(chapterLesson(file, language, ref.id, locale)) } : null;
}

export const koreanGrammarTree = (locale: UiLocale = 'zh-CN') => grammarTree('kr', locale);

export const koreanGrammarTopic = (id: string, locale: UiLocale = 'zh-CN') => grammarTopic('kr', id, locale);

export async function loadKoreanGrammarChapter(id: string, locale: UiLocale): Promise<GrammarChapter | null> {
  const file = await loadPointFile('kr', pointOfChapter('kr', id) ?? '');
  return file && grammarChapter('kr', id, file, locale);
}

const SCHOOL_EXAM = /zhongkao|中考/;

/** The English library leaves out what belongs to the school-leaving exam. */
export function visibleGrammarCategories(language: string, categories: GrammarCategory[]): GrammarCategory[] {
  if (language.trim().toLowerCase() !== 'en') return [...categories];
  return categories.filter(
    ({ id, name, nameEn, nameJa }) => !SCHOOL_EXAM.test([id, name, nameEn, nameJa].join(' ').toLowerCase()),
  );
}
