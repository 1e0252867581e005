import type { WordDetail, WordDetailClass, WordDetailExample } from '../../core/records/search';
import type {
  ClassroomExample,
  ClassroomWord,
  ClassroomWordClass,
  SpokenForm,
} from '../../core/records/word';
import { classroomSense } from './classroomSense';

const first = (...texts: (string | undefined)[]): string | undefined => texts.find(Boolean);

const DIFFICULTIES = new Set<unknown>(['basic', 'intermediate', 'authentic']);
const isText = (value: unknown): value is string => typeof value === 'string';

const isSpokenForm = (value: SpokenForm | undefined): boolean =>
  [value?.written, value?.spoken, value?.rule].every(isText);

/** The analysis comes from a language model: what has the wrong form is left out. */
function toExample({
  sentence,
  translationCn,
  translationEn,
  audioUrl,
  exampleMeta,
}: WordDetailExample): ClassroomExample {
  const { difficulty, focus, analysisStatus, grammarSteps, pronunciation } = exampleMeta ?? {};
  const example: ClassroomExample = {
    jp: sentence,
    cn: first(translationCn, translationEn),
    audioUrl,
    difficulty: DIFFICULTIES.has(difficulty) ? difficulty : undefined,
    focus: isText(focus) ? focus : undefined,
  };
  if (analysisStatus !== 'approved' && analysisStatus !== 'draft') return example;
  return {
    ...example,
    analysisStatus,
    grammarSteps: Array.isArray(grammarSteps) && grammarSteps.every(isText) ? grammarSteps : undefined,
    // What a draft says about the sound has not been heard by anybody yet.
    pronunciation: analysisStatus === 'approved' && isSpokenForm(pronunciation) ? pronunciation : undefined,
  };
}

function toSense(sense: WordDetailClass): ClassroomWordClass {
  const { classNameCn, classNameJp, classNameEn } = sense.classInfo ?? {};
  return classroomSense(sense, first(classNameCn, classNameJp, classNameEn), toExample);
}

/** The dictionary's word as the detail shows it. */
export function wordDetailToClassroom(detail: WordDetail): ClassroomWord {
  const classes = (detail.classes ?? []).map(toSense);
  return {
    id: detail.id,
    word: detail.word,
    reading: first(detail.kanaReading, detail.reading, detail.phonetic),
    romanization: first(detail.romanization, detail.romajiReading),
    tone: detail.tone,
    wordType: detail.wordType,
    translation: detail.translation || classes.flatMap(({ translation }) => translation || []).join('；'),
    translationLong: detail.translationLong,
    explanation: detail.explanation,
    memoryTip: detail.memoryTip,
    classes,
    audioUrl: first(detail.audioUrl, detail.audio),
    spanish: detail.spanish,
    llmLectureSegments: detail.llmLectureSegments,
    llmContext: detail.llmContext ?? detail.classes?.[0]?.llmContext,
    llmDerivatives: detail.llmDerivatives,
    llmRelatedGrammar: detail.llmRelatedGrammar,
    llmCollocations: detail.llmCollocations,
    inlineLookups: detail.inlineLookups,
  };
}
