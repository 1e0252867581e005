import type { PracticeWord } from '../../core/records/practice';
import type { ClassroomWord } from '../../core/records/word';

/** The word as the games take it. */
export function toPracticeWord(word: ClassroomWord): PracticeWord {
  const first = word.classes?.[0];
  return {
    id: word.id,
    word: word.word,
    kanaReading: word.reading,
    romajiReading: word.romanization || word.romajiReading,
    reading: word.reading,
    hinshi: word.wordType,
    translation: word.translation || first?.translation || word.explanation || '暂无释义',
    translationLong: word.translationLong || first?.translationLong,
    memoryTip: word.memoryTip,
  };
}
