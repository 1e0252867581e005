import type { ReactNode } from 'react';
import type { ClassroomWord } from '../../core/records/word';
import { DetailGlassPanel } from '../lookup/DetailGlassPanel';
import { InlineWordDetail } from '../lookup/InlineWordDetail';
import { StudyWordScope } from '../lookup/StudyWordScope';
import { useLookupDetailSheet } from '../lookup/useLookupDetailSheet';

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
