import { useCallback, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { Num } from '../../../ui/Num';
import { academyCard, tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import type { UnitProgress } from './grammarUnits';

interface Props {
  units: readonly UnitProgress[];
  shown: string;
  /** How much of the course is mastered. */
  count: string;
  onChoose(id: string): void;
}

/** How much of the previous pill stays visible before the chosen one. */
const PEEK = 44;

/** Every unit is one press away. */
export function UnitPills({ units, shown, count, onChoose }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const scroller = useRef<ScrollView>(null);
  const places = useRef(new Map<string, number>());
  const show = useCallback((id: string) => {
    scroller.current?.scrollTo({ x: Math.max(0, (places.current.get(id) ?? 0) - PEEK) });
  }, []);
  useEffect(() => show(shown), [shown, show]);
  return (
    <View style={[academyCard(colors), styles.card]}>
      <ScrollView
        ref={scroller}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.scroller}
        contentContainerStyle={styles.pills}
      >
        {units.map(({ id, title }) => {
          const isShown = id === shown;
          return (
            <Tap
              key={id}
              label={t('starter.switchUnit', { name: title })}
              current={isShown}
              haptic="selection"
              room={{ top: 5, bottom: 5 }}
              onLayout={({ nativeEvent: { layout } }) => {
                places.current.set(id, layout.x);
                if (isShown) show(id);
              }}
              onPress={() => onChoose(id)}
              style={[styles.pill, { backgroundColor: isShown ? colors.accent : tint(colors.ink, '0D') }]}
            >
              <AcademyText style={[styles.title, { color: isShown ? colors.onAccent : colors.ink2 }]}>
                {title}
              </AcademyText>
            </Tap>
          );
        })}
      </ScrollView>
      <Num style={[styles.count, { color: colors.ink3, borderLeftColor: colors.line }]}>{count}</Num>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  scroller: { flex: 1 },
  pills: { gap: 7, padding: 10 },
  pill: { height: 34, borderRadius: 17, paddingHorizontal: 13, justifyContent: 'center' },
  title: { fontSize: 13, lineHeight: 19, fontWeight: '700' },
  count: { fontSize: 12.5, lineHeight: 24, borderLeftWidth: hairline, paddingLeft: 11, paddingRight: 14 },
});
