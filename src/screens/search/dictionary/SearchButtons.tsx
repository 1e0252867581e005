import { StyleSheet } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { ChevronRight } from '../../../ui/icons';
import { Spinner } from '../../../ui/Spinner';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** From a few hits to the page with all of them. */
export function ViewAllButton({ count, onPress }: { count: string | number; onPress(): void }) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  return (
    <Tap onPress={onPress} style={styles.button}>
      <Text style={[styles.label, { color: colors.accentInk }]}>
        {t('study.dictionary.viewAll', { count })}
      </Text>
      <ChevronRight color={colors.accentInk} size={14} strokeWidth={2.6} />
    </Tap>
  );
}

interface MoreProps {
  isFetching: boolean;
  hasFailed: boolean;
  onPress(): void;
}

export function LoadMoreButton({ isFetching, hasFailed, onPress }: MoreProps) {
  const { t } = useUiLocale();
  const { colors } = useAppTheme();
  const label = t(hasFailed ? 'study.dictionary.loadMoreFailed' : 'study.dictionary.loadMore');
  return (
    <Tap label={label} busy={isFetching} onPress={onPress} style={styles.button}>
      {isFetching ? (
        <Spinner silent size="small" color={colors.accentInk} />
      ) : (
        <Text style={[styles.label, { color: colors.accentInk }]}>{label}</Text>
      )}
    </Tap>
  );
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    minHeight: 40,
    paddingHorizontal: 14,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
  },
  label: { fontSize: 13, lineHeight: 19, fontWeight: '700' },
});
