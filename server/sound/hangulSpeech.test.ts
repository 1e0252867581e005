import { expect, it } from 'vitest';
import { hangulSpeech, soundOf } from './hangulSpeech';

const MILLISECOND = 22.05;

/** Without what lies above the voice. */
function deepened(samples: Float32Array): Float32Array {
  const width = Math.round(1.5 * MILLISECOND);
  let sum = 0;
  return samples.map((value, i) => {
    sum += value - (samples[i - width] ?? 0);
    return sum / width;
  });
}

/** Milliseconds from the burst to the steady voice, looked for from the vowel back. */
async function delayOfVoice(syllable: string): Promise<number> {
  const { samples, start } = soundOf(await hangulSpeech(syllable));
  const deep = deepened(deepened(Float32Array.from(samples)));
  const period = Math.round(10 * MILLISECOND);
  const loudness = (from: number) =>
    deep.subarray(from, from + period).reduce((most, value) => Math.max(most, Math.abs(value)), 0);
  const enough = 0.2 * deep.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
  let at = start + Math.round(250 * MILLISECOND);
  while (at > start && loudness(at) > enough) at -= Math.round(MILLISECOND);
  return (at + period - start) / MILLISECOND;
}

it.each(['까가카', '따다타', '빠바파', '짜자차'])(
  'lets the voice of %s start later and later',
  async (row) => {
    const [tense = 0, plain = 0, aspirated = 0] = await Promise.all([...row].map(delayOfVoice));
    expect(tense).toBeLessThan(plain - 5);
    expect(plain).toBeLessThan(aspirated - 5);
  },
);
