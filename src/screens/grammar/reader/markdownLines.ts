export interface MarkdownLine {
  kind: 'gap' | 'h1' | 'h2' | 'h3' | 'item' | 'text';
  text: string;
}

const ENTITIES: [RegExp, string][] = [
  [/&nbsp;/gi, ' '],
  [/&amp;/gi, '&'],
  [/&lt;/gi, '<'],
  [/&gt;/gi, '>'],
];

function plain(line: string): string {
  const untagged = line.replace(/<br\s*\/?>/gi, ' ').replace(/<[^<>]+>/g, '');
  const decoded = ENTITIES.reduce((text, [entity, mark]) => text.replace(entity, mark), untagged);
  return decoded.replace(/\*\*|`/g, '').trim();
}

const MARKS: [string, MarkdownLine['kind']][] = [
  ['### ', 'h3'],
  ['## ', 'h2'],
  ['# ', 'h1'],
  ['- ', 'item'],
  ['* ', 'item'],
];

/** The little of markdown and HTML that chapters are written in, line by line. */
export const markdownLines = (content: string): MarkdownLine[] =>
  content.split('\n').map((line) => {
    const text = plain(line.trim());
    if (text === '') return { kind: 'gap', text };
    const [mark = '', kind] = MARKS.find(([start]) => text.startsWith(start)) ?? [];
    if (kind)
      return { kind, text: kind === 'item' ? `· ${text.slice(mark.length)}` : text.slice(mark.length) };
    return { kind: /^\d+\.\s/.test(text) ? 'item' : 'text', text };
  });
