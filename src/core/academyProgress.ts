import { useSyncExternalStore } from 'react';
import * as v from 'valibot';
import type { AcademyProgressEntry } from './academy/progressRecord';
import { createAcademyProgressStore } from './academy/progressStore';
import { mobileApiClient } from './api/mobileApiClient';
import { markStale } from './queries/markStale';
import { queryClient } from './queries/queryClient';
import { storage } from './storage/storage';

const PROGRESS = '/api/learn/academy/progress';

const reply = v.object({
  entries: v.array(v.object({ scope: v.string(), itemKey: v.string(), completed: v.boolean() })),
});

/** What a learner has completed in the courses, kept for each account. */
export const academyProgress = createAcademyProgressStore(
  storage,
  async (languageCode: string, changes: AcademyProgressEntry[], accountId: string) => {
    const query = `languageCode=${encodeURIComponent(languageCode)}&accountId=${encodeURIComponent(accountId)}`;
    const envelope =
      changes.length > 0
        ? await mobileApiClient.post(`${PROGRESS}/sync`, { languageCode, changes, accountId })
        : await mobileApiClient.get(`${PROGRESS}?${query}`);
    const { success, output } = v.safeParse(reply, envelope.data);
    if (envelope.code !== 200 || !success) throw new Error(envelope.message || '学习进度同步失败');
    // A finished lesson makes a day of study.
    if (changes.length > 0) markStale(queryClient, ['me', 'daily-quests']);
    return output;
  },
);

/** Draws the caller anew after every change, local or from the server. */
export const useAcademyProgressRevision = (): number =>
  useSyncExternalStore(academyProgress.subscribe, academyProgress.getRevision);

const completed = new Map<string, { revision: number; items: ReadonlySet<string> }>();

/** The completed items of a scope: one read a revision, however many rows ask. */
export function useCompleted(language: string, scope: string): ReadonlySet<string> {
  const revision = useAcademyProgressRevision();
  const place = `${language} ${scope}`;
  const known = completed.get(place);
  if (known?.revision === revision) return known.items;
  const items = academyProgress.read(language, scope);
  completed.set(place, { revision, items });
  return items;
}

/** Records of courses beside the completed items, apart for each account. */
export const academyScopedStorage = {
  getItem: (key: string): string | null =>
    storage.getItem(academyProgress.accountKey(key)) ?? academyProgress.legacy(key),
  setItem: (key: string, value: string): boolean => storage.setItem(academyProgress.accountKey(key), value),
};

/** To be called once the server has confirmed that the account is deleted. */
export function removeDeletedAccountProgress(accountId: string): void {
  if (academyProgress.identity === accountId) academyProgress.activate(null);
  storage.clearDeletedAccount(accountId);
}
