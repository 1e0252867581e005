import { useCompleted } from '../../core/academyProgress';
import { scenarioLanguage } from '../../courses/scenario/catalog';
import { GATES_SCOPE } from '../../courses/scenario/gates';

/** The themes whose gate the learner has passed. */
export const usePassedScenarioGates = (language: string): ReadonlySet<string> =>
  useCompleted(scenarioLanguage(language) ?? language, GATES_SCOPE);
