import { expect, test } from 'vitest';
import type { WordDetail } from '../../core/records/search';
import { japaneseChunkResolver } from './japaneseChunks';

test('a Japanese sentence is found with its phrases, with readings or without', () => {
  const bunsetsu = ['「{薬|くすり}を」、', '不明', 7, '飲みます。'] as string[];
  const detail: WordDetail = {
    id: '1',
    word: '飲む',
    japaneseDetail: { lookup: { 薬を: { meaning: '药' }, 飲みます: { lemma: '飲む' } } },
    classes: [
      {
        id: 'c',
        classInfo: {},
        examples: [{ id: 'e', sentence: '{薬|くすり}を飲みます。', exampleMeta: { ja: { bunsetsu } } }],
      },
    ],
  };
  const chunks = japaneseChunkResolver(detail);
  expect(chunks?.('薬を飲みます。 ')?.map(({ text }) => text)).toEqual(['薬を', '飲みます']);
  expect(chunks?.('別の文')).toBeUndefined();
  expect(japaneseChunkResolver({ ...detail, japaneseDetail: { lookup: {} } })).toBeNull();
});
