import type { ClassroomWord, ClassroomWordClass, PlanWord, PlanWordClass } from '../../core/records/word';
import { builtInEntry } from '../../guest/guestContent';
import { senseId, wordClassName, wordMeaning } from '../../guest/wordBook';
import { classroomSense, firstText } from './classroomSense';

/** A word of the built-in book looks the same wherever it comes from: its first sense leads, with its short meaning. */
function asInStarterBook(word: PlanWord): PlanWord {
  const entry = builtInEntry(word.id);
  if (!entry) return word;
  const leading = senseId(entry.id, 0);
  const isLeading = ({ id }: { id?: string }) => id === leading;
  const classes = word.classes && [
    ...word.classes.filter(isLeading),
    ...word.classes.filter((sense) => !isLeading(sense)),
  ];
  // Texts that the server has written for another interface language stay.
  if (word.contentLocale && word.contentLocale !== 'zh-CN') return { ...word, classes };
  return {
    ...word,
    classes,
    translation: wordMeaning(entry, 'zh-CN'),
    wordType: wordClassName(entry, 'zh-CN'),
  };
}

function toSense(sense: PlanWordClass): ClassroomWordClass {
  const { classNameCn, classNameNative, classNameEn } = sense.classInfo ?? {};
  return classroomSense(sense, firstText(classNameCn, classNameNative, classNameEn));
}

/** The word under study, made of a word as a plan or a built-in book delivers it. */
export function planWordToClassroom(planned: PlanWord): ClassroomWord {
  const word = asInStarterBook(planned);
  const classes = (word.classes ?? []).map(toSense);
  return {
    id: word.id,
    word: word.word,
    reading: firstText(word.kanaReading, word.reading),
    contentLocale: word.contentLocale,
    cantoneseForm: word.cantoneseForm,
    romanization: firstText(word.romanization, word.phonetic),
    tone: word.tone,
    wordType: firstText(word.wordType, word.hinshi),
    learningType: word.learningType,
    translation: firstText(word.translation, classes[0]?.translation) ?? '',
    translationLong: word.translationLong,
    explanation: word.explanation,
    memoryTip: word.memoryTip,
    classes,
    audioUrl: firstText(word.audioUrl, word.audio),
    spanish: word.spanish,
    llmLectureSegments: word.llmLectureSegments,
    llmContext: word.llmContext,
    llmDerivatives: word.llmDerivatives,
    llmRelatedGrammar: word.llmRelatedGrammar,
    llmCollocations: word.llmCollocations,
    inlineLookups: word.inlineLookups,
  };
}
