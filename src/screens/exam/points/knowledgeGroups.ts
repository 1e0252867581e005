import type { ExamKnowledgeNode } from '../../../core/records/exam';
import { KNOWLEDGE_CATEGORY_LABELS } from './useExamCategoryLabel';

export interface PointGroup {
  id: string;
  /** Missing when the points belong to no group. */
  name?: string;
  category: string;
  points: ExamKnowledgeNode[];
}

const KNOWLEDGE_CATEGORY_ORDER = Object.keys(KNOWLEDGE_CATEGORY_LABELS);
const isPoint = ({ nodeKind }: ExamKnowledgeNode): boolean => nodeKind === 'point';

/** The categories that occur; unknown ones last. */
export function categoriesOf(nodes: ExamKnowledgeNode[]): string[] {
  const present = new Set(
    nodes
      .filter(isPoint)
      .map(({ category }) => category)
      .filter(Boolean),
  );
  return [
    ...KNOWLEDGE_CATEGORY_ORDER.filter((category) => present.has(category)),
    ...[...present].filter((category) => !KNOWLEDGE_CATEGORY_ORDER.includes(category)),
  ];
}

/** The points under their groups; null asks for every category. */
export function groupPoints(nodes: ExamKnowledgeNode[], wanted: string | null): PointGroup[] {
  const parents = new Map(nodes.filter((node) => !isPoint(node)).map((node) => [node.id, node]));
  const groups = new Map<string, PointGroup>();
  for (const point of nodes) {
    const { category, parentId = '' } = point;
    if (!isPoint(point) || (wanted !== null && category !== wanted)) continue;
    const parent = parents.get(parentId);
    const id = parent?.id ?? `ungrouped-${category}`;
    const group = groups.get(id) ?? { id, name: parent?.canonicalName, category, points: [] };
    group.points.push(point);
    groups.set(id, group);
  }
  return [...groups.values()].sort(
    (a, b) =>
      KNOWLEDGE_CATEGORY_ORDER.indexOf(a.category) - KNOWLEDGE_CATEGORY_ORDER.indexOf(b.category) ||
      (a.name ?? 'zz').localeCompare(b.name ?? 'zz'),
  );
}

export type PointState = 'lit' | 'review' | 'learning' | 'unseen';

/** As it was when the map was read. */
export function pointState({ progress }: ExamKnowledgeNode, now: number): PointState {
  const { status, nextReviewAt } = progress ?? {};
  const isDue = nextReviewAt !== undefined && Date.parse(nextReviewAt) <= now;
  if (status === 'forgotten' || (status === 'remembered' && isDue)) return 'review';
  if (status === 'remembered') return 'lit';
  return status === 'learning' ? 'learning' : 'unseen';
}
