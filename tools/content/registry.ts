import { existsSync, readFileSync, writeFileSync } from 'node:fs';

const LINE_WIDTH = 110;

// The phone's bundler has to read every file name in the code, so the lists of the authors are written out here.

function listThemes(themes: string[]): string {
  const names = themes.map((_, i) => `theme${String(i + 1).padStart(2, '0')}`);
  const line = `export const files = { book, themes: [${names.join(', ')}] };`;
  const value =
    line.length <= LINE_WIDTH
      ? line
      : `export const files = {\n  book,\n  themes: [\n${names.map((name) => `    ${name},\n`).join('')}  ],\n};`;
  const imports = new Map([['book', 'book'], ...themes.map((theme, i) => [theme, names[i]] as const)]);
  return [
    '// Written by `npm run content` from book.json.',
    ...[...imports.keys()].sort().map((file) => `import ${imports.get(file)} from './${file}.json';`),
    '',
    value,
    '',
  ].join('\n');
}

const listBooks = (languages: string[]) =>
  [
    '// Written by `npm run content`.',
    'export const wordBooks = {',
    ...languages.map((language) => `  ${language}: () => import('./${language}/words/files'),`),
    '};',
    '',
  ].join('\n');

/** Brings the lists in line with the books; answers the files that had to be written anew. */
export function writeRegistry(dataFolder: string, themesOf: Map<string, string[]>): string[] {
  const wanted = new Map([[`${dataFolder}/wordBooks.ts`, listBooks([...themesOf.keys()])]]);
  for (const [language, themes] of themesOf) {
    wanted.set(`${dataFolder}/${language}/words/files.ts`, listThemes(themes));
  }
  const stale = [...wanted].filter(
    ([file, code]) => !existsSync(file) || readFileSync(file, 'utf8') !== code,
  );
  for (const [file, code] of stale) writeFileSync(file, code);
  return stale.map(([file]) => file);
}
