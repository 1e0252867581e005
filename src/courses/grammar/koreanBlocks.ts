import type { GrammarCourseFile } from '../../data/grammarFile';
import { grammarOutline } from './outline';

type Block = NonNullable<GrammarCourseFile['blocks']>[number];

/** Where the second stage of the starter course begins. */
const FIRST_OF_STAGE_2 = 25;

export const stageOfBlock = ({ afterCoreUnit }: Block): number => (afterCoreUnit < FIRST_OF_STAGE_2 ? 1 : 2);

/** The blocks in route order, once the outline was fetched. */
export const koreanBlocks = (): readonly Block[] => grammarOutline('kr')?.about?.blocks ?? [];
