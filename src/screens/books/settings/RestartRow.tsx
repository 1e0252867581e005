import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { appAlert } from '../../../ui/alerts';
import { RotateCcw } from '../../../ui/icons';
import { RowText } from '../../../ui/sheet/SheetRow';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props {
  onRestart(): void;
  /** Runs instead of asking. */
  onPress?(): void;
}

/** Begins the day's words again, after asking. */
export function RestartRow({ onRestart, onPress }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const ask = () =>
    appAlert(t('study.settings.restartTodayQ'), t('study.settings.restartTodayMsg'), [
      { text: t('common.cancel'), style: 'cancel' },
      { text: t('study.settings.restartTodayAction'), style: 'destructive', onPress: onRestart },
    ]);
  return (
    <Tap
      label={t('study.settings.restartToday')}
      onPress={onPress ?? ask}
      style={styles.row}
      pressedStyle={{ opacity: 0.7 }}
    >
      <View style={styles.texts}>
        <Text style={[styles.title, { color: colors.red }]}>{t('study.settings.restartToday')}</Text>
        <RowText subtitle={t('study.settings.restartTodaySub')} />
      </View>
      <RotateCcw size={17} strokeWidth={2.2} color={colors.red} />
    </Tap>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, minWidth: 0, gap: 2 },
  title: { fontSize: 13, fontWeight: '700' },
  row: {
    minHeight: 56,
    paddingHorizontal: 14,
    paddingVertical: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
});
