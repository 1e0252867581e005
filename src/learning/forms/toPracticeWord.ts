import { ownText } from '../../core/ownText';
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
    translation:
      word.translation || first?.translation || word.explanation || ownText('暂无释义', 'No meaning yet'),
    translationLong: word.translationLong || first?.translationLong,
    memoryTip: word.memoryTip,
  };
}
