import type { ClassroomWord, ClassroomWordClass, PlanWord, PlanWordClass } from '../../core/records/word';
import { classroomSense, firstText } from './classroomSense';
import { wordNotes } from './wordNotes';

function toSense(sense: PlanWordClass): ClassroomWordClass {
  const { classNameCn, classNameNative, classNameEn } = sense.classInfo ?? {};
  return classroomSense(sense, firstText(classNameCn, classNameNative, classNameEn));
}

/** The word under study, made of a word as a plan or a built-in book delivers it. */
export function planWordToClassroom(word: PlanWord): ClassroomWord {
  const classes = (word.classes ?? []).map(toSense);
  return {
    id: word.id,
    word: word.word,
    reading: firstText(word.kanaReading, word.reading),
    romajiReading: word.reading,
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
    ...wordNotes(word),
  };
}
