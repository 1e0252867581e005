import type { ScreenLoaders } from '../../core/screenLoaders';

export const screens: ScreenLoaders = {
  PaperRunner: () => import('./runner/ExamPaperRunnerScreen').then((file) => file.ExamPaperRunnerScreen),
  MockSet: () => import('./mock/ExamMockSetScreen').then((file) => file.ExamMockSetScreen),
  MockResult: () => import('./mock/MockResultScreen').then((file) => file.MockResultScreen),
  ExamPractice: () => import('./lists/ExamPracticeScreen').then((file) => file.ExamPracticeScreen),
  ExamDrillPicker: () => import('./lists/ExamDrillPickerScreen').then((file) => file.ExamDrillPickerScreen),
  ExamHistory: () => import('./lists/ExamHistoryScreen').then((file) => file.ExamHistoryScreen),
  ExamKnowledge: () => import('./points/ExamKnowledgeScreen').then((file) => file.ExamKnowledgeScreen),
  ExamStudy: () => import('./points/ExamStudyScreen').then((file) => file.ExamStudyScreen),
  ExamReview: () => import('./points/ExamReviewScreen').then((file) => file.ExamReviewScreen),
};
