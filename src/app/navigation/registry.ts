import { screens as signIn } from '../../auth/screens/screens';
import { drawnRoutes, type ScreenLoaders } from '../../core/screenLoaders';
import { screens as academy } from '../../screens/academy/screens';
import { screens as books } from '../../screens/books/screens';
import { screens as exam } from '../../screens/exam/screens';
import { screens as games } from '../../screens/games/screens';
import { screens as grammar } from '../../screens/grammar/screens';
import { screens as onboarding } from '../../screens/onboarding/screens';
import { screens as profile } from '../../screens/profile/screens';
import { screens as radio } from '../../screens/radio/screens';
import { screens as recordings } from '../../screens/recordings/screens';
import { screens as scenario } from '../../screens/scenario/screens';
import { screens as lookup } from '../../screens/search/screens';
import { screens as specialty } from '../../screens/specialty/screens';
import { screens as starter } from '../../screens/starter/screens';
import { screens as study } from '../../screens/study/screens';

/** Every screen that a feature has registered. */
export const screenLoaders: ScreenLoaders = {
  ...signIn,
  ...onboarding,
  ...study,
  ...lookup,
  ...recordings,
  ...books,
  ...games,
  ...radio,
  ...academy,
  ...starter,
  ...grammar,
  ...specialty,
  ...scenario,
  ...exam,
  ...profile,
};

for (const route of Object.keys(screenLoaders)) drawnRoutes.add(route);
