import { memo, useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { CompactResult } from './CompactResult';
import { resultFigures } from './resultFigures';
import type { ResultStageProps } from './resultProps';
import { WideResult } from './WideResult';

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
