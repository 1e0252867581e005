import { type ReactNode, useMemo } from 'react';
import { useLearningLanguage } from '../../core/learningLanguage';
import type { ClassroomWord } from '../../core/records/word';
import { LookupScope, type LookupScopeProps } from './LookupScope';
import { studyGlossesFromWord, studyKnownTerms, studyLookupsFromWord } from './studyLookups';

interface Props extends Pick<LookupScopeProps, 'onViewDetail' | 'overlayBottom'> {
  word: ClassroomWord;
  children: ReactNode;
}

/** Around the texts of a study word: what the word knows of its own sentences answers at once. */
export function StudyWordScope({ word, ...props }: Props) {
  const language = useLearningLanguage();
  const known = useMemo(
    () => ({
      lookups: studyLookupsFromWord(word),
      glosses: studyGlossesFromWord(word),
      knownTerms: studyKnownTerms(word),
    }),
    [word],
  );
  return <LookupScope {...props} {...known} language={language} overlay />;
}
