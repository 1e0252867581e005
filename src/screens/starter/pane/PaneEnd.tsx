import { StyleSheet, View } from 'react-native';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyCertificateCard } from '../../../lessons/kit/AcademyCertificateCard';
import { BadgeCheck, GraduationCap } from '../../../ui/icons';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { CourseFeedbackCard } from './CourseFeedbackCard';
import { passTitle } from './routeTexts';
import type { StarterRoute } from './useStarterRoute';

const HAS_FEEDBACK = ['kr', 'ja', 'en'];

/** Where the route leads. */
export function PaneEnd({ route: { course, isThrough, done, total } }: { route: StarterRoute }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const title = passTitle(course.lang, course.presentation.languageName, t);
  return (
    <View style={styles.end}>
      <AcademyCertificateCard
        icon={isThrough ? BadgeCheck : GraduationCap}
        finished={isThrough}
        title={isThrough ? t('starter.certified', { title }) : title}
        subtitle={t('starter.certificateHint')}
        percent={Math.round((done / total) * 100)}
        colors={colors}
      />
      {HAS_FEEDBACK.includes(course.lang) && <CourseFeedbackCard />}
    </View>
  );
}

const styles = StyleSheet.create({ end: { gap: 14, paddingTop: 14 } });
