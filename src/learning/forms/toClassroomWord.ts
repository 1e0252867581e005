import type {
  ClassroomExample,
  ClassroomWord,
  ClassroomWordClass,
  ExampleSentence,
  PlanWord,
  PlanWordClass,
} from '../../core/records/word';
import { classroomSense } from './classroomSense';

const first = <T>(...values: (T | null | undefined)[]): T | undefined =>
  values.find((value) => value !== null && value !== undefined && value !== '') ?? undefined;

function toExample(example: ExampleSentence): ClassroomExample {
  const { difficulty, focus, analysisStatus, grammarSteps, pronunciation } = example.exampleMeta ?? {};
  const status = analysisStatus === 'approved' || analysisStatus === 'draft' ? analysisStatus : undefined;
  return {
    jp: example.sentence,
    cn: first(example.translationCn, example.translationEn),
    audioUrl: example.audioUrl,
    difficulty,
    focus,
    // A draft may be read, but what it says about the sound has not been heard by anybody yet.
    grammarSteps: status && grammarSteps,
    pronunciation: status === 'approved' ? pronunciation : undefined,
    analysisStatus: status,
  };
}

function toSense(sense: PlanWordClass): ClassroomWordClass {
  const { classNameCn, classNameNative, classNameEn } = sense.classInfo ?? {};
  return classroomSense(sense, first(classNameCn, classNameNative, classNameEn), toExample);
}

/** The word under study, made of a word as a plan or a built-in book delivers it. */
export function toClassroomWord(word: PlanWord): ClassroomWord {
  const classes = (word.classes ?? []).map(toSense);
  return {
    id: word.id,
    word: word.word,
    reading: first(word.kanaReading, word.reading),
    contentLocale: word.contentLocale,
    romanization: first(word.romanization, word.phonetic),
    tone: word.tone,
    wordType: first(word.wordType, word.hinshi),
    learningType: word.learningType,
    translation: first(word.translation, classes[0]?.translation) ?? '',
    translationLong: word.translationLong,
    explanation: word.explanation,
    memoryTip: word.memoryTip,
    classes,
    audioUrl: first(word.audioUrl, word.audio),
    spanish: word.spanish,
    llmLectureSegments: word.llmLectureSegments,
    llmContext: word.llmContext,
    llmDerivatives: word.llmDerivatives,
    llmRelatedGrammar: word.llmRelatedGrammar,
    llmCollocations: word.llmCollocations,
    inlineLookups: word.inlineLookups,
  };
}
