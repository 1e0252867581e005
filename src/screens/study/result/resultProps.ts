import type { StudyTier } from '../../../core/records/study';
import type { ClassroomWord } from '../../../core/records/word';
import type { CustomBookReview } from '../../../learning/reviews/customBookReview';
import type { InkStore } from '../../../writing/copybook/CopybookView';
import type { ResultFigures } from './resultFigures';

export interface ResultStageProps {
  ids: string[];
  ratings: Record<string, StudyTier>;
  wordById: ReadonlyMap<string, ClassroomWord>;
  durationSec: number;
  learnIds: string[];
  inkStore: InkStore;
  loadingNextBatch: boolean;
  /** The words were those of an own book. */
  customReview: CustomBookReview | null;
  /** In place of the text that asks for the next set. */
  continueLabel?: string;
  onContinueNextBatch(): void;
  onRetryAgain(): void;
  onMoreGames?(): void;
}

export interface ResultLayoutProps extends ResultStageProps {
  figures: ResultFigures;
}
