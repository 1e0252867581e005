import { fileURLToPath } from 'node:url';
import { runnerImport } from 'vite';

// Loaded before the process becomes a phone, which cannot read TypeScript.
const file = fileURLToPath(new URL('koreanHand.ts', import.meta.url));
export const { writeKorean } = (await runnerImport(file, { configFile: false })).module;
