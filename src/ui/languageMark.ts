/** The learning languages that have another name outside the client. */
const TAGS: Record<string, string> = { kr: 'ko', yue: 'zh-HK' };

/** Tells screen readers the language of a text, and the browser which glyphs are right for it. */
export function languageMark(language: string | undefined) {
  const tag = TAGS[language ?? ''] ?? language;
  return { lang: tag, accessibilityLanguage: tag };
}

const SCRIPTS = [
  ['ko', /[\u1100-\u11ff\u3130-\u318f\uac00-\ud7af]/],
  ['ja', /[\u3040-\u30ff]/],
  ['th', /[\u0e00-\u0e7f]/],
  ['ru', /[\u0400-\u04ff]/],
] as const;
const INTERFACE_LETTERS = /[a-z\u3400-\u9fff]/i;

/** The language of a text whose script belongs to only one language; undefined for all others. */
export const languageByScript = (text: string): string | undefined =>
  INTERFACE_LETTERS.test(text) ? undefined : SCRIPTS.find(([, letters]) => letters.test(text))?.[0];
