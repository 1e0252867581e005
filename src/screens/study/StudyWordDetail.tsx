import type { ReactNode } from 'react';
import type { ClassroomWord } from '../../core/records/word';
import { DetailGlassPanel } from '../../words/DetailGlassPanel';
import { InlineWordDetail } from '../../words/InlineWordDetail';
import { StudyWordScope } from '../../words/lookup/StudyWordScope';
import { useLookupDetailSheet } from '../../words/useLookupDetailSheet';

interface Props {
  word: ClassroomWord;
  headerLeading?: ReactNode;
  examplesFooter?: ReactNode;
}

/** All about the word of a stage. Any word in it can be pressed, and leads on to its own detail. */
export function StudyWordDetail({ word, ...detail }: Props) {
  const { onViewDetail, sheet } = useLookupDetailSheet();
  return (
    <>
      <DetailGlassPanel>
        <StudyWordScope word={word} onViewDetail={onViewDetail}>
          <InlineWordDetail {...detail} word={word} />
        </StudyWordScope>
      </DetailGlassPanel>
      {sheet}
    </>
  );
}
