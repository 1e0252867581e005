import { OTHER_CODES, type UiLocale } from '../../core/language';
import type { GrammarCategory, GrammarChapterRef, GrammarSubcategory } from '../../core/records/grammar';
import type { Bilingual } from '../../data/schema';
import { bilingualText } from '../../i18n/bilingualText';
import { type Named, previews } from './previewTexts';

// What guests see of the grammar course: its three levels, each with the same three topics.

type Code = keyof typeof previews;

const OTHER_NAMES: Record<string, Code> = {
  ...OTHER_CODES,
  spanish: 'es',
  cantonese: 'yue',
  'zh-yue': 'yue',
};
const MARKERS: Code[] = ['kr', 'ja', 'th', 'es', 'yue'];

function codeOf(language: string): Code {
  const name = language.trim().toLowerCase();
  const code = OTHER_NAMES[name] ?? name;
  return Object.hasOwn(previews, code) ? (code as Code) : 'en';
}

export const academyPreviewGrammarCategories = (
  language: string,
  locale: UiLocale = 'zh-CN',
): Omit<GrammarCategory, 'sortOrder'>[] =>
  previews[codeOf(language)].categories.map(([id, name, about]) => ({
    id: String(id),
    name: bilingualText(name as Bilingual, locale),
    description: bilingualText(about as Bilingual, locale),
  }));

export const academyPreviewGrammarSubcategories = (
  categoryId: string,
  locale: UiLocale = 'zh-CN',
): GrammarSubcategory[] =>
  previews[MARKERS.find((code) => categoryId.includes(code)) ?? 'en'].topics.map(([name, about], i) => {
    const text = bilingualText(name, locale);
    return {
      id: `${categoryId}-preview-${i + 1}`,
      categoryId,
      name: text,
      nameEn: text,
      nameJa: text,
      description: bilingualText(about, locale),
      sortOrder: i + 1,
    };
  });

const PRACTICE: Named = [
  { zh: '练习', en: 'Practice' },
  { zh: '跟着例句读，再选出对的说法。', en: 'Say the examples aloud, then choose what is right.' },
];

/** A lesson, and its practice. */
export function academyPreviewGrammarChapters(
  { id, name, description }: GrammarSubcategory,
  locale: UiLocale = 'zh-CN',
): GrammarChapterRef[] {
  const [practice, about] = PRACTICE.map((text) => bilingualText(text, locale));
  return [
    { id: `${id}-c1`, subcategoryId: id, title: name, summary: description, sortOrder: 1 },
    { id: `${id}-c2`, subcategoryId: id, title: `${name} · ${practice}`, summary: about, sortOrder: 2 },
  ];
}

/** The whole preview. No chapter of it is ever opened: guests are asked to sign in first. */
export const academyPreviewGrammarTree = (
  language: string,
  locale: UiLocale = 'zh-CN',
): Omit<GrammarCategory, 'sortOrder'>[] =>
  academyPreviewGrammarCategories(language, locale).map((category) => ({
    ...category,
    subcategories: academyPreviewGrammarSubcategories(category.id, locale).map((topic) => ({
      ...topic,
      chapters: academyPreviewGrammarChapters(topic, locale),
    })),
  }));
