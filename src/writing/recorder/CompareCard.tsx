import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import type { WordRecording } from '../../core/records/recording';
import { useUiLocale } from '../../i18n/uiLocale';
import { ArrowLeftRight, ChevronRight, X } from '../../ui/icons';
import { LiveView } from '../../ui/LiveView';
import { floatingShadow, tint } from '../../ui/styleHelpers';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { hairline, radius } from '../../ui/theme/scales';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { useStudyDesign } from '../../ui/theme/useStudyDesign';
import { useFocusIfLost } from '../../ui/useFocusIfLost';
import { FadeUp } from './FadeUp';
import { PlayCircle } from './PlayCircle';
import { type RecordingPlayback, standardStep, takeStep } from './recordingPlayback';
import { SmallPill } from './SmallPill';
import { useIsPlaying, useRowProgress } from './useRecordingPlayback';
import { WaveBars } from './WaveBars';
import { formatSeconds, standardWave, takeWave } from './waves';

interface Props {
  word: string;
  take: WordRecording;
  playback: RecordingPlayback;
  onWall?(): void;
  onClose(): void;
}

const BARS = 28;

/** The original and the take that was just made, to be heard one by one or in turn. */
export function CompareCard({ word, take, playback, onWall, onClose }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const design = useStudyDesign();
  const waves = useMemo(
    () => ({ standard: standardWave(word, BARS), mine: takeWave(take.waveform, BARS) }),
    [word, take],
  );
  const isAlternating = useIsPlaying(playback, 'alternate');
  const standardMs = useStore(playback.state, ({ durations }) => durations.standard);
  const original = standardStep(word);
  const mine = takeStep(take, 'mine');
  const place = useFocusIfLost();

  return (
    <FadeUp>
      <View
        ref={place}
        style={[styles.card, floatingShadow(), { backgroundColor: design.card, borderColor: design.line }]}
      >
        <View style={styles.line}>
          <LiveView live="status">
            <Text role="heading" style={[styles.title, { color: colors.ink }]}>
              {t('recording.compare')}
            </Text>
          </LiveView>
          <View style={styles.space} />
          {onWall && (
            <SmallPill
              accent
              label={t('recording.wall')}
              iconAfter={<ChevronRight size={13} color={colors.accentInk} strokeWidth={2.4} />}
              onPress={onWall}
            />
          )}
          <Tap label={t('recording.close')} onPress={onClose} style={styles.close}>
            <X size={16} color={colors.ink3} />
          </Tap>
        </View>
        <CompareRow
          row="standard"
          playback={playback}
          label={t('recording.standard')}
          wave={waves.standard}
          ms={standardMs}
          ink={colors.accentInk}
          color={colors.accent}
          washes={['24', '47']}
          onPress={() =>
            void playback.play({ key: 'standard', errorKey: 'recording.originalError', steps: [original] })
          }
        />
        <CompareRow
          row="mine"
          playback={playback}
          label={t('recording.mine')}
          wave={waves.mine}
          ms={take.durationMs}
          ink={colors.blue}
          color={colors.blue}
          washes={['1f', '40']}
          onPress={() => void playback.play({ key: 'mine', errorKey: 'recording.playError', steps: [mine] })}
        />
        <View style={[styles.line, styles.end]}>
          <SmallPill
            on={isAlternating}
            label={t('recording.alternate')}
            icon={
              <ArrowLeftRight
                size={14}
                color={isAlternating ? colors.accentInk : colors.ink2}
                strokeWidth={2.2}
              />
            }
            onPress={() =>
              void playback.play({
                key: 'alternate',
                errorKey: 'recording.compareError',
                steps: [original, mine],
              })
            }
          />
        </View>
      </View>
    </FadeUp>
  );
}

interface SoundRowProps {
  row: string;
  playback: RecordingPlayback;
  label: string;
  wave: number[];
  /** How long it is, as soon as that is known. */
  ms?: number;
  ink: string;
  color: string;
  /** How faint the circle and the bars still to come are. */
  washes: [circle: string, bars: string];
  onPress(): void;
}

function CompareRow({ row, playback, label, wave, ms, ink, color, washes, onPress }: SoundRowProps) {
  const { colors } = useAppTheme();
  const isSounding = useStore(playback.state, ({ playing }) => playing?.row === row);
  const progress = useRowProgress(playback, row);
  const [circle, bars] = washes;
  return (
    <View style={styles.line}>
      <PlayCircle
        size={30}
        color={ink}
        background={tint(color, circle)}
        playing={isSounding}
        label={label}
        onPress={onPress}
      />
      <Text style={[styles.label, { color: colors.ink2 }]}>{label}</Text>
      <WaveBars values={wave} height={22} color={color} dim={tint(color, bars)} progress={progress} />
      <Text style={[styles.time, { color: colors.ink3 }]}>{ms === undefined ? '' : formatSeconds(ms)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: radius.card, borderWidth: hairline, padding: 12, gap: 10 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  space: { flex: 1 },
  end: { justifyContent: 'flex-end' },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '800' },
  close: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 12.5, lineHeight: 18, fontWeight: '600' },
  time: {
    width: 32,
    textAlign: 'right',
    fontSize: 11.5,
    lineHeight: 16,
    fontVariant: ['tabular-nums'],
  },
});
