import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RecordingWallWord } from '../../core/records/recording';
import { useUiLocale } from '../../i18n/uiLocale';
import { ChevronRight, Star } from '../../ui/icons';
import { tint } from '../../ui/styleHelpers';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { hairline, radius } from '../../ui/theme/scales';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { WordText } from '../../words/WordLine';
import { PlayCircle } from '../../writing/recorder/PlayCircle';
import { type RecordingPlayback, takeStep } from '../../writing/recorder/recordingPlayback';
import { useIsPlaying, useRowProgress } from '../../writing/recorder/useRecordingPlayback';
import { WaveBars } from '../../writing/recorder/WaveBars';
import { takeWave } from '../../writing/recorder/waves';
import type { WallRow } from './wallRows';

interface Props {
  row: Extract<WallRow, { kind: 'word' }>;
  playback: RecordingPlayback;
  onPlay(): void;
  onOpen(entry: RecordingWallWord): void;
}

/** A recorded word with its newest take. */
export const WallWordRow = memo(({ row, playback, onPlay, onOpen }: Props) => {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { entry, isFirst, isLast } = row;
  const { wordId, word, meaning, count, starred, latest } = entry;
  const wave = useMemo(() => takeWave(latest.waveform, 18), [latest]);
  const times = t('recording.count', { count });

  function play(): void {
    onPlay();
    void playback.play({ key: wordId, errorKey: 'recording.playError', steps: [takeStep(latest, wordId)] });
  }
  return (
    <View
      style={[
        styles.row,
        { backgroundColor: colors.surface, borderTopColor: colors.line },
        isFirst ? styles.first : styles.next,
        isLast && styles.last,
      ]}
    >
      <PlayCircle
        size={28}
        color={colors.blue}
        background={tint(colors.blue)}
        playing={useIsPlaying(playback, wordId)}
        label={`${t('recording.playLabel')} ${word}`}
        onPress={play}
      />
      <Tap
        label={`${word} ${times}`}
        onPress={() => onOpen(entry)}
        style={styles.open}
        pressedStyle={{ opacity: 0.6 }}
      >
        <View style={styles.texts}>
          <View style={styles.line}>
            <WordText>{word}</WordText>
            {starred && <Star size={13} color={colors.amber} fill={colors.amber} />}
          </View>
          <View style={styles.line}>
            {meaning !== '' && (
              <Text numberOfLines={1} style={[styles.meaning, { color: colors.ink3 }]}>
                {meaning}
              </Text>
            )}
            <Text style={[styles.times, { color: colors.ink3 }]}>{meaning ? `· ${times}` : times}</Text>
          </View>
        </View>
        <View style={styles.wave}>
          <WaveBars
            flex={false}
            values={wave}
            height={16}
            color={colors.blue}
            dim={tint(colors.blue, '40')}
            progress={useRowProgress(playback, wordId)}
          />
        </View>
        <ChevronRight size={15} color={colors.inkFaint} strokeWidth={2.2} />
      </Tap>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 14 },
  first: { borderTopLeftRadius: radius.row, borderTopRightRadius: radius.row },
  next: { borderTopWidth: hairline },
  last: { borderBottomLeftRadius: radius.row, borderBottomRightRadius: radius.row },
  open: { flex: 1, minWidth: 0, minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, minWidth: 0 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  meaning: { flexShrink: 1, fontSize: 12, lineHeight: 18 },
  times: { fontSize: 12, lineHeight: 18 },
  wave: { width: 72 },
});
