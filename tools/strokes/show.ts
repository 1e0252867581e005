/*
 * Draws sample glyphs at size 100 from a fixed seed and writes them as JSON, cycling through the
 * given text or else picking characters at random.
 */
import { writeFileSync } from 'node:fs';
import { anyHaste, pick, seeded, writeByHand } from './hand';
import { SCRIPTS } from './scripts';

const [name = '', count, file = '', text] = process.argv.slice(2);
const script = SCRIPTS[name]!();
const random = seeded(7);
writeFileSync(
  file,
  JSON.stringify(
    Array.from({ length: Number(count) }, (_, i) =>
      writeByHand(
        script.glyph(text ? [...text][i % [...text].length]! : pick(script.chars, random), random),
        100,
        anyHaste(random),
        random,
      ),
    ),
  ),
);
