import { useMutation, useQuery } from '@tanstack/react-query';
import * as v from 'valibot';
import { examApi } from '../endpoints/examApi';
import { useLearningLanguage } from '../learningLanguage';
import type {
  ExamReviewQueue,
  ExamReviewSummary,
  ExamRound,
  ExamScope,
  ExamSubmission,
} from '../records/exam';
import { answerOf, wholeAnswerOf } from './answerOf';
import { markExamProgressStale } from './examProgress';
import { cacheTime, staleTime } from './freshness';
import { qk } from './queryKeys';
import { useUserId } from './useUserId';

/** @public */
export function useExamCatalog() {
  const language = useLearningLanguage();
  return useQuery({
    queryKey: qk.examCatalog(language),
    queryFn: () => answerOf(examApi.getCatalog(language)),
    staleTime: staleTime.static,
    gcTime: cacheTime.static,
  });
}

export function useExamPapers(filter: Partial<ExamScope> & { includeQuestionIndex?: boolean } = {}) {
  const language = useLearningLanguage();
  const key = qk.examPapers(language, filter.examFamily ?? '', filter.examLevel ?? '');
  return useQuery({
    queryKey: filter.includeQuestionIndex ? [...key, 'question-index'] : key,
    queryFn: async () => (await answerOf(examApi.listPapers({ languageCode: language, ...filter }))) ?? [],
    staleTime: staleTime.long,
    gcTime: cacheTime.static,
  });
}

const graded = v.object({ paper: v.object({}) });

export function useExamAttemptReview(attemptId = '') {
  const user = useUserId();
  return useQuery({
    queryKey: [...qk.examAttemptReview(attemptId), user],
    queryFn: async () => {
      const review = await wholeAnswerOf(graded, examApi.getAttemptReview(attemptId));
      return { ...review, answers: review.answers ?? [] };
    },
    enabled: attemptId !== '',
    staleTime: staleTime.content,
    gcTime: cacheTime.content,
  });
}

export function useExamDashboard(target?: ExamScope | null, includeOverview = false) {
  const user = useUserId();
  const language = useLearningLanguage();
  const { examFamily = '', examLevel = '' } = target ?? {};
  return useQuery({
    queryKey: [...qk.examDashboard(language, examFamily, examLevel), user, includeOverview],
    queryFn: async () => ({
      ...(await answerOf(
        examApi.getMyDashboard({ languageCode: language, examFamily, level: examLevel, includeOverview }),
      )),
    }),
    enabled: !!target && user !== '',
    staleTime: staleTime.realtime,
    gcTime: cacheTime.content,
  });
}

export function useExamMyAttempts(
  page = 1,
  pageSize = 20,
  options: { enabled?: boolean; staleTime?: number; retry?: boolean | number } = {},
) {
  const user = useUserId();
  const language = useLearningLanguage();
  return useQuery({
    queryKey: [...qk.examAttempts(language, page, pageSize), user],
    queryFn: () => answerOf(examApi.listMyAttempts({ languageCode: language, page, pageSize })),
    enabled: user !== '' && options.enabled !== false,
    staleTime: options.staleTime ?? staleTime.short,
    gcTime: cacheTime.content,
    retry: options.retry ?? 1,
  });
}

export function useExamKnowledgeTree(examFamily: string, level?: string) {
  const user = useUserId();
  const language = useLearningLanguage();
  return useQuery({
    queryKey: [...qk.examTree(language, examFamily, level ?? 'all'), user],
    queryFn: async () => ({
      ...(await answerOf(examApi.getKnowledgeTree({ languageCode: language, examFamily, level }))),
      fetchedAt: Date.now(),
    }),
    staleTime: staleTime.medium,
    gcTime: cacheTime.static,
  });
}

export function useExamKnowledgePoint(pointId = '') {
  const user = useUserId();
  return useQuery({
    queryKey: [...qk.examStudy(pointId), user],
    queryFn: () => answerOf(examApi.getKnowledgePointStudy(pointId)),
    enabled: pointId !== '',
    staleTime: staleTime.content,
    gcTime: cacheTime.static,
  });
}

export function useExamReviewQueue() {
  const user = useUserId();
  const language = useLearningLanguage();
  return useQuery({
    queryKey: [...qk.examReviewQueue(language), user],
    queryFn: async () => {
      const queue = await answerOf(examApi.getReviewQueue({ languageCode: language }));
      return { ...queue, items: queue?.items ?? [] };
    },
    enabled: user !== '',
    staleTime: staleTime.realtime,
    gcTime: cacheTime.content,
  });
}

/** Servers answer with the figures, or with the reviews themselves, which are then counted here. */
export function foldReviewSummary(reply: ExamReviewSummary | ExamReviewQueue): ExamReviewSummary {
  if ('byCategory' in reply) return reply;
  const byCategory: Record<string, number> = {};
  for (const { knowledgePoint } of reply.items ?? []) {
    byCategory[knowledgePoint.category] = (byCategory[knowledgePoint.category] ?? 0) + 1;
  }
  return { dueCount: reply.dueCount, byCategory };
}

export function useExamReviewSummary(examFamily?: string, enabled = true) {
  const user = useUserId();
  const language = useLearningLanguage();
  return useQuery({
    queryKey: ['exam', 'review-summary', language, user, examFamily ?? 'jlpt'],
    queryFn: async () =>
      foldReviewSummary(await answerOf(examApi.getReviewSummary({ languageCode: language, examFamily }))),
    enabled: user !== '' && enabled,
    staleTime: staleTime.realtime,
  });
}

export function useExamWeakVocabulary() {
  const user = useUserId();
  const language = useLearningLanguage();
  return useQuery({
    queryKey: [...qk.examWeakVocab(language), user],
    queryFn: async () => (await answerOf(examApi.listWeakVocabulary(language))) ?? [],
    enabled: user !== '',
    staleTime: staleTime.short,
    gcTime: cacheTime.content,
    retry: false,
  });
}

const accepted = v.object({ attemptId: v.pipe(v.string(), v.minLength(1)) });

export const useSubmitAttempt = (paperId: string) =>
  useMutation({
    mutationFn: (attempt: ExamSubmission) => wholeAnswerOf(accepted, examApi.submitAttempt(paperId, attempt)),
  });

export const useSubmitMockSetAttempt = (mockSetId: string) =>
  useMutation({
    mutationFn: (attempt: ExamSubmission) =>
      wholeAnswerOf(accepted, examApi.submitMockSetAttempt(mockSetId, attempt)),
  });

const practised = v.object({ lighted: v.boolean() });
const reviewed = v.object({ passed: v.boolean(), intervalDays: v.number() });

export const useSubmitKnowledgePractice = (pointId: string) =>
  useMutation({
    mutationFn: async (round: ExamRound) => {
      const reply = await wholeAnswerOf(practised, examApi.submitKnowledgePractice(pointId, round));
      return { ...reply, results: reply.results ?? [] };
    },
    onSuccess: (_reply, _round, _before, { client }) => markExamProgressStale(client),
  });

export const useSubmitKnowledgeReview = (pointId: string) =>
  useMutation({
    mutationFn: (round: ExamRound) => wholeAnswerOf(reviewed, examApi.submitKnowledgeReview(pointId, round)),
    onSuccess: (_reply, _round, _before, { client }) => markExamProgressStale(client),
  });
