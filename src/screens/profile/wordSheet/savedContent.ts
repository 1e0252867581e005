import type { NotebookEntry } from '../../../core/records/notebook';
import type { Translate } from '../../../i18n/uiLocale';
import { type DetailLines, labelled, line, listOf, pills, plain, textOf } from './detailLines';

type Content = Record<string, unknown>;
type Word = { word?: unknown } | null;

const wordsIn = (value: unknown) => pills(listOf<Word>(value).map((one) => one?.word));

/** What an entry itself has kept, line by line. */
export function savedLines(
  { contentType, content = {}, wordInfo }: NotebookEntry,
  t: Translate,
): DetailLines {
  const readers: Record<string, ((c: Content) => DetailLines) | undefined> = {
    collocation: pattern,
    grammar: pattern,
    example: (c) => [
      ...line('lead', plain(c.sentence)),
      ...line('body', c.translationCn),
      ...line('faint', c.translationEn),
    ],
    confusion: (c) => [
      { kind: 'pills', beside: textOf(wordInfo?.word), pills: ['VS'], after: textOf(c.confusedWith) },
      ...line('body', c.difference),
      ...line('body', plain(c.example1)),
      ...line('body', plain(c.example2)),
    ],
    derivative: (c) => [
      ...pills([c.partOfSpeech], textOf(c.word)),
      ...line('body', c.meaning),
      ...line('italic', plain(c.example)),
    ],
    relatedGrammar: (c) => [
      ...line('lead', c.title),
      ...line('body', c.explanation),
      ...line('italic', plain(c.example)),
    ],
    etymology: (c) => [...pills([c.origin]), ...line('body', c.evolution), ...line('aside', c.culturalNote)],
    semanticNetwork: (c) => [
      ...labelled(t('profile.synonyms'), wordsIn(c.synonyms)),
      ...labelled(t('profile.antonyms'), wordsIn(c.antonyms)),
    ],
    usageDetails: (c) => [
      ...pills([c.registerLevel]),
      ...labelled(
        t('profile.commonErrors'),
        listOf<Content>(c.commonMistakes).map((one) => ({
          kind: 'mistake',
          text: textOf(one?.mistake),
          beside: textOf(one?.correction),
        })),
      ),
    ],
    learningAids: (c) => [...pills([c.jlptLevel, ...listOf(c.usageScenarios)]), ...line('body', c.memoryTip)],
    contextScenario: (c) => [
      ...pills([c.scenarioLabel]),
      ...line('lead', plain(c.sentence)),
      ...line('body', c.translation),
    ],
  };
  const read = Object.hasOwn(readers, contentType) ? readers[contentType] : undefined;
  return read?.(content) ?? [{ kind: 'body', text: `${JSON.stringify(content).slice(0, 200)}…` }];
}

const pattern = (c: Content): DetailLines => [
  ...line('lead', plain(c.pattern)),
  ...line('body', c.meaning),
  ...line('italic', plain(c.example)),
  ...line('body', c.explanation),
];
