import type { LanguageCode } from '../../core/language';
import { ENDS, type Homograph } from './homograph';
import { KOREAN_HOMOGRAPHS } from './koreanHomographs';

/** Verbs that follow “to” in everyday talk. Those that are as often a noun there stay out: “to work”. */
const VERB_AFTER_TO = new RegExp(
  `^ (?:${[
    'ask|be|become|book|bring|buy|call|change|check|choose|come|cook|do|drink|drive|eat|find|finish|fix|get|give',
    'go|have|hear|help|keep|know|learn|leave|listen|live|look|make|meet|move|open|pay|play|read|say|see|sell|send',
    'show|sit|sleep|speak|spend|start|stay|stop|study|swim|take|talk|tell|think|try|turn|understand|use|wait|wear|write',
  ].join('|')})\\b`,
);

const HOMOGRAPHS: Partial<Record<LanguageCode, Homograph[]>> = {
  en: [
    {
      token: 'to',
      before: VERB_AFTER_TO,
      word: 'to',
      sense: { class: 'part', meaning: { zh: '（放在动词前）', en: 'goes before a verb' } },
    },
    {
      token: 'right',
      after: /\b(?:that['’]s|that is|you['’]re) $/i,
      word: 'right',
      sense: { class: 'adj', meaning: { zh: '对', en: 'correct' } },
    },
    {
      token: 'right',
      after: /\ball $/i,
      word: 'right',
      sense: { class: 'adj', meaning: { zh: '（all right）好', en: '(all right) OK' } },
    },
    {
      token: 'later',
      after: /\b(?:see|talk to|call) (?:you|me|him|her|them) $/i,
      word: 'later',
      sense: { class: 'adv', meaning: { zh: '以后；待会儿', en: 'after some time' } },
    },
    {
      token: 'come',
      // “Come on!” is said by itself.
      before: /^ on \w/,
      word: 'come',
      sense: { class: 'v', meaning: { zh: '来', en: 'to come' } },
    },
    {
      token: 'left',
      after: /\b(?:I|you|he|she|it|we|they|has|have|had|just|already) $/i,
      word: 'leave',
      sense: { class: 'v', meaning: { zh: '离开了', en: 'went away' } },
    },
    {
      token: 'may',
      before: /^ \d/,
      word: 'May',
      sense: { class: 'n', meaning: { zh: '五月', en: 'the fifth month' } },
    },
  ],
  es: [
    {
      token: 'hombre',
      before: /^[,!]/,
      word: 'hombre',
      sense: { class: 'int', meaning: { zh: '哎呀（惊喜、强调）', en: 'well!' } },
    },
    {
      token: 'derecho',
      after: /\b(?:sigue|siga|sigan|seguir|todo) $/i,
      word: 'derecho',
      sense: { class: 'adv', meaning: { zh: '一直（往前）', en: 'straight on' } },
    },
    {
      token: 'solo',
      before: /^ (?:el|la|los|las|un|una|quiero|hablo|tengo|hay|son|es)\b/,
      word: 'solo',
      sense: { class: 'adv', meaning: { zh: '只', en: 'only' } },
    },
  ],
  fr: [
    {
      token: 'si',
      before: /^\s*(?:[!.,]|$)/,
      word: 'si',
      sense: { class: 'adv', meaning: { zh: '（反驳否定）不，是的', en: 'yes, after “not”' } },
    },
    {
      token: 'français',
      after: /(?:^|[\s’])(?:suis|es|est|sommes|êtes|sont) $/i,
      word: 'français',
      sense: { class: 'adj', meaning: { zh: '法国人；法国的', en: 'French (person)' } },
    },
  ],
  de: [
    {
      token: 'sein',
      before: /^ \p{Lu}/u,
      word: 'sein',
      sense: { class: 'det', meaning: { zh: '他的', en: 'his' } },
    },
    {
      token: 'morgen',
      after: /\bguten $/i,
      word: 'Morgen',
      sense: { class: 'n', meaning: { zh: '早上', en: 'morning' } },
    },
  ],
  kr: KOREAN_HOMOGRAPHS,
  ru: [
    {
      token: 'есть',
      after: /(?:^|\s)у\s+\S+\s+$/i,
      word: 'есть',
      sense: { class: 'v', meaning: { zh: '有', en: 'there is; to have' } },
    },
  ],
  vi: [
    {
      token: 'họ',
      before: /^ (?:của|và tên)\b/,
      word: 'họ',
      sense: { class: 'n', meaning: { zh: '姓', en: 'family name' } },
    },
    {
      token: 'không',
      before: ENDS,
      word: 'không',
      sense: { class: 'part', meaning: { zh: '……吗（放句尾）', en: '(makes a question)' } },
    },
    {
      token: 'có',
      before: /^.+không\s*(?:\?|$)/,
      word: 'có',
      sense: {
        class: 'v',
        meaning: { zh: '有；（与 không 合用）……吗', en: 'to have; (with không) makes a question' },
      },
    },
  ],
};

export function homographOf(language: LanguageCode, token: string, sentence: string): Homograph | undefined {
  const at = sentence.indexOf(token);
  const [left, right] = [sentence.slice(0, at), sentence.slice(at + token.length)];
  return HOMOGRAPHS[language]?.find(
    ({ token: form, after, before }) =>
      (typeof form === 'string' ? form === token.toLowerCase() : form.test(token)) &&
      (after?.test(left) ?? true) &&
      (before?.test(right) ?? true),
  );
}
