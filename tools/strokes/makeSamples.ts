/*
 * Writes a chosen script's seeded samples to one binary file, then its head sizes and joined
 * answers to a JSON file beside it.
 */
import { writeFileSync } from 'node:fs';
import { writeSamples } from './samples';
import { SCRIPTS } from './scripts';

// makeSamples SCRIPT COUNT SEED FILE
const [name = '', count, seed, file = ''] = process.argv.slice(2);
const script = SCRIPTS[name]?.();
if (!script) throw new Error(`Scripts: ${Object.keys(SCRIPTS)}`);
writeSamples(script, Number(count), Number(seed), file);
const { heads, answers } = script;
writeFileSync(`${file}.json`, JSON.stringify({ heads, answers: answers?.join('') }));
