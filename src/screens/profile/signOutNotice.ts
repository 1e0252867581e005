import { sendUnsentExams, unsentExams } from '../../core/exams/unsentExams';
import { useLearner } from '../../core/learner';
import { getLearningLanguage } from '../../core/learningLanguage';
import { currentScope } from '../../core/radioScope';
import { isAllSent, sendFinished } from '../../core/sendFinished';
import { readJson } from '../../core/storage/storedJson';
import { within } from '../../core/within';
import { readGrammarFavorites } from '../../courses/grammar/favorites';
import { chromeT } from '../../i18n/uiLocale';

/** Nobody waits longer than this for a silent line. */
const PATIENCE = 5000;

const hasRadioFavorites = () => Object(readJson(currentScope())).favorites?.length > 0;

/** What goes with the sign-out, since the server has no place for it. */
const onlyHere = (): string[] => [
  ...(readGrammarFavorites(getLearningLanguage()).length > 0 ? [chromeT('grammar.favorites')] : []),
  ...(hasRadioFavorites() ? [chromeT('radio.favoriteEpisodes')] : []),
];

/** Tries once more to send what waits, and tells what signing out costs all the same. */
export async function signOutNotice(): Promise<string> {
  const userId = useLearner.getState().user?.id ?? '';
  const hasUnsentExams = () => unsentExams(userId).length > 0;
  if (!isAllSent() || hasUnsentExams()) {
    await within(PATIENCE, Promise.all([sendFinished(true), sendUnsentExams(userId)]));
  }
  const things = onlyHere().join(' · ');
  const notice = [
    ...(hasUnsentExams() ? [chromeT('profile.signOutUnsentExams')] : []),
    ...(isAllSent() ? [] : [chromeT('profile.signOutUnsentLessons')]),
  ];
  if (notice.length === 0) notice.push(chromeT('profile.signOutMsg'));
  if (things) notice.push(chromeT('profile.signOutOnlyHere', { things }));
  return notice.join('\n\n');
}
