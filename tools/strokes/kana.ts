import { writeFileSync } from 'node:fs';
import { glyphTable } from './kanjiVg';

// kana OUT.json: the kana's strokes for the writing guides.
const [out = ''] = process.argv.slice(2);
const codes = Array.from({ length: 0x30fc - 0x3040 }, (_, i) => 0x3041 + i);
const kana = codes.map((code) => String.fromCodePoint(code)).filter((char) => /[ぁ-んァ-ヶー]/.test(char));
writeFileSync(out, glyphTable(kana));
