import { expect, test, vi } from 'vitest';
import { examLibrary } from '../../../../server/content/examPapers';

test('every word in the texts of the Cantonese drills has a meaning and can be heard, in both scripts', async () => {
  // An edition is chosen once for all modules.
  vi.resetModules();
  const { activateAppVariant } = await import('../../../core/edition');
  activateAppVariant('cantonese');
  const { loadKnowledge } = await import('../../../dictionary/knowledge/knowledgeAtHand');
  const { faultsOnPressing } = await import('../../../words/lookup/answers/pressedTextsFixture');
  await loadKnowledge();
  const texts = examLibrary('yue')
    .papers.flatMap(({ file }) => Object.values(file.passages ?? {}))
    .flatMap((text) => (typeof text === 'string' ? text : [text.hant, text.hans]));
  const pressed = [...new Set(texts)].map((text) => ({ text, rows: [] }));
  expect(pressed.length).toBeGreaterThan(100);
  expect(faultsOnPressing('yue', pressed, { terms: [] })).toEqual([]);
});
