import { ScrollView, StyleSheet } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { WordSection } from './wordSections';

interface Props {
  sections: WordSection[];
  active?: string;
  onSelect(key: string): void;
}

export function SectionTabs({ sections, active, onSelect }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <ScrollView
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {sections.map(({ key, label, icon: Sign }) => {
        const isOn = key === active;
        const color = isOn ? colors.onAccent : colors.ink2;
        return (
          <Tap
            key={key}
            role="tab"
            on={isOn}
            haptic="selection"
            onPress={() => onSelect(key)}
            style={[styles.tab, { backgroundColor: isOn ? colors.accent : tint(colors.ink, '0D') }]}
          >
            <Sign color={color} size={14} strokeWidth={2} />
            <Text style={[styles.label, { color }]}>{t(label)}</Text>
          </Tap>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { gap: 8, paddingHorizontal: 20 },
  tab: {
    height: 34,
    borderRadius: 17,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  label: { fontSize: 12.5, lineHeight: 18, fontWeight: '700' },
});
