import { StyleSheet, View } from 'react-native';
import { haptics } from '../../../core/device/haptics';
import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useStudySetting } from '../../../learning/settings/useStudySetting';
import { ArrowUpDown, type Icon, ListOrdered, Shuffle } from '../../../ui/icons';
import { useSheetColors } from '../../../ui/sheet/sheetPalette';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

interface WordOrder {
  value: 'asc' | 'desc' | 'random';
  icon: Icon;
  label: MessageKey;
  hint: MessageKey;
}

const BOOK_ORDER: WordOrder = {
  value: 'asc',
  icon: ListOrdered,
  label: 'study.books.orderBook',
  hint: 'study.books.orderBookHint',
};
const ORDERS: WordOrder[] = [
  BOOK_ORDER,
  {
    value: 'desc',
    icon: ArrowUpDown,
    label: 'study.books.orderReverse',
    hint: 'study.books.orderReverseHint',
  },
  {
    value: 'random',
    icon: Shuffle,
    label: 'study.books.orderRandom',
    hint: 'study.books.orderRandomHint',
  },
];

/** In which order new words come; it holds for every book. */
export function WordOrderSection() {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const { nested, card } = useSheetColors();
  const order = useStudySetting('wordOrder');
  const shown = ORDERS.find(({ value }) => value === order.value) ?? BOOK_ORDER;

  function choose(wordOrder: WordOrder['value']): void {
    if (wordOrder === shown.value) return;
    haptics.selection();
    order.change(wordOrder);
  }

  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Text style={[styles.title, { color: colors.ink }]}>{t('study.books.order')}</Text>
        <Text style={[styles.small, { color: colors.ink3 }]}>{t('study.books.orderDefault')}</Text>
      </View>
      <View style={[styles.track, { backgroundColor: nested }]}>
        {ORDERS.map(({ value, icon: Sign, label }) => {
          const selected = value === shown.value;
          const ink = selected ? colors.ink : colors.ink3;
          return (
            <Tap
              key={value}
              label={t(label)}
              on={selected}
              disabled={!order.canChange}
              onPress={() => choose(value)}
              style={[styles.option, selected && [styles.raised, { backgroundColor: card }]]}
            >
              <Sign color={ink} size={13} strokeWidth={2.4} />
              <Text
                numberOfLines={1}
                adjustsFontSizeToFit
                minimumFontScale={0.8}
                style={[styles.label, { color: ink }]}
              >
                {t(label)}
              </Text>
            </Tap>
          );
        })}
      </View>
      <Text style={[styles.small, { color: colors.ink3 }]}>{t(shown.hint)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  head: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 8 },
  title: { fontSize: 12.5, lineHeight: 18, fontWeight: '700' },
  small: { fontSize: 11, lineHeight: 16 },
  track: { flexDirection: 'row', padding: 2, borderRadius: 11 },
  option: {
    flex: 1,
    minWidth: 0,
    height: 32,
    borderRadius: 9,
    paddingHorizontal: 4,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
  },
  raised: { boxShadow: '0px 1px 2px rgba(0,0,0,0.08)' },
  label: { flexShrink: 1, fontSize: 12, fontWeight: '700' },
});
