const WITH_READING = /\{([^|}]*)\|[^}]*\}/g;
const PUNCTUATION = /[。、，,．.！!？?「」『』（）()・…〜~　 "']/g;

/** How the phrases of a Japanese sentence are filed: without readings and punctuation. */
export const japaneseChunkKey = (text: string): string =>
  text.replace(WITH_READING, '$1').replace(PUNCTUATION, '');
