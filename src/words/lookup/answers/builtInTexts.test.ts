import { readdirSync, readFileSync } from 'node:fs';
import { beforeEach, expect, test, vi } from 'vitest';
import type { AppVariant } from '../../../core/edition';
import type { ThemeFile, WordEntry } from '../../../data/wordFile';

beforeEach(() => {
  vi.resetModules();
});

const EDITIONS: AppVariant[] = [
  ...(['korean', 'japanese', 'english', 'thai', 'spanish'] as const),
  ...(['cantonese', 'french', 'german', 'russian', 'vietnamese'] as const),
];

/** The books that only signed-in learners get, read as the server reads them. */
const serverEntries = (language: string): WordEntry[] =>
  readdirSync(`server/books/${language}`)
    .filter((file) => file !== 'book.json')
    .flatMap(
      (file) => (JSON.parse(readFileSync(`server/books/${language}/${file}`, 'utf8')) as ThemeFile).words,
    );

// An edition is chosen once for all modules, so each one loads them anew.
test.each(EDITIONS)('every word in the texts of the %s books answers at once', async (edition) => {
  const { activateAppVariant, getAppConfig } = await import('../../../core/edition');
  activateAppVariant(edition);
  const { builtInEntries, builtInWord } = await import('../../../guest/guestContent');
  const { planWordToClassroom } = await import('../../../learning/forms/planWordToClassroom');
  const { loadKnowledge, wordsToKeepWhole } = await import('../../../guest/knowledge/knowledgeAtHand');
  const { cutText } = await import('../../../lang/cutText');
  const study = await import('../studyLookups');
  const { analyzeTappedWord } = await import('./dictionaryForm');
  const { preparedPresentation } = await import('./lookupPresentation');
  await loadKnowledge();

  const { languageCode: language } = getAppConfig();
  const unanswered: string[] = [];
  const entries = [...builtInEntries(), ...serverEntries(language)];
  for (const word of entries.map((entry) => planWordToClassroom(builtInWord(entry)))) {
    const lookups = study.studyLookupsFromWord(word);
    const terms = study.termsToKeepWhole(study.studyKnownTerms(word), language);
    const texts = [
      ...word.classes.flatMap(({ examples, grammarPatterns, usageDetails }) => [
        ...examples.map(({ jp }) => jp),
        ...grammarPatterns.map(({ example }) => example),
        ...(usageDetails?.commonParticles ?? []).map(({ example }) => example),
        ...Object.values(usageDetails?.honorificForms ?? {}),
      ]),
      ...(word.llmCollocations ?? []).map(({ pattern }) => pattern),
      ...(word.llmDerivatives ?? []).map((derived) => derived.word),
    ];
    for (const text of texts) {
      if (!text) continue;
      for (const { kind, value: token } of cutText(text, language, terms, wordsToKeepWhole(language))) {
        if (kind === 'text') continue;
        const tap = { token, contextSentence: text };
        const answer = preparedPresentation(
          tap,
          analyzeTappedWord(token, language, text),
          language,
          { lookups, glosses: [] },
          'zh-CN',
        );
        if (!answer?.meaning) unanswered.push(`${word.word}: ${token} in “${text}”`);
      }
    }
  }
  expect(unanswered).toEqual([]);
});
