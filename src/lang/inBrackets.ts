/** A pronunciation in square brackets: [추카해요]. They replace the slashes of phonetic script. */
export const inBrackets = (sound: string): string =>
  sound.startsWith('[') ? sound : `[${sound.replace(/^\/(.*)\/$/, '$1')}]`;
