import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { KnowledgePracticeResult } from '../../../core/records/exam';
import { useUiLocale } from '../../../i18n/uiLocale';
import { focusAfterKey } from '../../../platform/keyboardFocus';
import { AcademyText } from '../../../ui/AcademyText';
import { CircleCheck, Sparkles } from '../../../ui/icons';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

/** What the server has said of the round. */
export function RoundResult({ result: { lighted, results } }: { result: KnowledgePracticeResult }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const Mark = lighted ? Sparkles : CircleCheck;
  const correct = results.filter(({ isCorrect }) => isCorrect).length;
  const place = useRef<View>(null);
  // The result stands at the top of the page, but the round is handed in at the foot.
  useEffect(() => focusAfterKey(place.current), []);
  const title = t(lighted ? 'exam.ps.litTitle' : 'exam.ps.roundRecorded');
  const score = t('exam.ps.serverScored', { correct, total: results.length });
  return (
    <View ref={place} style={[styles.row, { backgroundColor: colors.greenSoft }]}>
      <Mark size={20} strokeWidth={2.1} color={colors.greenInk} />
      <View style={styles.texts}>
        <AcademyText style={[styles.title, { color: colors.greenInk }]}>{title}</AcademyText>
        <AcademyText style={[styles.text, { color: colors.ink2 }]}>{score}</AcademyText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 11, padding: 14, borderRadius: 16 },
  texts: { flex: 1 },
  title: { fontSize: 14.5, lineHeight: 21, fontWeight: '800' },
  text: { fontSize: 12.5, lineHeight: 18 },
});
