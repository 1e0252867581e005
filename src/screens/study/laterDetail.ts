import { laterPart } from '../../ui/laterPart';

/** Nobody reads about a word before writing it. */
export const StudyWordDetail = laterPart(async () => (await import('./StudyWordDetail')).StudyWordDetail);
