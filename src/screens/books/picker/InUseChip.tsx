import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useSheetColors } from '../../../ui/sheet/sheetPalette';
import { Text } from '../../../ui/Text';

export function InUseChip() {
  const { t } = useUiLocale();
  const { sageFill, sageInk } = useSheetColors();
  return (
    <View style={[styles.chip, { backgroundColor: sageFill }]}>
      <Text style={[styles.text, { color: sageInk }]}>{t('study.inUse')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: { borderRadius: 6, paddingHorizontal: 6, paddingVertical: 1 },
  text: { fontSize: 10, lineHeight: 15, fontWeight: '700' },
});
