import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { LessonCard } from '../../../lessons/kit/LessonCard';
import { Num } from '../../../ui/Num';
import { tint } from '../../../ui/styleHelpers';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ExplainedText } from '../../../words/lookup/ExplainedText';
import type { Accent } from './SpecialtyRunner';

export function NumberedList({ items, accent }: { items: readonly string[]; accent: Accent }) {
  const { colors } = useAppTheme();
  return (
    <LessonCard>
      {items.map((item, i) => (
        <Fragment key={item}>
          {i > 0 && <View style={{ height: hairline, backgroundColor: colors.line }} />}
          <View style={styles.row}>
            <View style={[styles.badge, { backgroundColor: tint(accent.fill, '1f') }]}>
              <Num style={{ fontSize: 12, color: accent.ink }}>{String(i + 1)}</Num>
            </View>
            <ExplainedText style={[styles.text, { color: colors.ink }]}>{item}</ExplainedText>
          </View>
        </Fragment>
      ))}
    </LessonCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  badge: { width: 22, height: 22, borderRadius: 7, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1, fontSize: 15, lineHeight: 22 },
});
