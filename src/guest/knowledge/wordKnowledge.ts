import type { LanguageCode } from '../../core/language';
import type { Bilingual, WordEntry } from '../../data/wordFile';
import { irregularBase } from '../../lang/forms/englishForms';
import { withoutElision } from '../../lang/forms/europeanForms';
import { isFormOf } from '../../lang/forms/wordForms';
import { remembered } from '../../lang/remembered';
import { sentenceAt } from '../../lang/sentenceAt';
import type { EverydayWord } from './everydayWords';
import { homographsOf } from './homographs';
import { separatedVerb } from './separableVerbs';
import {
  isSame,
  MOST_SENSES,
  type Sense,
  type Spelling,
  straight,
  type Vocabulary,
  vocabularyOf,
} from './vocabulary';

/** What a speaker would say that a word means. Where the sentence does not decide, all its possible meanings. */
export interface Explanation {
  /** The dictionary form, or the phrase in which the word stands. */
  word: string;
  class: string;
  meanings: Bilingual[];
  reading?: string;
  /** Not a guess: the sentence has a phrase here, or the words beside it decide. */
  isDecided?: boolean;
}

export interface WordKnowledge {
  /** The words and phrases that stay whole when a text is cut. */
  words: readonly string[];
  /** Undefined where it could only guess. The word's place in the text, if known, decides between two. */
  explain(token: string, text: string, place?: number): Explanation | undefined;
}

/** The longest word that really has this form, or the one with this plural: hijas are no sons, calles are streets. */
function inflected({ words }: Vocabulary, text: string, language: LanguageCode): Spelling | undefined {
  const isGermanNoun = language === 'de' && /^\p{Lu}/u.test(text);
  let best: Spelling | undefined;
  let most = 0;
  for (const known of words.values()) {
    const { word, senses, forms } = known;
    const length = word.length + (text === `${word}s` ? 1.5 : 0);
    if (length <= most) continue;
    // Pass, the passport, is no form of passen. But das Lesen is lesen.
    const isNoVerb = isGermanNoun && text.toLowerCase() !== word;
    const hasForm = ({ class: code }: Sense) =>
      !(isNoVerb && code === 'v') && isFormOf(text, { word, class: code, forms }, language);
    if (senses.some(hasForm)) {
      best = known;
      most = length;
    }
  }
  return best;
}

/** Texts for beginners write くるま in kana. Finds the word with this reading, if there is only one. */
function spelledInKana({ words }: Vocabulary, text: string): Spelling | undefined {
  if (!/^[ぁ-んー]{3,}$/.test(text)) return undefined;
  const alike = [...words.values()].filter(
    ({ reading = '', senses }) =>
      reading.length > 2 &&
      senses.some((sense) => isFormOf(text, { word: reading, class: sense.class }, 'ja')),
  );
  const exact = alike.filter(({ reading }) => reading === text);
  const [only, other] = exact.length > 0 ? exact : alike;
  return other ? undefined : only;
}

const findIn = (vocabulary: Vocabulary, text: string, language: LanguageCode): Spelling | undefined =>
  vocabulary.taught(text) ??
  vocabulary.ofForm(text) ??
  vocabulary.asExplained(text) ??
  vocabulary.words.get(text) ??
  inflected(vocabulary, text, language) ??
  (language === 'ja' ? spelledInKana(vocabulary, text) : undefined);

/** “Mr.” does not end a sentence. */
const startsSentence = (token: string, sentence: string): boolean =>
  /(?:^|(?<!\b(?:Mrs?|Ms|Dr|St))[.!?…:\n])[^\p{L}\p{N}]*$/u.test(
    sentence.slice(0, Math.max(0, sentence.indexOf(token))),
  );

/** The spellings under which the dictionary may have a pressed word, the likeliest first. */
function spellingsOf(token: string, isFirst: boolean, language: LanguageCode): string[] {
  // Within a German sentence only a noun has a capital.
  const small = language !== 'de' || isFirst ? token.charAt(0).toLowerCase() + token.slice(1) : token;
  const base = language === 'en' ? irregularBase(small) : undefined;
  // Within any other it is a name: China is no form of “chino”.
  const both = isFirst ? [small, token] : [token, small];
  return [...new Set([...both, withoutElision(token, language), ...(base ? [base] : [])])];
}

