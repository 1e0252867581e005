import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useUserId } from '../../core/queries/useUserId';
import type { RecordingWall } from '../../core/records/recording';
import { useUiLocale } from '../../i18n/uiLocale';
import { EmptyState } from '../../ui/EmptyState';
import { ErrorState } from '../../ui/ErrorState';
import { Mic, Star } from '../../ui/icons';
import { Loading } from '../../ui/Loading';
import { LongList } from '../../ui/LongList';
import { READABLE_COLUMN } from '../../ui/responsive';
import { STATE_COLUMN } from '../../ui/StateFrame';
import { SubpageHeader } from '../../ui/SubpageHeader';
import { Text } from '../../ui/Text';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { applyRecordingWall } from '../../writing/recorder/recordedWords';
import type { PlaybackErrorKey } from '../../writing/recorder/recordingPlayback';
import { RECORDING_RED } from '../../writing/recorder/recordingRed';
import { recordingRequest } from '../../writing/recorder/recordingRequest';
import { useRecordingPlayback } from '../../writing/recorder/useRecordingPlayback';
import { dayLabel } from './dayLabel';
import { StarredFilter } from './StarredFilter';
import { useLoadOnFocus } from './useLoadOnFocus';
import { WallWordRow } from './WallWordRow';
import { wallRows } from './wallRows';

const askForWall = () => recordingRequest('wall', {}, 'recording.loadError');

/** Every word that the learner has recorded, by the day of its newest take. */
export function RecordingWallScreen() {
  const { t, locale } = useUiLocale();
  const { colors } = useAppTheme();
  const { top, bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const userId = useUserId();
  const [starredOnly, setStarredOnly] = useState(false);
  const [playError, setPlayError] = useState<PlaybackErrorKey | null>(null);
  const playback = useRecordingPlayback(setPlayError);
  // Whoever comes back has not tried anything yet.
  useFocusEffect(useCallback(() => () => setPlayError(null), []));
  const share = useCallback((wall: RecordingWall) => applyRecordingWall(userId, wall), [userId]);
  const { data: wall, error, reload } = useLoadOnFocus(askForWall, share);

  const rows = useMemo(() => {
    const words = wall?.words.filter(({ starred }) => starred || !starredOnly) ?? [];
    return wallRows(words, (time) => dayLabel(time, t, locale));
  }, [wall, starredOnly, t, locale]);

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <SubpageHeader
        title={t('recording.wall')}
        right={<StarredFilter starredOnly={starredOnly} onChange={setStarredOnly} />}
      />
      {playError && (
        <Text live="alert" style={[styles.column, styles.error]}>
          {t(playError)}
        </Text>
      )}
      {error || !wall ? (
        <View style={styles.column}>
          {error ? (
            <ErrorState message={t(error)} onRetry={reload} />
          ) : (
            <Loading label={t('recording.loading')} />
          )}
        </View>
      ) : (
        <LongList
          data={rows}
          keyExtractor={({ id }) => id}
          ListHeaderComponent={
            <Text style={[styles.counts, { color: colors.ink3 }, rows.length === 0 && styles.ofNone]}>
              {t('recording.counts', { words: wall.wordCount, takes: wall.recordingCount })}
            </Text>
          }
          renderItem={({ item }) =>
            item.kind === 'day' ? (
              <Text role="heading" style={[styles.day, { color: colors.ink3 }]}>
                {item.label}
              </Text>
            ) : (
              <WallWordRow
                row={item}
                playback={playback}
                onPlay={() => setPlayError(null)}
                onOpen={({ wordId, word, reading, meaning }) =>
                  navigation.navigate('RecordingDetail', { word: { wordId, word, reading, meaning } })
                }
              />
            )
          }
          ListEmptyComponent={
            <EmptyState
              icon={starredOnly ? Star : Mic}
              title={t(starredOnly ? 'recording.emptyFavorites' : 'recording.empty')}
            />
          }
          contentContainerStyle={[styles.column, { paddingBottom: bottom + 24 }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  column: { ...READABLE_COLUMN, paddingHorizontal: 16 },
  error: { color: RECORDING_RED, fontSize: 13, lineHeight: 19, fontWeight: '600', paddingBottom: 6 },
  counts: { fontSize: 12, lineHeight: 18, paddingBottom: 4 },
  ofNone: { ...STATE_COLUMN, paddingBottom: 8 },
  day: {
    fontSize: 12.5,
    lineHeight: 18,
    fontWeight: '700',
    paddingTop: 12,
    paddingBottom: 6,
    paddingLeft: 4,
  },
});
