import { type RouteProp, useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLearningLanguage } from '../../core/learningLanguage';
import type { RecordingWord } from '../../core/records/recording';
import type { StudyRoutes } from '../../core/routes';
import { useUiLocale } from '../../i18n/uiLocale';
import { Screen } from '../../ui/Screen';
import { SubpageHeader } from '../../ui/SubpageHeader';
import { tint } from '../../ui/styleHelpers';
import { Text } from '../../ui/Text';
import { radius } from '../../ui/theme/scales';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { PlayCircle } from '../../writing/recorder/PlayCircle';
import {
  type PlaybackErrorKey,
  type RecordingPlayback,
  standardStep,
} from '../../writing/recorder/recordingPlayback';
import {
  useIsPlaying,
  useRecordingPlayback,
  useRowProgress,
} from '../../writing/recorder/useRecordingPlayback';
import { useWordRecorder } from '../../writing/recorder/useWordRecorder';
import { WaveBars } from '../../writing/recorder/WaveBars';
import { standardWave } from '../../writing/recorder/waves';
import { RecordFooter } from './RecordFooter';
import { TakeList } from './TakeList';
import { useTakes } from './useTakes';

/** All takes of one word, the original to compare them with, and the way to another take. */
export function RecordingDetailScreen() {
  const { word } = useRoute<RouteProp<StudyRoutes, 'RecordingDetail'>>().params;
  const { t } = useUiLocale();
  const takes = useTakes(word.wordId);
  const [playError, setPlayError] = useState<PlaybackErrorKey | null>(null);
  const playback = useRecordingPlayback(setPlayError);
  // Whoever comes back has not tried anything yet.
  useFocusEffect(useCallback(() => () => setPlayError(null), []));

  function forgetErrors(): void {
    setPlayError(null);
    takes.clearError();
  }
  const recorder = useWordRecorder(word, {
    beforeStart() {
      playback.reset();
      forgetErrors();
    },
    onSaved: takes.reload,
  });
  return (
    <View style={styles.page}>
      <Screen header={<SubpageHeader title={t('recording.detail')} />} contentStyle={styles.content}>
        <WordHead word={word} />
        <Original word={word.word} playback={playback} onPlay={forgetErrors} />
        <TakeList takes={takes} playback={playback} forgetErrors={forgetErrors} />
      </Screen>
      <RecordFooter recorder={recorder} notice={playError ?? takes.changeError ?? takes.loadError} />
    </View>
  );
}

function WordHead({ word: { word, reading, meaning } }: { word: RecordingWord }) {
  const { colors, fonts } = useAppTheme();
  return (
    <View style={styles.head}>
      <Text
        role="heading"
        lang={useLearningLanguage()}
        style={[styles.word, { color: colors.ink, fontFamily: fonts.content }]}
      >
        {word}
      </Text>
      <Text style={[styles.meaning, { color: colors.ink2 }]}>
        {[reading, meaning].filter(Boolean).join(' · ')}
      </Text>
    </View>
  );
}

interface OriginalProps {
  word: string;
  playback: RecordingPlayback;
  onPlay(): void;
}

function Original({ word, playback, onPlay }: OriginalProps) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const wave = useMemo(() => standardWave(word, 24), [word]);
  return (
    <View style={[styles.original, { backgroundColor: colors.surface }]}>
      <PlayCircle
        size={32}
        color={colors.accentInk}
        background={tint(colors.accent, '24')}
        playing={useIsPlaying(playback, 'standard')}
        label={t('recording.original')}
        onPress={() => {
          onPlay();
          void playback.play({
            key: 'standard',
            errorKey: 'recording.originalError',
            steps: [standardStep(word)],
          });
        }}
      />
      <Text style={[styles.label, { color: colors.ink }]}>{t('recording.original')}</Text>
      <WaveBars
        values={wave}
        height={22}
        color={colors.accent}
        dim={tint(colors.accent, '47')}
        progress={useRowProgress(playback, 'standard')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: 16, paddingBottom: 162 },
  head: { paddingVertical: 6 },
  word: { fontSize: 30, lineHeight: 44, fontWeight: '800' },
  meaning: { fontSize: 14, lineHeight: 21 },
  original: {
    minHeight: 60,
    borderRadius: radius.row,
    paddingHorizontal: 14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  label: { fontSize: 14, lineHeight: 20, fontWeight: '700' },
});
