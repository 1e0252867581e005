import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { resolveMaxWidth } from '../../../ui/responsive';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { RunnerHeader, type RunnerHeaderProps } from './RunnerHeader';
import { RevealContext } from './revealContext';
import type { QuestionPlaces } from './useQuestionPlaces';

interface Props extends RunnerHeaderProps {
  places?: QuestionPlaces;
  /** Stays in view below the questions. */
  footer?: ReactNode;
  children: ReactNode;
}

/** The frame of every page on which an exam is answered. */
export function RunnerFrame({ places, footer, children, ...header }: Props) {
  const { colors } = useAppTheme();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.fill, { backgroundColor: colors.bg }]}>
      <View
        style={[styles.bar, { paddingTop: top + 4, borderBottomWidth: hairline, borderColor: colors.line }]}
      >
        <RunnerHeader {...header} />
      </View>
      <ScrollView
        ref={places?.list}
        style={styles.fill}
        onScroll={places?.onScroll}
        onLayout={places?.onLayout}
        scrollEventThrottle={64}
        keyboardShouldPersistTaps="handled"
      >
        <View ref={places?.content} style={styles.page}>
          <RevealContext value={places?.reveal}>{children}</RevealContext>
        </View>
      </ScrollView>
      {footer && (
        <View
          style={[
            styles.bar,
            styles.footer,
            { paddingBottom: Math.max(10, bottom), borderTopWidth: hairline, borderColor: colors.line },
          ]}
        >
          {footer}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, minHeight: 0 },
  bar: { paddingHorizontal: 14 },
  page: {
    width: '100%',
    maxWidth: resolveMaxWidth('readable'),
    alignSelf: 'center',
    padding: 14,
    paddingBottom: 28,
    gap: 12,
  },
  footer: { paddingTop: 10, gap: 8 },
});
