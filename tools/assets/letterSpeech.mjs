// Speaks the Korean letters and syllables for the phone's package: `node tools/assets/letterSpeech.mjs`. The
// clips go into build/android/starter_audio, which the host app packs with its assets; what is there already stays, so
// a run that was stopped can go on. The local server makes the same clips when they are asked for.
import { existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { runnerImport } from 'vite';
import { toClip } from './speech/clip.mjs';

const folder = 'build/android/starter_audio';
const { module } = await runnerImport(fileURLToPath(new URL('./speech/letterClips.ts', import.meta.url)));
const clips = module.letterClips();

mkdirSync(folder, { recursive: true });
for (const [name, syllable] of clips) {
  const file = join(folder, name);
  if (!existsSync(file)) writeFileSync(file, toClip(await module.speakSyllable(syllable)));
}
console.log(`${folder}: ${clips.size} clips`);
