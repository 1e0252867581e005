export type SpecialtyRuleLine =
  | { kind: 'formula'; left: string; right: string; key: string }
  | { kind: 'heading'; text: string; key: string }
  | { kind: 'caption'; text: string; key: string };

const ARROW = '→';

function formula(text: string): SpecialtyRuleLine | null {
  const [left = '', ...results] = text.split(ARROW).map((part) => part.trim());
  if (results.length === 0 || !left) return null;
  return {
    kind: 'formula',
    left,
    right: results.join(` ${ARROW} `),
    key: `f-${[left, ...results].join('-')}`,
  };
}

function parseLine(line: string): SpecialtyRuleLine[] {
  const segments = line
    .split(/\u3000| {2}/)
    .map((segment) => segment.trim())
    .filter(Boolean);
  // Several formulas may share a line; the text between them is only a separator.
  const arrows = segments.filter((segment) => segment.includes(ARROW));
  if (arrows.length > 1 || (arrows.length === 1 && segments.length === 1)) {
    const formulas = arrows.flatMap((segment) => formula(segment) ?? []);
    if (formulas.length > 0) return formulas;
  }
  const whole = formula(line);
  if (whole) return [whole];
  return /[:：]$/.test(line)
    ? [{ kind: 'heading', text: line, key: `h-${line}` }]
    : [{ kind: 'caption', text: line, key: `c-${line}` }];
}

/** A rule by its lines: formulas with an arrow, headings that end in a colon, and plain sentences. */
export const parseSpecialtyRule = (rule: string): SpecialtyRuleLine[] =>
  rule
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean)
    .flatMap(parseLine);

/** How to judge a case. Steps that only ask to listen first are none. */
export function specialtyJudgmentSteps({ steps = [] }: { steps?: readonly string[] }): readonly string[] {
  const [first = ''] = steps;
  return !first || first.startsWith('先不看字') || first.startsWith('听懂本课') ? [] : steps;
}
