import type { WordDetail, WordDetailClass } from '../../core/records/search';
import type { ClassroomWord, ClassroomWordClass } from '../../core/records/word';
import { classroomSense, firstText } from './classroomSense';
import { meaningsOf } from './meaningsOf';
import { wordNotes } from './wordNotes';

function toSense(sense: WordDetailClass): ClassroomWordClass {
  const { classNameCn, classNameJp, classNameEn } = sense.classInfo ?? {};
  return classroomSense(sense, firstText(classNameCn, classNameJp, classNameEn));
}

/** The word under study, made of the dictionary's. */
export function wordDetailToClassroom(detail: WordDetail): ClassroomWord {
  const classes = (detail.classes ?? []).map(toSense);
  return {
    id: detail.id,
    word: detail.word,
    reading: firstText(detail.kanaReading, detail.reading, detail.phonetic),
    romanization: firstText(detail.romanization, detail.romajiReading),
    tone: detail.tone,
    wordType: detail.wordType,
    translation: detail.translation || meaningsOf(classes),
    translationLong: detail.translationLong,
    explanation: detail.explanation,
    memoryTip: detail.memoryTip,
    classes,
    audioUrl: firstText(detail.audioUrl, detail.audio),
    ...wordNotes(detail),
    llmContext: detail.llmContext ?? detail.classes?.[0]?.llmContext,
  };
}
