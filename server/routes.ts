import { routes as academy } from './features/academy/routes';
import { routes as auth } from './features/auth/routes';
import { routes as books } from './features/books/routes';
import { routes as exam } from './features/exam/routes';
import { routes as experience } from './features/experience/routes';
import { routes as feedback } from './features/feedback/routes';
import { routes as games } from './features/games/routes';
import { routes as grammar } from './features/grammar/routes';
import { routes as notebook } from './features/notebook/routes';
import { routes as onboarding } from './features/onboarding/routes';
import { routes as ownBooks } from './features/ownBooks/routes';
import { routes as path } from './features/path/routes';
import { routes as profile } from './features/profile/routes';
import { routes as quests } from './features/quests/routes';
import { routes as recordings } from './features/recordings/routes';
import { routes as reports } from './features/reports/routes';
import { routes as review } from './features/review/routes';
import { routes as search } from './features/search/routes';
import { routes as sound } from './features/sound/routes';
import { routes as stickers } from './features/stickers/routes';
import { routes as study } from './features/study/routes';
import { routes as updates } from './features/updates/routes';
import { routes as wordForms } from './features/wordForms/routes';
import { routes as writing } from './features/writing/routes';
import type { Routes } from './router';

/** A folder of `features/` each; whatever it answers stands in its own `routes.ts`. */
const FEATURES: Record<string, Routes> = {
  academy,
  auth,
  books,
  exam,
  experience,
  feedback,
  games,
  grammar,
  notebook,
  onboarding,
  ownBooks,
  path,
  profile,
  quests,
  recordings,
  reports,
  review,
  search,
  sound,
  stickers,
  study,
  updates,
  wordForms,
  writing,
};

/** Every address that somebody answers. */
export const routes: Routes = {};

for (const [feature, answers] of Object.entries(FEATURES)) {
  for (const [address, answer] of Object.entries(answers)) {
    if (routes[address])
      throw new Error(`${feature} answers ${address}, which another feature answers already`);
    routes[address] = answer;
  }
}
