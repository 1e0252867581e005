import type { LanguageCode, UiLocale } from '../../src/core/language';
import type { Bilingual, Example, ExampleWord, WordEntry } from '../../src/data/wordFile';
import { isFormOf } from '../../src/lang/forms/wordForms';
import { analyzeLookupToken } from '../../src/lang/lookupAnalysis';
import { type Book, booksOf } from './books';
import { otherwiseInChinese } from './chineseNames';
import { textIn } from './localized';
import type { Reader } from './planWord';
import { searchable } from './searchable';

export interface Found {
  entry: WordEntry;
  /** No book teaches a word that only stands in sentences. */
  book?: Book;
  /** Lower is better. */
  rank: number;
}

/** All spellings under which a word may be found, its own first. */
type Spellings = (word: string) => string[];

/** In the search box, where accents are left out. */
const asTyped: Spellings = (word) => [searchable(word)];

/**
 * In a text, where another accent makes another word: dép are slippers, đẹp is pretty. But Russian texts leave out the
 * dots of ё, and those for learners mark the stress.
 */
export const asWritten: Spellings = (word) => {
  const exact = word.normalize('NFC').toLowerCase().replaceAll('’', "'").trim();
  const plainly = exact.replace(/(?<=\p{Script=Cyrillic})\u0301/gu, '');
  return [plainly, plainly.replaceAll('ё', 'е')];
};

/** A romanisation is typed without its hyphens and tone numbers, a greeting with or without its comma. */
const letters = (text: string): string => text.replace(/[^\p{L}\p{M}]/gu, '');

const allWords = (language: LanguageCode) =>
  booksOf(language).flatMap((book) => [...book.words.values()].map((entry) => ({ entry, book })));

export const examplesOf = (entry: WordEntry): Example[] => entry.senses.flatMap(({ examples }) => examples);

/** The words of every text, which know the dictionary forms of what stands in it. */
const explainedWords = (language: LanguageCode): ExampleWord[] =>
  allWords(language).flatMap(({ entry }) => [
    ...examplesOf(entry).flatMap(({ words = [] }) => words),
    ...(entry.words ?? []),
  ]);

/** What a word form is explained as in a text, for words that have no entry of their own too. */
export function findForm(
  language: LanguageCode,
  forms: string[],
  spellings: Spellings = asTyped,
): ExampleWord | undefined {
  const wanted = forms.flatMap((form) => spellings(form)[0] || []);
  const words = explainedWords(language);
  const isWanted = (word: string) => spellings(word).some((spelling) => wanted.includes(spelling));
  return words.find(({ token }) => isWanted(token)) ?? words.find(({ term }) => isWanted(term));
}

/** How an entry was found, the best way first. */
export const RANK = {
  itself: 0,
  form: 1,
  baseForm: 2,
  beginning: 3,
  part: 4,
  guess: 5,
  onlyMeaning: 6,
  meaning: 7,
  partOfMeaning: 8,
};

/** Where spaces part the words, a text is found from the beginning of a word: "eat" is no part of "weather". */
function holds(text: string, asked: string): boolean {
  if (!/^[\p{Script=Latin}\p{Script=Cyrillic}]/u.test(asked)) return text.includes(asked);
  const words = (one: string) => ` ${one.replace(/[^\p{L}\p{M}\p{N}'’]+/gu, ' ').trim()}`;
  return words(text).includes(words(asked));
}

/** What may follow a word so that it is still the same: a verb's ending, or more words. */
const GOES_ON = /^(?: .+|(?:하|되|이|시키)다)$/;

