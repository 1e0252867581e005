import { use, useMemo } from 'react';
import { useLearningLanguage } from '../../core/learningLanguage';
import type { WordAIContent } from '../../core/records/practice';
import type { ClassroomExample, ClassroomWord, ClassroomWordClass } from '../../core/records/word';
import { useDetailInLanguage } from '../../i18n/useDetailInLanguage';
import { useWordAIContent } from '../../learning/forms/useWordAIContent';
import { entriesWith } from '../../learning/forms/wordNotes';
import { OriginSentenceContext, ThaiDetailContext } from './detailContexts';
import { detailExamples } from './exampleSentences';
import type { DetailContent } from './wordTabs';

/** The first list that holds anything. */
const filled = <T>(...lists: (T[] | undefined)[]): T[] => lists.find((list) => list?.length) ?? [];

/** A sense without examples borrows the scenes in which the word is used. */
function baseExamples(
  sense: ClassroomWordClass | undefined,
  word: ClassroomWord,
  notes: WordAIContent | undefined,
): ClassroomExample[] {
  if (sense?.examples.length) return sense.examples;
  const scenes = filled(word.llmContext?.scenarios, notes?.context?.scenarios);
  return scenes.map(({ sentence, translation }) => ({ jp: sentence, cn: translation }));
}

const memoryOf = ({ memoryTip, llmLectureSegments }: ClassroomWord): string =>
  memoryTip || llmLectureSegments?.find(({ highlightCard }) => highlightCard === 'memory')?.transcript || '';

interface Result {
  content: DetailContent;
  examples: ClassroomExample[];
  isLoading: boolean;
}

/** What there is to show about one sense of the word. */
export function useDetailContent(word: ClassroomWord, selectedSense: number): Result {
  const language = useLearningLanguage();
  const origin = use(OriginSentenceContext);
  const thai = use(ThaiDetailContext);
  const inLanguage = useDetailInLanguage();
  const { data, isLoading } = useWordAIContent(word.id);
  const notes = useMemo(() => inLanguage(data), [data, inLanguage]);
  const sense = word.classes[selectedSense] ?? word.classes[0];
  const examples = useMemo(
    () => detailExamples(baseExamples(sense, word, notes), language, origin),
    [sense, word, notes, language, origin],
  );
  const content = useMemo(
    (): DetailContent => ({
      word,
      sense,
      meaning: sense?.translationLong || sense?.translation || word.translation || word.translationLong || '',
      memory: memoryOf(word),
      examples: examples.length,
      collocations: filled(entriesWith(notes?.collocations, 'pattern'), word.llmCollocations),
      derivatives: filled(entriesWith(notes?.derivatives, 'word'), word.llmDerivatives),
      relatedGrammar: filled(entriesWith(notes?.relatedGrammar, 'title'), word.llmRelatedGrammar),
      detail: thai?.detail,
    }),
    [word, sense, examples, notes, thai],
  );
  return { content, examples, isLoading: isLoading || Boolean(thai?.loading) };
}
