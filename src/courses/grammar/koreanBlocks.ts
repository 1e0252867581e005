import type { GrammarCourseFile } from '../../data/grammarFile';
import { grammarOutline } from './outline';

type Block = NonNullable<GrammarCourseFile['blocks']>[number];

/** Where the second stage of the starter course begins. */
const FIRST_OF_STAGE_2 = 25;

const UNITS: Record<string, string> = {
  questions: 'nq',
  negation: 'nq',
  honor: 'honor-irregular',
  numbers: 'numbers-adverbs',
};

/** The unit whose points a block teaches: its id begins with the unit's. */
export function unitOfBlock(blockId: string): string {
  const [name = ''] = blockId.split('-');
  return UNITS[name] ?? name;
}

export const stageOfBlock = ({ afterCoreUnit }: Block): number => (afterCoreUnit < FIRST_OF_STAGE_2 ? 1 : 2);

/** The blocks in route order, once the outline was fetched. */
export const koreanBlocks = (): readonly Block[] => grammarOutline('kr')?.about?.blocks ?? [];
