import { hangulSpeech } from '../../../server/sound/hangulSpeech';
import { hangulClip } from '../../../src/lang/korean/hangulSounds';

const FIRST = 0xac00;
const COUNT = 11_172;

/** Each clip of the Korean letters with a syllable that it speaks. */
export function letterClips(): Map<string, string> {
  const clips = new Map<string, string>();
  for (let i = 0; i < COUNT; i++) {
    const syllable = String.fromCharCode(FIRST + i);
    const name = hangulClip(syllable);
    if (name && !clips.has(name)) clips.set(name, syllable);
  }
  return clips;
}

/** The recording of a syllable. */
export const speakSyllable = (syllable: string): Promise<Uint8Array> => hangulSpeech(syllable);
