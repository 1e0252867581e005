import { expect, test } from 'vitest';
import type { Bilingual, WordEntry } from '../data/wordFile';
import { matchInlineLookup } from '../lang/glossMatching';
import type { Say } from '../lang/wordRows';
import { lookupsOf } from './wordLookups';

const both = (zh: string, en: string): Bilingual => ({ zh, en });

const notAndInside: WordEntry = {
  id: 'word000001',
  word: '안',
  reading: 'an',
  tip: both('短', 'short'),
  senses: [
    {
      class: 'adv',
      meaning: both('不', 'not'),
      examples: [{ text: '안 바빠요.', meaning: both('不忙。', 'I’m not busy.') }],
      patterns: [
        {
          pattern: '안 V',
          meaning: both('不', 'not'),
          example: '안 가요.',
          exampleMeaning: both('不去。', 'No.'),
        },
      ],
    },
    {
      class: 'n',
      meaning: both('里面', 'inside'),
      examples: [
        {
          text: '가방 안에 있어요.',
          meaning: both('在包里。', 'It’s in the bag.'),
          words: [{ token: '안에', term: '안', meaning: both('里面', 'inside') }],
        },
      ],
    },
  ],
  words: [{ token: '가요', term: '가다', meaning: both('去', 'to go') }],
  collocations: [
    {
      pattern: '이제 가요',
      meaning: both('这就走', 'leaving now'),
      words: [{ token: '가요', term: '가다', meaning: both('走', 'to leave') }],
    },
  ],
  derivatives: [{ word: '안쪽', class: 'n', meaning: both('里边', 'the inner side') }],
};

test.each([
  ['안', '안 바빠요.', 'not'],
  ['안', '안 가요.', 'not'],
  ['안', '안', 'not'],
  ['안에', '가방 안에 있어요.', 'inside'],
  ['가요', '안 가요.', 'to go'],
  ['가요', '이제 가요', 'to leave'],
  ['안쪽', '안쪽', 'the inner side'],
])('%s in “%s” means “%s”', (token, sentence, meaning) => {
  const say: Say = (text) => text?.en ?? '';
  const analysis = { originalToken: token, preferredTerm: token };
  expect(matchInlineLookup(lookupsOf(notAndInside, 'kr', say), analysis, sentence)?.meaning).toBe(meaning);
});
