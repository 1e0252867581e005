import { useNavigation } from '@react-navigation/native';
import { academyProgress } from '../../../core/academyProgress';
import type { ThaiPilotUnitKind } from '../../../core/routes';
import {
  THAI_PILOT_PROGRESS_SCOPE,
  type ThaiPilotPackage,
  type ThaiPilotUnit,
} from '../../../courses/thaiPilot/pilot';
import { useUiLocale } from '../../../i18n/uiLocale';
import { AcademySubpageHeader } from '../../../lessons/kit/AcademySubpageHeader';
import { LessonCard } from '../../../lessons/kit/LessonCard';
import { Button } from '../../../ui/Button';
import { Screen } from '../../../ui/Screen';
import { SectionTitle } from '../../../ui/SectionTitle';
import { PilotPage } from './PilotPage';
import { Caption, Paragraph } from './PilotParts';
import { UnitList } from './UnitList';

export const ThaiPracticePilotScreen = () => <PilotPage>{(pilot) => <Overview pilot={pilot} />}</PilotPage>;

function Overview({ pilot }: { pilot: ThaiPilotPackage }) {
  const { t } = useUiLocale();
  const { navigate } = useNavigation();
  const completed = academyProgress.read('th', THAI_PILOT_PROGRESS_SCOPE);
  const units = (kind: ThaiPilotUnitKind, list: readonly ThaiPilotUnit[]) => (
    <UnitList
      units={list}
      completed={completed}
      onOpen={(unitId) => navigate('ThaiPracticePilotUnit', { kind, unitId })}
    />
  );
  return (
    <Screen header={<AcademySubpageHeader title={pilot.title} />}>
      <Paragraph>{pilot.description}</Paragraph>
      <Caption>{t('thaiPilot.kept')}</Caption>
      <SectionTitle label={t('thaiPilot.textbook')} />
      {units('textbook', pilot.textbookUnits)}
      <SectionTitle label={t('thaiPilot.conversations')} />
      {units('conversation', pilot.conversationUnits)}
      <SectionTitle label={t('thaiPilot.diagnostic')} />
      <LessonCard>
        <Paragraph>{t('thaiPilot.diagnosticAbout')}</Paragraph>
        <Button
          label={t('thaiPilot.openDiagnostic', {
            answered: pilot.diagnostics.filter(({ id }) => completed.has(id)).length,
            total: pilot.diagnostics.length,
          })}
          onPress={() => navigate('ThaiPracticePilotDiagnostics')}
        />
      </LessonCard>
      <SectionTitle label={t('thaiPilot.references')} />
      <LessonCard>
        {pilot.sourceReferences.map(({ id, title, note }) => [
          <Paragraph key={id}>{title}</Paragraph>,
          note && <Caption key={`${id}-note`}>{note}</Caption>,
        ])}
      </LessonCard>
    </Screen>
  );
}
