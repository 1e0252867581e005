import { useNavigation } from '@react-navigation/native';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { staleTime } from '../../../core/queries/freshness';
import { useExamPapers } from '../../../core/queries/useExam';
import { useUserId } from '../../../core/queries/useUserId';
import type { ExamTarget } from '../../../courses/examTargets';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { AcademyText } from '../../../ui/AcademyText';
import { EmptyState } from '../../../ui/EmptyState';
import { ErrorState } from '../../../ui/ErrorState';
import { Loading } from '../../../ui/Loading';
import { Screen } from '../../../ui/Screen';
import { glassCard } from '../../../ui/styleHelpers';
import { useAppTheme } from '../../../ui/theme/useAppTheme';
import { WithTarget } from '../kit/WithTarget';
import { beginTopikExamDrillCycle, readTopikExamDrillProgress } from '../rules/drillProgress';
import {
  type DrillSkill,
  isTopikDrillSourcePaper,
  selectTopikExamDrill,
  topikDrillSkillOptions,
} from '../rules/drills';
import { loadDrillInventory } from './drillInventory';
import { SkillCard } from './SkillCard';
import { useVisits } from './useVisits';

const NONE = {};

/** Drills of one skill, cut out of the papers of the target. */
export function ExamDrillPickerScreen() {
  const { t } = useUiLocale();
  const title = t('exam.drills');
  return (
    <WithTarget section={title} withoutTarget={t('exam.noTargetDrill')}>
      {(target) => (
        <Screen
          header={
            <AcademySubpageHeader title={title} meta={t('exam.drillMeta', { title: target.shortTitle })} />
          }
        >
          <DrillPicker target={target} />
        </Screen>
      )}
    </WithTarget>
  );
}

function DrillPicker({ target: { examFamily, examLevel } }: { target: ExamTarget }) {
  const { colors } = useAppTheme();
  const { t } = useUiLocale();
  const { navigate } = useNavigation();
  const client = useQueryClient();
  const userId = useUserId();
  const [isExhausted, setExhausted] = useState(false);
  // The progress is stored on the device, so it is read again whenever the learner comes back.
  useVisits();

  const papers = useExamPapers({ examFamily, examLevel, includeQuestionIndex: true });
  const sources = useMemo(() => (papers.data ?? []).filter(isTopikDrillSourcePaper), [papers.data]);
  const inventoryRead = useQuery({
    queryKey: ['exam', 'drill-inventory', userId, examLevel, sources.map(({ id }) => id).join()],
    queryFn: () => loadDrillInventory(sources, client),
    enabled: sources.length > 0,
    staleTime: staleTime.short,
  });
  const inventory = inventoryRead.data ?? NONE;

  function start(skill: DrillSkill, requestedCount: number): void {
    const scope = { userId, examLevel, skill };
    const choose = (seen: string[], missed: string[]) =>
      selectTopikExamDrill({
        papers: sources,
        inventory,
        skill,
        requestedCount,
        seenQuestionIDs: new Set(seen),
        priorityQuestionIDs: new Set(missed),
      });
    let chosen = choose(readTopikExamDrillProgress(scope).seenQuestionIDs, []);
    // When everything was seen, the next cycle begins with the missed questions.
    if (!chosen) chosen = choose([], beginTopikExamDrillCycle(scope).incorrectQuestionIDs);
    setExhausted(chosen === null);
    if (chosen) navigate('PaperRunner', { ...chosen, skill });
  }

  function content() {
    if (papers.isLoading || inventoryRead.isLoading) return <Loading label={t('exam.organizingDrill')} />;
    if (papers.isError && !papers.data) return <ErrorState onRetry={() => void papers.refetch()} />;
    if (inventoryRead.isError && !inventoryRead.data)
      return <ErrorState onRetry={() => void inventoryRead.refetch()} />;
    if (sources.length === 0)
      return <EmptyState title={t('exam.noSplitPapers')} body={t('exam.pickTopikFirst')} />;
    return topikDrillSkillOptions(examLevel).map((skill) => (
      <SkillCard
        key={skill}
        skill={skill}
        inventory={inventory}
        seen={readTopikExamDrillProgress({ userId, examLevel, skill }).seenQuestionIDs}
        message={isExhausted ? t('exam.drillEmpty') : undefined}
        onStart={(count) => start(skill, count)}
      />
    ));
  }
  return (
    <>
      <View style={[glassCard(colors), styles.intro]}>
        <AcademyText style={[styles.title, { color: colors.ink }]}>{t('exam.drillBank')}</AcademyText>
        <AcademyText style={[styles.body, { color: colors.ink3 }]}>{t('exam.drillBankBody')}</AcademyText>
      </View>
      {content()}
    </>
  );
}

const styles = StyleSheet.create({
  intro: { padding: 14, gap: 4 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '800' },
  body: { fontSize: 12.5, lineHeight: 19 },
});
