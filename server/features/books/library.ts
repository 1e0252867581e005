import type {
  LibraryBookDetail,
  LibraryBookSummary,
  LibraryOverview,
} from '../../../src/core/records/library';
import { addDays } from '../../../src/core/time/dates';
import type { Call } from '../../call';
import { dayOf } from '../../clock';
import { type Book, booksOf } from '../../content/books';
import { textIn } from '../../content/localized';
import { bookIn } from '../../named';
import { save } from '../../records';
import { allActions } from '../../study/actions';
import { activeBook } from '../../study/activeBook';
import { estimatedFinish, reviewsByDay } from '../../study/forecast';
import { isToConsolidate, type LearnerWord, learnerWords } from '../../study/learnerWords';
import {
  accuracyPercent,
  countStates,
  firstTries,
  masteryPercent,
  recordOfDays,
  studyDays,
} from '../../study/library';
import { forgetPlan } from '../../study/planDay';
import { dueWords, newWords, progressIn, progressInAll } from '../../study/progress';
import { settingsOf } from '../../study/settings';
import { secondsByDay } from '../../study/studyTime';

const latest = (words: LearnerWord[]): string =>
  words.reduce((last, { memory }) => (memory && memory.reviewedAt > last ? memory.reviewedAt : last), '');

function summarise({ learner, language, locale, now }: Call, book: Book) {
  const progress = progressIn(book, learner.id, now);
  const words = progress.ids.map(progress.word);
  const counts = countStates(words);
  const summary: LibraryBookSummary = {
    id: book.bookId,
    name: textIn(book.name, locale),
    description: textIn(book.description, locale),
    totalWords: words.length,
    isActive: activeBook(learner.id, language)?.bookId === book.bookId,
    completed: words.length > 0 && newWords(progress).length === 0,
    masteryPercent: masteryPercent(counts),
    lastStudiedAt: latest(words),
    counts,
  };
  return { summary, progress, words };
}

const languageActions = ({ learner, language }: Call) =>
  allActions(learner.id).filter((action) => action.language === language);

export function overview(call: Call): LibraryOverview {
  const { learner, language, now } = call;
  const shelf = booksOf(language).map((book) => summarise(call, book));
  const words = learnerWords(learner.id, language).values();
  const counts = countStates(words);
  return {
    books: shelf
      .map(({ summary }) => summary)
      .filter((book) => book.counts.learned > 0 || book.isActive)
      .sort((a, b) => (b.lastStudiedAt ?? '').localeCompare(a.lastStudiedAt ?? '')),
    counts,
    masteryPercent: masteryPercent(counts),
    studyDays: studyDays(languageActions(call)),
    dueCount: dueWords(progressInAll(language, learner.id, dayOf(now))).length,
    wrongBookCount: words.filter(isToConsolidate).length,
    dailyNewWords: settingsOf(learner.id).dailyNewWords,
  };
}

export function detail(call: Call): LibraryBookDetail {
  const { summary, progress, words } = summarise(call, bookIn(call));
  const { today, book } = progress;
  const actions = languageActions(call).filter(({ wordId }) => book.words.has(wordId));
  const seconds = [...secondsByDay(call.learner.id, call.language).values()];
  const memories = words.flatMap(({ memory }) => memory ?? []);
  const returning = reviewsByDay(progress);
  const due = dueWords(progress);
  const reviews = memories.reduce((sum, memory) => sum + memory.reviews, 0);
  return {
    book: summary,
    startedAt: memories.map(({ learnedOn }) => learnedOn).sort()[0] ?? '',
    estimatedFinish: estimatedFinish(progress),
    dailyNewWords: progress.settings.dailyNewWords,
    remaining: newWords(progress).length,
    dueToday: due.length,
    overdue: due.filter((id) => (progress.word(id).memory?.due ?? today) < today).length,
    forecast: Array.from({ length: 7 }, (_, ahead) => {
      const date = addDays(today, ahead);
      return { date, count: returning.get(date) ?? 0 };
    }),
    record: recordOfDays(actions, today),
    studyDays: studyDays(actions),
    avgDailySeconds: Math.round(seconds.reduce((sum, day) => sum + day, 0) / Math.max(1, seconds.length)),
    accuracyPercent: accuracyPercent(firstTries(actions)),
    avgReviews: memories.length ? reviews / memories.length : 0,
  };
}

/** Every word of the book is new again; the wrong-answer book and the history stay. */
export function reset(call: Call): void {
  const { learner, language, now } = call;
  const book = bookIn(call);
  const records = learnerWords(learner.id, language);
  const changes = [...book.words.keys()].flatMap((id) => {
    const word = records.get(id);
    if (!word) return [];
    const { memory: _, mark: __, ...kept } = word;
    return [records.put(id, kept)];
  });
  save(...changes, forgetPlan(learner.id, book.bookId, dayOf(now)));
}
