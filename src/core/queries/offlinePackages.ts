import { type QueryClient, type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useMemo } from 'react';
import { create } from 'zustand';
import { ownText } from '../ownText';
import { storage } from '../storage/storage';
import { readTable, writeJson } from '../storage/storedJson';
import { qk } from './queryKeys';

export interface OfflinePackage {
  id: string;
  type: 'exam-paper';
  sourceId: string;
  title: string;
  status: 'downloading' | 'ready' | 'partial' | 'failed';
  createdAt: number;
  updatedAt: number;
  progress: { total: number; done: number; failed: number };
  media: { total: number; done: number; metadataOnly: number; failed: number };
  version: 1;
  error?: string;
}

type Manifest = Record<string, OfflinePackage>;

const STORAGE_KEY = 'offline-content-packages:v1';

/** A download that was running when the client ended does not continue. */
function readManifest(): Manifest {
  const packages = readTable<OfflinePackage>(STORAGE_KEY);
  for (const known of Object.values(packages)) {
    if (known.status === 'downloading') known.status = 'failed';
  }
  return packages;
}

/** A record of each download. The answers themselves lie in the server-state cache. */
const useManifest = create<Manifest>(readManifest);

function replaceManifest(next: Manifest): void {
  writeJson(STORAGE_KEY, next);
  useManifest.setState(next, true);
}

/** @public */
export const subscribeOfflinePackages = (listener: () => void): (() => void) =>
  useManifest.subscribe(listener);

export const getOfflinePackageSnapshot = (): Manifest => useManifest.getState();

export const putPackage = (record: OfflinePackage): void =>
  replaceManifest({ ...getOfflinePackageSnapshot(), [record.id]: record });

/** Throws when the record is gone, which stops a download that runs on after a sign-out. */
export function patchPackageManifest(id: string, changes: Partial<OfflinePackage>): OfflinePackage {
  const known = getOfflinePackageSnapshot()[id];
  if (!known) throw new Error(ownText(`离线包不存在：${id}`, 'This is no longer saved'));
  const record = { ...known, ...changes, updatedAt: Date.now() };
  putPackage(record);
  return record;
}

/** @public */
export function removeOfflinePackageManifest(id: string): void {
  const { [id]: _removed, ...others } = getOfflinePackageSnapshot();
  replaceManifest(others);
}

export function clearOfflinePackageManifests(): void {
  storage.removeItem(STORAGE_KEY);
  useManifest.setState({}, true);
}

export const getExamPaperPackageId = (paperId: string): string => `exam-paper:${paperId}`;

/** Recognises the answers that saved papers consist of: their own, and those that their lists refer to. */
export function answersOfPackages(client: QueryClient): (key: QueryKey) => boolean {
  const ids = new Set<unknown>();
  for (const { sourceId } of Object.values(getOfflinePackageSnapshot())) {
    ids.add(sourceId);
    for (const listKey of [qk.examMockSets, qk.examLessonPacks, qk.examTrainingPacks]) {
      const listed = client.getQueryData(listKey(sourceId));
      if (Array.isArray(listed)) for (const item of listed) ids.add(item?.id);
    }
  }
  return ([family, , id]) => family === 'exam' && ids.has(id);
}

/**
 * Whether a paper still opens offline. It needs these two answers, and answers older than a month do not survive a
 * restart.
 */
const opensOffline = (client: QueryClient, { sourceId }: OfflinePackage) =>
  [qk.examPaper(sourceId), qk.examPaperQuestions(sourceId)].every((key) => client.getQueryData(key));

export function useOfflinePackage(id: string): OfflinePackage | null {
  const client = useQueryClient();
  const known = useManifest((all) => all[id] ?? null);
  return useMemo(
    () =>
      known?.status === 'ready' && !opensOffline(client, known) ? { ...known, status: 'partial' } : known,
    [client, known],
  );
}

/** @public */
export function useOfflinePackages(): OfflinePackage[] {
  const all = useManifest();
  return useMemo(() => Object.values(all).sort((a, b) => b.updatedAt - a.updatedAt), [all]);
}

export function formatOfflinePackageLabel(known: OfflinePackage | null, downloading = false): string {
  if (downloading || known?.status === 'downloading') {
    const { total = 0, done = 0 } = known?.progress ?? {};
    const saving = ownText('缓存中', 'Saving');
    return total > 0 ? `${saving} ${done}/${total}` : saving;
  }
  if (!known) return ownText('离线缓存', 'Save for offline use');
  return {
    ready: ownText('已缓存', 'Saved for offline use'),
    partial: ownText('继续缓存', 'Save the rest'),
    failed: ownText('重新缓存', 'Save again'),
  }[known.status];
}

export const getOfflinePackageErrorMessage = (error: unknown): string =>
  error instanceof Error ? error.message : String(error || ownText('缓存失败', 'Couldn’t save this'));
