import { StyleSheet, View } from 'react-native';
import { twoDigits } from '../../../core/twoDigits';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText, useAcademyContent } from '../../../ui/AcademyText';
import { Num } from '../../../ui/Num';
import { tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ON_TINT, SAGE, SAGE_DIGITS } from '../academyTints';
import { LessonTrailing } from '../LessonTrailing';
import type { AcademyCourseLesson } from './courseRecords';

interface Props {
  lesson: AcademyCourseLesson;
  current: boolean;
  accent: string;
  onPress(): void;
}

export function CourseLessonRow({ lesson, current, accent, onPress }: Props) {
  const { number, title, subtitle, done, locked } = lesson;
  const { colors, fonts } = useAppTheme();
  const { t } = useUiLocale();
  const say = useAcademyContent();
  const digits = done ? colors.oliveInk : locked ? colors.inkFaint : SAGE_DIGITS;
  return (
    <Tap
      label={t('academy.lessonA11y', { n: number, title: say(title) })}
      value={[done && t('starter.completed'), subtitle && say(subtitle)].filter(Boolean).join(' ')}
      disabled={locked}
      onPress={onPress}
      style={[styles.row, current && !locked && { backgroundColor: tint(accent, '12') }]}
    >
      <View style={[styles.number, { backgroundColor: done ? tint(colors.olive, '24') : tint(SAGE, '1f') }]}>
        <Num style={[styles.digits, { color: digits }]}>{twoDigits(number)}</Num>
      </View>
      <View style={styles.texts}>
        <AcademyText numberOfLines={2} style={[styles.title, { color: locked ? colors.ink3 : colors.ink }]}>
          {title}
        </AcademyText>
        {subtitle ? (
          <AcademyText
            numberOfLines={2}
            style={[styles.subtitle, { color: colors.ink3, fontFamily: fonts.contentMedium }]}
          >
            {subtitle}
          </AcademyText>
        ) : null}
      </View>
      <LessonTrailing
        done={done}
        locked={locked}
        current={current}
        accent={accent}
        plain={tint(SAGE_DIGITS, 'D9')}
        ink={ON_TINT}
      />
    </Tap>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 11, paddingHorizontal: 12 },
  number: { minWidth: 28, minHeight: 28, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
  digits: { fontSize: 12 },
  texts: { flex: 1, minWidth: 0, gap: 1 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '700' },
  subtitle: { fontSize: 12, lineHeight: 17 },
});
