/** How something sounds, where that stands in brackets: [추카해요]. The slashes of phonetic script make way for them. */
export const inBrackets = (sound: string): string =>
  sound.startsWith('[') ? sound : `[${sound.replace(/^\/(.*)\/$/, '$1')}]`;
