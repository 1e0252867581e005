/**
 * Characters in a form a fifth as long: for each run of neighbours the gap since the last run and, after "+", how many
 * more there are, in base 36. src/ui/theme/fontRuns.ts reads it.
 */
export function characterRanges(characters) {
  const codes = [...characters].map((character) => character.codePointAt(0)).sort((a, b) => a - b);
  const runs = [];
  for (const code of codes) {
    const run = runs.at(-1);
    if (run && code === run.last + 1) run.last = code;
    else runs.push({ first: code, last: code });
  }
  let end = 0;
  return runs
    .map(({ first, last }) => {
      const text = (first - end).toString(36) + (last > first ? `+${(last - first).toString(36)}` : '');
      end = last;
      return text;
    })
    .join(' ');
}
