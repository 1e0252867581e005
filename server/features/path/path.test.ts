import { expect, test } from 'vitest';
import { signUp } from '../../testing/client';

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
