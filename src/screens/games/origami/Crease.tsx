import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

export function Crease() {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const line = [styles.line, { borderColor: colors.inkFaint }];
  return (
    <View aria-hidden style={styles.crease}>
      <View style={line} />
      <Text style={[styles.label, { color: colors.ink3 }]}>{t('game.crease')}</Text>
      <View style={line} />
    </View>
  );
}

const styles = StyleSheet.create({
  crease: { flexDirection: 'row', alignItems: 'center', gap: 9 },
  line: { flex: 1, height: 0, borderTopWidth: 1, borderStyle: 'dashed' },
  label: { fontSize: 10.5, lineHeight: 14 },
});
