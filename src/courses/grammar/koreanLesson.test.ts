import { expect, test } from 'vitest';
import { fetchMessages } from '../../i18n/messages';
import { loadGrammarOutline } from '../grammarPoints';
import { loadKoreanGrammarLesson } from './koreanLesson';
import { getKoreanGrammarBlocks, KOREAN_GRAMMAR_LESSON_COUNT } from './koreanRoute';

test('a lesson is made of its point: exercises, readings and an answer for every word', async () => {
  await fetchMessages();
  const lesson = await loadKoreanGrammarLesson('kr_g_want-to', 'en');
  expect(lesson.practices.map(({ type }) => type)).toEqual(['choice', 'ordering', 'transformation']);
  expect(lesson.practices[1]).toMatchObject({
    prompt: 'Put it in order: I want to drink water.',
    answer: ['물을', '마시고', '싶어요'],
  });
  expect(lesson.quiz.map(({ id, answerIndex }) => [id, answerIndex])).toEqual([
    ['want-to-quiz-1', 1],
    ['want-to-quiz-2', 1],
    ['want-to-quiz-3', 0],
  ]);
  for (const { target, options, answerIndex } of lesson.listening) expect(options[answerIndex]).toBe(target);
  expect(lesson.scene.dialogue[3]).toMatchObject({
    target: '그럼 같이 봐요.',
    reading: 'geureom gachi bwayo',
  });
});

test('no word-order exercise shows its answer, forwards or backwards', async () => {
  await loadGrammarOutline('kr');
  const ids = getKoreanGrammarBlocks().flatMap(({ pointIDs }) => pointIDs);
  expect(ids).toHaveLength(KOREAN_GRAMMAR_LESSON_COUNT);
  for (const id of ids) {
    const { practices } = await loadKoreanGrammarLesson(`kr_g_${id}`, 'zh-CN');
    const ordering = practices.find((practice) => practice.type === 'ordering');
    const tokens = ordering?.tokens ?? [];
    expect(tokens.toReversed(), id).not.toEqual(ordering?.answer);
    expect(tokens, id).not.toEqual(ordering?.answer);
    expect([...tokens].sort(), id).toEqual([...(ordering?.answer ?? [])].sort());
  }
});

test('an id without a lesson fails, so that the page can say so', async () => {
  await expect(loadKoreanGrammarLesson('kr_g_constructor', 'en')).rejects.toThrow();
});
