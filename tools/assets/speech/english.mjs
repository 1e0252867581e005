import { spawnSync } from 'node:child_process';
import { join } from 'node:path';

const quoted = (text) => `"${text.replace(/["\\]/g, '\\$&')}"`;

/** Reads every text into a file of the folder, in one run. */
export function speakEnglish(texts, folder) {
  const files = texts.map((_, i) => join(folder, `${i}.wav`));
  const script = texts.map(
    (text, i) => `(utt.save.wave (utt.synth (Utterance Text ${quoted(text)})) ${quoted(files[i])} 'riff)`,
  );
  const { status, stderr } = spawnSync('festival', ['--pipe'], {
    input: ['(voice_cmu_us_slt_arctic_hts)', ...script].join('\n'),
    encoding: 'utf8',
  });
  if (status !== 0) throw new Error(`festival: ${stderr}`);
  return files;
}
