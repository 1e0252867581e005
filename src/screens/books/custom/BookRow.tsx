import { StyleSheet, View } from 'react-native';
import type { CustomBook } from '../../../core/records/customBook';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Ellipsis } from '../../../ui/icons';
import { Spinner } from '../../../ui/Spinner';
import { rowPressedFill, tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { LibraryProgress } from '../library/LibraryMeters';
import { isReviewBook, kindOf, masteredPercent } from './bookRules';

interface Props {
  book: CustomBook;
  /** Its review is being prepared. */
  isBusy: boolean;
  onOpen(book: CustomBook): void;
  /** Opens what can be done with it. */
  onMore(book: CustomBook): void;
}

export function BookRow({ book, isBusy, onOpen, onMore }: Props) {
  const { t } = useUiLocale();
  const { colors, isDark } = useAppTheme();
  const isReview = isReviewBook(book);
  const { name, wordCount: words, masteredCount: mastered = 0 } = book;
  return (
    <View style={[styles.row, isReview && { backgroundColor: tint(colors.amber, '0D') }]}>
      <Tap
        label={name}
        onPress={() => onOpen(book)}
        style={styles.main}
        pressedStyle={rowPressedFill(isDark)}
      >
        <View style={styles.line}>
          <Text numberOfLines={1} style={[styles.name, { color: colors.ink }]}>
            {name}
          </Text>
          {isReview && (
            <View style={[styles.badge, { backgroundColor: colors.amberSoft }]}>
              <Text style={[styles.badgeText, { color: colors.amberInk }]}>{t('profile.cb.auto')}</Text>
            </View>
          )}
        </View>
        <LibraryProgress percent={masteredPercent(book)} color={colors[kindOf(book).color]} />
        <Text style={[styles.meta, { color: colors.ink3 }]}>
          {t('profile.cb.bookMeta', { words, mastered })}
        </Text>
      </Tap>
      <Tap
        label={`${t('profile.moreActions')} ${name}`}
        busy={isBusy}
        onPress={() => onMore(book)}
        style={styles.more}
        pressedStyle={{ opacity: 0.5 }}
      >
        {isBusy ? (
          <Spinner silent size="small" color={colors.accent} />
        ) : (
          <Ellipsis color={colors.ink3} size={19} strokeWidth={2.2} />
        )}
      </Tap>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  main: { flex: 1, minWidth: 0, gap: 7, paddingVertical: 13, paddingLeft: 14 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, fontSize: 15, lineHeight: 21, fontWeight: '700' },
  badge: { borderRadius: 6, paddingHorizontal: 6, paddingVertical: 1 },
  badgeText: { fontSize: 10.5, lineHeight: 15, fontWeight: '700' },
  meta: { fontSize: 11.5, lineHeight: 16 },
  more: { width: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
});
