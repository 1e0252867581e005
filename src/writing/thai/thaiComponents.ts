export type ThaiComponentKind =
  | 'letter'
  | 'leadingVowel'
  | 'trailingVowel'
  | 'upperVowel'
  | 'lowerVowel'
  | 'toneMark'
  | 'upperMark'
  | 'digit'
  | 'symbol';

const KINDS: [ThaiComponentKind, RegExp][] = [
  ['letter', /^[ก-ฮ]/],
  ['leadingVowel', /^[เ-ไ]/],
  ['trailingVowel', /^[ะาำๅ]/],
  ['upperVowel', /^[\u0e31\u0e34-\u0e37]/],
  ['lowerVowel', /^[\u0e38-\u0e3a]/],
  ['toneMark', /^[\u0e48-\u0e4b]/],
  ['upperMark', /^[\u0e47\u0e4c-\u0e4e]/],
  ['digit', /^[๐-๙]/],
  ['symbol', /^[ฯ฿ๆ๏๚๛]/],
];

/** What a Thai character is in a word; null for all other writing. */
export const thaiComponentKind = (char: string): ThaiComponentKind | null =>
  KINDS.find(([, chars]) => chars.test(char))?.[0] ?? null;

export interface ThaiComponent {
  char: string;
  kind: ThaiComponentKind;
  /** Where it stands in the composed text. */
  sourceUTF16Index: number;
}

/** The Thai characters of a composed text. */
export function thaiSourceComponents(text: string): ThaiComponent[] {
  const components: ThaiComponent[] = [];
  let sourceUTF16Index = 0;
  for (const char of text) {
    const kind = thaiComponentKind(char);
    if (kind) components.push({ char, kind, sourceUTF16Index });
    sourceUTF16Index += char.length;
  }
  return components;
}

/** A word gets its tone marks when all else is written. */
export const inWritingOrder = <Part extends ThaiComponent>(components: Part[]): Part[] => [
  ...components.filter(({ kind }) => kind !== 'toneMark'),
  ...components.filter(({ kind }) => kind === 'toneMark'),
];
