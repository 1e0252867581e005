import { getLearningLanguage } from '../../core/learningLanguage';
import { useUiLocale } from '../../i18n/uiLocale';
import type { StudySession } from './controller/session';
import { PracticeSheet } from './sheets/practice/PracticeSheet';
import { PlanSettingsSheet } from './sheets/settings/PlanSettingsSheet';
import { TodayWordListSheet } from './sheets/today/TodayWordListSheet';
import type { OpenSheets } from './useStudySheets';

interface Props {
  session: StudySession;
  sheets: OpenSheets;
  change(changes: Partial<OpenSheets>): void;
}

/** The sheets of the study page. */
export function StudySheets({ session, sheets, change }: Props) {
  const { t } = useUiLocale();
  const { isWrongPractice } = session;
  return (
    <>
      <PracticeSheet
        open={sheets.practice}
        showWrongBookGuide={sheets.wrongBookGuide}
        onClose={() => change({ practice: false, wrongBookGuide: false })}
        onOpenSettings={() => change({ settings: true })}
        onOpenTodayList={() => change({ today: true })}
        todayWordCount={session.words.length}
        activeBookName={isWrongPractice ? t('study.wrongBook') : session.activeBookName}
        dailyNewWordTarget={session.dailyNewWordTarget}
        practiceWords={session.words}
        practiceBookId={session.activeBookId}
        practiceSource={isWrongPractice ? 'wrong_answers' : undefined}
        practiceLanguageCode={getLearningLanguage()}
        practiceScope={isWrongPractice ? session.practiceSource : undefined}
      />
      <TodayWordListSheet
        open={sheets.today}
        onClose={() => change({ today: false })}
        wordsById={session.wordById}
        state={session.state}
        selectionDisabled={session.selectionDisabled}
        onSelectWord={session.selectTodayWord}
      />
      <PlanSettingsSheet
        open={sheets.settings}
        onClose={() => change({ settings: false })}
        onRestartToday={session.restartToday}
      />
    </>
  );
}
