import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../../i18n/uiLocale';
import { ChevronLeft, ChevronRight } from '../../../../ui/icons';
import { Num } from '../../../../ui/Num';
import { Tap } from '../../../../ui/Tap';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';

interface Props {
  page: number;
  pages: number;
  onPage(page: number): void;
}

export function Pager({ page, pages, onPage }: Props) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  if (pages <= 1) return null;
  const place = [page, pages].map((number) => String(number).padStart(2, '0')).join(' / ');
  const isFirst = page <= 1;
  const isLast = page >= pages;
  return (
    <View style={styles.row}>
      <Tap
        label={t('profile.prevPage')}
        disabled={isFirst}
        onPress={() => onPage(page - 1)}
        style={[styles.step, isFirst && styles.dimmed]}
      >
        <ChevronLeft color={colors.ink2} size={18} strokeWidth={2.3} />
      </Tap>
      <Num style={[styles.place, { color: colors.ink2 }]}>{place}</Num>
      <Tap
        label={t('profile.nextPage')}
        disabled={isLast}
        onPress={() => onPage(page + 1)}
        style={[styles.step, isLast && styles.dimmed]}
      >
        <ChevronRight color={colors.ink2} size={18} strokeWidth={2.3} />
      </Tap>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 14 },
  step: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  dimmed: { opacity: 0.4 },
  place: { fontSize: 13, lineHeight: 19, fontWeight: '600' },
});
