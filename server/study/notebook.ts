import { randomUUID } from 'node:crypto';
import type { LanguageCode } from '../../src/core/language';
import { type Change, collection } from '../records';

/** A note on something that was saved. Its texts are made when it is read. */
export interface Note {
  language: LanguageCode;
  contentType: string;
  wordId?: string;
  content?: Record<string, unknown>;
  userNote?: string;
  createdAt: number;
  updatedAt: number;
}

export const notebook = (userId: string) => collection<Note>(`notebook/${userId}`);

const noteOn = (userId: string, language: LanguageCode, wordId: string) =>
  notebook(userId)
    .all()
    .find(([, note]) => note.contentType === 'word' && note.wordId === wordId && note.language === language);

/** A word that is saved gets its place in the notebook. */
export function fileWord(userId: string, language: LanguageCode, wordId: string, now: number): Change[] {
  if (noteOn(userId, language, wordId)) return [];
  const note: Note = { language, contentType: 'word', wordId, createdAt: now, updatedAt: now };
  return [notebook(userId).put(randomUUID(), note)];
}

/** What the learner wrote stays when the word is no longer saved. */
export function unfileWord(userId: string, language: LanguageCode, wordId: string): Change[] {
  const [id, note] = noteOn(userId, language, wordId) ?? [];
  return id && !note?.userNote?.trim() ? [notebook(userId).drop(id)] : [];
}
