import type { LanguageCode } from '../core/language';
import type { BookFile, ThemeFile, WordEntry } from '../data/wordFile';

const entry = (n: number): WordEntry => ({
  id: `word${String(n).padStart(6, '0')}`,
  word: `단어${n}`,
  reading: `daneo${n}`,
  tip: { zh: `提示${n}`, en: `tip ${n}` },
  senses: [
    {
      class: 'n',
      meaning: { zh: `词${n}`, en: `word ${n}` },
      examples: [{ text: `단어${n} 있어요.`, meaning: { zh: `有词${n}。`, en: `There is word ${n}.` } }],
    },
  ],
});

/** For tests: takes the place of the authors' books, with ten words a theme. */
export const builtInWords = (language: LanguageCode, count: number) => {
  const words = Array.from({ length: count }, (_, i) => entry(i + 1));
  const themes = Array.from({ length: Math.ceil(count / 10) }, (_, i): ThemeFile => {
    const title = { zh: `主题${i + 1}`, en: `Theme ${i + 1}` };
    return { id: `theme${i + 1}`, title, words: words.slice(i * 10, (i + 1) * 10) };
  });
  const about: BookFile = {
    bookId: `${language}Starter001`,
    contentVersion: '2026-09-17.1',
    name: { zh: '入门', en: 'First words' },
    description: { zh: '从这里开始。', en: 'Start here.' },
    themes: themes.map(({ id }) => id),
  };
  const outline = themes.map((theme) => ({ ...theme, words: theme.words.map(({ id, word }) => [id, word]) }));
  const lessons = Object.fromEntries(themes.map((theme) => [theme.id, async () => ({ default: theme })]));
  const list = async () => ({ entries: words });
  return { words: { [language]: async () => ({ about, outline, lessons, list }) } };
};
