const LANGUAGES = new Set(['fr', 'de', 'ru', 'vi']);

/** The editions whose starter, grammar and exam lessons are all of one kind. */
export const usesMultilingualAcademy = (language: string): boolean => LANGUAGES.has(language);

const SCOPES = new Map([
  ['grammar', 'grammar-points'],
  ['exam', 'specialty:multilingual-exam'],
  ['scenario', 'scenario:multilingual'],
]);

/** Under which name the completed lessons of a section are kept. */
export const multilingualProgressScope = (section: string): string => SCOPES.get(section) ?? 'starter';
