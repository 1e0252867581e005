import type { Bilingual } from '../../../data/schema';
import { ALL_KANA, DAKUON, GOJUON, lettersOf, YOON } from './kana';
import type { LetterContentSource } from './letterRecords';
import { soundsOf } from './soundsOf';

/** A row is called by its first kana. */
const nameOf = (first = ''): Bilingual =>
  first === 'ん' ? { zh: first, en: first } : { zh: `${first}行`, en: `The ${first} row` };

/** Rules, words and notes are files of their own. */
export const JA_CONTENT: Omit<LetterContentSource, 'rules' | 'vocabPacks' | 'grammar'> = {
  lang: 'ja',
  brand: { zh: '日语入门', en: 'Japanese for beginners' },
  eyebrow: { zh: '日语入门 · STARTER', en: 'JAPANESE · STARTER' },
  heroTitle: { zh: '从零开始学日语', en: 'Learn Japanese from zero' },
  heroSub: {
    zh: '五十音 → 拼读 → 词汇 → 语法，四阶段稳稳打好基础。',
    en: 'Kana → sounds → words → grammar: four stages for a firm start.',
  },
  letterStageTitle: { zh: '五十音', en: 'Kana' },
  letterStageSub: {
    zh: '认识假名，掌握清浊拗音读写',
    en: 'Read and write the kana: basic, voiced and contracted',
  },
  letterListEyebrow: { zh: 'STAGE 0 · 五十音', en: 'STAGE 0 · Kana' },
  letterListTitle: { zh: '按行学假名', en: 'Kana, row by row' },
  ctaTitle: { zh: '五十音字母课', en: 'Kana lessons' },
  subLabel: { zh: '片假名', en: 'Katakana' },
  recognizeLang: 'ja',
  ttsLang: 'jp',
  lessons: GOJUON.map((row, i) => {
    const letters = lettersOf(row);
    return { id: `gojuon-${i}`, title: nameOf(letters[0]?.main), romaji: soundsOf(letters), letters };
  }),
  allLetters: ALL_KANA,
  referenceTables: [
    { key: 'gojuon', label: { zh: '清音', en: 'Basic' }, rows: GOJUON },
    { key: 'dakuon', label: { zh: '浊音 / 半浊音', en: 'Voiced' }, rows: DAKUON },
    { key: 'yoon', label: { zh: '拗音', en: 'Contracted' }, rows: YOON },
  ],
};
