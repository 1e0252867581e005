import {
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useExamDashboard } from '../../../core/queries/useExam';
import { labelLevel } from '../../../courses/examTargets';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademyText } from '../../../ui/AcademyText';
import { ChevronRight } from '../../../ui/icons';
import { Tap } from '../../../ui/Tap';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { SectionLabel } from '../kit/SectionLabel';
import { StableCard } from '../kit/StableCard';
import { useExamTarget } from '../useExamTarget';
import { useExamCategoryLabel } from './useExamCategoryLabel';

const MOST = 2;

/** Where to go on after a round. */
export function NextPoints({ after, isLighted }: { after: string; isLighted: boolean }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { target } = useExamTarget();
  const labelOf = useExamCategoryLabel();
  const { data } = useExamDashboard(target);
  const points = (data?.recommended ?? []).filter(({ id }) => id !== after).slice(0, MOST);
  if (points.length === 0) return null;
  return (
    <>
      <SectionLabel title={t(isLighted ? 'exam.ps.nextLit' : 'exam.ps.whileHot')} />
      <StableCard>
        {points.map(({ id, canonicalName, category, minLevel, questionCount = 0 }) => (
          <Tap
            key={id}
            // Pushed as a new page, so that going back leads to this point.
            onPress={() => navigation.dispatch(StackActions.push('ExamStudy', { kpId: id }))}
            style={styles.row}
          >
            <View style={styles.texts}>
              <AcademyText numberOfLines={1} style={[styles.name, { color: colors.ink }]}>
                {canonicalName}
              </AcademyText>
              <AcademyText style={[styles.meta, { color: colors.ink3 }]}>
                {t('exam.ps.pointMeta', {
                  cat: labelOf(category),
                  level: minLevel ? labelLevel(minLevel) : '',
                  count: questionCount,
                })}
              </AcademyText>
            </View>
            <ChevronRight size={16} strokeWidth={2.3} color={colors.ink3} />
          </Tap>
        ))}
      </StableCard>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 13 },
  texts: { flex: 1, minWidth: 0 },
  name: { fontSize: 14.5, lineHeight: 21, fontWeight: '700' },
  meta: { fontSize: 12, lineHeight: 17 },
});
