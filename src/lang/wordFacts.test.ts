import { expect, test } from 'vitest';
import type { WordDetail } from '../core/records/search';
import type { WordEntry } from '../data/wordFile';
import { loadWordFacts, withWordFacts } from './wordFacts';

async function complete(...[detail, entry, language, locale]: Parameters<typeof withWordFacts>) {
  await loadWordFacts(language);
  return withWordFacts(detail, entry, language, locale) as WordDetail;
}

const both = (zh: string, en: string) => ({ zh, en });
const entry = (
  word: string,
  reading: string,
  example: WordEntry['senses'][0]['examples'][0],
  more: object = {},
) => ({
  id: '1',
  word,
  reading,
  tip: both('', ''),
  senses: [{ class: 'n', meaning: both('', ''), examples: [example] }],
  ...more,
});
const detail = (sentence: string): WordDetail => ({
  id: '1',
  word: '',
  classes: [{ id: 'c', classInfo: {}, examples: [{ id: 'e', sentence, exampleMeta: { focus: 'x' } }] }],
});

test('Thai words bring their tone, their counters and the sound of each word of a sentence', async () => {
  const dog = { token: 'หมา', term: 'หมา', meaning: both('狗', 'dog'), reading: 'mǎa' };
  const known = { text: 'หมาของฉัน', meaning: both('', ''), words: [dog] };
  const allWords = {
    ...known,
    words: [
      { ...dog, token: 'ของ', reading: 'kɔ̌ɔng' },
      { ...dog, token: 'ฉัน', reading: 'chǎn' },
    ],
  };
  const classifiers = [{ word: 'ตัว', reading: 'tua', meaning: both('只', 'animal') }];
  const full = await complete(detail(known.text), entry('หมา', 'mǎa', allWords, { classifiers }), 'th', 'en');
  expect(full.thai).toEqual({
    romanization: 'mǎa',
    syllables: [{ thai: 'หมา', romanization: 'mǎa', tone: 'rising' }],
  });
  expect(full.thaiClassifiers).toEqual([{ word: 'ตัว', romanization: 'tua', translation: 'animal' }]);
  const meta = full.classes?.[0]?.examples[0]?.exampleMeta;
  expect(meta?.tokens?.map(({ r }) => r)).toEqual(['mǎa', 'kɔ̌ɔng', 'chǎn']);
  expect(meta?.focus).toBe('x');

  const patchy = await complete(detail(known.text), entry('สวัสดี', 'sà-wàt-dii', known), 'th', 'en');
  expect(patchy.classes?.[0]?.examples[0]?.exampleMeta?.tokens).toBeUndefined();
  expect(patchy.thai?.syllables).toBeUndefined();

  // By its letters it would be low.
  const irregular = await complete(detail(known.text), entry('ก็', 'gɔ̂ɔ', known), 'th', 'en');
  expect(irregular.thai?.syllables).toMatchObject([{ tone: 'falling' }]);
});

test('Japanese words bring their pitch and the phrases of their sentences', async () => {
  const words = [
    { token: '飲みます。', term: '飲む', meaning: both('喝', 'to drink'), note: both('礼貌体', 'polite') },
  ];
  const example = { text: '飲みます。', meaning: both('', ''), words };
  const full = await complete(
    detail(example.text),
    entry('飲む', 'nomu', example, { accent: [1] }),
    'ja',
    'zh-CN',
  );
  expect(full.japaneseDetail).toMatchObject({
    pitch: { accent: [1] },
    lookup: { 飲みます: { lemma: '飲む', meaning: '喝（礼貌体）' } },
  });
  expect(full.classes?.[0]?.examples[0]?.exampleMeta?.ja?.bunsetsu).toEqual(['飲みます。']);
});
