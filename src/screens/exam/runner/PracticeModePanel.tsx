import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { Num } from '../../../ui/Num';
import { glassCard } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { hairline } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { formatClock } from '../rules/scoring';

interface Props {
  durationSec: number;
  /** Null in practice without a time limit. */
  remainingSec: number | null;
  done: number;
  total: number;
  /** The verdicts that practice has given so far. */
  grades: Map<string, boolean>;
  onPractice(): void;
  onTimed(): void;
}

const SHORT_TIME = 600;

/** At one's own pace, or against the clock. */
export function PracticeModePanel(props: Props) {
  const { durationSec, remainingSec, done, total, grades, onPractice, onTimed } = props;
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const isTimed = remainingSec !== null;
  const right = [...grades.values()].filter(Boolean).length;
  return (
    <View style={[glassCard(colors), styles.card]}>
      <AcademyText role="heading" aria-level={2} style={[styles.title, { color: colors.ink }]}>
        {t('exam.pickMode')}
      </AcademyText>
      <View role="radiogroup" aria-label={t('exam.pickMode')} style={styles.modes}>
        <Mode
          title={t('exam.orderPractice')}
          note={t('exam.instantScore')}
          isChosen={!isTimed}
          onPress={onPractice}
        />
        {durationSec > 0 && (
          <Mode
            title={t('exam.timedMock', { n: Math.round(durationSec / 60) })}
            note={t('exam.autoSubmit')}
            isChosen={isTimed}
            onPress={onTimed}
            clock={remainingSec}
          />
        )}
      </View>
      {!isTimed && grades.size > 0 && (
        <View style={styles.tally}>
          <AcademyText style={[styles.strong, { color: colors.oliveInk }]}>
            {t('exam.instantRight', { n: right })}
          </AcademyText>
          <AcademyText style={[styles.strong, { color: colors.redInk }]}>
            {t('exam.instantWrong', { n: grades.size - right })}
          </AcademyText>
          <AcademyText style={[styles.strong, { color: colors.ink2 }]}>
            {t('exam.accuracyPct', { n: Math.round((right / grades.size) * 100) })}
          </AcademyText>
        </View>
      )}
      <AcademyText style={[styles.note, { color: colors.ink3 }]}>{t('exam.submitHint')}</AcademyText>
      <AcademyText style={[styles.strong, { color: colors.ink2 }]}>
        {t('exam.answeredSlash', { done, total })}
      </AcademyText>
    </View>
  );
}

interface ModeProps {
  title: string;
  note: string;
  isChosen: boolean;
  onPress(): void;
  clock?: number | null;
}

function Mode({ title, note, isChosen, onPress, clock }: ModeProps) {
  const { colors } = useAppTheme();
  const look = isChosen
    ? { backgroundColor: colors.glassBright, borderColor: colors.accent, borderWidth: 1.4 }
    : { backgroundColor: colors.glassSoft, borderColor: colors.glassLine };
  return (
    <Tap role="radio" label={title} on={isChosen} onPress={onPress} style={[styles.mode, look]}>
      <AcademyText style={[styles.strong, { color: colors.ink }]}>{title}</AcademyText>
      <AcademyText style={[styles.note, { color: colors.ink3 }]}>{note}</AcademyText>
      {typeof clock === 'number' && (
        <Num style={[styles.clock, { color: clock <= SHORT_TIME ? colors.red : colors.ink2 }]}>
          {formatClock(clock)}
        </Num>
      )}
    </Tap>
  );
}

const styles = StyleSheet.create({
  card: { padding: 14, gap: 11 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '800' },
  modes: { flexDirection: 'row', gap: 9 },
  mode: { flex: 1, gap: 3, padding: 11, borderRadius: 14, borderWidth: hairline },
  strong: { fontSize: 13, lineHeight: 19, fontWeight: '700' },
  note: { fontSize: 11.5, lineHeight: 17 },
  clock: { fontSize: 17, lineHeight: 23, fontWeight: '800' },
  tally: { flexDirection: 'row', gap: 14 },
});
