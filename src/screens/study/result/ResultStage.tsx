import { memo, useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import type { StudyTier } from '../../../core/records/study';
import type { ClassroomWord } from '../../../core/records/word';
import type { InkStore } from '../../writing/CopybookView';
import { CompactResult } from './CompactResult';
import { type ResultFigures, resultFigures } from './resultFigures';
import { WideResult } from './WideResult';

export interface ResultStageProps {
  ids: string[];
  ratings: Record<string, StudyTier>;
  wordById: ReadonlyMap<string, ClassroomWord>;
  durationSec: number;
  learnIds: string[];
  inkStore: InkStore;
  loadingNextBatch: boolean;
  /** In place of the text that asks for the next set. */
  continueLabel?: string;
  onContinueNextBatch(): void;
  onRetryAgain(): void;
  onMoreGames?(): void;
}

export interface ResultLayoutProps extends ResultStageProps {
  figures: ResultFigures;
}

/** The page after the last word of a run. */
export const ResultStage = memo(function ResultStage(props: ResultStageProps) {
  const { ids, ratings, wordById } = props;
  const { width, height } = useWindowDimensions();
  const figures = useMemo(() => resultFigures(ids, ratings, wordById), [ids, ratings, wordById]);
  const isWide = width >= 900 && height >= 640 && width > height;
  return isWide ? (
    <WideResult {...props} figures={figures} />
  ) : (
    <CompactResult {...props} figures={figures} />
  );
});
