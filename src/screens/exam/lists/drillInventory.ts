import type { QueryClient } from '@tanstack/react-query';
import { examContent } from '../../../core/queries/examContent';
import { staleTime } from '../../../core/queries/freshness';
import type { ExamPaper } from '../../../core/records/exam';
import type { DrillInventory } from '../rules/drills';

const AT_ONCE = 4;

/** The questions of each paper. They are asked for only where the list of papers did not bring them. */
export async function loadDrillInventory(papers: ExamPaper[], client: QueryClient): Promise<DrillInventory> {
  const inventory: DrillInventory = {};
  const waiting = [...papers];
  async function work(): Promise<void> {
    for (let paper = waiting.shift(); paper; paper = waiting.shift()) {
      const questions =
        paper.questionIndex ??
        (await client.fetchQuery({
          ...examContent.questionsWithoutTeaching(paper.id),
          staleTime: staleTime.short,
        }));
      inventory[paper.id] = questions.map(({ id, skill }) => ({ id, skill }));
    }
  }
  await Promise.all(Array.from({ length: Math.min(AT_ONCE, papers.length) }, work));
  return inventory;
}
