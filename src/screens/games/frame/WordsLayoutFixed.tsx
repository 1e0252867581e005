import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type ContentWidth, resolveMaxWidth } from '../../../ui/responsive';
import { SubpageHeader } from '../../../ui/SubpageHeader';
import { spacing } from '../../../ui/theme/scales';

interface Props {
  title: string;
  /** At the end of the header. */
  right?: ReactNode;
  padded?: boolean;
  maxWidth?: ContentWidth;
  children: ReactNode;
}

/** A practice page that does not scroll: its content fills what the header leaves. */
export function WordsLayoutFixed({ title, right, padded = true, maxWidth = 'readable', children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const column = { maxWidth: resolveMaxWidth(maxWidth), paddingBottom: Math.max(spacing.lg, bottom) };
  return (
    <View style={[styles.fill, { paddingTop: top }]}>
      <SubpageHeader title={title} right={right} />
      <View style={[styles.fill, padded && [styles.column, column]]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, minHeight: 0 },
  column: {
    width: '100%',
    alignSelf: 'center',
    paddingHorizontal: spacing.lg,
    paddingTop: spacing.md,
  },
});