/** In these languages the verb of a phrase stands at its end. */
const VERB_IS_LAST = new Set<LanguageCode>(['kr', 'ja']);

/** A pressed word in its sentence, and its place there if that is known. */
interface Press {
  token: string;
  sentence: string;
  place?: number;
}

/** Where in the sentence the pressed word stands between these two texts. */
function findAround({ token, sentence, place }: Press, before: string, after = ''): number {
  const shown = before + token + after;
  if (place === undefined) return sentence.indexOf(shown);
  return sentence.startsWith(shown, place - before.length) ? place - before.length : -1;
}

/** Whether the pressed word begins the phrase, and the sentence goes on with the rest of it. */
function goesOnAfter(press: Press, word: string, phrase: string): boolean {
  if (!phrase.startsWith(`${word} `)) return false;
  const { token, sentence } = press;
  const after = phrase.slice(word.length);
  const at = findAround(press, '', after);
  // “see your passport” is no “see you”.
  return at >= 0 && !/[\p{L}\p{M}]/u.test(sentence[at + token.length + after.length] ?? '');
}

/** Whether the pressed word ends the phrase, and the rest of it stands before. */
function beginsBefore(press: Press, word: string, phrase: string, language: LanguageCode): boolean {
  if (phrase.length <= word.length || !phrase.endsWith(word)) return false;
  const before = phrase.slice(0, -word.length);
  // 電話|します is a phrase, and なくなる is one word, which stands nowhere in わからなく|なる.
  if (language === 'ja' && !/(?:[をにがではとも]|[\u4e00-\u9fff]{2})$/.test(before)) return false;
  const at = findAround(press, before);
  // 창문을 열다 opens no door, and 나온 is one word, whatever 온 means elsewhere in the text.
  return (
    at >= 0 && (language !== 'kr' || (phrase.includes(' ') && !/\p{L}/u.test(press.sentence[at - 1] ?? '')))
  );
}

/** 감기에 걸렸어요 is no matter of time: the phrase says what its verb means. */
function phraseAround(
  press: Press,
  { word, senses }: Spelling,
  phrases: readonly Spelling[],
  language: LanguageCode,
): Spelling | undefined {
  if (senses[0]?.class !== 'v' && senses[0]?.class !== 'adj') return undefined;
  return phrases.find(({ word: phrase }) =>
    VERB_IS_LAST.has(language)
      ? beginsBefore(press, word, phrase, language)
      : goesOnAfter(press, word, phrase),
  );
}

/** In 이 버스, “this bus”, a noun follows the demonstrative, and no particle. 저 by itself is “I”. */
function koreanSenses({ word, senses }: Spelling, press: Press): Sense[] {
  const isDemonstrative = ({ class: code }: Sense) => code === 'det';
  const others = senses.filter((one) => !isDemonstrative(one));
  if (press.token !== word) return others;
  const at = findAround(press, '', ' ');
  if (at >= 0 && /[가-힣]/.test(press.sentence[at + word.length + 1] ?? ''))
    return [...senses.filter(isDemonstrative), ...others];
  return others.some(({ class: code }) => code === 'pron') ? others : senses;
}

/** Parts that are left out when nothing explains the whole word. */
const ADDED: Partial<Record<LanguageCode, RegExp>> = {
  /** We'd says more than we, but that is what can be explained. */
  en: /'(?:s|d|re|ve|ll)$/,
  /** 二本 is the 本 after a number, and ご案内 a polite 案内. */
  ja: /^(?:[一二三四五六七八九十百千万何]+(?=(?:[年本回枚歳名人階度個番組部冊匹台杯字分時日月円案]|[時週日年]間|年生|番線|メートル|ページ)$)|[おご](?=[\u4e00-\u9fff]))/,
};

/** “Hacerlo” is hacer, “córtalas” cortar: pronouns hang on to infinitives and requests. */
function withoutSpanishPronouns(token: string, isKnown: (word: string) => boolean): string {
  const verb = token.replace(/(?:(?:me|te|se|nos|os)?l[aeo]s?|me|te|se|nos|os)$/, '');
  const plain = verb
    .normalize('NFD')
    .replace(/\u0301/g, '')
    .normalize('NFC');
  if (/(?:[aei]r|ndo)$/.test(plain)) return plain;
  if (plain === verb || !/[ae]$/.test(plain)) return token;
  return isKnown(`${plain}r`) ? `${plain}r` : plain;
}

