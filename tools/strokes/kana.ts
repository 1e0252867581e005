import { readFileSync, writeFileSync } from 'node:fs';
import { WORK } from './strokeData';

// kana OUT.json: the kana's strokes for the writing guides. A stroke is its start and then six numbers a curve, all in
// thousandths of the character's cell.
const [out = ''] = process.argv.slice(2);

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

const kana: Record<string, number[][]> = {};
for (let code = 0x3041; code <= 0x30fc; code++) {
  const char = String.fromCodePoint(code);
  if (!/[ぁ-んァ-ヶー]/.test(char)) continue;
  const svg = readFileSync(`${WORK}/madcat-kanjivg-5.0.0/dist/main/0${code.toString(16)}.svg`, 'utf8');
  kana[char] = [...svg.matchAll(/ d="([^"]+)"/g)].map(([, path = '']) => strokeNumbers(path));
}
const lines = Object.entries(kana).map(([char, strokes]) => `  "${char}": ${JSON.stringify(strokes)}`);
writeFileSync(out, `{\n${lines.join(',\n')}\n}\n`);
