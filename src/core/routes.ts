import type { RecordingWord } from './records/recording';
import type { WordPracticeSource } from './records/study';

type NoParams = undefined;

export type GameKind = 'eliminate' | 'typing' | 'word-match' | 'origami' | 'write';
export type ThaiPilotUnitKind = 'textbook' | 'conversation';

/** Every route of the client with the parameters that its screen reads. */
export type AuthRoutes = {
  Login: { method?: 'password'; agreed?: boolean; nonce?: number } | undefined;
  OTP: { phone: string; wechatFlowToken?: string };
  Register: NoParams;
  WeChatPhone: { flowToken: string };
};

export type StudyRoutes = {
  StudyHome:
    | {
        /** Study the words of the day, even after practising something else. */
        studyPlan?: boolean;
        openPlan?: boolean;
        openBooks?: boolean;
        openWrongPracticeMore?: boolean;
        openWrongPractice?: boolean;
        wrongPractice?: { requestId: string; userId: string; scope: WordPracticeSource };
      }
    | undefined;
  RecordingWall: NoParams;
  RecordingDetail: { word: RecordingWord };
  QuickBrowse: NoParams;
  Flip: NoParams;
  Game: { game: GameKind; title?: string };
  Transform: NoParams;
  Search: NoParams;
  WordDetail: { wordId: string; title?: string };
};

export type AcademyRoutes = {
  AcademyHome: { tab?: string; inbox?: '1' | true } | undefined;
  ThaiPracticePilot: NoParams;
  ThaiPracticePilotUnit: { kind: ThaiPilotUnitKind; unitId: string };
  ThaiPracticePilotDiagnostics: NoParams;
  GlobalSearch: { q?: string; scope?: 'all' | 'word' | 'grammar' | 'example' | 'book' } | undefined;
  WordDetail: { wordId: string; title?: string };
  StarterLessons: NoParams;
  StarterLesson: { lessonId: string; title?: string; letterMain?: string };
  StarterReference: NoParams;
  StarterComposer: NoParams;
  StarterPronunciation: NoParams;
  StarterVocabulary: NoParams;
  StarterGrammar: { unitId?: string; pointId?: string } | undefined;
  StarterTrackSelect: NoParams;
  StarterStageLessons: { stage: number; track?: string; title?: string };
  StarterCourseLesson: { lessonId: string; track?: string };
  StarterGrammarLesson: { lessonId: string };
  CourseHandwriting: { lessonId?: string } | undefined;
  ReviewSession: { lang?: string; scope?: 'starter' | 'grammar'; title?: string } | undefined;
  Grammar: NoParams;
  GrammarSub: { categoryId: string; title?: string };
  GrammarChapters: { subcategoryId: string; title?: string };
  GrammarReader: { chapterId: string; title?: string };
  GrammarPractice: { chapterId: string; title?: string };
  SpanishAcademyLesson: { section: string; lessonId: string; step: number };
  MultilingualAcademyLesson: { language: string; section: string; lessonId: string; step: number };
  KoreanSpecialtyLesson: { kind: string; lessonId: string };
  GrammarFavorites: NoParams;
  PaperRunner: { paperId?: string; attemptId?: string; skill?: string; questionIds?: string[] } | undefined;
  MockSet: { mockSetId?: string } | undefined;
  MockResult:
    | {
        title?: string;
        score?: number;
        maxScore?: number;
        correctCount?: number;
        totalQuestions?: number;
        wrongCount?: number;
        writingPendingCount?: number;
        completionRate?: number;
        durationText?: string;
        sections?: { key: string; label: string; score: number; max: number; tone?: string }[];
        /** Without `correctCount`, the report is estimated from these. */
        estLevel?: string;
        targetLevel?: string;
        gap?: number;
        delta?: number;
      }
    | undefined;
  ExamStudy: { kpId?: string } | undefined;
  ExamKnowledge: NoParams;
  ExamReview: NoParams;
  ExamHistory: NoParams;
  ExamPractice: { tab?: 'papers' | 'drills' | 'mocks' } | undefined;
  ExamDrillPicker: NoParams;
  PracticalCourse: { themeId?: string; title?: string } | undefined;
  ScenarioGate: { language: string; stationId: string; stationIndex?: number; title?: string };
  PracticalCourseLesson: { themeId?: string; lessonId?: string; title?: string } | undefined;
};

export type ProfileRoutes = {
  ProfileIndex: NoParams;
  ProfileSettings: NoParams;
  Radar: NoParams;
  LearningReport: NoParams;
  Progress: NoParams;
  Experience: NoParams;
  LearningPath: NoParams;
  Library: NoParams;
  LibraryBook: { bookId: string; bookName: string };
  LibraryWords: { bookId?: string; bookName?: string; state?: string; focusSearch?: boolean } | undefined;
  WordBooks: NoParams;
  CustomBooks: NoParams;
  Notebook: NoParams;
  GrammarStudy: NoParams;
  Achievements: NoParams;
  More: NoParams;
  Settings: NoParams;
  About: NoParams;
  Contact: NoParams;
  AuthorizedDevices: NoParams;
  Wallpaper: NoParams;
};

type Nested<Routes> = {
  [Name in keyof Routes]: { screen: Name; params?: Routes[Name]; initial?: boolean };
}[keyof Routes];

export type TabRoutes = {
  Study: Nested<StudyRoutes> | undefined;
  Radio: NoParams;
  Academy: Nested<AcademyRoutes> | undefined;
  Profile: Nested<ProfileRoutes> | undefined;
};

export type RootRoutes = {
  Splash: NoParams;
  Onboarding: NoParams;
  Main: { screen: keyof TabRoutes; params?: TabRoutes[keyof TabRoutes] } | undefined;
  Access: NoParams;
  Auth: NoParams;
};

/** The names that `navigation.navigate` knows anywhere in the client. */
export type AllRoutes = RootRoutes & TabRoutes & AuthRoutes & StudyRoutes & AcademyRoutes & ProfileRoutes;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends AllRoutes {}
  }
}
