import { useSyncExternalStore } from 'react';
import { getAppConfig } from '../../core/edition';
import { storage } from '../../core/storage/storage';
import { readJson, writeJson } from '../../core/storage/storedJson';

// Kept on this device for each learner, and apart for guests.
const owner = (userId: string | undefined) => userId || 'guest';

// A word that was marked as known on another screen. A run remembers up to which revision it has taken these marks into
// account.

interface MasteryMark {
  revision: number;
  mastered: boolean;
}

const revisionKey = (userId: string | undefined) =>
  `study-mastery-revision-v1:${getAppConfig().languageCode}:${owner(userId)}`;
const marksKey = (userId: string | undefined) => `${revisionKey(userId)}:words`;
const marksOf = (userId: string | undefined) =>
  (readJson(marksKey(userId)) ?? {}) as Record<string, MasteryMark>;

export const studyMasteryRevision = (userId: string | undefined): number =>
  Number(storage.getItem(revisionKey(userId))) || 0;

const masteryListeners = new Set<() => void>();

function onMasteryChange(listener: () => void) {
  masteryListeners.add(listener);
  return () => void masteryListeners.delete(listener);
}

/** The same for a page that is open when a word is marked: the server may confirm it late. */
export const useStudyMasteryRevision = (userId: string | undefined): number =>
  useSyncExternalStore(onMasteryChange, () => studyMasteryRevision(userId));

/** Tells the study page that a word was marked as known, or no longer is. */
export function markStudyMasteryChanged(
  userId: string | undefined,
  wordId?: string,
  mastered?: boolean,
): void {
  const revision = studyMasteryRevision(userId) + 1;
  if (wordId && typeof mastered === 'boolean') {
    writeJson(marksKey(userId), { ...marksOf(userId), [wordId]: { revision, mastered } });
  }
  storage.setItem(revisionKey(userId), String(revision));
  for (const listener of [...masteryListeners]) listener();
}

/** The words that have become known since a revision. */
export const studyMasteredWordIDs = (userId: string | undefined, since = -1): string[] =>
  Object.entries(marksOf(userId))
    .filter(([, { revision, mastered }]) => mastered && revision > since)
    .map(([wordId]) => wordId);

function preference(name: string, isOn: (stored: string | null) => boolean) {
  const listeners = new Set<() => void>();
  const key = (userId: string | undefined) => `study-${name}-${getAppConfig().variant}-${owner(userId)}`;
  const read = (userId: string | undefined) => isOn(storage.getItem(key(userId)));
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };
  function write(userId: string | undefined, on: boolean): void {
    storage.setItem(key(userId), on ? '1' : '0');
    for (const listener of [...listeners]) listener();
  }
  const use = (userId: string | undefined) => useSyncExternalStore(subscribe, () => read(userId));
  return { read, write, use };
}

const dictation = preference('dictation-auto-play', (stored) => stored === '1');
const reveal = preference('reveal-auto-play', (stored) => stored !== '0');
const detail = preference('show-detail-by-default', (stored) => stored === null || stored === '1');

/** Whether the word of a test is spoken before its answer shows. */
export const getDictationAutoPlayAudio = dictation.read;
export const setDictationAutoPlayAudio = dictation.write;
export const useDictationAutoPlayAudio = dictation.use;

/** Whether a word is spoken, with an example, once it was written or its answer shows. */
export const getRevealAutoPlayAudio = reveal.read;
export const setRevealAutoPlayAudio = reveal.write;
export const useRevealAutoPlayAudio = reveal.use;

/** Whether a word's detail opens by itself once the word was written. */
export const getShowDetailByDefault = detail.read;
export const setShowDetailByDefault = detail.write;

type WordOrder = 'asc' | 'desc' | 'random';

/** The word order to send with changed settings, if it is new and the server knows it. @public */
export const changedLearningWordOrder = (
  selected: string,
  loaded: string | undefined,
): WordOrder | undefined =>
  selected !== loaded && ['asc', 'desc', 'random'].includes(selected) ? (selected as WordOrder) : undefined;
