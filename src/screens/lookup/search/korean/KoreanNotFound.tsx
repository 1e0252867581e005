import { useUiLocale } from '../../../../i18n/uiLocale';
import { useAppTheme } from '../../../../ui/theme/useAppTheme';
import { NotFound } from '../rows/NotFound';

/** With ways to write the word otherwise. */
export function KoreanNotFound({ query, scopedToAll }: { query: string; scopedToAll: boolean }) {
  const { t } = useUiLocale();
  const { fonts } = useAppTheme();
  const hint = t(scopedToAll ? 'study.dictionary.kr.notFoundHint' : 'study.dictionary.emptyScope');
  const title = t('study.dictionary.kr.notFound', { query });
  return <NotFound title={title} lines={[hint]} titleFont={fonts.content} />;
}
