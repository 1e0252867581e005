import type { Bilingual } from '../../../data/schema';
import { DAKUON, GOJUON, lettersOf, YOON } from './kana';
import type { LetterContentSource } from './letterRecords';

/** A row is called by its first kana. */
const nameOf = (first = ''): Bilingual =>
  first === 'ん' ? { zh: first, en: first } : { zh: `${first}行`, en: `The ${first} row` };

/** Rules, words and notes are files of their own. */
export const JA_CONTENT: Omit<LetterContentSource, 'rules' | 'vocabPacks' | 'grammar'> = {
  letterStageTitle: { zh: '五十音', en: 'Kana' },
  ctaTitle: { zh: '五十音字母课', en: 'Kana lessons' },
  subLabel: { zh: '片假名', en: 'Katakana' },
  recognizeLang: 'ja',
  ttsLang: 'jp',
  lessons: GOJUON.map((row, i) => {
    const letters = lettersOf(row);
    return { id: `gojuon-${i}`, title: nameOf(letters[0]?.main), letters };
  }),
  allLetters: GOJUON.flatMap(lettersOf),
  referenceTables: [
    { key: 'gojuon', label: { zh: '清音', en: 'Basic' }, rows: GOJUON },
    { key: 'dakuon', label: { zh: '浊音 / 半浊音', en: 'Voiced' }, rows: DAKUON },
    { key: 'yoon', label: { zh: '拗音', en: 'Contracted' }, rows: YOON },
  ],
};
