import type { LanguageCode } from '../core/language';

/** A word whose letters are another word, too, and how the text goes on where it is this one. */
interface Homograph {
  token: string;
  before: RegExp;
  /** The word of the dictionary, or a meaning of its own. */
  word: string;
  meaning?: { zh: string; en: string };
}

const ENDS = /^\s*(?:[.?!…~]|$)/;

const HOMOGRAPHS: Partial<Record<LanguageCode, Homograph[]>> = {
  kr: [
    { token: '사', before: /^ ?[가갈간갑갔오올온옵왔와주줄준줘줬드먹]/, word: '사다' },
    { token: '해', before: /^ ?(?:주|줘|줬|드|보|봐|봤)/, word: '하다' },
    { token: '해', before: ENDS, word: '하다' },
  ],
  vi: [
    {
      token: 'không',
      before: ENDS,
      word: 'không',
      meaning: { zh: '……吗（放句尾）', en: '(makes a question)' },
    },
    {
      token: 'có',
      before: /^.+không\s*(?:\?|$)/,
      word: 'có',
      meaning: { zh: '有；（与 không 合用）……吗', en: 'to have; (with không) makes a question' },
    },
  ],
};

export const homographOf = (
  language: LanguageCode,
  token: string,
  sentence: string,
): Homograph | undefined => {
  const rest = sentence.slice(sentence.indexOf(token) + token.length);
  return HOMOGRAPHS[language]?.find((one) => one.token === token.toLowerCase() && one.before.test(rest));
};
