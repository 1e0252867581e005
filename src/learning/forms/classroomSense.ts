import type {
  ClassroomExample,
  ClassroomWordClass,
  ExampleSentence,
  PlanWordClass,
  SpokenForm,
} from '../../core/records/word';
import { entriesWith } from './wordNotes';

export const firstText = (...texts: (string | null | undefined)[]): string | undefined =>
  texts.find(Boolean) ?? undefined;

const DIFFICULTIES = new Set<unknown>(['basic', 'intermediate', 'authentic']);
const isText = (value: unknown): value is string => typeof value === 'string';

const isSpokenForm = (value: SpokenForm | undefined): boolean =>
  [value?.written, value?.spoken, value?.rule].every(isText);

/** The analysis comes from a language model: what has the wrong form is left out. */
function toExample(source: ExampleSentence): ClassroomExample {
  const { difficulty, focus, analysisStatus, grammarSteps, pronunciation } = source.exampleMeta ?? {};
  const example: ClassroomExample = {
    jp: source.sentence,
    cn: firstText(source.translationCn, source.translationEn),
    audioUrl: source.audioUrl,
    difficulty: DIFFICULTIES.has(difficulty) ? difficulty : undefined,
    focus: isText(focus) ? focus : undefined,
  };
  if (analysisStatus !== 'approved' && analysisStatus !== 'draft') return example;
  return {
    ...example,
    analysisStatus,
    grammarSteps: Array.isArray(grammarSteps) && grammarSteps.every(isText) ? grammarSteps : undefined,
    // Not from a draft: nobody has checked its pronunciation by ear.
    pronunciation: analysisStatus === 'approved' && isSpokenForm(pronunciation) ? pronunciation : undefined,
  };
}

type Sense = Omit<PlanWordClass, 'classInfo'> & { classInfo?: { classCode?: string } };

/** One sense of a word under study; plans and the dictionary name its word class differently. */
export const classroomSense = (sense: Sense, className: string | undefined): ClassroomWordClass => ({
  id: sense.id,
  className,
  classCode: sense.classInfo?.classCode,
  translation: sense.translation ?? '',
  translationLong: sense.translationLong,
  explanation: sense.explanation,
  examples: (sense.examples ?? []).filter(({ sentence }) => sentence).map(toExample),
  grammarPatterns: entriesWith(sense.grammarPatterns, 'pattern'),
  confusionPoints: entriesWith(sense.confusionPoints, 'confusedWith'),
  etymology: sense.llmEtymology && {
    ...sense.llmEtymology,
    components: entriesWith(sense.llmEtymology.components, 'part'),
  },
  semanticNetwork: sense.llmSemanticNetwork,
  usageDetails: sense.llmUsageDetails,
  learningAids: sense.llmLearningAids,
});
