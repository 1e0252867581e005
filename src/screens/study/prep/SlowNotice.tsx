import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { LiveView } from '../../../ui/LiveView';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

export function SlowNotice() {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  return (
    <LiveView live="status" style={[styles.notice, { backgroundColor: colors.amberSoft }]}>
      <View style={[styles.dot, { backgroundColor: colors.amber }]} />
      <View style={styles.texts}>
        <Text style={[styles.title, { color: colors.ink }]}>{t('study.prep.slowTitle')}</Text>
        <Text style={[styles.message, { color: colors.ink2 }]}>{t('study.prep.slowMessage')}</Text>
      </View>
    </LiveView>
  );
}

const styles = StyleSheet.create({
  notice: { flexDirection: 'row', gap: 9, borderRadius: 12, paddingHorizontal: 12, paddingVertical: 10 },
  dot: { width: 7, height: 7, borderRadius: 4, marginTop: 6 },
  texts: { flex: 1, gap: 1 },
  title: { fontSize: 13, lineHeight: 19, fontWeight: '700' },
  message: { fontSize: 12, lineHeight: 17 },
});
