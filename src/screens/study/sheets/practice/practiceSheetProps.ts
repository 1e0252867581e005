import type { LanguageCode } from '../../../../core/language';
import type { WordPracticeSource } from '../../../../core/records/study';
import type { ClassroomWord } from '../../../../core/records/word';

export interface PracticeSheetProps {
  open: boolean;
  /** Explains above everything else how to get to the wrong answers. */
  showWrongBookGuide?: boolean;
  onClose(): void;
  onOpenSettings(): void;
  onOpenTodayList(): void;
  onOpenBooks(): void;
  onOpenPlan(): void;
  /** Missing while no other edition is shown. */
  onOpenRecommended?(): void;
  todayWordCount: number;
  activeBookName?: string;
  dailyNewWordTarget?: number;
  practiceWords: ClassroomWord[];
  practiceBookId?: string;
  practiceSource?: 'wrong_answers';
  practiceLanguageCode: LanguageCode;
  practiceScope?: WordPracticeSource;
}
