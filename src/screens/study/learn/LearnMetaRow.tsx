import { memo } from 'react';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useSpeaksNewWords } from '../../../learning/settings/useSpeaksNewWords';
import { CompactPhaseProgress } from '../meta/CompactPhaseProgress';
import { StudyWordMetaRow } from '../meta/StudyWordMetaRow';
import { useWordTexts } from '../meta/useWordTexts';
import type { LearnStageProps } from './learnStageProps';
import { useThaiReadingLine } from './useThaiReadingLine';

/** What is told about a word of the learn stage. Some of it comes later, and leaves the pad alone. */
export const LearnMetaRow = memo(function LearnMetaRow({ word, ...props }: LearnStageProps) {
  const { t } = useUiLocale();
  const texts = useWordTexts(word, props.showPronunciation);
  const thaiReading = useThaiReadingLine(word);
  const isPlayed = useSpeaksNewWords();
  return (
    <StudyWordMetaRow
      {...texts}
      word={isPlayed === false ? word.word : undefined}
      readingLine={thaiReading}
      trailing={
        <CompactPhaseProgress
          label={t('study.wordList.learning')}
          kind={props.wordKind ?? (word.learningType === 'new' ? 'new' : 'review')}
          current={props.sessionCurrent}
          total={props.sessionTotal}
          chapter={props.chapter}
          bookName={props.bookName}
          onBookPress={props.onOpenBooks}
        />
      }
    />
  );
});
