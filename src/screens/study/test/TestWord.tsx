import { useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { useWordsSettings } from '../../../learning/settings/useWordsSettings';
import { announce } from '../../../platform/announce';
import { languageMark } from '../../../ui/languageMark';
import { useFocusIfLost } from '../../../ui/useFocusIfLost';
import { StudyWordDetail } from '../laterDetail';
import { StageFrame, useIsBetweenDock } from '../StageFrame';
import { DictationCard } from './DictationCard';
import { InkFooter } from './InkFooter';
import { RatingRow } from './RatingRow';
import { TestMetaRow } from './TestMetaRow';
import type { TestStageProps } from './TestStage';
import { useDictation } from './useDictation';

/** One attempt at one word of the test. */
export function TestWord(props: TestStageProps) {
  const { word, isRetry = false, onRevealChange } = props;
  const allowsHint = useWordsSettings().data?.showExplanation !== false;
  const dictation = useDictation(word.word, props.initialTier);
  const { chars, tier, inks } = dictation;
  const answered = tier !== undefined;
  const stage = useFocusIfLost();
  const isBetween = useIsBetweenDock();
  useEffect(() => onRevealChange(answered), [answered, onRevealChange]);
  const isShown = answered || dictation.showHint;
  useEffect(() => {
    if (isShown) announce(word.word, languageMark(getLearningLanguage()).lang);
  }, [isShown, word.word]);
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
    <StageFrame
      ref={stage}
      meta={
        <TestMetaRow
          word={word}
          chars={chars}
          showPronunciation={props.showPronunciation}
          answered={answered}
          status={dictation.status}
          isRetry={isRetry}
          current={props.sessionCurrent}
          total={props.sessionTotal}
          bookName={props.bookName}
          onBookPress={props.onOpenBooks}
        />
      }
    >
      <View style={[styles.panel, isBetween && styles.low]}>
        {answered ? (
          detail
        ) : (
          <DictationCard
            text={word.word}
            writing={dictation.writing}
            mismatch={dictation.mismatch}
            showHint={dictation.showHint}
            onToggleHint={allowsHint ? dictation.toggleHint : undefined}
            onReveal={dictation.reveal}
          />
        )}
      </View>
      {tier && (
        <RatingRow
          recommended={tier}
          disabled={props.submitting}
          onRate={(rated) => props.onNext(rated, tier)}
        />
      )}
    </StageFrame>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, minHeight: 250 },
  low: { minHeight: 0 },
});
