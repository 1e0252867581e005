import { StyleSheet, View } from 'react-native';
import type { CustomBookWord } from '../../../../core/records/customBook';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { useSheetColors } from '../../../../ui/sheet/sheetPalette';
import { Tap } from '../../../../ui/Tap';
import { Text } from '../../../../ui/Text';
import { hairline } from '../../../../ui/theme/scales';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';
import type { Selection } from './useSelection';

interface Props {
  selection: Selection;
  /** The words of the current page. */
  words: CustomBookWord[] | undefined;
  isDeleting: boolean;
  onDelete(words: CustomBookWord[]): void;
}

/** What can be done with the selected words. */
export function BatchBar({ selection: { selected, selectOnly }, words, isDeleting, onDelete }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { paper, line } = useSheetColors();
  const isEmpty = selected.size === 0;
  return (
    <View style={[styles.bar, { backgroundColor: paper, borderTopColor: line }]}>
      <Text live="status" numberOfLines={1} style={[styles.count, { color: colors.ink2 }]}>
        {t('profile.cb.selectedN', { count: selected.size })}
      </Text>
      <Tap disabled={!words?.length} onPress={() => words && selectOnly(words)} style={styles.button}>
        <Text style={[styles.label, { color: colors.accentInk }]}>{t('profile.cb.selectPage')}</Text>
      </Tap>
      <Tap
        disabled={isEmpty}
        busy={isDeleting}
        onPress={() => onDelete([...selected.values()])}
        style={[
          styles.button,
          styles.delete,
          { backgroundColor: colors.redInk },
          (isEmpty || isDeleting) && { opacity: 0.4 },
        ]}
      >
        <Text style={[styles.label, { color: colors.onAccent }]}>{t('common.delete')}</Text>
      </Tap>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 20,
    paddingVertical: 10,
    borderTopWidth: hairline,
  },
  count: { flex: 1, fontSize: 13, lineHeight: 19, fontWeight: '600' },
  button: { height: 44, justifyContent: 'center', paddingHorizontal: 10 },
  delete: { borderRadius: 14, paddingHorizontal: 20 },
  label: { fontSize: 13.5, lineHeight: 19, fontWeight: '700' },
});
