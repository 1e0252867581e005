import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { useUiLocale } from '../../../i18n/uiLocale';
import { GlassCircleBtn } from '../../../ui/glass/StudyGlassControls';
import { SkipBack, Star } from '../../../ui/icons';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { CharWritingState } from '../../../writing/pad/useCharWriting';
import { WritePanel } from '../../../writing/pad/WritePanel';
import { WritingProgressButton } from '../../../writing/pad/WritingProgressButton';
import {
  StrokeOrderPanel,
  StrokeOrderToolbar,
  StrokeOrderTopBar,
  WritingGuideSheet,
} from '../../../writing/strokeOrder/laterDemo';
import { StrokeOrderToggle } from '../../../writing/strokeOrder/StrokeOrderToggle';
import { LearnRecorder } from './LearnRecorder';
import { LockCard } from './LockCard';
import type { LearnStageProps } from './learnStageProps';
import type { StrokeOrderDemo } from './useStrokeOrderDemo';

/** Thai letters are traced in their looped form. The demonstration has a place of its own. */
const THAI_MODEL = { playing: false, onStop() {} };

interface Props extends LearnStageProps {
  chars: string[];
  writing: CharWritingState;
  completed: boolean;
  tabs: ReactNode;
  demo: StrokeOrderDemo;
}

/** The pad with the word to write over, and the tools around it. */
export function LearnBoard(props: Props) {
  const { chars, writing, completed, tabs, demo, isLast, isFavorite, handwritingLocked = false } = props;
  const { colors } = useAppTheme();
  const { t } = useUiLocale();

  const star = (
    <GlassCircleBtn
      size={36}
      accessibilityLabel={t(isFavorite ? 'study.unfavoriteWord' : 'study.favoriteWord')}
      disabled={props.favoriteDisabled}
      onPress={props.onToggleFavorite}
    >
      <Star size={18} color={isFavorite ? colors.red : colors.ink2} fill={isFavorite ? colors.red : 'none'} />
    </GlassCircleBtn>
  );
  const previous = (
    <GlassCircleBtn
      size={36}
      accessibilityLabel={t('study.previousWord')}
      disabled={!props.onPrevious}
      onPress={props.onPrevious}
    >
      <SkipBack size={18} color={colors.ink2} />
    </GlassCircleBtn>
  );
  const { source, player } = demo;
  const demonstration = source &&
    !handwritingLocked && {
      topBar: <StrokeOrderTopBar source={source} player={player} />,
      padOverlay: <StrokeOrderPanel source={source} player={player} />,
      toolbar: <StrokeOrderToolbar player={player} onClose={demo.close} />,
    };

  return (
    <>
      <WritePanel
        chars={chars}
        text={props.word.word}
        writing={writing}
        topBar={
          <View style={styles.top}>
            {tabs}
            <View style={styles.space} />
            {!handwritingLocked && (
              <LearnProgress writing={writing} total={chars.length} completed={completed} />
            )}
          </View>
        }
        bottomLeft={
          demo.isOffered && (
            <StrokeOrderToggle
              on={demo.wanted}
              onPress={demo.toggle}
              accessibilityLabel={t(demo.wanted ? 'study.strokesHide' : 'study.viewStrokeSteps')}
            />
          )
        }
        renderRecordingPanel={(tools) => <LearnRecorder word={props.word} tools={tools} />}
        beforeTools={(extra) => (
          <>
            {extra}
            {star}
          </>
        )}
        beforeAdvance={previous}
        onAdvance={props.onSkip}
        advanceLabel={t(isLast ? 'study.skipAndDictation' : 'study.skipWord')}
        advanceAsWrite={isLast}
        lockOverlay={
          handwritingLocked && (
            <LockCard
              title={props.lockTitle}
              message={props.lockMessage}
              actionLabel={props.lockActionLabel}
              onPress={props.onLockPress}
            />
          )
        }
        strokeDemo={getLearningLanguage() === 'th' ? THAI_MODEL : undefined}
        {...demonstration}
      />
      {demo.hadGuideSheet && (
        <WritingGuideSheet
          open={demo.hasGuideOnly}
          text={props.word.word}
          language={getLearningLanguage()}
          onClose={demo.close}
        />
      )}
    </>
  );
}

type ProgressProps = Pick<Props, 'writing' | 'completed'> & { total: number };

/** Separate, because it changes with every stroke and nothing around it does. */
function LearnProgress({ writing, ...progress }: ProgressProps) {
  const { charIndex, recognizing } = useStore(writing.progress);
  return (
    <WritingProgressButton
      {...progress}
      dots
      done={charIndex}
      recognizing={recognizing}
      onPress={writing.recognizeNow}
    />
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', minHeight: 32 },
  space: { flex: 1 },
});
