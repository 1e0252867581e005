import { useUiLocale } from '../../../i18n/uiLocale';
import { NotFound } from '../rows/NotFound';

/** With ways to write the word otherwise. */
export function KoreanNotFound({ query, scopedToAll }: { query: string; scopedToAll: boolean }) {
  const { t } = useUiLocale();
  const hint = t(scopedToAll ? 'study.dictionary.kr.notFoundHint' : 'study.dictionary.emptyScope');
  return <NotFound title={t('study.dictionary.kr.notFound', { query })} lines={[hint]} />;
}
