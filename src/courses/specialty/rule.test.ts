import { expect, test } from 'vitest';
import { parseSpecialtyRule, specialtyJudgmentSteps } from './rule';

test.each([
  ['ㅂ → ㅁ → 밤만', ['ㅂ = ㅁ → 밤만']],
  ['ㄱ → ㅇ　ㄷ → ㄴ', ['ㄱ = ㅇ', 'ㄷ = ㄴ']],
  ['먼저  ㄱ → ㅇ', ['먼저  ㄱ = ㅇ']],
  [' 例外：\r\n\n→ 하나', ['例外：', '→ 하나']],
])('the rule %j', (rule, lines) => {
  const shown = parseSpecialtyRule(rule).map((line) =>
    line.kind === 'formula' ? `${line.left} = ${line.right}` : line.text,
  );
  expect(shown).toEqual(lines);
});

test('steps that only ask to listen are no way to judge', () => {
  expect(specialtyJudgmentSteps({ steps: ['听懂本课的三句', '再说'] })).toEqual([]);
  expect(specialtyJudgmentSteps({ steps: ['看收音'] })).toEqual(['看收音']);
});
