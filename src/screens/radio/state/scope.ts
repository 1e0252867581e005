import { useLearner } from '../../../core/learner';
import { getLearningLanguage } from '../../../core/learningLanguage';
import { radio } from './radioStore';

/** Under this key stands the record of whoever learns now. Empty when nobody does, which is not a guest. */
export function currentScope(): string {
  const { status, user } = useLearner.getState();
  const owner = status === 'guest' ? 'guest' : user?.id;
  return owner ? `radio:v1:${owner}:${getLearningLanguage()}` : '';
}

/** Whether the learner whose state this is still learns here. */
export const isOwnScope = (scope = radio().loadedScope): boolean => scope !== '' && scope === currentScope();
