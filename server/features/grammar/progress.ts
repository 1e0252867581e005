import type { GrammarProgress } from '../../../src/core/records/grammar';
import type { Call } from '../../call';
import { chaptersOf, grammarLibrary, isOfAcademy, knownChapter } from '../../content/grammarLibrary';
import { save } from '../../records';
import { finishedChapters } from '../../study/finishedLessons';
import { completedItems } from '../academy/progress';
import { noSuchChapter } from './library';

const finished = ({ learner, language }: Call) => finishedChapters(learner.id, language);

export function complete(call: Call): void {
  const id = knownChapter(call.language, call.input.text('chapterId'));
  if (!id) throw noSuchChapter();
  const chapters = finished(call);
  if (!chapters.get(id)) save(chapters.put(id, { at: call.now }));
}

export function read(call: Call): GrammarProgress {
  const { learner, language, locale } = call;
  // A lesson that was finished in the Academy is its chapter.
  const lessons = isOfAcademy(language) ? completedItems(learner.id, language, 'grammar-points') : [];
  const done = new Set([
    ...finished(call)
      .all()
      .map(([id]) => id),
    ...lessons,
  ]);
  const shown = chaptersOf(grammarLibrary(language, locale)).map(({ id }) => id);
  const completedChapterIds = shown.filter((id) => done.has(id));
  return { completedChapterIds, totalCompleted: completedChapterIds.length };
}
