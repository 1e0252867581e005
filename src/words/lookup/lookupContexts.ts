// biome-ignore lint/style/noRestrictedImports: a scope ends at a sheet, since its card would open behind it
import { createContext, use } from 'react';
import type { LanguageCode } from '../../core/language';
import type { InlineLookup, LessonGloss } from '../../core/records/word';
import { createScreenContext } from '../../ui/layers/createScreenContext';
import type { LookupSelection } from './answers/lookupPresentation';

export interface LookupScopeValue {
  language: LanguageCode;
  lookups: readonly InlineLookup[];
  glosses: readonly LessonGloss[];
  knownTerms: readonly string[];
  selectedToken: string | null;
  quotesMandarin: boolean;
  /** Looks a word up. */
  present(selection: LookupSelection): void;
  dismiss(): void;
}

export const LookupScopeContext = createContext<LookupScopeValue | null>(null);

/** The nearest scope, or null where words cannot be looked up. */
export const useLookupScope = (): LookupScopeValue | null => use(LookupScopeContext);

/** The stem of the word under study; words that begin with it are underlined. */
export const LookupFocusStemContext = createScreenContext<string | null>(null);
