/** The learning languages that have another name outside the client. */
const TAGS: Record<string, string> = { kr: 'ko', yue: 'zh-HK' };

/** Tells screen readers the language of a text, and the browser which glyphs are right for it. */
export function languageMark(language: string | undefined) {
  const tag = TAGS[language ?? ''] ?? language;
  return { lang: tag, accessibilityLanguage: tag };
}
