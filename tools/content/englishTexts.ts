import type { LanguageCode } from '../../src/core/language';

const IDEOGRAPH = /[\u3400-\u9fff]/;
/** Only these two languages have words that look like Chinese ones. */
const WRITES_IDEOGRAPHS: readonly LanguageCode[] = ['ja', 'yue'];

const isPair = (value: object): value is { zh: string; en: string } =>
  'zh' in value && 'en' in value && typeof value.zh === 'string' && typeof value.en === 'string';

function collect(value: unknown, english: Map<string, string>, taught: Set<string>): void {
  if (typeof value === 'string') taught.add(value);
  else if (typeof value !== 'object' || value === null) return;
  else if (!isPair(value)) for (const member of Object.values(value)) collect(member, english, taught);
  else if (IDEOGRAPH.test(value.zh) && !english.has(value.zh)) english.set(value.zh, value.en);
}

export interface EnglishTexts {
  english: Readonly<Record<string, string>>;
  /** Taught words that read like one of these texts: they must keep their characters. */
  taught: readonly string[];
}

/** The English of every Chinese text in these files, for a server that tells Chinese only. */
export function englishTexts(language: LanguageCode, files: Iterable<unknown>): EnglishTexts {
  const english = new Map<string, string>();
  const taught = new Set<string>();
  for (const file of files) collect(file, english, taught);
  return {
    english: Object.fromEntries(english),
    taught: WRITES_IDEOGRAPHS.includes(language) ? [...taught].filter((text) => english.has(text)) : [],
  };
}
