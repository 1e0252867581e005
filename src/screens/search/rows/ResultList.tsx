import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChevronRight } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { hairline, radius } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { WholeTap } from '../../../ui/WholeTap';

/** The card on which the rows of a list lie, with a line between them. */
export function ResultList({ children }: { children: ReactNode }) {
  const { colors } = useAppTheme();
  const line = { height: hairline, marginLeft: 14, backgroundColor: colors.line };
  return (
    <View style={[styles.list, { backgroundColor: colors.surface, borderColor: colors.line }]}>
      {Children.map(children, (row, i) => (
        <>
          {i > 0 && <View style={line} />}
          {row}
        </>
      ))}
    </View>
  );
}

interface RowProps {
  /** The word, sentence or title that the row is about. */
  label: string;
  /** The language of the label, where it is not the interface's. */
  lang?: string;
  onPress(): void;
  /** What is hidden from screen readers is for the eye only; the label is read already. */
  children: ReactNode;
  /** False when a tap does not lead to another page. */
  chevron?: boolean;
}

export function ResultRow({ label, lang, onPress, children, chevron = true }: RowProps) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.row}>
      <WholeTap label={label} lang={lang} onPress={onPress} />
      <View style={styles.content}>{children}</View>
      {chevron && <ChevronRight color={colors.inkFaint} size={15} strokeWidth={2.4} />}
    </View>
  );
}

interface HeadProps {
  title: string;
  detail?: string;
  action?: { label: string; onPress(): void };
}

export function SectionHead({ title, detail, action }: HeadProps) {
  const { colors } = useAppTheme();
  return (
    <View style={styles.head}>
      <Text role="heading" style={[styles.title, { color: colors.ink2 }]}>
        {title}
      </Text>
      {detail ? <Text style={[styles.detail, { color: colors.ink3 }]}>{detail}</Text> : null}
      {action && (
        <Tap room={12} onPress={action.onPress}>
          <Text style={[styles.action, { color: colors.accentInk }]}>{action.label}</Text>
        </Tap>
      )}
    </View>
  );
}

/** The little box that says what a row is, or which word it belongs to. */
export function RowBadge({ children, lang }: { children: string; lang?: string }) {
  const { colors, fonts } = useAppTheme();
  return (
    <View style={[styles.badge, { backgroundColor: colors.accentSoft }]}>
      <Text
        lang={lang}
        numberOfLines={1}
        style={[styles.badgeText, { color: colors.accentInk }, lang && { fontFamily: fonts.content }]}
      >
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { borderWidth: hairline, borderRadius: radius.row, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 52,
    paddingHorizontal: 14,
    paddingVertical: 11,
  },
  content: { flex: 1, minWidth: 0, gap: 3 },
  head: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    paddingHorizontal: 4,
  },
  title: { fontSize: 13, lineHeight: 19, fontWeight: '700' },
  detail: { fontSize: 11.5, lineHeight: 17 },
  action: { fontSize: 12, lineHeight: 18, fontWeight: '700' },
  badge: { flexShrink: 0, maxWidth: '60%', borderRadius: 6, paddingHorizontal: 7, paddingVertical: 1 },
  badgeText: { fontSize: 11, lineHeight: 17, fontWeight: '700' },
});
