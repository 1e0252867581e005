import { expect, test } from 'vitest';
import { glossesToLookups, lookupKey, matchGloss, matchInlineLookup } from './glossMatching';

test('a key ignores case, width, spaces and punctuation, but no mark', () => {
  expect(lookupKey(' ＡＢＣ ')).toBe('abc');
  expect(lookupKey("Don't-stop!")).toBe('dontstop');
  expect(lookupKey('食べる。')).toBe('食べる');
  expect(lookupKey('ｶﾞ')).toBe('ガ');
  expect(lookupKey('ไม้')).not.toBe(lookupKey('ไม่'));
  expect([undefined, null, ' …❤️'].map(lookupKey)).toEqual(['', '', '']);
});

const gloss = (lemma: string, meaning: string, contextSentence?: string) => ({
  lemma,
  meaning,
  contextSentence,
});
const analysis = { originalToken: '학교에서', preferredTerm: '학교' };

test('the entry of the tapped sentence wins, then the one for the form itself, then the first', () => {
  const glosses = [
    gloss('…', 'nothing'),
    gloss('학교', 'first'),
    gloss('학교', 'second', '저는 학교에서 공부해요.'),
    gloss('학교에서', 'form'),
  ];
  expect(matchGloss(glosses, analysis)?.meaning).toBe('form');
  expect(matchGloss(glosses, analysis, '저는 학교에서 공부해요')?.meaning).toBe('second');
  expect(matchGloss(glosses.slice(0, 3), analysis, '다른 문장')?.meaning).toBe('first');
  expect(matchGloss(glosses, { originalToken: '…', preferredTerm: '…' })).toBeUndefined();

  const lookups = glossesToLookups(glosses);
  expect(matchInlineLookup(lookups, analysis)).toBe(lookups[3]);
  const prepared = { sourceToken: '학교에서', lookupTerm: '학교', meaning: 'prepared' };
  expect(matchInlineLookup([...lookups.slice(0, 2), prepared], analysis)).toBe(prepared);
});

test('a gloss becomes a lookup with the fields that both have, in Chinese only', () => {
  const shared = { meaning: '学校', reading: 'hakgyo', contextSentence: '학교에 가요.' };
  const glosses = [{ lemma: '학교', ...shared, meaningEn: 'school', contentLocale: 'zh-CN' as const }];
  expect(glossesToLookups(glosses)).toEqual([{ sourceToken: '학교', lookupTerm: '학교', ...shared }]);
});

test('a row for the pressed form wins over one that has it as its dictionary form', () => {
  const lookups = [
    { sourceToken: 'cans', lookupTerm: 'can', meaning: 'tins' },
    { sourceToken: 'can', lookupTerm: 'can', meaning: 'to be able to' },
  ];
  expect(matchInlineLookup(lookups, { originalToken: 'Can', preferredTerm: 'can' })).toBe(lookups[1]);
});
