import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { announce } from '../../../platform/announce';
import { leavesFocus } from '../../../platform/keyboardFocus';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface Props<Scope extends string> {
  scopes: { key: Scope; label: string; count?: string | number }[];
  selected: Scope;
  onSelect(scope: Scope): void;
}

/** The kinds of results, each with the number of its hits once that is known. */
export function ScopeChips<Scope extends string>({ scopes, selected, onSelect }: Props<Scope>) {
  const { colors } = useAppTheme();
  const nameOf = ({ label, count }: Props<Scope>['scopes'][number]) =>
    count === undefined ? label : `${label} ${count}`;
  const counted = scopes.filter(({ count }) => count !== undefined);
  const found = counted.map(nameOf).join(' · ');
  useEffect(() => {
    if (found) announce(found);
  }, [found]);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.scroller}
      contentContainerStyle={styles.content}
    >
      <View role="tablist" style={styles.chips}>
        {scopes.map((scope) => {
          const { key } = scope;
          const isSelected = key === selected;
          return (
            <Tap
              {...leavesFocus}
              key={key}
              role="tab"
              on={isSelected}
              room={{ top: 5, bottom: 5 }}
              onPress={() => onSelect(key)}
              style={[
                styles.chip,
                isSelected
                  ? { backgroundColor: colors.accent, borderColor: colors.accent }
                  : { backgroundColor: colors.surface, borderColor: colors.line },
              ]}
            >
              <Text style={[styles.label, { color: isSelected ? colors.onAccent : colors.ink2 }]}>
                {nameOf(scope)}
              </Text>
            </Tap>
          );
        })}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // As wide as the page, so that chips scroll out at the screen's edge.
  scroller: { flexGrow: 0, marginHorizontal: -16 },
  content: { paddingHorizontal: 16 },
  chips: { flexDirection: 'row', gap: 8 },
  chip: { borderWidth: hairline, borderRadius: 999, paddingHorizontal: 14, paddingVertical: 7 },
  label: { fontSize: 13, lineHeight: 19, fontWeight: '700' },
});
