import type { WordsSettings } from '../../../src/core/records/study';
import type { Call } from '../../call';
import { changeSettings, settingsOf } from '../../study/settings';

export const read = ({ learner }: Call): WordsSettings => settingsOf(learner.id);

export const write = ({ learner, input }: Call): void => changeSettings(learner.id, input.members);
