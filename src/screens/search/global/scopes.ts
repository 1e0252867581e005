import type { SearchType } from '../../../core/records/search';
import type { AcademyRoutes } from '../../../core/routes';
import type { MessageKey } from '../../../i18n/messages';

export type GlobalSearchScope = 'all' | 'word' | 'grammar' | 'example';

/** In the order of their chips. */
export const GLOBAL_SEARCH_SCOPES: { key: GlobalSearchScope; label: MessageKey; count?: string }[] = [
  { key: 'word', label: 'search.scopeWord', count: 'words' },
  { key: 'all', label: 'common.all' },
  { key: 'grammar', label: 'search.scopeGrammar', count: 'grammar' },
  { key: 'example', label: 'search.scopeExample', count: 'examples' },
];

const EVERYTHING: SearchType[] = ['word', 'grammar', 'example'];

export const typesOf = (scope: GlobalSearchScope): SearchType[] => (scope === 'all' ? EVERYTHING : [scope]);

/** Books have no results of their own here. */
export const scopeOf = (
  wanted: NonNullable<AcademyRoutes['GlobalSearch']>['scope'],
): GlobalSearchScope | undefined => (wanted === 'book' ? 'all' : wanted);
