import { currentScope } from '../../../core/radioScope';
import { radio } from './radioStore';

/** Whether the loaded record still belongs to the current learner. */
export const isOwnScope = (scope = radio().loadedScope): boolean => scope !== '' && scope === currentScope();
