import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ChevronLeft, ChevronRight } from '../../../ui/icons';
import { Spinner } from '../../../ui/Spinner';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { BrowseButton } from './BrowseButton';
import type { QuickBrowse } from './useQuickBrowse';

export function BrowsePager({ browse }: { browse: QuickBrowse }) {
  const { t } = useUiLocale();
  const { colors, fonts } = useAppTheme();
  const { page, pageCount: total, turnTo, isReading, changingId } = browse;
  const isBusy = isReading || changingId !== undefined;
  const ink = (disabled: boolean) => (disabled ? colors.inkFaint : colors.ink2);
  const isFirst = page === 1;
  const isLast = page === total;
  return (
    <View style={styles.pager}>
      <BrowseButton
        size={38}
        label={t('study.quick.prevPage')}
        disabled={isFirst || isBusy}
        onPress={() => turnTo(page - 1)}
      >
        <ChevronLeft color={ink(isFirst || isBusy)} size={18} strokeWidth={2.4} />
      </BrowseButton>
      <View style={styles.status}>
        <Text
          aria-label={t('study.quick.pageOf', { page, total })}
          style={[styles.text, { color: colors.ink2, fontFamily: fonts.latinBold }]}
        >
          {`${page} / ${total}`}
        </Text>
        {isBusy && <Spinner size="small" color={colors.accent} style={styles.busy} />}
      </View>
      <BrowseButton
        size={38}
        label={t('study.quick.nextPage')}
        disabled={isLast || isBusy}
        onPress={() => turnTo(page + 1)}
      >
        <ChevronRight color={ink(isLast || isBusy)} size={18} strokeWidth={2.4} />
      </BrowseButton>
    </View>
  );
}

const styles = StyleSheet.create({
  pager: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 26, paddingTop: 8 },
  status: { minWidth: 64, alignItems: 'center' },
  text: { fontSize: 14, lineHeight: 20 },
  busy: { position: 'absolute', left: '100%', top: 0 },
});
