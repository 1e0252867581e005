import { expect, test } from 'vitest';
import { koreanGrammarLookups, letterExampleLookups } from './lessonLookups';

test('the first meaning of a word answers, however the word is written', () => {
  const found = koreanGrammarLookups({
    wordGlossary: [
      { target: 'Bus', meaning: ' ' },
      { target: ' bus ', meaning: 'the car' },
    ],
    keyExpressions: [{ target: 'BUS', meaning: 'another', detail: 'late' }],
  });
  expect(found).toEqual([{ sourceToken: ' bus ', lookupTerm: ' bus ', meaning: 'the car' }]);
  expect(letterExampleLookups([{ meaning: 'nobody’s' }])).toEqual([]);
});
