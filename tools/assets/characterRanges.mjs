/**
 * Characters in a short form: for each run of neighbours the gap since the last run, and how many more there are. Plain
 * numbers, since src/ui/theme/fontRuns.ts reads them before the first text is drawn.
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
  return runs.flatMap(({ first, last }) => {
    const gap = first - end;
    end = last;
    return [gap, last - first];
  });
}
