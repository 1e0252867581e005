import { examApi } from '../../../core/endpoints/examApi';
import type { ExamAttemptDraft } from '../../../core/records/exam';

/** Question id to answer; the empty text where one was taken back. */
export type Answers = Record<string, string>;

const QUIET = 800;
/** Until what has failed is tried again. */
const PAUSE = 5000;

const given = (answers: Answers): Answers =>
  Object.fromEntries(Object.entries(answers).filter(([, answer]) => answer !== ''));

const isSame = (a: Answers, b: Answers): boolean =>
  Object.keys(a).length === Object.keys(b).length && Object.keys(a).every((id) => a[id] === b[id]);

interface Options {
  paperId: string;
  about(): Pick<ExamAttemptDraft, 'remainingSeconds' | 'startedAt'>;
  /** What an earlier visit has left. */
  onRead(stored: Answers): void;
}

/**
 * Keeps the answers of a paper on the server until they are handed in. Nothing is written before the stored answers
 * have been read, requests go out one after another, and what this visit has answered beats what was stored.
 */
export function createPaperDraft({ paperId, about, onRead }: Options) {
  const target = { targetType: 'paper', targetId: paperId, mode: 'practice' };
  /** What the server holds; null until it has said so. */
  let stored: Answers | null = null;
  let own: Answers = {};
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isBusy = false;
  let isAskedAgain = false;
  let isOpen = true;

  const wanted = (): Answers => given({ ...stored, ...own });

  async function read(): Promise<boolean> {
    const { code, data } = await examApi.getAttemptDraft(target);
    if (code !== 200) return false;
    const answers = (data?.answers ?? []).map((answer) => [answer.questionId, answer.selectedAnswer]);
    stored = given(Object.fromEntries(answers));
    if (Object.keys(stored).length > 0) onRead(stored);
    return true;
  }

  async function write(): Promise<boolean> {
    const next = wanted();
    if (isSame(next, stored ?? {})) return true;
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
    return true;
  }

  /** A request also rejects, for one where the sign-in could not be renewed without a connection. */
  const bringTogether = async (): Promise<boolean> => (stored !== null || (await read())) && write();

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
    open: (): void => void sync(),
    change(answers: Answers): void {
      own = answers;
      clearTimeout(timer);
      timer = setTimeout(() => void sync(), QUIET);
    },
    isSaved: (): boolean => stored !== null && isSame(wanted(), stored),
    /** These are graded now; what else was answered stays. */
    handedIn(questionIds: string[]): void {
      own = { ...own, ...Object.fromEntries(questionIds.map((id) => [id, ''])) };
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
