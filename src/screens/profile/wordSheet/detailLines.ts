import { stripFurigana } from '../../../lang/japanese/furigana';

/** How a line of a block looks; a screen reader hears only its text. */
export type LineKind =
  | 'headword'
  | 'lead'
  | 'body'
  | 'formula'
  | 'faint'
  | 'aside'
  | 'italic'
  | 'label'
  | 'word'
  | 'pills'
  | 'accentPill'
  | 'mistake';

export interface DetailLine {
  kind: LineKind;
  text?: string;
  /** Short texts side by side. */
  pills?: string[];
  /** The text before the pills, the reading of a word, or the correction of a mistake. */
  beside?: string;
  /** A second word, after the pills. */
  after?: string;
  /** At the end of a word's line. */
  note?: string;
  isStruck?: boolean;
}

export type DetailLines = DetailLine[];

type Written = unknown;

/** Server content may be of any type; everything is shown as text. */
export const textOf = (value: Written): string =>
  typeof value === 'string' ? value : value === undefined || value === null ? '' : String(value);

export const plain = (value: Written): string => stripFurigana(textOf(value));

/** A line that is left out when there is nothing to say. */
export const line = (kind: LineKind, value: Written): DetailLines => {
  const text = textOf(value);
  return text ? [{ kind, text }] : [];
};

export const pills = (values: Written[], beside?: string): DetailLines => {
  const texts = values.map(textOf).filter(Boolean);
  return texts.length > 0 || beside ? [{ kind: 'pills', pills: texts, beside }] : [];
};

export const labelled = (label: string, lines: DetailLines): DetailLines =>
  lines.length > 0 ? [{ kind: 'label', text: label }, ...lines] : [];

export const listOf = <Item>(value: unknown): Item[] => (Array.isArray(value) ? value : []);
