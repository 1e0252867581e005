import { useCallback, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useStudyDesign } from '../../../ui/theme/useStudyDesign';
import type { DetailTabKey } from '../detailTabs';

interface Tab {
  key: DetailTabKey;
  label: string;
}

interface Props {
  tabs: Tab[];
  active: DetailTabKey;
  onSelect: (key: DetailTabKey) => void;
}

/** So many tabs share the bar; on a small phone their names may still need more room than there is. */
const MOST_FIXED = 6;
/** What shows of the tabs before the chosen one. */
const PEEK = 70;

export function KoreanDetailTabBar({ tabs, active, onSelect }: Props) {
  const { colors } = useAppTheme();
  const { card } = useStudyDesign();
  const isFixed = tabs.length <= MOST_FIXED;
  const scroller = useRef<ScrollView>(null);
  const places = useRef(new Map<DetailTabKey, number>());
  const show = useCallback((key: DetailTabKey) => {
    scroller.current?.scrollTo({ x: Math.max(0, (places.current.get(key) ?? 0) - PEEK) });
  }, []);
  useEffect(() => show(active), [active, show]);
  const row = tabs.map(({ key, label }) => {
    const isActive = key === active;
    return (
      <Tap
        key={key}
        role="tab"
        label={label}
        on={isActive}
        room={{ top: 4, bottom: 4 }}
        onLayout={({ nativeEvent: { layout } }) => {
          places.current.set(key, layout.x);
          if (isActive) show(key);
        }}
        onPress={() => onSelect(key)}
        style={[styles.tab, isFixed && styles.equal, isActive && [styles.active, { backgroundColor: card }]]}
      >
        <Text
          numberOfLines={1}
          style={[styles.label, { color: isActive ? colors.ink : colors.ink3 }, isActive && styles.bold]}
        >
          {label}
        </Text>
      </Tap>
    );
  });

  return (
    <View role="tablist" style={[styles.bar, { backgroundColor: tint(colors.ink, '0F') }]}>
      <ScrollView
        ref={scroller}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {row}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 36, borderRadius: 18, padding: 3, overflow: 'hidden' },
  row: { flexGrow: 1, flexDirection: 'row', gap: 2 },
  tab: {
    height: 30,
    borderRadius: 15,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  equal: { flexGrow: 1, paddingHorizontal: 3 },
  active: { boxShadow: '0px 1px 5px rgba(29,26,21,0.14)' },
  label: { fontSize: 13, lineHeight: 18 },
  bold: { fontWeight: '700' },
});
