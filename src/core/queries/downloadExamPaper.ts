import type { FetchQueryOptions, QueryKey } from '@tanstack/react-query';
import { prefetchMediaAssets } from '../media/mediaCache';
import type { MediaCacheRecord } from '../media/mediaManifest';
import { ownText } from '../ownText';
import type { ExamMockSet } from '../records/exam';
import { examContent } from './examContent';
import {
  getExamPaperPackageId,
  getOfflinePackageErrorMessage,
  getOfflinePackageSnapshot,
  type OfflinePackage,
  patchPackageManifest,
  putPackage,
} from './offlinePackages';
import { persistQueryCache } from './persistence';
import { queryClient } from './queryClient';

const untitled = () => ownText('真题练习', 'Practice paper');

function beginPackage(id: string, paperId: string): void {
  const earlier = getOfflinePackageSnapshot()[id];
  const now = Date.now();
  putPackage({
    id,
    type: 'exam-paper',
    sourceId: paperId,
    title: untitled(),
    status: 'downloading',
    createdAt: earlier?.createdAt ?? now,
    updatedAt: now,
    progress: { total: 1, done: 0, failed: 0 },
    media: earlier?.media ?? { total: 0, done: 0, metadataOnly: 0, failed: 0 },
    version: 1,
  });
}

function finishPackage({ id, progress, media }: OfflinePackage): OfflinePackage {
  persistQueryCache(queryClient);
  const complete = progress.failed === 0 && media.failed === 0;
  return patchPackageManifest(id, { status: complete ? 'ready' : 'partial', error: undefined });
}

function failPackage(id: string, error: unknown): void {
  if (!getOfflinePackageSnapshot()[id]) return;
  patchPackageManifest(id, { status: 'failed', error: getOfflinePackageErrorMessage(error) });
}

/** Asks the cache, which asks the server for what it lacks or has had for too long. */
const fetchStatic = <T, Key extends QueryKey>(query: FetchQueryOptions<T, Error, T, Key>): Promise<T> =>
  queryClient.fetchQuery(query);

/** Keeps the package's progress up to date. */
function createDataTracker(id: string) {
  const progress = { total: 1, done: 0, failed: 0 };
  const report = (changes: Partial<typeof progress>) =>
    patchPackageManifest(id, { progress: { ...Object.assign(progress, changes) } });

  /** Counts a task. The failure of a required one ends the download; for another its fallback stands in. */
  async function run<T, Fallback = never>(
    task: Promise<T>,
    options: { required: true } | { fallback: Fallback },
  ): Promise<T | Fallback> {
    let answer: T;
    try {
      answer = await task;
    } catch (error) {
      report({ failed: progress.failed + 1 });
      if ('required' in options) throw error;
      return options.fallback;
    }
    report({ done: progress.done + 1 });
    return answer;
  }
  return { run, setTotal: (total: number) => report({ total }) };
}

function summarizeMedia(records: MediaCacheRecord[]): OfflinePackage['media'] {
  const byAddress = [...new Map(records.map((record) => [record.url, record])).values()];
  const count = (status: MediaCacheRecord['status']) =>
    byAddress.filter((record) => record.status === status).length;
  return {
    total: byAddress.length,
    done: count('prefetched'),
    metadataOnly: count('metadata'),
    failed: count('failed'),
  };
}

async function download(id: string, paperId: string): Promise<OfflinePackage> {
  const { run, setTotal } = createDataTracker(id);
  const list = <Item, Key extends QueryKey>(query: FetchQueryOptions<Item[], Error, Item[], Key>) =>
    run(fetchStatic(query), { fallback: [] });
  const detail = <T, Key extends QueryKey>(query: FetchQueryOptions<T, Error, T, Key>) =>
    run(fetchStatic(query), { fallback: null });

  const paper = await run(fetchStatic(examContent.paper(paperId)), { required: true });
  patchPackageManifest(id, { title: paper.title || untitled() });
  setTotal(6);
  const questions = await list(examContent.questions(paperId));
  const mockSets = await list(examContent.mockSets(paperId));
  const variations = await list(examContent.variations(paperId));
  const lessonPacks = await list(examContent.lessonPacks(paperId));
  const trainingPacks = await list(examContent.trainingPacks(paperId));

  setTotal(6 + mockSets.length + lessonPacks.length + trainingPacks.length);
  const sets: ExamMockSet[] = [];
  for (const { id: setId } of mockSets) {
    const set = await detail(examContent.mockSet(setId));
    if (set) sets.push(set);
  }
  for (const pack of lessonPacks) await detail(examContent.lessonPack(pack.id));
  for (const pack of trainingPacks) await detail(examContent.trainingPack(pack.id));

  const spoken = [...questions, ...variations, ...sets.flatMap((set) => set.questions ?? [])];
  const addresses = [paper.audioPath, ...spoken.map((question) => question.audioUrl)];
  const media = summarizeMedia(
    await prefetchMediaAssets(addresses.map((src) => ({ src, kind: 'audio' as const }))),
  );
  return finishPackage(patchPackageManifest(id, { media }));
}

/** Keeps a paper with everything that its screens ask for; one answer after the other. */
export async function downloadExamPaperPackage(paperId: string): Promise<OfflinePackage> {
  const id = getExamPaperPackageId(paperId);
  beginPackage(id, paperId);
  try {
    return await download(id, paperId);
  } catch (error) {
    failPackage(id, error);
    throw error;
  }
}
