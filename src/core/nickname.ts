export const LONGEST_NICKNAME = 20;

/** What keeps a name from being saved. Characters are counted, not the halves that some of them are stored in. */
export function nicknameFault(name: string): 'empty' | 'tooLong' | undefined {
  const { length } = [...name.trim()];
  if (length === 0) return 'empty';
  return length > LONGEST_NICKNAME ? 'tooLong' : undefined;
}
