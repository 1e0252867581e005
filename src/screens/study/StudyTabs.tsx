import { StyleSheet, View } from 'react-native';
import { haptics } from '../../core/device/haptics';
import { Tap } from '../../ui/Tap';
import { Text } from '../../ui/Text';
import { getStudyDesign } from '../../ui/theme/studyDesign';
import { useAppTheme } from '../../ui/theme/useAppTheme';

interface Props<Key extends string> {
  tabs: readonly { key: Key; label: string; count?: number }[];
  active: Key;
  onChange(key: Key): void;
}

/** The small tabs in the cards of the study page. */
export function StudyTabs<Key extends string>({ tabs, active, onChange }: Props<Key>) {
  const { colors, isDark } = useAppTheme();
  const design = getStudyDesign(isDark);
  return (
    <View role="tablist" style={[styles.track, { backgroundColor: design.nested }]}>
      {tabs.map(({ key, label, count = 0 }) => {
        const selected = key === active;
        return (
          <Tap
            key={key}
            role="tab"
            on={selected}
            onPress={() => {
              if (selected) return;
              haptics.selection();
              onChange(key);
            }}
            style={[
              styles.tab,
              selected && [styles.raised, { backgroundColor: isDark ? design.cardEdge : design.elevated }],
            ]}
          >
            <Text style={[styles.label, { color: selected ? colors.ink : colors.ink3 }]}>{label}</Text>
            {count > 0 && <Text style={[styles.count, { color: colors.ink3 }]}>{count}</Text>}
          </Tap>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { flexDirection: 'row', alignSelf: 'flex-start', padding: 2, borderRadius: 11 },
  tab: {
    height: 28,
    paddingHorizontal: 14,
    borderRadius: 9,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  raised: { boxShadow: '0px 1px 3px rgba(29,26,21,0.12)' },
  label: { fontSize: 12.5, lineHeight: 18, fontWeight: '700' },
  count: { fontSize: 12, lineHeight: 18, fontVariant: ['tabular-nums'] },
});
