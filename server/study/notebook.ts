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

/** What the notebook has on words of a language. */
export const notesOnWords = (userId: string, language: LanguageCode): [id: string, note: Note][] =>
  notebook(userId)
    .all()
    .filter(([, note]) => note.contentType === 'word' && note.language === language);

/** A word that is saved gets its place in the notebook. */
export function fileWord(userId: string, language: LanguageCode, wordId: string, now: number): Change[] {
  if (notesOnWords(userId, language).some(([, note]) => note.wordId === wordId)) return [];
  const note: Note = { language, contentType: 'word', wordId, createdAt: now, updatedAt: now };
  return [notebook(userId).put(randomUUID(), note)];
}

/** What the learner wrote stays when the words are no longer saved. */
export function unfileWords(userId: string, language: LanguageCode, wordIds: string[]): Change[] {
  const gone = new Set<string | undefined>(wordIds);
  return notesOnWords(userId, language)
    .filter(([, { wordId, userNote }]) => gone.has(wordId) && !userNote?.trim())
    .map(([id]) => notebook(userId).drop(id));
}
