import type { LanguageCode } from '../../core/language';
import { sentenceAt } from '../../lang/sentenceAt';
import type { Spelling } from './vocabulary';

/** A pressed word in its sentence, and its place there if that is known. */
export interface Press {
  token: string;
  sentence: string;
  place?: number;
}

/** Looks at one sentence only: “Crows that had never” is no “had to”, whatever else a long text says. */
export const pressIn = (text: string, token: string, place?: number): Press =>
  place !== undefined && text.startsWith(token, place)
    ? { token, ...sentenceAt(text, place) }
    : { token, sentence: text };

/** Where in the sentence the pressed word stands between these two texts. */
export function findAround({ token, sentence, place }: Press, before: string, after = ''): number {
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

const BETWEEN = / (?:안|못|잘|많이|너무|다|또|좀|꼭|자주|아직|벌써|갑자기|자꾸|조금|같이|직접|새로) $/;

/** 추위를 많이 타요 and 사진도 찍어요 are the phrases 추위를 타다 and 사진을 찍다. */
function followsObject({ token, sentence, place }: Press, object: string): boolean {
  const before = sentence.slice(0, place ?? Math.max(0, sentence.indexOf(token)));
  const noun = /^(.*[가-힣])[을를이가] $/.exec(object)?.[1];
  const alike = noun ? [object, `${noun} `, `${noun}은 `, `${noun}는 `, `${noun}도 `] : [object];
  // 창문을 열다 opens no door.
  return [before, before.replace(BETWEEN, ' ')].some((text) =>
    alike.some((one) => text.endsWith(one) && !/\p{L}/u.test(text.at(-one.length - 1) ?? '')),
  );
}

/** Whether the pressed word ends the phrase, and the rest of it stands before. */
function beginsBefore(press: Press, word: string, phrase: string, language: LanguageCode): boolean {
  if (phrase.length <= word.length || !phrase.endsWith(word)) return false;
  const before = phrase.slice(0, -word.length);
  // 나온 is one word, whatever 온 means elsewhere in the text.
  if (language === 'kr') return before.endsWith(' ') && followsObject(press, before);
  // 電話|します is a phrase, and なくなる is one word, which stands nowhere in わからなく|なる.
  if (language === 'ja' && !/(?:[をにがではとも]|[\u4e00-\u9fff]{2})$/.test(before)) return false;
  const at = findAround(press, before);
  // 元気になる is no 気になる, and 出席を取る no 席を取る.
  return at >= 0 && !/^[\u4e00-\u9fff][気席]/.test(press.sentence.slice(at - 1));
}

/** すしを食べる is to eat sushi: its verb means what it always means. But 薬を飲む is to take medicine. */
function addsNothing({ senses: [of] }: Spelling, { senses: [phrase] }: Spelling): boolean {
  const meanings = of?.meaning.zh.replace(/（.*?）/g, '').split('；') ?? [];
  return phrase?.class === 'phrase' && meanings.some((one) => one && phrase.meaning.zh.includes(one));
}

/** In these languages the verb of a phrase stands at its end. */
const VERB_IS_LAST = new Set<LanguageCode>(['kr', 'ja']);

/** 감기에 걸렸어요 is no matter of time: the phrase says what its verb means. */
export function phraseAround(
  press: Press,
  pressed: Spelling,
  phrases: readonly Spelling[],
  language: LanguageCode,
): Spelling | undefined {
  const { word, senses } = pressed;
  if (senses[0]?.class !== 'v' && senses[0]?.class !== 'adj') return undefined;
  const phrase = phrases.find(({ word: phrase }) =>
    VERB_IS_LAST.has(language)
      ? beginsBefore(press, word, phrase, language)
      : goesOnAfter(press, word, phrase),
  );
  return phrase && !addsNothing(pressed, phrase) ? phrase : undefined;
}
