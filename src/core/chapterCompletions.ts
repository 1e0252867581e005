import { useSyncExternalStore } from 'react';
import * as v from 'valibot';
import { academyProgress } from './academyProgress';
import { grammarApi } from './endpoints/grammarApi';
import { queryClient } from './queries/queryClient';
import { qk } from './queries/queryKeys';
import type { GrammarProgress } from './records/grammar';
import { storage } from './storage/storage';

// Finished chapters of the grammar library that the server has not heard of: they are kept before they are sent, so
// that a lost connection or a restart loses none.

const chapters = v.array(v.string());
/** The account's own key alone: no older install has such a record, so there is nothing to claim for an account. */
const keyOf = (language: string) => academyProgress.accountKey(`grammar-chapters-to-send:${language}`);

const listeners = new Set<() => void>();

function stored(language: string): string {
  return storage.getItem(keyOf(language)) ?? '[]';
}

function waitingChapters(language: string): string[] {
  try {
    const read = v.safeParse(chapters, JSON.parse(stored(language)));
    return read.success ? read.output : [];
  } catch {
    return [];
  }
}

function keep(language: string, ids: readonly string[]): boolean {
  const isKept = storage.setItem(keyOf(language), JSON.stringify(ids));
  for (const listener of listeners) listener();
  return isKept;
}

/** Answers whether the device has kept it. Guests have nobody to tell: for them nothing is kept. */
export function keepChapterCompletion(language: string, chapterId: string): boolean {
  if (academyProgress.identity === null) return false;
  return keep(language, [...new Set([...waitingChapters(language), chapterId])]);
}

const UNKNOWN_CHAPTER = 404;

/** It counts on with what the server has told before, until that is asked again. */
function countAsTold(language: string, id: string): void {
  const key = qk.grammarProgress(academyProgress.identity ?? '', language);
  queryClient.setQueryData<GrammarProgress>(key, (progress) => {
    if (!progress || progress.completedChapterIds.includes(id)) return progress;
    const completedChapterIds = [...progress.completedChapterIds, id];
    return { completedChapterIds, totalCompleted: completedChapterIds.length };
  });
  void queryClient.invalidateQueries({ queryKey: key });
}

async function send(language: string, epoch: number): Promise<void> {
  const asked = new Set<string>();
  for (;;) {
    // More may have been finished meanwhile.
    const id = waitingChapters(language).find((chapter) => !asked.has(chapter));
    if (id === undefined) return;
    asked.add(id);
    const { code } = await grammarApi.completeChapter(id, language);
    // What another account has finished is none of this one's business.
    if (academyProgress.epoch !== epoch) return;
    const isAccepted = code === 200 || code === 201;
    if (!isAccepted && code !== UNKNOWN_CHAPTER) continue;
    if (isAccepted) countAsTold(language, id);
    const left = waitingChapters(language).filter((other) => other !== id);
    keep(language, left);
  }
}

let running: { epoch: number; language: string; work: Promise<void> } | null = null;

/** Sends what is left, one after another. What fails stays for the next time. */
export function sendChapterCompletions(language: string): Promise<void> {
  const { epoch, identity } = academyProgress;
  if (identity === null) return Promise.resolve();
  if (running?.epoch === epoch && running.language === language) return running.work;
  const work = send(language, epoch)
    .catch(() => {})
    .finally(() => {
      if (running?.work === work) running = null;
    });
  running = { epoch, language, work };
  return work;
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  const forget = academyProgress.subscribe(listener);
  return () => {
    listeners.delete(listener);
    forget();
  };
}

/** The finished chapters that the server does not count yet. */
export function useWaitingChapters(language: string): string[] {
  // Compared as a text, which is the same until it changes.
  useSyncExternalStore(subscribe, () => stored(language));
  return waitingChapters(language);
}
