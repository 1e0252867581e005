import { expect, test } from 'vitest';
import { koreanMorphologyCandidates } from './korean/koreanMorphology';
import { analyzeLookupToken } from './lookupAnalysis';

test.each([
  ['en', 'Was', 'be'],
  ['en', 'studies', 'study'],
  ['en', 'boxes', 'box'],
  ['en', 'goes', 'goe'],
  ['en', 'bus', 'bus'],
  ['en', 'class', 'class'],
  ['en', 'ties', 'tie'],
  ['en', 'running', 'runn'],
  ['en', '(used)', 'used'],
  ['ja', '私は', '私'],
  ['ja', 'です', 'です'],
  ['jp', '書いて', '書く'],
  ['ja', '食べました', '食べ'],
  ['ja', '高かった', '高い'],
  ['ja', '来ない', '来'],
  ['ja', '飲んでいる', '飲む'],
  ['kr', '학교에서', '학교'],
  ['kr', '합니다', '하다'],
  ['kr', '가요', '가다'],
  ['kr', '먹었어요', '먹'],
  ['ko', '공부해요', '공부'],
  ['kr', '마십니다', '마시다'],
  ['kr', '먹다', '먹다'],
  ['th', 'ไหม้!', 'ไหม้'],
  ['es', 'casas', 'casas'],
])('%s: %s is looked up as %s', (language, token, term) => {
  expect(analyzeLookupToken(token, language).preferredTerm).toBe(term);
});

test('a text without a blank is no word, whatever it ends in', () => {
  const text = '먹었습니다'.repeat(100_000);
  expect(analyzeLookupToken(text, 'kr').candidates).toEqual([text]);
});

test('the candidates keep the order in which they were found', () => {
  expect(analyzeLookupToken('Was', 'en')).toEqual({
    originalToken: 'Was',
    candidates: ['Was', 'be'],
    preferredTerm: 'be',
  });
  expect(analyzeLookupToken('食べました', 'ja').candidates.slice(1)).toEqual([
    ...['食べ', '食べる', '食べま', '食べます', '食べまする', '食べましる'],
  ]);
  expect(analyzeLookupToken('書いて', 'ja').candidates.slice(1)).toEqual(['書く', '書う', '書いる']);
  expect(analyzeLookupToken('…', 'kr')).toEqual({ originalToken: '', candidates: [], preferredTerm: '' });
});

test.each([
  ['학교에서는', ['학교에서', '학교'], true],
  ['해요', ['하다'], true],
  ['했습니다', ['하다'], true],
  ['공부했어요', ['공부하다', '공부'], false],
  ['어려워요', ['어렵'], false],
  ['바빠요', ['바쁘'], false],
  ['마셔요', ['마시'], false],
  ['와요', ['오', '오다'], false],
  ['만든', ['만드', '만들'], false],
  ['큰', ['크', '클'], false],
  ['갑니다', ['가'], false],
  ['가십니다', ['가'], false],
  ['계십니다', ['계시다'], false],
  ['했어', ['하다'], false],
  ['먹었어요', ['먹다'], false],
])('%s may come from %j', (token, forms, first) => {
  const found = koreanMorphologyCandidates(token);
  expect(first ? found.slice(0, forms.length) : found).toEqual(first ? forms : expect.arrayContaining(forms));
});

test('a dictionary form and a foreign word lead nowhere', () => {
  expect(koreanMorphologyCandidates('먹다')).toEqual([]);
  expect(koreanMorphologyCandidates('hello')).toEqual([]);
});
