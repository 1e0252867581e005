import { HANGUL_INITIALS } from '../../src/lang/korean/hangulLetters';
import { FINAL_SOUNDS } from '../../src/lang/korean/hangulSounds';
import { lastSyllable } from '../../src/lang/korean/hangulSyllables';
import { spokenBy } from './synthesiser';

// Written Hangul makes the synthesiser mix up tense and plain consonants, so it is given its own phonemes.

/** In the order of Unicode's syllables. */
const INITIALS = 'k k- n t t- * m p p- s s-  tS; tS;- tSh kh th ph h'.split(' ');
const VOWELS = "'a 'E j'a j'E '@ 'e j'@ j'e 'o w'a w'E w'e j'o 'u w'@ w'e w'i j'u 'u- 'u-j 'i".split(' ');
const FINALS: Record<string, string> = { k: 'q', n: 'n', t: 'd-', l: 'L', m: 'm', p: 'p', ng: 'N' };

/** Milliseconds of breath to take out behind the burst, which keeps its own sound: tense consonants have hardly any. */
const BREATH: Record<string, { keep: number; cut: number }> = {
  ㅃ: { keep: 8, cut: 30 },
  ㅉ: { keep: 20, cut: 50 },
};

const HEADER = 44;
const SAMPLE = 2;
/** Samples a millisecond. */
const RATE = 22.05;
const LOUD = 0.02;

/** The samples of a clip, and the place of the first one that can be heard. */
export function soundOf(clip: Uint8Array): { samples: Int16Array; start: number } {
  const length = (clip.length - HEADER) & ~1;
  const samples = new Int16Array(clip.slice(HEADER, HEADER + length).buffer);
  const peak = samples.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
  return { samples, start: samples.findIndex((value) => Math.abs(value) > peak * LOUD) };
}

function cutBreath(clip: Uint8Array, { keep, cut }: { keep: number; cut: number }): Uint8Array {
  const from = HEADER + SAMPLE * Math.round(soundOf(clip).start + keep * RATE);
  const rest = clip.subarray(from + SAMPLE * Math.round(cut * RATE));
  const shorter = new Uint8Array(from + rest.length);
  shorter.set(clip.subarray(0, from));
  shorter.set(rest, from);
  const header = new DataView(shorter.buffer);
  header.setUint32(4, shorter.length - 8, true);
  header.setUint32(40, shorter.length - HEADER, true);
  return shorter;
}

/** A Korean syllable as a WAV file. */
export async function hangulSpeech(syllable: string): Promise<Uint8Array> {
  const parts = lastSyllable(syllable);
  if (!parts) throw new Error(`${syllable} is no syllable`);
  const final = FINALS[FINAL_SOUNDS[parts.final] ?? ''] ?? '';
  const breath = BREATH[HANGUL_INITIALS[parts.initial] ?? ''];
  const sounds = `[[${INITIALS[parts.initial]}${VOWELS[parts.vowel]}${final}]]`;
  return spokenBy('ko', sounds, breath && ((clip) => cutBreath(clip, breath)));
}
