import { useLearner } from './learner';
import { getLearningLanguage } from './learningLanguage';

/** The key of the current learner's radio record, which guests have too; empty when nobody is learning. */
export function currentScope(language = getLearningLanguage()): string {
  const { status, user } = useLearner.getState();
  const owner = status === 'guest' ? 'guest' : user?.id;
  return owner ? `radio:v1:${owner}:${language}` : '';
}
