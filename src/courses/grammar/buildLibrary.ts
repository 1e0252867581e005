import type { LanguageCode, UiLocale } from '../../core/language';
import type { GrammarCategory, GrammarChapterRef, GrammarSubcategory } from '../../core/records/grammar';
import type { GrammarCourseFile } from '../../data/grammarFile';
import { bilingualText } from '../../i18n/bilingualText';
import { chapterOfPoint, type GrammarOutline } from './outline';

export interface Library {
  tree: GrammarCategory[];
  /** By id, and by the name of its point. */
  chapters: Map<string, { ref: GrammarChapterRef; pointId: string }>;
}

type Category = NonNullable<GrammarCourseFile['library']>[number];
type Topic = Category['topics'][number];

const LEVELS = ['beginner', 'intermediate', 'advanced'];
/** The speech levels are the one hard chapter of the first level. */
const HARDER = 'ch_kr_10706';

/** Chapters of the first Korean level are numbered within their topic, all others are named by their point. */
function chapterId(language: LanguageCode, topicId: string, number: number, pointId: string): string {
  const [, topic] = /^gs_kr_t(1\d\d)$/.exec(topicId) ?? [];
  return topic ? `ch_kr_${topic}${String(number).padStart(2, '0')}` : chapterOfPoint(language, pointId);
}

/** Makes the library of a language from what its authors have ordered and written. */
export function buildLibrary(language: LanguageCode, outline: GrammarOutline, locale: UiLocale): Library {
  const points = new Map(outline.outline.map((point) => [point.id, point]));
  const chapters: Library['chapters'] = new Map();
  const say = (text: { zh: string; en: string }) => bilingualText(text, locale);
  const toldOf = ({ name, about }: Category | Topic) => ({
    name: say(name),
    nameEn: name.en,
    nameJa: name.ja,
    description: say(about),
    contentLocale: locale,
  });

  const chapterOf = (pointId: string, i: number, topic: Topic, level: number): GrammarChapterRef[] => {
    const point = points.get(pointId);
    if (!point) return [];
    const id = chapterId(language, topic.id, i + 1, pointId);
    const ref: GrammarChapterRef = {
      id,
      tags: say(point.category),
      title: say(point.title),
      titleEn: point.title.en,
      titleJa: point.name,
      summary: say(point.summary),
      sortOrder: i + 1,
      difficulty: id === HARDER ? 'intermediate' : LEVELS[level],
      subcategoryId: topic.id,
      contentLocale: locale,
    };
    for (const name of [id, chapterOfPoint(language, pointId)]) chapters.set(name, { ref, pointId });
    return [ref];
  };

  const topicOf = (topic: Topic, i: number, categoryId: string, level: number): GrammarSubcategory => ({
    id: topic.id,
    icon: null,
    ...toldOf(topic),
    sortOrder: i + 1,
    categoryId,
    chapters: topic.points.flatMap((pointId, place) => chapterOf(pointId, place, topic, level)),
  });

  const tree = (outline.about?.library ?? []).map(
    (category, level): GrammarCategory => ({
      id: category.id,
      icon: 'BookOpen',
      ...toldOf(category),
      sortOrder: level + 1,
      languageCode: language,
      subcategories: category.topics.map((topic, i) => topicOf(topic, i, category.id, level)),
    }),
  );
  return { tree, chapters };
}
