import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useExamPapers } from '../../../core/queries/useExam';
import type { ExamPaper } from '../../../core/records/exam';
import type { AcademyRoutes } from '../../../core/routes';
import type { ExamTarget } from '../../../courses/examTargets';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { ErrorState } from '../../../ui/ErrorState';
import { Screen } from '../../../ui/Screen';
import { SegmentedTabs } from '../../../ui/SegmentedTabs';
import { WithTarget } from '../kit/WithTarget';
import { isSkillDrillPaper } from '../rules/drills';
import { MocksTab } from './MocksTab';
import { PapersTab } from './PapersTab';

type Tab = NonNullable<NonNullable<AcademyRoutes['ExamPractice']>['tab']>;

/** The papers under the first tab: for TOPIK all of them, for English only those without a tab of their own. */
function listedPapers(papers: ExamPaper[], { examFamily, languageCode }: ExamTarget): ExamPaper[] {
  if (examFamily === 'topik') return papers;
  const others = papers.filter((paper) => !isSkillDrillPaper(paper));
  return languageCode === 'en' ? others.filter(({ contentKind }) => contentKind !== 'full_mock') : others;
}

/** The papers, drills and mock exams of a target. */
export function ExamPracticeScreen() {
  const { t } = useUiLocale();
  return <WithTarget section={t('exam.practice')}>{(target) => <Practice target={target} />}</WithTarget>;
}

function Practice({ target }: { target: ExamTarget }) {
  const { t } = useUiLocale();
  const { navigate } = useNavigation();
  const { tab: opened = 'papers' } = (useRoute().params ?? {}) as NonNullable<AcademyRoutes['ExamPractice']>;
  const [wanted, setWanted] = useState<Tab>(opened);
  const { examFamily, examLevel, languageCode, shortTitle } = target;
  const { data: papers = [], isLoading, isError, refetch } = useExamPapers({ examFamily, examLevel });
  const isEnglish = languageCode === 'en';
  const isTopik = examFamily === 'topik';
  const listed = listedPapers(papers, target);
  const drills = papers.filter(isSkillDrillPaper);
  // English papers may all stand under other tabs. An empty list here would say that there are none.
  const hasPapers = !isEnglish || isLoading || listed.length > 0;
  const hasDrills = isEnglish || languageCode === 'ja' || drills.length > 0;
  const tabs = [
    ...(hasPapers
      ? [{ key: 'papers' as const, label: t(isTopik ? 'exam.originalBank' : 'exam.papers') }]
      : []),
    ...(hasDrills
      ? [{ key: 'drills' as const, label: t(isEnglish ? 'exam.pane.special' : 'exam.drills') }]
      : []),
    { key: 'mocks' as const, label: t(isEnglish ? 'exam.pane.integratedRead' : 'exam.mocks') },
  ];
  // The wanted tab may only appear once the papers have come.
  const active = tabs.find(({ key }) => key === wanted)?.key ?? (hasPapers ? 'papers' : 'drills');
  const mix = isEnglish ? 'exam.englishPractice' : isTopik ? 'exam.originalPractice' : 'exam.practiceMix';
  const openPaper = (paperId: string) => navigate('PaperRunner', { paperId });

  function content() {
    if (isError && papers.length === 0) return <ErrorState onRetry={() => void refetch()} />;
    if (active === 'mocks') {
      return (
        <MocksTab
          papers={papers}
          isLoading={isLoading}
          isEnglish={isEnglish}
          onOpenPaper={openPaper}
          onOpenMockSet={(mockSetId) => navigate('MockSet', { mockSetId })}
        />
      );
    }
    const shown = active === 'drills' ? drills : listed;
    return <PapersTab key={active} target={target} papers={shown} isLoading={isLoading} onOpen={openPaper} />;
  }
  return (
    <Screen header={<AcademySubpageHeader title={t('exam.practice')} meta={`${shortTitle} · ${t(mix)}`} />}>
      <SegmentedTabs tabs={tabs} active={active} onChange={setWanted} />
      {content()}
    </Screen>
  );
}
