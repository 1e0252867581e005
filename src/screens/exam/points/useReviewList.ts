import { useState } from 'react';
import type { ExamReviewItem } from '../../../core/records/exam';

const idOf = ({ knowledgePoint }: ExamReviewItem): string => knowledgePoint.id;

/**
 * The due points, including those that were reviewed on this visit: the server drops a point as soon as it is reviewed,
 * and the learner could not read the result.
 */
export function useReviewList(due: ExamReviewItem[]) {
  const [reviewed, setReviewed] = useState<ReadonlySet<string>>(new Set());
  const [list, setList] = useState({ of: due, items: due });
  if (list.of !== due) {
    const fresh = new Map(due.map((item) => [idOf(item), item]));
    const before = list.items.flatMap(
      (item) => fresh.get(idOf(item)) ?? (reviewed.has(idOf(item)) ? item : []),
    );
    const known = new Set(before.map(idOf));
    setList({ of: due, items: [...before, ...due.filter((item) => !known.has(idOf(item)))] });
  }
  return {
    items: list.items,
    keep: (item: ExamReviewItem) => setReviewed((ids) => new Set([...ids, idOf(item)])),
  };
}
