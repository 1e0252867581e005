import { academyProgress } from '../../../core/academyProgress';
import { DiagnosticRunner } from './DiagnosticRunner';
import { PilotPage } from './PilotPage';

export const ThaiPracticePilotDiagnosticsScreen = () => (
  <PilotPage>
    {/* Another learner has other answers. */}
    {(pilot) => <DiagnosticRunner key={academyProgress.identity} pilot={pilot} />}
  </PilotPage>
);
