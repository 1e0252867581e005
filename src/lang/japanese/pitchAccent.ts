/** Where the voice of a Japanese word falls. */
export interface JapanesePitch {
  /** The positions of the accent; the first is the usual one. */
  accent: number[];
  moras?: string[];
}

const SMALL_KANA = new Set('ゃゅょぁぃぅぇぉゎャュョァィゥェォヮ');

/** The beats of a reading. */
export function japaneseMoras(reading: string): string[] {
  const moras: string[] = [];
  for (const kana of reading.replace(/\s/g, '')) {
    if (SMALL_KANA.has(kana) && moras.length > 0) moras.push(moras.pop() + kana);
    else moras.push(kana);
  }
  return moras;
}

/** Uses the server's beats where they differ from our own count. */
export function displayMoras(reading: string, { moras: given = [] }: JapanesePitch): string[] {
  const own = japaneseMoras(reading);
  return given.length > 0 && given.length !== own.length ? given : own;
}

/** Whether the voice is high on a beat, counted from 0. */
export const isHighMora = (index: number, accent: number): boolean =>
  accent === 1 ? index === 0 : index > 0 && (accent === 0 || index < accent);
