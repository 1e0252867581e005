import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import type { RecordingWord, WordRecording } from '../../core/records/recording';
import { useUiLocale } from '../../i18n/uiLocale';
import { GlassCircleBtn } from '../../ui/glass/StudyGlassControls';
import { laterPart } from '../../ui/laterPart';
import { SfMicIcon } from '../../ui/SfMicIcon';
import { tint } from '../../ui/styleHelpers';
import { Text } from '../../ui/Text';
import { radius } from '../../ui/theme/scales';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { useStudyDesign } from '../../ui/theme/useStudyDesign';
import { RecorderRow } from './RecorderRow';
import { useRecordedWords } from './recordedWords';
import { RECORDING_RED } from './recordingRed';
import { useRecordingPlayback } from './useRecordingPlayback';
import { useWordRecorder } from './useWordRecorder';

const CompareCard = laterPart(async () => (await import('./CompareCard')).CompareCard);

interface Props {
  word: RecordingWord;
  /** A take was stored. */
  onSaved?(): void;
  /** Without it the take has no link to the recording wall. */
  onWall?(): void;
  /** The microphone is about to listen. */
  beforeStart?(): void;
  /** Builds the row of tools around the microphone, which else stands alone. */
  tools?(microphone: ReactNode): ReactNode;
}

const standsAlone = (microphone: ReactNode) => <View style={styles.alone}>{microphone}</View>;

/** Lets a learner say the word under the pad, and compare it with the original. */
export function WordRecorder({ word, onSaved, onWall, beforeStart, tools = standsAlone }: Props) {
  const { t } = useUiLocale();
  const { colors, isDark } = useAppTheme();
  const { card } = useStudyDesign();
  const [take, setTake] = useState<WordRecording>();
  const recorder = useWordRecorder(word, {
    beforeStart() {
      playback.reset();
      setTake(undefined);
      beforeStart?.();
    },
    onSaved(saved) {
      setTake(saved);
      onSaved?.();
    },
  });
  const playback = useRecordingPlayback(recorder.setError);
  // Forgotten on leaving, because the take may be deleted on the pages behind this one.
  useFocusEffect(useCallback(() => () => setTake(undefined), []));
  const phase = useStore(recorder.state, (state) => state.phase);
  const error = useStore(recorder.state, (state) => state.error);
  const isRecorded = useRecordedWords()?.has(word.wordId) ?? false;

  const microphone = (
    <GlassCircleBtn
      size={36}
      accessibilityLabel={t('recording.record')}
      tint={isRecorded ? tint(colors.accent, isDark ? '47' : '38') : undefined}
      onPress={() => void recorder.start()}
    >
      <SfMicIcon size={18} filled={isRecorded} color={isRecorded ? colors.accentInk : colors.ink2} />
    </GlassCircleBtn>
  );
  return (
    <View>
      <View style={styles.above}>
        {take && phase === 'idle' && (
          <CompareCard
            word={word.word}
            take={take}
            playback={playback}
            onWall={onWall}
            onClose={() => {
              playback.stop();
              setTake(undefined);
            }}
          />
        )}
        {error && (
          <View style={[styles.bubble, { backgroundColor: card }]}>
            <Text live="alert" style={styles.error}>
              {t(error)}
            </Text>
          </View>
        )}
      </View>
      {phase === 'idle' ? tools(microphone) : <RecorderRow recorder={recorder} phase={phase} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // Lies over the pad, so that the ink there keeps its place and size.
  above: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: '100%',
    marginBottom: 10,
    gap: 10,
    pointerEvents: 'box-none',
  },
  alone: { flexDirection: 'row', justifyContent: 'flex-end' },
  bubble: {
    alignSelf: 'flex-end',
    borderRadius: radius.md,
    paddingHorizontal: 12,
    paddingVertical: 7,
    pointerEvents: 'none',
    boxShadow: '0px 4px 16px rgba(29,26,21,0.12)',
  },
  error: { color: RECORDING_RED, fontSize: 12.5, lineHeight: 18, fontWeight: '700' },
});
