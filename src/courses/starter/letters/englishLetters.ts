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
  return { id, title: { zh: title, en: title }, romaji: title, letters: [...text].map(letterOf) };
});

/** Rules, words and notes are files of their own. */
export const EN_CONTENT: Omit<LetterContentSource, 'rules' | 'vocabPacks' | 'grammar'> = {
  lang: 'en',
  brand: { zh: '英语入门', en: 'English for beginners' },
  eyebrow: { zh: '英语入门 · STARTER', en: 'ENGLISH · STARTER' },
  heroTitle: { zh: '从字母开始说英语', en: 'Start speaking English from its letters' },
  heroSub: { zh: '字母与发音、基础词汇和语法', en: 'Letters and sounds, first words and grammar' },
  letterStageTitle: { zh: '字母与发音', en: 'Letters and sounds' },
  letterStageSub: {
    zh: '认识大小写字母，区分字母名与字母音',
    en: 'Capital and small letters, their names and their sounds',
  },
  letterListEyebrow: { zh: 'STAGE 0 · 字母与发音', en: 'STAGE 0 · Letters and sounds' },
  letterListTitle: { zh: '英语字母', en: 'English letters' },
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
