import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { tint } from '../../../ui/styleHelpers';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { PressableText } from '../PressableText';
import { KoreanItemCard } from '../pieces/KoreanItemCard';
import type { HonorificLevel } from './honorifics';

export function HonorificLadder({ levels }: { levels: HonorificLevel[] }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <KoreanItemCard style={styles.card}>
      {levels.map(({ labelKey, whenKey, value, isStrong }, i) => (
        <View
          key={labelKey}
          style={[
            styles.row,
            i > 0 && { borderTopWidth: hairline, borderTopColor: colors.glassLine },
            isStrong && { backgroundColor: tint(colors.accent, '1A') },
          ]}
        >
          <View style={styles.level}>
            <Text style={[styles.label, { color: isStrong ? colors.accentInk : colors.ink3 }]}>
              {t(labelKey)}
            </Text>
            <View aria-hidden style={styles.dots}>
              {[0, 1, 2].map((dot) => {
                const filled = isStrong ? colors.accentInk : colors.accent;
                return (
                  <View
                    key={dot}
                    style={[styles.dot, { backgroundColor: dot <= i ? filled : tint(colors.accent, '33') }]}
                  />
                );
              })}
            </View>
          </View>
          <View style={styles.form}>
            <PressableText text={value} style={[styles.value, { color: colors.ink }]} />
            <Text numberOfLines={1} style={[styles.when, { color: colors.ink3 }]}>
              {t(whenKey)}
            </Text>
          </View>
        </View>
      ))}
    </KoreanItemCard>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 0, paddingVertical: 0, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 14, paddingVertical: 9 },
  level: { width: 76, gap: 4 },
  label: { fontSize: 12, lineHeight: 17, fontWeight: '700' },
  dots: { flexDirection: 'row', gap: 3 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  form: { flex: 1, minWidth: 0 },
  value: { fontSize: 16, lineHeight: 24, fontWeight: '700' },
  when: { fontSize: 11, lineHeight: 16 },
});
