import type { LanguageCode } from '../../../src/core/language';
import type { WordEntry } from '../../../src/data/wordFile';
import type { Call } from '../../call';
import { booksOf } from '../../content/books';
import {
  type Found,
  isByChance,
  lookUpWord,
  RANK,
  searchUntaught,
  searchWords,
} from '../../content/dictionary';
import { wordOfForm, wordsOfText } from '../../content/knownForms';
import { singleMeanings } from '../../content/meanings';
import { everydayEntries, sentenceWordOf, untaughtEntries } from '../../content/sentenceWords';
import { spellingsOf } from '../../content/spellings';

/** The entries of a dictionary form, whoever explains it. */
function entriesOf(language: LanguageCode, term: string): Found[] {
  const taught = booksOf(language).flatMap((book) =>
    [...book.words.values()]
      .filter(({ word }) => word === term)
      .map((entry) => ({ entry, book, rank: RANK.form })),
  );
  const untaught = sentenceWordOf(language, term);
  return untaught ? [...taught, { entry: untaught, rank: RANK.form }] : taught;
}

const meaningsOf = ({ senses }: WordEntry): string[] =>
  senses.flatMap(({ meaning }) => singleMeanings(meaning.zh)).filter(Boolean);

/** Whether a book has the same word in other letters: 好き beside すき, and 巴士 beside the 公交車 of Guangzhou. */
const isSpelledSo =
  ({ word, ...untaught }: WordEntry) =>
  ({ entry, book }: Found): boolean => {
    const others = [entry.kana, entry.cantonese?.gz?.hant];
    const meanings = meaningsOf(entry);
    return (
      !!book &&
      others.includes(word) &&
      meaningsOf({ word, ...untaught }).some((one) => meanings.includes(one))
    );
  };

/** What somebody means who types a text into the search box, the best answer first. */
export function findWords(call: Call, text: string): Found[] {
  const { language } = call;
  const everyday = everydayEntries(language);
  const taught = searchWords(call, text);
  const untaught = searchUntaught(call, text, untaughtEntries(language), (entry) => everyday.has(entry));
  const others = untaught.filter(({ entry }) => !taught.some(isSpelledSo(entry)));
  const found = [...taught, ...others].sort((a, b) => a.rank - b.rank);
  if (found.some((one) => !isByChance(one))) return found;
  const said = wordsOfText(language, text).flatMap((word) => entriesOf(language, word));
  return [...new Map([...said, ...found].map((one) => [one.entry, one])).values()];
}

/** A word that no book teaches, as a text spells it, accents included. A capital may only mark the start of a sentence. */
function untaughtWord(language: LanguageCode, text: string): WordEntry | undefined {
  const [written] = spellingsOf(text, language, 'written');
  const isSpelled = ({ word }: WordEntry) => spellingsOf(word, language, 'written')[0] === written;
  return sentenceWordOf(language, text) ?? [...untaughtEntries(language)].find(isSpelled);
}

/** The entries of a word that was pressed in a text; of an inflected one, those of its dictionary form. */
export function findPressed(call: Call, text: string): Found[] {
  const { language } = call;
  const untaught = untaughtWord(language, text);
  const found = lookUpWord(call, text);
  if (untaught) found.push({ entry: untaught, rank: RANK.itself });
  if (found.length > 0) return found.sort((a, b) => a.rank - b.rank);
  const base = wordOfForm(language, text);
  return base ? entriesOf(language, base.word) : [];
}
