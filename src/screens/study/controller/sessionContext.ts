import { use } from 'react';
import { createScreenContext } from '../../../ui/layers/createScreenContext';
import type { StudySession } from './session';

/** The page's frame is not drawn again during a session, so its parts read the session from here. */
export const StudySessionContext = createScreenContext<StudySession | null>(null);

export const useSessionOnPage = () => use(StudySessionContext) as StudySession;
