import { memo, useState } from 'react';
import type { StudyTier } from '../../../core/records/study';
import type { ClassroomWord } from '../../../core/records/word';
import { TestWord } from './TestWord';

export interface TestStageProps {
  word: ClassroomWord;
  isRetry?: boolean;
  /** The tier from earlier in this run. The word then opens with its answer. */
  initialTier?: StudyTier;
  /** A rating is being saved. */
  submitting: boolean;
  /** Every change starts the attempt again. */
  redoRequest: number;
  sessionCurrent: number;
  sessionTotal: number;
  bookName?: string;
  onOpenBooks?(): void;
  showPronunciation?: boolean;
  onRevealChange(answered: boolean): void;
  /** `suggested` is the tier that the writing suggests. */
  onNext(tier: StudyTier, suggested: StudyTier): void;
}

/** A word is written from memory, then the learner says how well it went. */
export const TestStage = memo(function TestStage(props: TestStageProps) {
  const { initialTier, redoRequest } = props;
  const [redoAtFirst] = useState(redoRequest);
  return (
    <TestWord
      key={`${redoRequest} ${initialTier}`}
      {...props}
      initialTier={redoRequest === redoAtFirst ? initialTier : undefined}
    />
  );
});
