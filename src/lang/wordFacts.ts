import type { UiLocale } from '../core/language';
import type { WordDetail, WordDetailExample } from '../core/records/search';
import type { Bilingual, Example, WordEntry } from '../data/wordFile';
import { bilingualText } from '../i18n/bilingualText';

type Say = (text: Bilingual) => string;

/** What only the words of one language have. */
export interface LanguageFacts {
  ofWord(entry: WordEntry, say: Say): Pick<WordDetail, 'japaneseDetail' | 'thai' | 'thaiClassifiers'>;
  ofExample(example: Example, entry: WordEntry): WordDetailExample['exampleMeta'];
}

/** Each is loaded only for its own language. */
const analyses: Record<string, () => Promise<{ facts: LanguageFacts }>> = {
  ja: () => import('./japanese/japaneseFacts'),
  th: () => import('./thai/thaiFacts'),
};

const atHand: Record<string, LanguageFacts | undefined> = {};

export async function loadWordFacts(language: string): Promise<void> {
  atHand[language] = (await analyses[language]?.())?.facts;
}

/**
 * Adds what only the words of one language have: beats and phrases in Japanese, syllables and counters in Thai. Undefined
 * until they are loaded.
 */
export function withWordFacts(
  detail: WordDetail,
  entry: WordEntry,
  language: string,
  locale: UiLocale,
): WordDetail | undefined {
  if (!analyses[language]) return detail;
  const facts = atHand[language];
  return facts && addFacts(facts, detail, entry, locale);
}

/** The same with an analysis that is at hand. */
export function addFacts(
  facts: LanguageFacts,
  detail: WordDetail,
  entry: WordEntry,
  locale: UiLocale,
): WordDetail {
  const examples = entry.senses.flatMap((sense) => sense.examples);
  const written = new Map(examples.map((example) => [example.text, example]));
  return {
    ...detail,
    ...facts.ofWord(entry, (text) => bilingualText(text, locale)),
    classes: detail.classes?.map((sense) => ({
      ...sense,
      examples: sense.examples.map((example) => {
        const known = written.get(example.sentence);
        const more = known && facts.ofExample(known, entry);
        return { ...example, exampleMeta: { ...example.exampleMeta, ...more } };
      }),
    })),
  };
}
