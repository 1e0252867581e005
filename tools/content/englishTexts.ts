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

interface Texts {
  english: Readonly<Record<string, string>>;
  /** Taught words that read like one of these texts: they must keep their characters. */
  taught: readonly string[];
}

type Loaders = Readonly<Record<string, () => Promise<{ default: unknown }>>>;

export interface EnglishTexts extends Texts {
  /**
   * Where the other texts are. A phone has every lesson at hand and no second copy of what it says; a browser would have
   * to fetch hundreds of files, so it gets all texts in this one.
   */
  courses: readonly (() => Promise<{ lessons: Loaders; files: Loaders }>)[];
}

/** The English of every Chinese text in these files, for a server that tells Chinese only. */
export function englishTexts(language: LanguageCode, files: Iterable<unknown>): Texts {
  const english = new Map<string, string>();
  const taught = new Set<string>();
  for (const file of files) collect(file, english, taught);
  return {
    english: Object.fromEntries(english),
    taught: WRITES_IDEOGRAPHS.includes(language) ? [...taught].filter((text) => english.has(text)) : [],
  };
}

export const englishModule = ({ english, taught }: Texts, courses: readonly string[] = []): string =>
  `export const english = ${JSON.stringify(english)};
export const taught = ${JSON.stringify(taught)};
export const courses = [${courses.map((name) => `() => import('./${name}.js')`).join(', ')}];
`;
