import { type ReactNode, useMemo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLearningLanguage } from '../../../core/learningLanguage';
import type { ExamQuestion } from '../../../core/records/exam';
import { resolveMaxWidth } from '../../../ui/responsive';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { useFocusIfLost } from '../../../ui/useFocusIfLost';
import { useKeyboardCover } from '../../../ui/useKeyboardCover';
import { supportsContextualLookup } from '../../../words/lookup/answers/useLookupPresentation';
import { LookupScope } from '../../../words/lookup/LookupScope';
import { questionLookups } from '../question/questionLookups';
import { RevealContext } from '../question/revealContext';
import type { QuestionPlaces } from '../question/useQuestionPlaces';
import { ExamRunnerHeader, type ExamRunnerHeaderProps } from './ExamRunnerHeader';

interface Props extends ExamRunnerHeaderProps {
  places?: QuestionPlaces;
  /** The questions explain words of the texts that stand above them. */
  questions?: readonly ExamQuestion[];
  /** Stays in view below the questions. */
  footer?: ReactNode;
  children: ReactNode;
}

const NONE: readonly ExamQuestion[] = [];

/** The frame of every page on which an exam is answered. */
export function RunnerFrame({ places, questions = NONE, footer, children, ...header }: Props) {
  const { colors } = useAppTheme();
  const { top, bottom } = useSafeAreaInsets();
  const language = useLearningLanguage();
  // The results replace the questions, and the focus has to follow.
  const frame = useFocusIfLost();
  const covered = useKeyboardCover(frame);
  const lookups = useMemo(() => questions.flatMap(questionLookups), [questions]);
  const page = (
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
  );
  return (
    <View ref={frame} style={[styles.fill, { backgroundColor: colors.bg, paddingBottom: covered }]}>
      <View
        style={[styles.bar, { paddingTop: top + 4, borderBottomWidth: hairline, borderColor: colors.line }]}
      >
        <ExamRunnerHeader {...header} />
      </View>
      {supportsContextualLookup(language) ? (
        // Lies over the page: below a long text nobody would see the card of a pressed word.
        <LookupScope language={language} lookups={lookups} overlay>
          {page}
        </LookupScope>
      ) : (
        page
      )}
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
