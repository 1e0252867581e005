import { type QueryKey, queryOptions } from '@tanstack/react-query';
import { unwrap } from '../api/apiClient';
import { examApi } from '../endpoints/examApi';
import type { ApiEnvelope } from '../records/envelope';
import { cacheTime, staleTime } from './freshness';
import { qk } from './queryKeys';

const content =
  <T>(key: (id: string) => QueryKey, read: (id: string) => Promise<ApiEnvelope<T>>) =>
  (id = '') =>
    queryOptions({
      queryKey: key(id),
      queryFn: async () => unwrap(await read(id)),
      enabled: id !== '',
      staleTime: staleTime.content,
      gcTime: cacheTime.static,
    });

/** What belongs to a paper. Its screens and its offline package ask with the same options, so they share the answers. */
export const examContent = {
  paper: content(qk.examPaper, examApi.getPaper),
  questions: content(qk.examPaperQuestions, (id) => examApi.listQuestions(id, true)),
  questionsWithoutTeaching: content(
    (id) => [...qk.examPaperQuestions(id), 'without-teaching'],
    (id) => examApi.listQuestions(id, false),
  ),
  variations: content(qk.examVariations, (id) =>
    examApi.listVariationQuestions(id, { includeTeaching: true }),
  ),
  mockSets: content(qk.examMockSets, examApi.listMockSets),
  mockSet: content(qk.examMockSet, (id) => examApi.getMockSet(id, false)),
  lessonPacks: content(qk.examLessonPacks, examApi.listLessonPacks),
  lessonPack: content(qk.examLessonPack, examApi.getLessonPack),
  trainingPacks: content(qk.examTrainingPacks, examApi.listTrainingPacks),
  trainingPack: content(qk.examTrainingPack, examApi.getTrainingPack),
};
