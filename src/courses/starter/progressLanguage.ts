/** One name for each language, so that it has one record. */
export function progressLanguage(language: string): string {
  const code = language.toLowerCase();
  return { jp: 'ja', ko: 'kr' }[code] ?? code;
}
