import { expect, test } from 'vitest';
import type { StarterCourse } from '../../../src/courses/starter/courseRecords';
import { deriveCourseUnits } from '../../../src/courses/starter/courseUnits';
import { connect, signUp } from '../../testing/client';

const { getStarterCourse } = await import('../../../src/courses/starter/course');
const { booksOf } = await import('../../content/books');
const { practise } = await import('../../study/practise');

test('the path follows a learner who begins with words', async () => {
  const { id: userId, ask } = await signUp();
  const read = async () => (await ask('GET', '/api/learning-path/progress')).data;
  expect(await read()).toMatchObject({ progress: 0, currentModuleId: 'starter' });
  const [book] = booksOf('kr');
  const ids = [...(book?.words.keys() ?? [])];
  const learn = (wordId: string) =>
    practise({ userId, language: 'kr', wordId, rating: 2, source: 'krStarter001', now: Date.now() });
  ids.slice(0, Math.ceil(ids.length * 0.4)).forEach(learn);
  expect(await read()).toMatchObject({ progress: 12, currentModuleId: 'vocabulary-core' });
  ids.forEach(learn);
  expect(await read()).toMatchObject({ progress: 25, completedModules: ['vocabulary-core'] });
});

async function handIn(ask: ReturnType<typeof connect>, selectedAnswer: string): Promise<void> {
  const paper = '/api/exam/papers/topik1-p1';
  const { data: questions } = await ask('GET', `${paper}/questions`);
  const answers = questions.map(({ id }: { id: string }) => ({ questionId: id, selectedAnswer }));
  await ask('POST', `${paper}/attempts/submit`, { runId: 'a'.repeat(32), mode: 'practice', answers });
}

test('a paper that was taken whole leads nobody away from the first lessons, and is no part of them', async () => {
  const { id: accountId, ask } = await signUp();
  await handIn(ask, 'A');
  const read = async () => (await ask('GET', '/api/learning-path/progress')).data;
  expect(await read()).toMatchObject({ progress: 0, currentModuleId: 'starter' });
  const [unit] = deriveCourseUnits(getStarterCourse('kr') as StarterCourse);
  const lesson = { scope: 'starter', itemKey: `shared:lesson:${unit?.lessons[0]?.id}`, completed: true };
  await ask('POST', '/api/learn/academy/progress/sync', { accountId, changes: [lesson] });
  expect(await read()).toMatchObject({ progress: 0, currentModuleId: 'starter' });
});

test('a paper without an answer brings nobody further', async () => {
  const { ask } = await signUp();
  await handIn(ask, '');
  const { data } = await ask('GET', '/api/learning-path/progress');
  expect(data).toMatchObject({ progress: 0, currentModuleId: 'starter' });
});

test('what the learner’s level has skipped is not asked for', async () => {
  const { id: accountId, token } = await signUp();
  const ask = connect(token, 'ja');
  const units = deriveCourseUnits(getStarterCourse('ja') as StarterCourse);
  // One of the skipped lessons was looked at, too.
  const changes = [units[1], ...units.slice(4)]
    .flatMap((unit, i) => (i === 0 ? unit?.lessons.slice(0, 1) : unit?.lessons) ?? [])
    .map(({ id }) => ({ scope: 'starter', itemKey: `shared:lesson:${id}`, completed: true }));
  await ask('POST', '/api/learn/academy/progress/sync', { accountId, changes });
  const { data } = await ask('GET', '/api/learning-path/progress');
  expect(data).toMatchObject({ progress: 25, completedModules: ['starter'] });
});

test('words that were ignored before they were learned bring nobody further', async () => {
  const { ask } = await signUp();
  const [book] = booksOf('kr');
  const ignored = { bookId: book?.bookId, wordIds: [...(book?.words.keys() ?? [])], action: 'ignore' };
  expect((await ask('POST', '/api/book/library/words/action', ignored)).code).toBe(200);
  expect((await ask('GET', '/api/learning-path/progress')).data.progress).toBe(0);
});
