import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AcademyText } from '../../ui/AcademyText';
import type { Icon } from '../../ui/icons';
import { tint } from '../../ui/styleHelpers';
import { useAppTheme } from '../../ui/theme/useAppTheme';
import { LessonCard } from '../kit/LessonCard';

interface Props {
  icon: Icon;
  title: string;
  text: string;
  accent: { fill: string; ink: string };
  /** Stands below the text. */
  children?: ReactNode;
}

/** What a step of a lesson asks for. */
export function StepIntro({ icon: Mark, title, text, accent, children }: Props) {
  const { colors } = useAppTheme();
  return (
    <LessonCard color={accent.fill} style={styles.card}>
      <View style={[styles.mark, { backgroundColor: tint(accent.fill, '24') }]}>
        <Mark size={22} strokeWidth={2.2} color={accent.ink} />
      </View>
      <View style={styles.texts}>
        <AcademyText role="heading" style={[styles.title, { color: colors.ink }]}>
          {title}
        </AcademyText>
        <AcademyText style={[styles.text, { color: colors.ink2 }]}>{text}</AcademyText>
        {children}
      </View>
    </LessonCard>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  mark: { width: 44, height: 44, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '800' },
  text: { fontSize: 13, lineHeight: 19 },
});
