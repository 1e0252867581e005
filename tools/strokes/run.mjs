// run.mjs FILE.ts ARGUMENTS: runs one of the scripts beside it, which share their code with the server.
import { fileURLToPath } from 'node:url';
import { runnerImport } from 'vite';

const [file, ...rest] = process.argv.slice(2);
process.argv = [...process.argv.slice(0, 2), ...rest];
await runnerImport(fileURLToPath(new URL(file, import.meta.url)));
