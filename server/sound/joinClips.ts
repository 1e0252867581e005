const HEADER = 44;
/** Where a WAV header tells the bytes a second, and the lengths of file and sound. */
const BYTES_A_SECOND = 28;
const FILE_LENGTH = 4;
const SOUND_LENGTH = 40;

/** WAV files of one form as a single one, with a silence between them. */
export function joinClips(clips: readonly Uint8Array[], pauseMs: number): Uint8Array {
  const [first] = clips;
  if (!first) throw new Error('Nothing to join');
  const rate = new DataView(first.buffer, first.byteOffset).getUint32(BYTES_A_SECOND, true);
  // A sample takes two bytes.
  const pause = new Uint8Array(2 * Math.round((rate * pauseMs) / 2000));
  const sounds = clips.flatMap((clip, i) => (i ? [pause, clip.subarray(HEADER)] : [clip.subarray(HEADER)]));
  const length = sounds.reduce((sum, sound) => sum + sound.length, 0);
  const joined = new Uint8Array(HEADER + length);
  joined.set(first.subarray(0, HEADER));
  let at = HEADER;
  for (const sound of sounds) {
    joined.set(sound, at);
    at += sound.length;
  }
  const header = new DataView(joined.buffer);
  header.setUint32(FILE_LENGTH, joined.length - 8, true);
  header.setUint32(SOUND_LENGTH, length, true);
  return joined;
}
