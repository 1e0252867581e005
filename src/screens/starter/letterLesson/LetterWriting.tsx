import { StyleSheet, View } from 'react-native';
import type { StarterLetter } from '../../../courses/starter/letters/letterRecords';
import { useUiLocale } from '../../../i18n/uiLocale';
import { useIsSideways } from '../../../ui/FullPage';
import { Check, Eraser, X } from '../../../ui/icons';
import { LiveView } from '../../../ui/LiveView';
import { Spinner } from '../../../ui/Spinner';
import { academyCard } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { Text } from '../../../ui/Text';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { WriteCanvas } from '../../../writing/pad/WriteCanvas';
import { unansweredNote } from '../../../writing/recognition/unanswered';
import { type LetterVerdict, useLetterWriting } from './useLetterWriting';

interface Props {
  letter: StarterLetter;
  /** The language's name for the recogniser. */
  language: string;
}

/** A pad on which one letter is written and judged. */
export function LetterWriting({ letter: { main }, language }: Props) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const isSideways = useIsSideways();
  const { canvas, verdict, onStrokeEnd, clear } = useLetterWriting(main, language);
  return (
    <View style={[academyCard(colors), styles.card, isSideways && styles.sideways]}>
      <View style={[styles.head, isSideways && styles.aside]}>
        <Status verdict={verdict} char={main} />
        <Tap label={t('starter.clearHandwriting')} onPress={clear} style={styles.clear}>
          <Eraser size={18} strokeWidth={2.2} color={colors.ink2} />
        </Tap>
      </View>
      <View style={[styles.pad, isSideways && styles.fill]}>
        <WriteCanvas
          ref={canvas}
          onStrokeEnd={onStrokeEnd}
          hint={main}
          language={language}
          compact
          dashed
          backgroundColor="transparent"
        />
      </View>
    </View>
  );
}

function Status({ verdict, char }: { verdict: LetterVerdict; char: string }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const said = {
    none: { text: t('starter.writePrompt', { char }), color: colors.ink2, mark: null },
    reading: {
      text: t('starter.recognizing'),
      color: colors.ink3,
      mark: <Spinner silent size="small" color={colors.ink3} />,
    },
    correct: {
      text: t('starter.wroteCorrect', { char }),
      color: colors.greenInk,
      mark: <Check size={16} strokeWidth={2.6} color={colors.greenInk} />,
    },
    wrong: {
      text: t('starter.writeAgain', { char }),
      color: colors.redInk,
      mark: <X size={16} strokeWidth={2.6} color={colors.redInk} />,
    },
    unread: { text: t('starter.writeUnread'), color: colors.ink2, mark: null },
    unanswered: { text: t(unansweredNote()), color: colors.ink2, mark: null },
  }[verdict];
  return (
    <LiveView style={styles.status} live="status">
      {said.mark}
      <Text style={[styles.said, { color: said.color }]}>{said.text}</Text>
    </LiveView>
  );
}

const styles = StyleSheet.create({
  card: { padding: 12, gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  status: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 24 },
  said: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: '700' },
  clear: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
  pad: { height: 162 },
  sideways: { flexDirection: 'row' },
  aside: { width: 140, flexDirection: 'column', alignItems: 'flex-start' },
  fill: { flex: 1 },
});
