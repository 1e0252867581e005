import { useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useWordsSettings } from '../../../learning/settings/useWordsSettings';
import { KoreanDictationProgress } from '../dictation/KoreanDictationProgress';
import { KoreanMaskedReadingLine } from '../dictation/KoreanMaskedReadingLine';
import { StudyWordDetail } from '../laterDetail';
import { StudyWordMetaRow } from '../meta/StudyWordMetaRow';
import { useWordTexts } from '../meta/useWordTexts';
import { DictationCard } from './DictationCard';
import { InkFooter } from './InkFooter';
import { RatingRow } from './RatingRow';
import type { TestStageProps } from './TestStage';
import { useDictation } from './useDictation';

/** One attempt at one word of the test. */
export function TestWord(props: TestStageProps) {
  const { word, isRetry = false, onRevealChange } = props;
  const { t } = useUiLocale();
  const allowsHint = useWordsSettings().data?.showExplanation !== false;
  const texts = useWordTexts(word, props.showPronunciation);
  const dictation = useDictation(word.word, props.initialTier);
  const { chars, tier, inks } = dictation;
  const answered = tier !== undefined;
  useEffect(() => onRevealChange(answered), [answered, onRevealChange]);
  // While a rating is saved, only the buttons are drawn anew.
  const detail = useMemo(
    () => (
      <StudyWordDetail
        word={word}
        examplesFooter={inks.size > 0 && <InkFooter chars={chars} inks={inks} />}
      />
    ),
    [word, chars, inks],
  );

  return (
    <View style={styles.stage}>
      <StudyWordMetaRow
        {...texts}
        readingLine={
          answered ? undefined : <KoreanMaskedReadingLine chars={chars} partOfSpeech={texts.partOfSpeech} />
        }
        trailing={
          <KoreanDictationProgress
            status={dictation.status}
            label={t(isRetry ? 'study.wordList.retrying' : 'study.dictation')}
            current={props.sessionCurrent}
            total={props.sessionTotal}
            bookName={props.bookName}
            onBookPress={props.onOpenBooks}
          />
        }
      />
      <View style={styles.panel}>
        {answered ? (
          detail
        ) : (
          <DictationCard
            chars={chars}
            writing={dictation.writing}
            showHint={dictation.showHint}
            onToggleHint={allowsHint ? dictation.toggleHint : undefined}
            onReveal={dictation.reveal}
          />
        )}
      </View>
      {tier && <RatingRow recommended={tier} disabled={props.submitting} onRate={props.onNext} />}
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { flex: 1, minHeight: 0, gap: 12 },
  panel: { flex: 1, minHeight: 250 },
});
