import type { ReactNode } from 'react';
import type { ExamTarget } from '../../../courses/examTargets';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { EmptyState } from '../../../ui/EmptyState';
import { Screen } from '../../../ui/Screen';
import { useExamTarget } from '../useExamTarget';
import { ExamTexts } from './ExamTexts';

interface Props {
  section: string;
  /** The text for a language that has no exam to prepare for. */
  withoutTarget?: string;
  children(target: ExamTarget): ReactNode;
}

/** A page about the exam that the learner prepares for. */
export function WithTarget({ section, withoutTarget, children }: Props) {
  const { target } = useExamTarget();
  return (
    <ExamTexts>{target ? children(target) : <NoTarget section={section} body={withoutTarget} />}</ExamTexts>
  );
}

function NoTarget({ section, body }: { section: string; body?: string }) {
  const { t } = useUiLocale();
  return (
    <Screen header={<AcademySubpageHeader title={section} />}>
      <EmptyState title={t('exam.noTarget')} body={body ?? t('exam.noTargetBody', { section })} />
    </Screen>
  );
}
