import type { LanguageCode } from '../../../core/language';
import type { LessonLine } from '../../../courses/scenario/lines';
import type { PracticalLesson, PracticalTheme, ScenarioGloss } from '../../../courses/scenario/records';
import type { LessonPalette } from './lessonPalette';
import type { LessonPlace } from './lessonPlace';
import type { LessonSession } from './lessonSession';
import type { PlayText } from './useLessonAudio';

/** A sentence that is explained word by word. */
export interface LessonDetailPick {
  target: string;
  translation: string;
  note?: string;
}

/** The data and functions that every phase of a lesson uses. */
export interface OpenLesson {
  language: LanguageCode;
  lesson: PracticalLesson;
  theme: PracticalTheme;
  place: LessonPlace;
  typeLabel: string;
  lines: LessonLine[];
  glosses: ScenarioGloss[];
  palette: LessonPalette;
  session: LessonSession;
  change(changes: Partial<LessonSession>): void;
  playLessonAudio: PlayText;
  playingId: string | null;
  explain(pick: LessonDetailPick): void;
}
