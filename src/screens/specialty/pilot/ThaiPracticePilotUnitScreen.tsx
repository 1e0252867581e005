import { useRoute } from '@react-navigation/native';
import { academyProgress } from '../../../core/academyProgress';
import type { AcademyRoutes } from '../../../core/routes';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { EmptyState } from '../../../ui/EmptyState';
import { Screen } from '../../../ui/Screen';
import { PilotPage } from './PilotPage';
import { UnitRunner } from './UnitRunner';

export function ThaiPracticePilotUnitScreen() {
  const { kind, unitId } = useRoute().params as AcademyRoutes['ThaiPracticePilotUnit'];
  const { t } = useUiLocale();
  return (
    <PilotPage>
      {(pilot) => {
        const units = kind === 'textbook' ? pilot.textbookUnits : pilot.conversationUnits;
        const unit = units.find(({ id }) => id === unitId);
        // Another learner has other answers.
        return unit ? (
          <UnitRunner key={`${academyProgress.identity} ${unit.id}`} pilot={pilot} unit={unit} />
        ) : (
          <Screen header={<AcademySubpageHeader title={t('thaiPilot.missing')} />}>
            <EmptyState title={t('thaiPilot.missingHint')} />
          </Screen>
        );
      }}
    </PilotPage>
  );
}
