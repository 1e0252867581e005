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
