import { currentScope } from '../../../core/radioScope';
import { radio } from './radioStore';

/** Whether the learner whose state this is still learns here. */
export const isOwnScope = (scope = radio().loadedScope): boolean => scope !== '' && scope === currentScope();
