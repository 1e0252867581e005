import { type ReactNode, useMemo } from 'react';
import { useLearningLanguage } from '../../core/learningLanguage';
import type { ClassroomWord } from '../../core/records/word';
import { ABOVE_TABS } from '../detail/detailDesign';
import { LookupScope, type LookupScopeProps } from './LookupScope';
import {
  studyGlossesFromWord,
  studyKnownTerms,
  studyLookupsFromWord,
  termsToKeepWhole,
} from './studyLookups';

interface Props extends Pick<LookupScopeProps, 'onViewDetail'> {
  word: ClassroomWord;
  children: ReactNode;
}

/** Wraps the texts of a study word. The word's own answers for its sentences are used first, without waiting. */
export function StudyWordScope({ word, onViewDetail, children }: Props) {
  const language = useLearningLanguage();
  const known = useMemo(
    () => ({
      lookups: studyLookupsFromWord(word),
      glosses: studyGlossesFromWord(word),
      knownTerms: termsToKeepWhole(studyKnownTerms(word), language),
    }),
    [word, language],
  );
  return (
    <LookupScope
      {...known}
      language={language}
      overlay
      overlayBottom={ABOVE_TABS}
      onViewDetail={onViewDetail}
    >
      {children}
    </LookupScope>
  );
}
