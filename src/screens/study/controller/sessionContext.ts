import { use } from 'react';
import { createScreenContext } from '../../../ui/layers/createScreenContext';
import type { StudySession } from './session';

/** The frame of the page stays still while the session goes on: what stands in it follows the session by itself. */
export const StudySessionContext = createScreenContext<StudySession | null>(null);

export const useSessionOnPage = () => use(StudySessionContext) as StudySession;
