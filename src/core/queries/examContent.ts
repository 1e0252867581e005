import { type QueryKey, queryOptions } from '@tanstack/react-query';
import { examApi } from '../endpoints/examApi';
import type { ApiEnvelope } from '../records/envelope';
import { answerOf } from './answerOf';
import { cacheTime, staleTime } from './freshness';
import { qk } from './queryKeys';

const content =
  <T>(key: (id: string) => QueryKey, read: (id: string) => Promise<ApiEnvelope<T>>) =>
  (id = '') =>
    queryOptions({
      queryKey: key(id),
      queryFn: () => answerOf(read(id)),
      enabled: id !== '',
      staleTime: staleTime.content,
      gcTime: cacheTime.static,
    });

/** A server may send nothing for a list without entries. */
const contents = <T>(key: (id: string) => QueryKey, read: (id: string) => Promise<ApiEnvelope<T[]>>) =>
  content(key, async (id) => {
    const reply = await read(id);
    return { ...reply, data: reply.data ?? [] };
  });

/** What belongs to a paper. Its screens and its offline package ask with the same options, so they share the answers. */
export const examContent = {
  paper: content(qk.examPaper, examApi.getPaper),
  questions: contents(qk.examPaperQuestions, (id) => examApi.listQuestions(id, true)),
  questionsWithoutTeaching: contents(
    (id) => [...qk.examPaperQuestions(id), 'without-teaching'],
    (id) => examApi.listQuestions(id, false),
  ),
  variations: contents(qk.examVariations, (id) =>
    examApi.listVariationQuestions(id, { includeTeaching: true }),
  ),
  mockSets: contents(qk.examMockSets, examApi.listMockSets),
  mockSet: content(qk.examMockSet, (id) => examApi.getMockSet(id, false)),
  lessonPacks: contents(qk.examLessonPacks, examApi.listLessonPacks),
  lessonPack: content(qk.examLessonPack, examApi.getLessonPack),
  trainingPacks: contents(qk.examTrainingPacks, examApi.listTrainingPacks),
  trainingPack: content(qk.examTrainingPack, examApi.getTrainingPack),
};
