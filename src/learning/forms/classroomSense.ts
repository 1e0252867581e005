import type { ClassroomExample, ClassroomWordClass, PlanWordClass } from '../../core/records/word';

interface Sense<Example> extends Omit<PlanWordClass, 'examples' | 'classInfo'> {
  classInfo?: { classCode?: string };
  examples?: Example[];
}

/** One sense of a word under study; sources differ in how they name a word class and what they tell of an example. */
export const classroomSense = <Example extends { sentence: string }>(
  sense: Sense<Example>,
  className: string | undefined,
  toExample: (example: Example) => ClassroomExample,
): ClassroomWordClass => ({
  id: sense.id,
  className,
  classCode: sense.classInfo?.classCode,
  translation: sense.translation ?? '',
  translationLong: sense.translationLong,
  explanation: sense.explanation,
  examples: (sense.examples ?? []).filter(({ sentence }) => sentence).map(toExample),
  grammarPatterns: sense.grammarPatterns ?? [],
  confusionPoints: sense.confusionPoints ?? [],
  etymology: sense.llmEtymology,
  semanticNetwork: sense.llmSemanticNetwork,
  usageDetails: sense.llmUsageDetails,
  learningAids: sense.llmLearningAids,
});
