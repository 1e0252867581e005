import { examApi } from '../../../core/endpoints/examApi';
import type { ExamAttemptDraft } from '../../../core/records/exam';
import { storage } from '../../../core/storage/storage';
import { readJson, writeJson } from '../../../core/storage/storedJson';

/** Question id to answer; the empty text where one was taken back. */
export type Answers = Record<string, string>;

const QUIET = 800;
/** Until what has failed is tried again. */
const PAUSE = 5000;

const given = (answers: Answers): Answers =>
  Object.fromEntries(Object.entries(answers).filter(([, answer]) => answer !== ''));

const isSame = (a: Answers, b: Answers): boolean =>
  Object.keys(a).length === Object.keys(b).length && Object.keys(a).every((id) => a[id] === b[id]);

const texts = (stored: unknown): Answers =>
  Object.fromEntries(Object.entries(stored ?? {}).filter(([, answer]) => typeof answer === 'string'));

interface Options {
  paperId: string;
  userId: string;
  about(): Pick<ExamAttemptDraft, 'remainingSeconds' | 'startedAt'>;
  /** All that is known, with what was answered elsewhere or on an earlier visit. */
  onRead(known: Answers): void;
}

/**
 * Keeps the answers of a paper on the server until they are handed in. Nothing is written before the stored answers
 * have been read, requests go out one after another, and what this visit has answered beats what was stored.
 * Until the server has an answer the device keeps it: without a connection the page may be left all the same.
 */
export function createPaperDraft({ paperId, userId, about, onRead }: Options) {
  const target = { targetType: 'paper', targetId: paperId, mode: 'practice' };
  const deviceKey = `exam-draft:${userId}:${paperId}`;
  /** What the server holds; null until it has said so. */
  let stored: Answers | null = null;
  let isOutdated = false;
  /** What the server does not have yet. */
  let unsent: Answers = {};
  let isKept = true;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isBusy = false;
  let isAskedAgain = false;
  let isOpen = true;

  function keep(answers: Answers): void {
    unsent = answers;
    isKept = Object.keys(unsent).length === 0 || writeJson(deviceKey, unsent);
    if (Object.keys(unsent).length === 0) storage.removeItem(deviceKey);
  }

  function tell(): void {
    const known = given({ ...stored, ...unsent });
    if (Object.keys(known).length > 0) onRead(known);
  }

  async function read(): Promise<boolean> {
    const { code, data } = await examApi.getAttemptDraft(target);
    if (code !== 200) return false;
    const answers = (data?.answers ?? []).map((answer) => [answer.questionId, answer.selectedAnswer]);
    stored = given(Object.fromEntries(answers));
    isOutdated = false;
    tell();
    return true;
  }

  async function write(): Promise<boolean> {
    const sent = unsent;
    const next = given({ ...stored, ...sent });
    if (!isSame(next, stored ?? {})) {
      const answers = Object.entries(next).map(([questionId, selectedAnswer]) => ({
        questionId,
        selectedAnswer,
      }));
      const { code } =
        answers.length > 0
          ? await examApi.saveAttemptDraft({ ...target, answers, questionIndex: 0, ...about() })
          : await examApi.deleteAttemptDraft(target);
      if (code !== 200) return false;
      stored = next;
    }
    keep(Object.fromEntries(Object.entries(unsent).filter(([id, answer]) => answer !== sent[id])));
    return true;
  }

  /** A request also rejects, for one where the sign-in could not be renewed without a connection. */
  const bringTogether = async (): Promise<boolean> =>
    ((stored !== null && !isOutdated) || (await read())) && write();

  async function sync(): Promise<void> {
    clearTimeout(timer);
    timer = undefined;
    isAskedAgain = isBusy;
    if (isBusy) return;
    isBusy = true;
    let isDone: boolean;
    do {
      isAskedAgain = false;
      isDone = await bringTogether().catch(() => false);
    } while (isDone && isAskedAgain);
    isBusy = false;
    if (!isDone && isOpen) timer ??= setTimeout(() => void sync(), PAUSE);
  }

  return {
    /** Reads what was kept. */
    open(): void {
      unsent = { ...texts(readJson(deviceKey)), ...unsent };
      tell();
      void sync();
    },
    change(answers: Answers): void {
      keep({ ...unsent, ...answers });
      clearTimeout(timer);
      timer = setTimeout(() => void sync(), QUIET);
    },
    /** Whoever comes back may have gone on elsewhere, in another tab or on the phone. */
    comeBack(): void {
      isOutdated = true;
      void sync();
    },
    /** Whether the next visit will find everything. */
    isSaved: (): boolean => isKept,
    /** These are graded now; what else was answered stays. */
    handedIn(questionIds: string[]): void {
      keep({ ...unsent, ...Object.fromEntries(questionIds.map((id) => [id, ''])) });
      void sync();
    },
    close(): void {
      isOpen = false;
      // The back key may follow an answer at once.
      if (timer !== undefined) void sync();
    },
  };
}

export type PaperDraft = ReturnType<typeof createPaperDraft>;
