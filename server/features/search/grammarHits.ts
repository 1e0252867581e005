import type { LanguageCode, UiLocale } from '../../../src/core/language';
import type { GrammarHit } from '../../../src/core/records/search';
import { grammarLibrary } from '../../content/grammarLibrary';
import { searchable } from '../../content/searchable';

interface Entry {
  hit: GrammarHit;
  /** Its titles; `about` holds its other texts. */
  names: (string | undefined)[];
  about: (string | undefined)[];
}

function entriesOf(language: LanguageCode, locale: UiLocale): Entry[] {
  return grammarLibrary(language, locale).flatMap((category): Entry[] => {
    const categoryName = category.name;
    const { nameEn, nameJa, description } = category;
    return [
      {
        hit: { id: category.id, kind: 'category', title: categoryName, summary: description },
        names: [categoryName, nameEn, nameJa],
        about: [description],
      },
      ...(category.subcategories ?? []).flatMap((topic): Entry[] => [
        {
          hit: {
            id: topic.id,
            kind: 'subcategory',
            title: topic.name,
            breadcrumb: categoryName,
            summary: topic.description,
          },
          names: [topic.name, topic.nameEn, topic.nameJa],
          about: [topic.description],
        },
        ...(topic.chapters ?? []).map(({ id, title, titleEn, titleJa, summary, tags }) => ({
          hit: {
            id,
            kind: 'chapter',
            title,
            titleAlt: titleJa,
            breadcrumb: `${categoryName} · ${topic.name}`,
            categoryName,
            subcategoryName: topic.name,
            summary,
          },
          names: [title, titleEn, titleJa],
          about: [summary, tags],
        })),
      ]),
    ];
  });
}

/** What the grammar library has under these words: first what is named so, then what tells of it. */
export function searchGrammar(language: LanguageCode, text: string, locale: UiLocale): GrammarHit[] {
  // Textbooks write endings as “-고 싶다”.
  const query = searchable(text).replace(/^[-~〜～…]+\s*/, '');
  if (!query) return [];
  const entries = entriesOf(language, locale);
  const has = (texts: Entry['names']) => texts.some((one) => one && searchable(one).includes(query));
  const named = entries.filter(({ names }) => has(names));
  const told = entries.filter((entry) => !named.includes(entry) && has(entry.about));
  return [...named, ...told].map(({ hit }) => hit);
}
