import { memo, useState } from 'react';
import type { InkTrace } from '../../../core/records/ink';
import type { Chapter } from '../../../core/records/study';
import type { ClassroomWord } from '../../../core/records/word';
import { LearnWord } from './LearnWord';

export interface LearnStageProps {
  word: ClassroomWord;
  wordKind?: 'new' | 'review';
  /** Every other new word is learned already: the test comes next. */
  isLast: boolean;
  onNext(): void;
  onSkip(): void;
  /** Not there on the first word. */
  onPrevious?(): void;
  onCharInk?(index: number, ink: InkTrace): void;
  onWordHandwritten?(): void;
  sessionCurrent: number;
  sessionTotal: number;
  chapter?: Chapter;
  bookName?: string;
  onOpenBooks?(): void;
  showPronunciation?: boolean;
  isFavorite: boolean;
  favoriteDisabled: boolean;
  onToggleFavorite(): void;
  handwritingLocked?: boolean;
  onLockPress(): void;
}

/** A press that was meant for the screen before must not skip a word. */
const SKIP_GUARD_MS = 600;

/** Each new word of the day is written once here, over its own faint letters. */
export const LearnStage = memo(function LearnStage(props: LearnStageProps) {
  const [skipsFrom] = useState(() => Date.now() + SKIP_GUARD_MS);
  const skip = () => {
    if (Date.now() >= skipsFrom) props.onSkip();
  };
  return <LearnWord key={props.word.id} {...props} onSkip={skip} />;
});
