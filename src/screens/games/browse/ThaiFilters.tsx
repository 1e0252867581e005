import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { BrowseSearch } from './BrowseTools';
import type { QuickBrowse } from './useQuickBrowse';

const CHIPS = ['all', 'new', 'learning', 'mastered'] as const;

/** In the Thai edition search and filter stand open above the list. */
export function ThaiFilters({ browse }: { browse: QuickBrowse }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <View style={styles.filters}>
      <BrowseSearch browse={browse} />
      <View role="radiogroup" style={styles.chips}>
        {CHIPS.map((filter) => {
          const isChosen = filter === browse.filter;
          const fill = isChosen ? colors.accent : colors.surface;
          return (
            <Tap
              key={filter}
              role="radio"
              on={isChosen}
              disabled={browse.changingId !== undefined}
              room={{ top: 6, bottom: 6 }}
              haptic="selection"
              onPress={() => browse.chooseFilter(filter)}
              style={[styles.chip, { backgroundColor: fill, borderColor: isChosen ? fill : colors.line }]}
            >
              <Text style={[styles.text, { color: isChosen ? colors.onAccent : colors.ink2 }]}>
                {t(`study.quick.${filter}`)}
              </Text>
            </Tap>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  filters: { gap: 10, paddingBottom: 8 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 7 },
  chip: { borderWidth: hairline, borderRadius: 999, paddingHorizontal: 13, paddingVertical: 6 },
  text: { fontSize: 12.5, lineHeight: 18, fontWeight: '700' },
});
