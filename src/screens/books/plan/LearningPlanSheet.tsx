import { useState } from 'react';
import { useGuestLogin } from '../../../auth/guestLogin';
import { haptics } from '../../../core/device/haptics';
import { useLearner } from '../../../core/learner';
import { getStudyDayString } from '../../../core/time/studyClock';
import { isKoreanGuestBook, koreanStarterBook } from '../../../guest/starterBook';
import { useUiLocale } from '../../../i18n/uiLocale';
import { getActiveBookDisplayName } from '../../../learning/books/activeBook';
import { useActiveBook } from '../../../learning/books/useActiveBook';
import { AppSheet } from '../../../ui/AppSheet';
import { LearningPlanPage } from './LearningPlanPage';
import { PlanDaySheet } from './PlanDaySheet';

export interface LearningPlanSheetProps {
  open: boolean;
  onClose(): void;
  onOpenBooks?(): void;
  /** Opens today's words, and loads them first if needed. */
  onStartLearning?(): void;
}

function useBookName(isGuest: boolean): string {
  const { t } = useUiLocale();
  const { data } = useActiveBook();
  if (!isGuest) return getActiveBookDisplayName(data) || t('study.currentBook');
  return isKoreanGuestBook() ? koreanStarterBook().name : t('study.trialWordList');
}

/** Where the learner stands in the book, what today holds, and the days ahead. */
export function LearningPlanSheet({ open, onClose, onOpenBooks, onStartLearning }: LearningPlanSheetProps) {
  const { t } = useUiLocale();
  const isGuest = useLearner(({ status }) => status === 'guest');
  const { presentGuestLogin } = useGuestLogin();
  const bookName = useBookName(isGuest);
  // Kept until its sheet has slid away.
  const [day, setDay] = useState({ date: '', isOpen: false });
  const closeDay = () => setDay({ ...day, isOpen: false });

  function start(): void {
    onStartLearning?.();
    onClose();
  }

  function openDay(date: string): void {
    if (!isGuest) {
      haptics.selection();
      setDay({ date, isOpen: true });
    } else if (!isKoreanGuestBook()) {
      presentGuestLogin();
    } else if (date === getStudyDayString()) {
      start();
    }
  }

  function startToday(total: number): void {
    if (total > 0 && !isGuest) start();
    else openDay(getStudyDayString());
  }

  function openBooks(): void {
    onClose();
    requestAnimationFrame(() => onOpenBooks?.());
  }

  return (
    <>
      <AppSheet
        open={open}
        onClose={onClose}
        onClosed={closeDay}
        minHeightPercent={68}
        maxHeightPercent={92}
        title={t('study.learningPlan')}
        subtitle={bookName}
        closeAccessibilityLabel={t('study.closePlan')}
      >
        <LearningPlanPage
          onOpenDay={openDay}
          opensOtherDays={!isGuest || !isKoreanGuestBook()}
          onStartToday={startToday}
          onOpenBooks={openBooks}
        />
      </AppSheet>
      <PlanDaySheet open={open && day.isOpen} onClose={closeDay} date={day.date} onStarted={start} />
    </>
  );
}
