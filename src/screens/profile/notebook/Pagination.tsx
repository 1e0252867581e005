import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ChevronLeft, ChevronRight } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { GrowthCard } from '../kit/GrowthCard';
import { shownPages } from './noteRules';

interface Props {
  page: number;
  totalPages: number;
  total: number;
  disabled: boolean;
  onChange(page: number): void;
}

export function Pagination({ page, totalPages, total, disabled, onChange }: Props) {
  const { t } = useUiLocale();
  const { colors, fonts } = useAppTheme();
  const arrow = (Sign: typeof ChevronLeft, label: string, next: number, isEnd: boolean) => (
    <Tap
      label={label}
      disabled={disabled || isEnd}
      onPress={() => onChange(next)}
      style={[styles.button, isEnd && styles.dimmed]}
    >
      <Sign color={colors.ink2} size={16} strokeWidth={2.4} />
    </Tap>
  );
  return (
    <GrowthCard hero={false}>
      <Text style={[styles.info, { color: colors.ink3 }]}>
        {t('profile.pagination', { total: String(total), page: String(page), pages: String(totalPages) })}
      </Text>
      <View style={styles.row}>
        {arrow(ChevronLeft, t('profile.prevPage'), page - 1, page <= 1)}
        {shownPages(page, totalPages).map((number) => {
          const isOpen = number === page;
          return (
            <Tap
              key={number}
              current={isOpen}
              disabled={disabled}
              onPress={() => onChange(number)}
              style={[styles.button, isOpen && { backgroundColor: colors.accent }]}
            >
              <Text
                style={[
                  styles.number,
                  { fontFamily: fonts.groteskBold, color: isOpen ? colors.onAccent : colors.ink2 },
                ]}
              >
                {String(number).padStart(2, '0')}
              </Text>
            </Tap>
          );
        })}
        {arrow(ChevronRight, t('profile.nextPage'), page + 1, page >= totalPages)}
      </View>
    </GrowthCard>
  );
}

const styles = StyleSheet.create({
  info: { fontSize: 11, lineHeight: 16, textAlign: 'center', marginBottom: -6 },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 4 },
  button: { width: 38, height: 38, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  dimmed: { opacity: 0.4 },
  number: { fontSize: 13, lineHeight: 18 },
});
