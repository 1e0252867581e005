import { StyleSheet, View } from 'react-native';
import { AcademyText, useAcademyContent } from '../../../ui/AcademyText';
import { ChevronRight, Flag } from '../../../ui/icons';
import { academyCard, tint } from '../../../ui/styleHelpers';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { ON_TINT, tintedInk } from '../academyTints';
import type { AcademyCourseTarget } from './courseRecords';

export function CourseTargetBar({ target, accent }: { target: AcademyCourseTarget; accent: string }) {
  const { label, title, subtitle, mark, actionLabel, disabled = false } = target;
  const theme = useAppTheme();
  const { colors } = theme;
  const ink = tintedInk(accent, theme);
  const say = useAcademyContent();
  return (
    <Tap
      label={[label, title, actionLabel].map(say).join(' ')}
      disabled={disabled}
      onPress={target.onPress}
      style={[academyCard(colors), styles.bar]}
    >
      <View style={[styles.mark, { backgroundColor: tint(accent, '1f') }]}>
        {mark ? (
          <AcademyText style={[styles.title, { color: ink }]}>{mark}</AcademyText>
        ) : (
          <Flag size={18} color={ink} fill={ink} />
        )}
      </View>
      <View style={styles.texts}>
        <AcademyText numberOfLines={1} style={[styles.small, { color: colors.ink3 }]}>
          {label}
        </AcademyText>
        <AcademyText numberOfLines={2} style={[styles.title, { color: colors.ink }]}>
          {title}
        </AcademyText>
        {subtitle ? (
          <AcademyText style={[styles.small, { color: colors.ink3 }]}>{subtitle}</AcademyText>
        ) : null}
      </View>
      <View style={[styles.action, { backgroundColor: accent }, disabled && { opacity: 0.72 }]}>
        <AcademyText style={styles.actionText}>{actionLabel}</AcademyText>
        {!disabled && <ChevronRight size={14} strokeWidth={2.6} color={ON_TINT} />}
      </View>
    </Tap>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  mark: { width: 40, height: 40, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, minWidth: 0 },
  small: { fontSize: 11, lineHeight: 15 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '800' },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    minHeight: 30,
    borderRadius: 15,
    paddingHorizontal: 12,
  },
  actionText: { color: ON_TINT, fontSize: 12, fontWeight: '800' },
});
