import { readNetwork } from '../../server/recognition/network';
import type { LanguageCode } from '../../src/core/language';
import type { ExampleWord, WordEntry } from '../../src/data/wordFile';

/** What is wrong with one entry: which of its fields, and why. */
type Rule = (entry: WordEntry, language: LanguageCode) => [field: string, what: string][];

const KEEPS_ITS_FORM: readonly LanguageCode[] = ['th', 'vi', 'yue'];
const HAS_NO_BLANKS: readonly LanguageCode[] = ['ja', 'kr', 'th', 'yue'];

/** Whether a sentence has a word, in this very form. */
function holds(sentence: string, word: string, language: LanguageCode): boolean {
  const [text, wanted] = [sentence.toLowerCase(), word.toLowerCase()];
  if (HAS_NO_BLANKS.includes(language)) return text.includes(wanted);
  const letters = (part: string) => ` ${part.split(/[^\p{L}\p{M}]+/u).join(' ')} `;
  return letters(text).includes(letters(wanted));
}

/** A learner reads 本词 beside the one sentence and 对比 beside the other. */
const contrasts: Rule = ({ word, senses }, language) =>
  senses.flatMap(({ confusions = [] }) =>
    confusions.flatMap(({ word: other, here, there }): [string, string][] => {
      const wrong = (sentence: string | undefined, own: string, foreign: string) =>
        sentence !== undefined &&
        !holds(sentence, own, language) &&
        (KEEPS_ITS_FORM.includes(language) || holds(sentence, foreign, language));
      return [
        ...(wrong(here, word, other)
          ? [['confusions.here', `“${here}” has no ${word}`] as [string, string]]
          : []),
        ...(wrong(there, other, word)
          ? [['confusions.there', `“${there}” has no ${other}`] as [string, string]]
          : []),
      ];
    }),
  );

/** お父さん is polite of somebody else's father, never of one's own: it stands under 尊敬. */
const politeNouns: Rule = ({ senses }, language) =>
  senses.flatMap(({ class: code, usage }) =>
    language === 'ja' && code === 'n' && usage?.honorific?.polite
      ? [['honorific.polite', `${usage.honorific.polite} is said of others: respectful`]]
      : [],
  );

/** The page takes what stands before the first colon for the kind of word, and shows it as a badge. */
const origins: Rule = ({ senses }) =>
  senses.flatMap(({ etymology }) => {
    const { zh = '' } = etymology?.origin ?? {};
    return /^[^：:。]{7,16}。$/.test(zh)
      ? [['origin', `“${zh}” does not begin with its kind and a colon`]]
      : [];
  });

const AUDIENCE = /朋友|熟人|同事|客户|客人|上司|长辈|正式场合|南方/;

/** 口语 and 书面 are one phrase for the ear and for the page, not for two audiences or places. */
const spokenAndWritten: Rule = ({ senses }) =>
  senses.flatMap(({ usage }) => {
    const [audience] = AUDIENCE.exec(usage?.spokenWritten?.difference.zh ?? '') ?? [];
    return audience ? [['spokenWritten.difference', `names an audience or a place: ${audience}`]] : [];
  });

/** The words that are explained for a press, with the text in which each of them stands. */
export const explainedWords = ({ senses, words = [], collocations = [] }: WordEntry) => [
  ...words.map((word) => ({ word, text: undefined })),
  ...[
    ...senses.flatMap(({ examples }) => examples),
    ...[...senses.flatMap(({ patterns = [] }) => patterns), ...collocations].map(
      ({ pattern, example = '', words: own }) => ({ text: `${pattern} ${example}`, words: own }),
    ),
  ].flatMap(({ text, words: own = [] }) => own.map((word) => ({ word, text }))),
];

const pressedWords: Rule = (entry) =>
  explainedWords(entry).flatMap(({ word: { token }, text }) =>
    text === undefined || text.includes(token) ? [] : [['words', `“${token}” does not stand in “${text}”`]],
  );

const withoutStress = (text: string) =>
  text.toLowerCase().normalize('NFD').replaceAll('\u0301', '').normalize('NFC');

const ownSound = ({ token, reading }: ExampleWord) =>
  reading === undefined || withoutStress(reading) === withoutStress(token);

/** Beside a pressed word stands how this very form sounds, not its dictionary form. */
const russianReadings: Rule = (entry, language) =>
  explainedWords(entry).flatMap(({ word }) =>
    language !== 'ru' || ownSound(word) ? [] : [['words.reading', `“${word.token}” is read ${word.reading}`]],
  );

/** Counting words take the accent of the number before them. */
const accents: Rule = ({ accent, senses }, language) =>
  language === 'ja' && !accent && senses[0]?.class !== 'count' ? [['accent', 'is missing']] : [];

/** 입다 keeps its ㅂ and 덥다 does not, though their stems look alike. */
const koreanStems: Rule = ({ word, senses, conjugation }, language) => {
  const changes = ['v', 'adj'].includes(senses[0]?.class ?? '') && /다$/.test(word);
  if (language !== 'kr' || !changes || conjugation) return [];
  const [, end = ''] = /(르|.)다$/u.exec(word.normalize('NFC')) ?? [];
  const final = end.normalize('NFD').at(-1) ?? '';
  return end === '르' || 'ᆸᆮᆺᇂ'.includes(final) ? [['conjugation', 'is missing: “regular” or “irregular”']] : [];
};

const READERS: Partial<Record<LanguageCode, string>> = { ja: 'japanese', yue: 'chinese' };
const readable = new Map<string, ReadonlySet<string>>();

function charactersOf(reader: string): ReadonlySet<string> {
  const known = readable.get(reader) ?? new Set(readNetwork(reader).answers);
  readable.set(reader, known);
  return known;
}

const SMALL_KANA = 'ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮ';
const LARGE_KANA = 'あいうえおつやゆよわアイウエオツヤユヨワ';

/** Whoever writes the word by hand has to be understood, in each script. */
const writable: Rule = ({ word, cantonese }, language) => {
  const reader = READERS[language];
  if (!reader) return [];
  const known = charactersOf(reader);
  const forms = [word, cantonese?.hans, cantonese?.gz?.hant, cantonese?.gz?.hans].join('');
  const unknown = [...new Set(forms)].filter((char) => {
    const large = LARGE_KANA[SMALL_KANA.indexOf(char)] ?? char;
    return /[\p{L}\p{M}]/u.test(char) && !known.has(char) && !known.has(large);
  });
  return unknown.length > 0 ? [['word', `cannot be written by hand: ${unknown.join(' ')}`]] : [];
};

export const entryRules: readonly Rule[] = [
  contrasts,
  politeNouns,
  spokenAndWritten,
  origins,
  pressedWords,
  russianReadings,
  accents,
  koreanStems,
  writable,
];
