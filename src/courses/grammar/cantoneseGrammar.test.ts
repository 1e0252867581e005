import { afterEach, expect, test } from 'vitest';
import { setCantoneseContentPreference } from '../../core/cantonesePreference';
import type { UiLocale } from '../../core/language';
import { loadTraditional } from '../../i18n/traditional/chineseContent';
import { getStarterGrammarCourse, loadGrammarOutline, loadGrammarPoints } from '../grammarPoints';
import { lessonInChosenForm } from './cantoneseGrammar';
import { chapterLesson } from './chapterLesson';
import { loadPointFile } from './outline';

afterEach(() => setCantoneseContentPreference({ script: 'hant', dialect: 'hk' }));

test('a point follows the chosen script, and its words are still found in its sentences', async () => {
  const read = async () => {
    await loadGrammarPoints('yue', ['possessive-ge3'], 'zh-CN');
    const points = getStarterGrammarCourse('yue')?.points ?? [];
    const { examples, tip, inlineLookups } = points.find(({ id }) => id === 'possessive-ge3') ?? {};
    const word = inlineLookups?.find(({ meaning }) => meaning === '电话');
    return [examples?.[0]?.text, tip?.includes('我本書'), word?.sourceToken, word?.contextSentence];
  };
  await loadGrammarOutline('yue');
  expect(await read()).toEqual(['呢個係我嘅電話。', true, '電話', '呢個係我嘅電話。']);
  setCantoneseContentPreference({ script: 'hans', dialect: 'hk' });
  expect(await read()).toEqual(['呢个系我嘅电话。', false, '电话', '呢个系我嘅电话。']);
});

test.each<[UiLocale, string]>([
  ['zh-CN', '主人在前，东西在后。'],
  ['zh-TW', '主人在前，東西在後。'],
])('in %s a Simplified chapter keeps the characters of its explanations', async (locale, note) => {
  await loadTraditional('yue');
  const file = await loadPointFile('yue', 'possessive-ge3');
  if (!file) throw new Error('The point is gone');
  const made = chapterLesson(file, 'yue', 'ch', locale);
  const { examples, quizzes } = lessonInChosenForm(made, { script: 'hans', dialect: 'gz' }, locale);
  expect(examples[0]).toMatchObject({ text: '呢个系我嘅电话。', note });
  expect(quizzes[0]?.options).toContain('你系茶');
});
