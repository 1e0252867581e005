import type { LetterContentSource, LetterSource } from './letterRecords';

const LESSONS = ['ABCDEFGHI', 'JKLMNOPQR', 'STUVWXYZ'];
const COLUMNS = 5;

const letterOf = (main: string): LetterSource => ({
  r: main.toLowerCase(),
  main,
  sub: main.toLowerCase(),
  speakText: main,
});

const lessons = LESSONS.map((text) => {
  const title = `${text[0]}–${text.at(-1)}`;
  const id = title.toLowerCase().replace('–', '-');
  return { id, title: { zh: title, en: title }, letters: [...text].map(letterOf) };
});

/** Rules, words and notes are files of their own. */
export const EN_CONTENT: Omit<LetterContentSource, 'rules' | 'vocabPacks' | 'grammar'> = {
  letterStageTitle: { zh: '字母与发音', en: 'Letters and sounds' },
  ctaTitle: { zh: '英语字母课', en: 'Letter lessons' },
  subLabel: { zh: '小写', en: 'Small letter' },
  recognizeLang: 'en',
  ttsLang: 'en-US',
  lessons,
  allLetters: lessons.flatMap(({ letters }) => letters),
  referenceTables: lessons.map(({ id, title, letters }) => ({
    key: id,
    label: title,
    rows: [letters.slice(0, COLUMNS), letters.slice(COLUMNS)],
  })),
};
