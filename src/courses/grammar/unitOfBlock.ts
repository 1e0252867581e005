import type { GrammarCourseFile } from '../../data/grammarFile';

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

/** The ids of a unit's points. Korean points stand in blocks along the route, and a unit takes several of them. */
export const pointsInUnit = (
  { id, points }: GrammarCourseFile['units'][number],
  blocks: GrammarCourseFile['blocks'] = [],
): string[] => points ?? blocks.flatMap((block) => (unitOfBlock(block.id) === id ? block.points : []));