/** "to eat; to have (a meal)" means "eat" and "have". */
export const singleMeanings = (meaning: string): string[] =>
  meaning.split(/[;；,，]\s*/).map((one) => one.replace(/^(?:to|an?|the) |\s*[（(].*$/g, ''));

/**
 * A meaning in the languages in which a reader may type it. Readers of Chinese know some English, but an English reader
 * would not understand why a kanji is found through its Chinese meaning.
 */
const meaningTexts = (meaning: Bilingual, locale: UiLocale): string[] =>
  (locale === 'en' ? [meaning.en] : [meaning.zh, textIn(meaning, 'zh-TW'), meaning.en]).map(searchable);

interface Query {
  asked: string;
  /** The same with its accents. */
  written: string;
  /** The query in its ways of being written. Only these may be a part of a word: "went" does not begin "good". */
  typed: string[];
  /** The query, and the dictionary form that explains it. */
  forms: string[];
  /** For a form that nobody has explained: what it may come from. */
  guesses: string[];
  /** The query as it may stand among the meanings. */
  meant: string[];
  spellings: Spellings;
  locale: UiLocale;
}

/** No sentence of the books is longer. */
const LONGEST_QUERY = 300;

const askedIn = (query: string, spellings: Spellings): string =>
  (query.length <= LONGEST_QUERY && spellings(query)[0]) || '';

const meantBy = (asked: string): string[] => (asked ? [asked, ...otherwiseInChinese(asked)] : []);

function readQuery({ language, locale }: Reader, query: string, spellings = asTyped): Query {
  const asked = askedIn(query, spellings);
  const term = (asked && findForm(language, [query], spellings)?.term) || '';
  // Who types arigatō writes its long vowel with two letters.
  const short = language === 'ja' ? asked.replace(/(?<=o)[ou]|(?<=u)u/g, '') : '';
  const typed = [asked, letters(asked), short].filter(Boolean);
  const meant = meantBy(asked);
  const [written = ''] = asWritten(query);
  const read = { asked, written, typed, forms: typed, guesses: [], meant, spellings, locale };
  if (!asked) return read;
  if (term) return { ...read, forms: [...typed, ...spellings(term)] };
  const isInflected = ({ word, senses }: WordEntry) =>
    isFormOf(query.trim(), { word, class: senses[0]?.class }, language);
  const inflected = allWords(language).filter(({ entry }) => isInflected(entry));
  if (inflected.length > 0)
    return { ...read, guesses: inflected.flatMap(({ entry }) => spellings(entry.word)) };
  const { candidates } = analyzeLookupToken(query, language);
  // Korean stems are guessed without the ending of the dictionary form.
  const guesses = language === 'kr' ? candidates.flatMap((stem) => [stem, `${stem}다`]) : candidates;
  return { ...read, guesses: guesses.flatMap(spellings) };
}

function rankOfMeaning({ senses }: WordEntry, { meant, locale }: Pick<Query, 'meant' | 'locale'>): number {
  const meanings = senses.flatMap(({ meaning }) => meaningTexts(meaning, locale));
  const isMeant = (meaning: string) => meant.includes(meaning);
  if (meanings.some((meaning) => singleMeanings(meaning).every(isMeant))) return RANK.onlyMeaning;
  if (meanings.flatMap(singleMeanings).some(isMeant)) return RANK.meaning;
  const isPart = meanings.some((meaning) => meant.some((text) => holds(meaning, text)));
  return isPart ? RANK.partOfMeaning : Number.POSITIVE_INFINITY;
}

function rankOf(entry: WordEntry, query: Query): number {
  const { written, typed, forms, guesses, spellings } = query;
  const { word, reading, kana = '', phonetic = '', cantonese } = entry;
  if (asWritten(word)[0] === written) return RANK.itself;
  const other = cantonese ? [cantonese.hans, ...Object.values(cantonese.gz ?? {})] : [];
  const spelled = [word, kana, reading, phonetic, ...other].flatMap(spellings);
  const names = [...spelled, letters(searchable(reading))].filter(Boolean);
  const matches = (test: (name: string, text: string) => boolean, texts = forms) =>
    names.some((name) => texts.some((text) => test(name, text)));
  if (matches((name, text) => name === text)) return RANK.form;
  const isLonger = (name: string, text: string) =>
    name.startsWith(text) && GOES_ON.test(name.slice(text.length));
  if (matches(isLonger)) return RANK.baseForm;
  if (matches((name, text) => name.startsWith(text), typed)) return RANK.beginning;
  if (matches((name, text) => name.includes(text), typed)) return RANK.part;
  return names.some((name) => guesses.includes(name)) ? RANK.guess : rankOfMeaning(entry, query);
}

const bestFirst = (found: Found[]): Found[] =>
  found.filter(({ rank }) => Number.isFinite(rank)).sort((a, b) => a.rank - b.rank);

/** Words by their form, an inflected form, their reading or a meaning, best match first. */
export function searchWords(reader: Reader, text: string, spellings = asTyped): Found[] {
  const query = readQuery(reader, text, spellings);
  if (!query.asked) return [];
  return bestFirst(
    allWords(reader.language).map(({ entry, book }) => ({ entry, book, rank: rankOf(entry, query) })),
  );
}

/** Words of no book by their meaning. Whatever a book teaches with this meaning is asked for more often. */
export function searchMeanings({ locale }: Reader, text: string, entries: readonly WordEntry[]): Found[] {
  const meant = meantBy(askedIn(text, asTyped));
  const rank = (entry: WordEntry) => Math.max(rankOfMeaning(entry, { meant, locale }), RANK.meaning);
  return bestFirst(entries.map((entry) => ({ entry, rank: rank(entry) })));
}

/** The entries of a word that stands in a text; another word would mislead, however much alike. */
export const lookUpWord = (reader: Reader, word: string): Found[] =>
  searchWords(reader, word, asWritten).filter(({ rank }) => rank <= RANK.baseForm || rank === RANK.guess);

/** Sentences of the word itself come first, then those that hold the text, the word in another form, or the meaning. */
export function searchExamples(reader: Reader, text: string): { entry: WordEntry; example: Example }[] {
  const { asked, forms, guesses, meant, locale } = readQuery(reader, text);
  if (!asked) return [];
  const isWord = (word: string) => word !== '' && forms.includes(searchable(word));
  const isGuess = (word: string) => guesses.includes(searchable(word));
  function placeOf(entry: WordEntry, { text, meaning, words = [] }: Example): number {
    if (isWord(entry.word) || isWord(entry.kana ?? '')) return 0;
    if (holds(searchable(text), asked)) return 1;
    if (isGuess(entry.word) || words.some(({ term }) => isWord(term) || isGuess(term))) return 2;
    const isMeant = meaningTexts(meaning, locale).some((one) => meant.some((said) => holds(one, said)));
    return isMeant ? 3 : Number.POSITIVE_INFINITY;
  }
  return allWords(reader.language)
    .flatMap(({ entry }) =>
      examplesOf(entry).map((example) => ({ entry, example, place: placeOf(entry, example) })),
    )
    .filter(({ place }) => Number.isFinite(place))
    .sort((a, b) => a.place - b.place);
}