/** Looks at one sentence only: “Crows that had never” is no “had to”, whatever else a long text says. */
const pressIn = (text: string, token: string, place?: number): Press =>
  place !== undefined && text.startsWith(token, place)
    ? { token, ...sentenceAt(text, place) }
    : { token, sentence: text };

/** Characters around a pressed word that do not belong to it. The apostrophe of de l’ does. */
const AROUND = {
  elided: /^[^\p{L}\p{N}]+|[^\p{L}\p{M}\p{N}']+$/gu,
  other: /^[^\p{L}\p{N}]+|[^\p{L}\p{M}\p{N}]+$/gu,
};

/** All that the client's books and its everyday words tell of a language, ready for any text. */
export function wordKnowledge(
  language: LanguageCode,
  entries: readonly WordEntry[],
  everyday: readonly EverydayWord[],
): WordKnowledge {
  const vocabulary = vocabularyOf(entries, everyday);
  const find = remembered((text) => findIn(vocabulary, text, language));

  function explain(pressed: string, text: string, at?: number): Explanation | undefined {
    const token = straight(pressed).replace(AROUND[language === 'fr' ? 'elided' : 'other'], '');
    if (!token) return undefined;
    const press = pressIn(
      straight(text),
      token,
      at === undefined ? at : at + straight(pressed).indexOf(token),
    );
    const { sentence, place } = press;

    const homographs = homographsOf(language, token, sentence, place);
    const special = homographs.length === 1 ? homographs[0] : undefined;
    if (special?.sense) {
      const { word, sense } = special;
      const { reading } = vocabulary.words.get(word) ?? {};
      return { word, class: sense.class, meanings: [sense.meaning], reading, isDecided: true };
    }
    const isFirst = startsSentence(token, sentence);
    const spellings = special ? [special.word] : spellingsOf(token, isFirst, language);
    const alike = spellings.flatMap((spelling) => find(spelling) ?? []);
    // Schwamm is a sponge: what stands so in the German dictionary is no form of another word, such as schwamm.
    const exact = language === 'de' ? alike.filter(({ word }) => spellings.includes(word)) : [];
    const found = exact.length > 0 ? exact : alike;
    const [best] = found;
    if (!best) {
      const bare =
        language === 'es'
          ? withoutSpanishPronouns(token, (word) => !!find(word))
          : token.replace(ADDED[language] ?? '', '');
      return bare === token
        ? undefined
        : explain(bare, sentence, place === undefined ? place : place + token.indexOf(bare));
    }

    const phrase =
      (language === 'de' && separatedVerb(token, sentence, findAround(press, ''), find)) ||
      phraseAround(press, best, vocabulary.phrases, language);
    // Sie is she or you at the beginning of a sentence, and left is a side or a verb. But Mr. Brown has no colour.
    const isName = !isFirst && language !== 'de' && /^\p{Lu}/u.test(best.word);
    const isOpen = !isName && (language === 'de' || language === 'en');
    const meant = phrase ? [phrase] : isOpen ? [...new Set(found)] : [best];
    const known = meant.flatMap((one) => (language === 'kr' ? koreanSenses(one, press) : one.senses));
    // “Fell” is no autumn, and “broke” no pause.
    const isPast = language === 'en' && irregularBase(token.toLowerCase()) === best.word;
    const all = isPast
      ? [...known].sort((one, other) => +(other.class === 'v') - +(one.class === 'v'))
      : known;
    const isNew = ({ meaning }: Sense) => !all.some((sense) => isSame(sense.meaning, meaning));
    const senses = [...homographs.flatMap((one) => one?.sense ?? []).filter(isNew), ...all];
    const [first] = senses;
    const shown = phrase ?? best;
    // The other script is not an inflection: readers of 唔该 are not sent to 唔該.
    const isOtherScript = language === 'yue' && shown.forms?.includes(token);
    return (
      first && {
        word: isOtherScript ? token : shown.word,
        class: first.class,
        meanings: senses.slice(0, MOST_SENSES).map(({ meaning }) => meaning),
        reading: shown.reading,
        isDecided: first.class === 'phrase',
      }
    );
  }
  return { words: vocabulary.whole, explain };
}
