import { spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const quoted = (text) => `"${text.replace(/["\\]/g, '\\$&')}"`;

/** Reads all texts in one run. */
export function speakEnglish(texts) {
  const folder = mkdtempSync(join(tmpdir(), 'speech-'));
  const files = texts.map((_, i) => join(folder, `${i}.wav`));
  const script = texts.map(
    (text, i) => `(utt.save.wave (utt.synth (Utterance Text ${quoted(text)})) ${quoted(files[i])} 'riff)`,
  );
  const { status, stderr } = spawnSync('festival', ['--pipe'], {
    input: ['(voice_cmu_us_slt_arctic_hts)', ...script].join('\n'),
    encoding: 'utf8',
  });
  if (status !== 0) throw new Error(`festival: ${stderr}`);
  const recordings = files.map((file) => readFileSync(file));
  rmSync(folder, { recursive: true });
  return recordings;
}
