import { StyleSheet, View } from 'react-native';
import { twoDigits } from '../../../core/twoDigits';
import { useUiLocale } from '../../../i18n/uiLocale';
import { SAGE, SAGE_DIGITS } from '../../../lessons/kit/academyTints';
import { AcademyText, useAcademyContent } from '../../../ui/AcademyText';
import { CircleCheck } from '../../../ui/icons';
import { Num } from '../../../ui/Num';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';

export interface ExamRouteRowProps {
  number: number;
  title: string;
  meta: string;
  done: boolean;
  score?: string;
  current: boolean;
  accent: string;
  /** Missing when there is nothing more to do. */
  onPress?: () => void;
}

/** A paper or a task of a route. */
export function ExamRouteRow({
  number,
  title,
  meta,
  done,
  score,
  current,
  accent,
  onPress,
}: ExamRouteRowProps) {
  const { colors, isDark } = useAppTheme();
  const { t } = useUiLocale();
  const say = useAcademyContent();
  const label = `${say(title)}，${say(meta)}`;
  const ground = [styles.row, current && { backgroundColor: tint(accent, '12') }];
  const content = (
    <>
      <View style={[styles.badge, { backgroundColor: tint(done ? colors.olive : SAGE, '1f') }]}>
        <Num style={[styles.number, { color: done ? colors.oliveInk : isDark ? colors.ink2 : SAGE_DIGITS }]}>
          {twoDigits(number)}
        </Num>
      </View>
      <View style={styles.texts}>
        <AcademyText
          // An English title begins with the exam's name, so on one line the paper's own name would be cut off.
          numberOfLines={2}
          style={[styles.title, { color: done && !score ? colors.ink3 : colors.ink }]}
        >
          {title}
        </AcademyText>
        <AcademyText style={[styles.meta, { color: colors.ink3 }]}>{meta}</AcademyText>
      </View>
      {done && score && <Num style={[styles.score, { color: colors.oliveInk }]}>{score}</Num>}
      {done && !score && <CircleCheck size={18} strokeWidth={2.3} color={colors.olive} />}
      {!done && (
        <View style={[styles.pill, { backgroundColor: current ? accent : tint(colors.ink, '0f') }]}>
          <AcademyText style={[styles.pillText, { color: current ? colors.onAccent : colors.ink2 }]}>
            {t(current ? 'common.continue' : 'common.start')}
          </AcademyText>
        </View>
      )}
    </>
  );
  return onPress ? (
    <Tap label={label} onPress={onPress} style={ground}>
      {content}
    </Tap>
  ) : (
    <View accessible aria-label={label} role="group" style={ground}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  badge: { width: 28, height: 28, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
  number: { fontSize: 12, fontWeight: '700' },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  title: { fontSize: 14.5, lineHeight: 21, fontWeight: '700' },
  meta: { fontSize: 11.5, lineHeight: 16 },
  score: { fontSize: 13.5, fontWeight: '800' },
  pill: { height: 28, paddingHorizontal: 12, borderRadius: 14, justifyContent: 'center' },
  pillText: { fontSize: 12, lineHeight: 16, fontWeight: '700' },
});
