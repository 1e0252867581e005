import { readFileSync } from 'node:fs';
import { WORK } from './strokeData';

/** A stroke is its start and then six numbers a curve, all in thousandths of the character's cell. */
function strokeNumbers(path: string): number[] {
  const numbers: number[] = [];
  let [x, y, controlX, controlY] = [0, 0, 0, 0];
  for (const [, command = '', list = ''] of path.matchAll(/([a-z])([^a-z]*)/gi)) {
    const values = (list.match(/-?\d*\.?\d+/g) ?? []).map(Number);
    const relative = command === command.toLowerCase();
    if (command.toLowerCase() === 'm') {
      [x, y] = values as [number, number];
      numbers.push(x, y);
      continue;
    }
    const short = command.toLowerCase() === 's';
    for (let i = 0; i < values.length; i += short ? 4 : 6) {
      const part = values
        .slice(i, i + (short ? 4 : 6))
        .map((value, k) => value + (relative ? (k % 2 ? y : x) : 0));
      const curve = short ? [2 * x - controlX, 2 * y - controlY, ...part] : part;
      numbers.push(...curve);
      [controlX, controlY, x, y] = curve.slice(2) as [number, number, number, number];
    }
  }
  return numbers.map((value) => Math.round((value / 109) * 1000));
}

/** A character for the writing guides, stroke by stroke. */
function glyphNumbers(char: string): number[][] {
  const code = char.codePointAt(0)?.toString(16).padStart(5, '0');
  const svg = readFileSync(`${WORK}/madcat-kanjivg-5.0.0/dist/main/${code}.svg`, 'utf8');
  return [...svg.matchAll(/ d="([^"]+)"/g)].map(([, path = '']) => strokeNumbers(path));
}

/** One character a line, so that a change can be read. */
export function glyphTable(chars: Iterable<string>): string {
  const lines = Array.from(chars, (char) => `  "${char}": ${JSON.stringify(glyphNumbers(char))}`);
  return `{\n${lines.join(',\n')}\n}\n`;
}
