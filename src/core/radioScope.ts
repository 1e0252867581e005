import { useLearner } from './learner';
import { getLearningLanguage } from './learningLanguage';

/** Under this key stands the radio's record of whoever learns now. Empty when nobody does, which is not a guest. */
export function currentScope(language = getLearningLanguage()): string {
  const { status, user } = useLearner.getState();
  const owner = status === 'guest' ? 'guest' : user?.id;
  return owner ? `radio:v1:${owner}:${language}` : '';
}
