import { readdirSync, readFileSync } from 'node:fs';
import { beforeEach, expect, test, vi } from 'vitest';
import { APP_CONFIGS } from '../../../core/edition';
import type { ExampleWord, ThemeFile, WordEntry } from '../../../data/wordFile';

beforeEach(() => {
  vi.resetModules();
});

const EDITIONS = Object.values(APP_CONFIGS).map(({ variant }) => variant);

/** The books that only signed-in learners get, read as the server reads them. */
const serverEntries = (language: string): WordEntry[] =>
  readdirSync(`server/books/${language}`)
    .filter((file) => file !== 'book.json')
    .flatMap(
      (file) => (JSON.parse(readFileSync(`server/books/${language}/${file}`, 'utf8')) as ThemeFile).words,
    );

// An edition is chosen once for all modules, so each one loads them anew.
test.each(EDITIONS)(
  'every word in the texts of the %s books answers at once, with what its row says',
  async (edition) => {
    const { activateAppVariant, getAppConfig } = await import('../../../core/edition');
    activateAppVariant(edition);
    const { useCurrentUiLocale } = await import('../../../core/currentUiLocale');
    useCurrentUiLocale.setState({ locale: 'zh-CN' });
    const { builtInWord } = await import('../../../dictionary/builtInBook');
    const { wholeBook } = await import('../../../dictionary/wholeBookFixture');
    const { planWordToClassroom } = await import('../../../learning/forms/planWordToClassroom');
    const { loadKnowledge } = await import('../../../dictionary/knowledge/knowledgeAtHand');
    const study = await import('../studyLookups');
    const { faultsOnPressing } = await import('./pressedTextsFixture');
    await loadKnowledge();

    const { languageCode: language } = getAppConfig();
    const faults: string[] = [];
    for (const entry of [...(await wholeBook()), ...serverEntries(language)]) {
      const word = planWordToClassroom(builtInWord(entry));
      const lookups = study.studyLookupsFromWord(word);
      const terms = study.termsToKeepWhole(study.studyKnownTerms(word), language);
      const texts: { text?: string; words?: readonly ExampleWord[] }[] = [
        ...entry.senses.flatMap(({ examples, patterns = [], usage }) => [
          ...examples.map(({ text, words }) => ({ text, words })),
          ...patterns.map(({ example, words }) => ({ text: example, words })),
          ...(usage?.particles ?? []).map(({ example }) => ({ text: example })),
          ...Object.values(usage?.honorific ?? {}).map((text) => ({ text })),
        ]),
        ...(entry.collocations ?? []).flatMap(({ pattern, example, words }) => [
          { text: pattern, words },
          { text: example, words },
        ]),
        ...(entry.derivatives ?? []).map((derived) => ({ text: derived.word })),
      ];
      const pressed = texts.flatMap(({ text, words = [] }) =>
        text ? { text, rows: words.map(({ token, meaning }) => ({ token, meaning: meaning.zh })) } : [],
      );
      faults.push(
        ...faultsOnPressing(language, pressed, { lookups, terms }).map((fault) => `${entry.word}: ${fault}`),
      );
    }
    expect(faults).toEqual([]);
  },
);
