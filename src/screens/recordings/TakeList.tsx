import { StyleSheet, View } from 'react-native';
import { RECORDING_TAKE_LIMIT } from '../../core/records/recording';
import { useUiLocale } from '../../i18n/uiLocale';
import { appAlert } from '../../ui/alerts';
import { EmptyState } from '../../ui/EmptyState';
import { ErrorState } from '../../ui/ErrorState';
import { Mic } from '../../ui/icons';
import { Loading } from '../../ui/Loading';
import { Text } from '../../ui/Text';
import { radius } from '../../ui/theme/scales';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import type { RecordingPlayback } from '../../writing/recorder/recordingPlayback';
import { TakeRow } from './TakeRow';
import type { useTakes } from './useTakes';

interface Props {
  takes: ReturnType<typeof useTakes>;
  playback: RecordingPlayback;
  /** Called before anything new is tried. */
  forgetErrors(): void;
}

export function TakeList({ takes: { takes, ...server }, playback, forgetErrors }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  if (!takes) {
    return server.loadError ? (
      <ErrorState message={t('recording.loadError')} onRetry={server.reload} />
    ) : (
      <Loading label={t('recording.loading')} />
    );
  }
  function prepare(): void {
    forgetErrors();
    playback.stop();
  }
  const allStarred = takes.every(({ starred }) => starred);
  return (
    <>
      <Text role="heading" style={[styles.label, { color: colors.ink3 }]}>
        {t('recording.allTakes', { count: takes.length })}
      </Text>
      {takes.length >= RECORDING_TAKE_LIMIT && (
        <Text style={[styles.note, { color: colors.ink3 }]}>
          {t(allStarred ? 'recording.limitStarred' : 'recording.limitReplace', {
            count: RECORDING_TAKE_LIMIT,
          })}
        </Text>
      )}
      {takes.length === 0 ? (
        <EmptyState icon={Mic} title={t('recording.emptyWord')} />
      ) : (
        <View style={[styles.card, { backgroundColor: colors.surface }]}>
          {takes
            .map((take, i) => (
              <TakeRow
                key={take.id}
                take={take}
                number={i + 1}
                isTop={i === takes.length - 1}
                isBusy={server.isBusy}
                playback={playback}
                onPlay={forgetErrors}
                onStar={() => {
                  prepare();
                  void server.star(take);
                }}
                onDelete={() =>
                  appAlert(t('recording.deleteTitle'), t('recording.deleteMessage'), [
                    { text: t('recording.cancel'), style: 'cancel' },
                    {
                      text: t('recording.delete'),
                      style: 'destructive',
                      onPress: () => {
                        prepare();
                        void server.remove(take);
                      },
                    },
                  ])
                }
              />
            ))
            .reverse()}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  label: { fontSize: 12.5, lineHeight: 18, fontWeight: '700', paddingTop: 8, paddingLeft: 4 },
  note: { fontSize: 12, lineHeight: 18, paddingLeft: 4 },
  card: { borderRadius: radius.row, overflow: 'hidden' },
});
