import type { MessageKey } from '../../../i18n/messages';
import { useUiLocale } from '../../../i18n/uiLocale';
import { Info } from '../../../ui/icons';
import { ThaiCallout } from './ThaiCallout';
import { ThaiGroup } from './ThaiGroup';
import { ThaiSampleGrid } from './ThaiSampleGrid';

const PARTICLES: [word: string, roman: string, labelKey: MessageKey][] = [
  ['ครับ', 'kráp', 'study.thai.male'],
  ['ค่ะ', 'kâ', 'study.thai.femaleStatement'],
  ['คะ', 'ká', 'study.thai.femaleQuestion'],
];

/** The words that make a sentence polite. */
export function ThaiParticleGrid() {
  const { t } = useUiLocale();
  return (
    <>
      <ThaiGroup title={t('study.thai.particles')} trailing={t('study.thai.particlesAside')}>
        <ThaiSampleGrid
          samples={PARTICLES.map(([text, roman, labelKey]) => ({ label: t(labelKey), text, roman }))}
        />
      </ThaiGroup>
      <ThaiCallout
        kind="amber"
        icon={Info}
        title={t('study.thai.note')}
        text={t('study.thai.particlesNote')}
      />
    </>
  );
}
