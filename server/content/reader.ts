import type { CantoneseContentPreference } from '../../src/core/cantonesePreference';
import type { LanguageCode, UiLocale } from '../../src/core/language';

/** For whom a word is written. */
export interface Reader {
  /** The learning language. */
  language: LanguageCode;
  locale: UiLocale;
  /** In which script and as spoken where; only Cantonese words have these forms. */
  cantonese: CantoneseContentPreference;
}
