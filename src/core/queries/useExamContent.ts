import { useQuery } from '@tanstack/react-query';
import { examContent } from './examContent';

export const useExamPaper = (paperId?: string) => useQuery(examContent.paper(paperId));

export const useExamPaperQuestions = (paperId?: string, includeTeaching = true) =>
  useQuery(includeTeaching ? examContent.questions(paperId) : examContent.questionsWithoutTeaching(paperId));

export const useExamVariationQuestions = (paperId?: string) => useQuery(examContent.variations(paperId));

export const useExamMockSets = (paperId?: string) => useQuery(examContent.mockSets(paperId));
export const useExamMockSet = (mockSetId?: string) => useQuery(examContent.mockSet(mockSetId));

/** @public */
export const useExamLessonPacks = (paperId?: string) => useQuery(examContent.lessonPacks(paperId));
/** @public */
export const useExamLessonPack = (packId?: string) => useQuery(examContent.lessonPack(packId));

/** @public */
export const useExamTrainingPacks = (paperId?: string) => useQuery(examContent.trainingPacks(paperId));
/** @public */
export const useExamTrainingPack = (packId?: string) => useQuery(examContent.trainingPack(packId));
