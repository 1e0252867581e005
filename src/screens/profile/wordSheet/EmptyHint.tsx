import { StyleSheet } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

export function EmptyHint() {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return <Text style={[styles.hint, { color: colors.inkFaint }]}>{t('common.empty')}</Text>;
}

const styles = StyleSheet.create({
  hint: { paddingVertical: 30, fontSize: 13, lineHeight: 19, textAlign: 'center' },
});
