import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { useLearningLanguage } from '../../../core/learningLanguage';
import { themeHasBundledContent } from '../../../courses/scenario/bundledLessons';
import { isThemeLearnable, themeLessonCount, themeStageCount } from '../../../courses/scenario/catalog';
import type { PracticalTheme } from '../../../courses/scenario/records';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyProgressRing } from '../../../lessons/kit/AcademyProgressRing';
import { AcademyText } from '../../../ui/AcademyText';
import { tint } from '../../../ui/styleHelpers';
import { radius } from '../../../ui/theme/scales';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { practicalCourseThemeIcon } from './themeIcons';

const WITH_ALPHA = /^rgba?\(\s*(\d+)\s*,\s*(\d+)\s*,\s*(\d+)\s*(?:,\s*([\d.]+)\s*)?\)$/;

/** Tints the whole card, a little less towards its end. */
export function ThemeHeroGradient({ color }: { color: string }) {
  const id = useId();
  const [, r, g, b, alpha = '1'] = WITH_ALPHA.exec(color) ?? [];
  const stop = r === undefined ? color : `rgb(${r}, ${g}, ${b})`;
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, { pointerEvents: 'none' }]}>
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
            <Stop offset="0" stopColor={stop} stopOpacity={Number(alpha)} />
            <Stop offset="1" stopColor={stop} stopOpacity={Number(alpha) * 0.86} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}

/** What the theme is about, and how far the learner is. */
export function ThemeHero({ theme, done }: { theme: PracticalTheme; done: number }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const total = themeLessonCount(theme);
  const isOutline = !themeHasBundledContent(useLearningLanguage(), theme.id);
  const isOpen = isThemeLearnable(theme);
  const Drawing = practicalCourseThemeIcon(theme.symbol);
  const faint = { color: tint(colors.onInkSurface, 'b8') };
  return (
    <View style={[styles.card, !isOpen && styles.raised]}>
      <ThemeHeroGradient color={colors.inkSurface} />
      <View aria-hidden style={styles.mark}>
        <Drawing size={22} strokeWidth={2.2} color={colors.onInkSurface} />
      </View>
      <View style={styles.texts}>
        <AcademyText style={[styles.badge, faint]}>{theme.badge}</AcademyText>
        <AcademyText style={[styles.title, { color: colors.onInkSurface }]}>{theme.subtitle}</AcademyText>
        <AcademyText style={[styles.meta, faint]}>
          {isOpen
            ? t('scenario.themeMeta', { stages: themeStageCount(theme), done, total }) +
              (isOutline ? t('scenario.outlineTag') : '')
            : t('scenario.plannedTheme')}
        </AcademyText>
      </View>
      <AcademyProgressRing
        percent={total > 0 ? Math.round((done / total) * 100) : 0}
        size={48}
        color="#FFFFFF"
        trackColor="rgba(255,255,255,0.2)"
        textColor={colors.onInkSurface}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    marginBottom: 14,
    borderRadius: radius.heroCard,
    overflow: 'hidden',
  },
  raised: { boxShadow: '0px 7px 24px rgba(29,26,21,0.18)' },
  mark: {
    width: 58,
    height: 58,
    borderRadius: 29,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,0.14)',
  },
  texts: { flex: 1, minWidth: 0, gap: 3 },
  badge: { fontSize: 11, lineHeight: 16, letterSpacing: 1.2, fontWeight: '700' },
  title: { fontSize: 16, lineHeight: 23, fontWeight: '900' },
  meta: { fontSize: 12, lineHeight: 18 },
});
