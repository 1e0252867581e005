import { useUiLocale } from '../../../i18n/uiLocale';
import { EmptyState } from '../../../ui/EmptyState';
import { StarterSubpage } from '../StarterSubpage';
import { useStarterContent } from '../useStarterContent';
import { SyllableComposer } from './SyllableComposer';

/** Only Korean builds its syllables. */
export function StarterComposerScreen() {
  const { t } = useUiLocale();
  const composer = useStarterContent()?.composer;
  return composer ? (
    <StarterSubpage title={t('starter.composerTitle')} meta={t('starter.composerMeta')} scroll="whenLow">
      <SyllableComposer composer={composer} />
    </StarterSubpage>
  ) : (
    <StarterSubpage title={t('starter.composerTitle')}>
      <EmptyState title={t('starter.composerEmpty')} />
    </StarterSubpage>
  );
}
