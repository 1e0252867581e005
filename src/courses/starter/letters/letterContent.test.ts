import { beforeAll, expect, it } from 'vitest';
import { hangulClip } from '../../../lang/korean/hangulSounds';
import { composeHangulCV, enrichHangulLetter } from './hangulCards';
import { learnedLetters } from './learnedLetters';
import { getStarterContent, hasStarterContent, loadStarterLetters } from './letterContent';

beforeAll(async () => {
  await Promise.all(['kr', 'ja', 'en', 'es'].map(loadStarterLetters));
});

it('gives everybody the same letters, whatever the language is called', () => {
  expect(getStarterContent('JP')).toBe(getStarterContent('ja'));
  expect(getStarterContent('ja', 'en')?.ctaTitle).toBe('Kana lessons');
  for (const language of ['es', 'th', 'ko-kr', '']) expect(hasStarterContent(language)).toBe(false);
});

it('makes 104 kana and three groups of English letters', () => {
  const { lessons = [], allLetters = [], referenceTables = [] } = getStarterContent('ja') ?? {};
  expect(lessons.map(({ letters }) => letters.length)).toEqual([5, 5, 5, 5, 5, 5, 5, 3, 5, 2, 1]);
  expect(allLetters).toHaveLength(46);
  expect(lessons[7]?.romaji).toBe('ya · yu · yo');
  const cells = referenceTables.flatMap(({ rows }) => rows.flat());
  expect(cells.filter(Boolean)).toHaveLength(104);
  expect(cells.find((cell) => cell?.main === 'づ')).toEqual({ r: 'zu', main: 'づ', sub: 'ヅ' });
  expect(cells.find((cell) => cell?.main === 'じゃ')).toEqual({ r: 'ja', main: 'じゃ', sub: 'ジャ' });
  const english = getStarterContent('en');
  expect(english?.lessons.map(({ id, letters }) => [id, letters.length])).toEqual([
    ['a-i', 9],
    ['j-r', 9],
    ['s-z', 8],
  ]);
});

const word = (hangul: string) => ({ hangul, romaja: '', meaning: { zh: '', en: '' } });

it.each([
  ['ㄱ', ['가구', '고기', '아기'], ['가', '고', '구', '기', '가구', '고기']],
  ['ㄴ', ['나', '누나'], ['노', '누', '니', '나', '누나']],
  ['ㅣ', ['이', '아이'], ['기', '이', '아이']],
  ['악', [], []],
])('puts the syllables of %s before its words', (main, own, shown) => {
  const card = enrichHangulLetter({ main, examples: own.map(word) });
  expect(card.examples.map(({ hangul }) => hangul)).toEqual(shown);
});

it('joins what is no consonant and vowel', () => {
  expect(composeHangulCV('ㅇ', 'ㅢ')).toBe('의');
  expect(composeHangulCV('ㄳ', 'ㅏ')).toBe('ㄳㅏ');
});

it('counts 40 Korean letters in 47 cards, and has a clip for each but ㅆ', () => {
  const content = getStarterContent('ko');
  if (!content) throw new Error('There are no Korean letters');
  const cards = content.lessons.flatMap(({ letters }) => letters);
  expect(cards).toHaveLength(47);
  expect(cards.filter(({ main }) => !hangulClip(main)).map(({ main }) => main)).toEqual(['ㅆ']);
  expect(learnedLetters(content, new Set(content.lessons.map(({ id }) => id))).size).toBe(40);
  expect(content.referenceTabs?.map(({ tableKeys }) => tableKeys.length)).toEqual([2, 3]);
});

it('leads from each letter lesson to phrases that learners can read', () => {
  const { lessons, overview } = getStarterContent('kr') ?? {};
  expect(overview?.stages[0]?.contents.map(({ id }) => id)).toEqual(lessons?.map(({ id }) => id));
  expect(overview?.pathNodes.map(({ tag, state }) => `${tag} ${state}`)).toEqual([
    'STAGE 0 active',
    'STAGE 1 next',
    'STAGE 2 next',
    'STAGE 3 next',
  ]);
  expect(overview?.phraseScenes[0]?.phrases[0]).toMatchObject({
    romaja: 'annyeonghaseyo',
    meaning: '你好！',
  });
});
