import everydayJapanese from '../src/data/ja/everydayWords.json';
import everydayWords from '../src/data/th/everydayWords.json';
import thaiWords from '../src/data/th/words.json';
import { cutText } from '../src/lang/cutText';
import type { JapaneseWord } from '../src/lang/japanese/japaneseParts';
import { knownWords } from '../src/lang/knownWords';
import { cutThai } from '../src/lang/thai/thaiText';
import { NO_TERMS } from '../src/lang/wordIndex';
import { wordPages } from './bookTexts';
import { type Figure, ratio } from './figure';

/** One alone is over too quickly to be measured. */
const PAGES = 50;

/** With the words of the book known, which stay whole. */
function against(
  language: string,
  limit: number,
  more: readonly string[] = [],
  dictionary: readonly JapaneseWord[] = [],
): Figure {
  const segmenter = new Intl.Segmenter(language, { granularity: 'word' });
  const pages = wordPages(language, PAGES);
  const known = knownWords([...pages.map(({ word }) => word), ...more], language, () => dictionary);
  const texts = pages.flatMap(({ sentences }) => sentences);
  return {
    name: `cutting a book’s sentences into words (${language}) against the platform’s segmenter`,
    limit,
    measure: () =>
      ratio(
        () => texts.forEach((text) => void cutText(text, language, NO_TERMS, known)),
        () => texts.forEach((text) => void [...segmenter.segment(text)]),
        201,
      ),
  };
}

const LETTERS = [...'กขคงจชดตทนบปพมยรลวสหอ'];
const VOWELS = ['', 'า', 'ี', 'ู', 'อ'];

/** As many made-up words as a large dictionary has. */
const lexicon = Array.from({ length: 25_000 }, (_, i) => {
  const letter = (place: number) => LETTERS[Math.floor(i / LETTERS.length ** place) % LETTERS.length];
  return `${letter(0)}${VOWELS[i % VOWELS.length]}${letter(1)}${letter(2)}${letter(3)}`;
});

export const figures: Figure[] = [
  against(
    'ja',
    1.2,
    everydayJapanese.map(({ word }) => word),
    everydayJapanese,
  ),
  against('th', 1.5, [...[...wordPages('th', 500), ...everydayWords].map(({ word }) => word), ...thaiWords]),
  {
    name: '100 Thai characters without a segmenter, with 25,000 words',
    limit: 2,
    unit: 'ms',
    measure() {
      const sentences = wordPages('th', 20).flatMap((page) => page.sentences);
      const text = sentences.join('').replaceAll(' ', '').slice(0, 100);
      const cut = () => cutThai(text, NO_TERMS, lexicon, NO_TERMS);
      cut();
      const rounds = 50;
      const start = performance.now();
      for (let i = 0; i < rounds; i++) cut();
      return (performance.now() - start) / rounds;
    },
  },
];
