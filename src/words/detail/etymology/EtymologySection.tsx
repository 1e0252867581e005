import type { ClassroomWordClass } from '../../../core/records/word';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Package } from '../../../ui/icons';
import { EmptyDetail } from '../kit';
import { hasEtymology } from '../wordTabs';
import { KoreanEtymologySection } from './KoreanEtymologySection';

/** The origin of a word, as far as one is told. */
export function EtymologySection({ word, sense }: { word: string; sense?: ClassroomWordClass }) {
  const { t } = useUiLocale();
  return sense && hasEtymology(sense) ? (
    <KoreanEtymologySection word={word} sense={sense} />
  ) : (
    <EmptyDetail icon={Package} text={t('study.emptyEtymology')} />
  );
}
